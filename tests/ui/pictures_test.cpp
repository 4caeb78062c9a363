/*
 * Checks that a picture read ahead is ready the moment its template is made, while one that was
 * not is still loading then.
 */
#include "interface.h"
#include "ui/pictures.h"
#include "ui/qml_game.h"

TEST_F(Ui, APictureThatWasReadAheadIsThereAtOnce) {
    // Since make lets a tenth of a second pass before it returns, the template itself keeps the
    // status of its first moment.
    const auto status = [&](const char* source) { // as soon as its template is made
        return make<QQuickItem>(source)->property("first").toInt();
    };
    PicturesAhead ahead;
    const auto read = ahead.Read({QmlGame::Instance().picture("recruit/room").toString()});
    EXPECT_FALSE(read.done());
    game.frames.test(1);
    EXPECT_TRUE(read.done());
    EXPECT_EQ(status(R"(Image { property int first; asynchronous: true; source: C.Game.picture("recruit/room")
                                Component.onCompleted: first = status })"),
              1); // ready
    EXPECT_EQ(status(R"(Image { property int first; asynchronous: true; source: C.Game.picture("recruit/outside")
                                Component.onCompleted: first = status })"),
              2); // being read
}
