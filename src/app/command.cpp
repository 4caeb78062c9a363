#include "command.h"
#include "data/text_manager.h"
#include <QFileInfo>
#include <cstdio>
#include <unistd.h>

void prepareQt() {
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

int fail(const std::string& why) {
    std::fprintf(stderr, "%s\n", why.c_str());
    return 1;
}
