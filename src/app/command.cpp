#include "command.h"
#include "base/files.h"
#include "data/text_manager.h"
#include <QFileInfo>
#include <QQuickWindow>
#include <cstdio>
#include <ctime>
#include <unistd.h>

void prepareQt() {
    qputenv("QSG_RENDER_LOOP", "basic");               // the game's own clock draws the frames
    if (!qEnvironmentVariableIsSet("XDG_RUNTIME_DIR")) // Qt would take the same, with a complaint
        qputenv("XDG_RUNTIME_DIR", (QDir::tempPath() + "/runtime-" + QString::number(getuid())).toUtf8());
}

static int& prepareHeadless(int& argc) {
    if (!qEnvironmentVariableIsSet("QT_QPA_PLATFORM")) qputenv("QT_QPA_PLATFORM", "offscreen");
    qputenv("TZ", "UTC"); // it is the same hour everywhere
    prepareQt();
    return argc;
}
HeadlessApplication::HeadlessApplication(int& argc, char** argv) : QGuiApplication(prepareHeadless(argc), argv) {
    if (platformName() == "offscreen") QQuickWindow::setGraphicsApi(QSGRendererInterface::Software);
}

std::string checkLanguage(const QString& language) {
    return language.isEmpty() || Language::IsValidSuffix(language.toStdString()) ? "" : "--language takes ja or en.";
}

std::string checkFolder(const QDir& folder) {
    if (folder.mkpath(".") && QFileInfo(folder.path()).isWritable()) return {};
    return "The folder " + folder.path().toStdString() + " cannot be written to. Name another one with --data DIR.";
}

int64_t secondsToScriptDay(const std::string& folder) {
    static constexpr int64_t Noon = 2056708800; // 5 March 2035: the news of this build is no news then
    const std::string file = folder + "/seconds_to_script_day";
    if (const auto kept = files::read(file)) return std::stoll(*kept);
    const int64_t seconds = Noon - std::time(nullptr);
    files::write(file, std::to_string(seconds), false);
    return seconds;
}

int fail(const std::string& why) {
    std::fprintf(stderr, "%s\n", why.c_str());
    return 1;
}
