#include "device.h"
#include <QClipboard>
#include <QGuiApplication>
#include <QScreen>
#include <QTimer>
#include <cmath>

void Platform::CopyToClipboard(const std::string& contents) {
    QGuiApplication::clipboard()->setText(QString::fromStdString(contents));
}

static double centimeterPerPixel() { return 2.54 / QGuiApplication::primaryScreen()->physicalDotsPerInch(); }
double Device::PixelToCentimeter(double pixel) { return pixel * centimeterPerPixel(); }
double Device::CentimeterToPixel(double centimeter) { return centimeter / centimeterPerPixel(); }

QSize PerformanceSettings::scaled(QSize screen, int maxResolution, Side side) {
    const double ratio =
        std::min(1., double(maxResolution) / (side == Side::Width ? screen.width() : screen.height()));
    return {int(std::ceil(screen.width() * ratio)), int(std::ceil(screen.height() * ratio))};
}

void PerformanceSettings::SetResolution(QQuickWindow& window, int maxResolution, Side side) {
    const QSize size = scaled(window.size(), maxResolution, side);
    _width = size.width();
    _height = size.height();
    window.resize(size);
}

static QTimer& timer() {
    static QTimer* timer = new QTimer(qApp); // ends with the application
    return *timer;
}

void LocalNotifications::Schedule(QQuickWindow& window, int seconds, const std::string& title) {
    timer().setSingleShot(true);
    timer().callOnTimeout(&window, [&window, title] {
        window.setTitle(QString::fromStdString(title));
        window.alert(0);
    });
    timer().start(seconds * 1000);
}

void LocalNotifications::CancelAll(QQuickWindow& window) {
    timer().stop();
    timer().disconnect();
    window.setTitle(QGuiApplication::applicationDisplayName());
}
