#pragma once
#include "base/task.h"
#include <QQuickItem>
#include <QStringList>
#include <memory>

// A large picture takes longer to read than a frame may last. Either its template says `asynchronous: true`, and
// nobody sees it before it is read; or it is read ahead, and is there at once.

Task<> untilRead(QQuickItem* item); // every picture within it

class PicturesAhead { // keeps what it has read, until others are asked for
public:
    Call<> Read(QStringList sources);

private:
    QStringList _sources;
    std::unique_ptr<QQuickItem> _kept;
    Call<> _read;
    Owner _reading;
};
