/*
 * Puts clipboard text, sound pausing, real lengths and a delayed notice on top of Qt and OpenAL.
 * Schedule and CancelAll share one timer, so the application has a single countdown, and CancelAll
 * belongs between two notices.
 */
#include "device.h"
#include <AL/alc.h>
#include <AL/alext.h>
#include <QClipboard>
#include <QGuiApplication>
#include <QScreen>
#include <QTimer>

void Platform::CopyToClipboard(const std::string& contents) {
    QGuiApplication::clipboard()->setText(QString::fromStdString(contents));
}

void Platform::HoldSound(bool still) {
    auto* card = alcGetContextsDevice(alcGetCurrentContext());
    const char* change = still ? "alcDevicePauseSOFT" : "alcDeviceResumeSOFT";
    reinterpret_cast<LPALCDEVICEPAUSESOFT>(alcGetProcAddress(card, change))(card);
}

// An inch has 2.54 cm: at 127 dots per inch a pixel is 0.02 cm wide, so 50 pixels make 1 cm.
static double centimeterPerPixel() { return 2.54 / QGuiApplication::primaryScreen()->physicalDotsPerInch(); }
double Device::PixelToCentimeter(double pixel) { return pixel * centimeterPerPixel(); }
double Device::CentimeterToPixel(double centimeter) { return centimeter / centimeterPerPixel(); }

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
    // Stopping alone would leave the old title connected, and the next Schedule would set it
    // beside its own.
    timer().disconnect();
    window.setTitle(QGuiApplication::applicationDisplayName());
}
