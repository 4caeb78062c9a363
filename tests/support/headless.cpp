#include "headless.h"
#include "app/command.h"
#include "base/files.h"
#include <QQuickWindow>
#include <ctime>

static int& prepareHeadless(int& argc) {
    if (!qEnvironmentVariableIsSet("QT_QPA_PLATFORM")) qputenv("QT_QPA_PLATFORM", "offscreen");
    qputenv("TZ", "UTC"); // it is the same hour everywhere, and a pixel is a pixel
    qputenv("QT_ENABLE_HIGHDPI_SCALING", "0");
    for (auto* scale : {"QT_SCALE_FACTOR", "QT_SCREEN_SCALE_FACTORS"}) qunsetenv(scale);
    prepareQt();
    return argc;
}
HeadlessApplication::HeadlessApplication(int& argc, char** argv) : QGuiApplication(prepareHeadless(argc), argv) {
    if (platformName() == "offscreen") QQuickWindow::setGraphicsApi(QSGRendererInterface::Software);
}

int64_t secondsToScriptDay(const std::string& folder) {
    static constexpr int64_t Noon = 2056708800; // 5 March 2035: the news of this build is no news then
    const std::string file = folder + "/seconds_to_script_day";
    if (const auto kept = files::read(file)) return std::stoll(*kept);
    const int64_t seconds = Noon - std::time(nullptr);
    files::write(file, std::to_string(seconds), false);
    return seconds;
}
