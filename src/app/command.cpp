#include "command.h"
#include "data/text_manager.h"
#include <QFileInfo>
#include <QGuiApplication>
#include <QPainter>
#include <QRasterWindow>
#include <QTimer>
#include <cstdio>
#include <malloc.h>
#include <unistd.h>

void prepareQt() {
    mallopt(M_MMAP_THRESHOLD, 1 << 20);                // the memory of pictures goes back to the system with them
    qputenv("QSG_RENDER_LOOP", "basic");               // the game's own clock draws the frames
    if (!qEnvironmentVariableIsSet("XDG_RUNTIME_DIR")) // Qt would take the same, with a complaint
        qputenv("XDG_RUNTIME_DIR", (QDir::tempPath() + "/runtime-" + QString::number(getuid())).toUtf8());
}

std::string checkLanguage(const QString& language) {
    return language.isEmpty() || Language::IsValidSuffix(language.toStdString()) ? "" : "--language takes ja or en.";
}

std::string checkFolder(const QDir& folder) {
    if (folder.mkpath(".") && QFileInfo(folder.path()).isWritable()) return {};
    return "The folder " + folder.path().toStdString() + " cannot be written to. Name another one with --data DIR.";
}

struct Reason : QRasterWindow {
    explicit Reason(const std::string& why) : text(QString::fromStdString(why)) {
        setTitle("Tarvik");
        resize(640, 200);
    }
    const QString text;
    void paintEvent(QPaintEvent*) override {
        QPainter painter(this);
        painter.fillRect(0, 0, width(), height(), "#ffe9c4");
        painter.drawText(QRect(20, 20, width() - 40, height() - 40), Qt::AlignCenter | Qt::TextWordWrap, text);
    }
};

int fail(const std::string& why) {
    std::fprintf(stderr, "%s\n", why.c_str());
    if (!qGuiApp || isatty(STDERR_FILENO) || qGuiApp->platformName() == "offscreen") return 1;
    Reason window(why); // whoever opened the game from a menu reads no terminal
    window.show();
    QTimer::singleShot(60'000, qGuiApp, &QGuiApplication::quit); // perhaps nobody is there
    qGuiApp->exec();
    return 1;
}
