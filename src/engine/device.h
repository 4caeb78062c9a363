#pragma once
#include <QImage>
#include <QQuickWindow>
#include <string>

// What a phone offers and a desktop has in its own way.

namespace Platform {
void CopyToClipboard(const std::string& contents);
}

namespace Device { // lengths that a finger feels
double PixelToCentimeter(double pixel);
double CentimeterToPixel(double centimeter);
} // namespace Device

// The size that is drawn. 0: the screen's own.
class PerformanceSettings {
public:
    enum class Side { Width, Height };
    static int Width(const QQuickWindow& window) { return _width > 0 ? _width : window.width(); }
    static int Height(const QQuickWindow& window) { return _height > 0 ? _height : window.height(); }
    static QSize scaled(QSize screen, int maxResolution, Side side); // never larger than the screen
    static void SetResolution(QQuickWindow& window, int maxResolution, Side side);

private:
    static inline int _width = 0, _height = 0;
};

// A notice for later, while the game is out of sight: the window's title tells it, and the window asks for attention.
class LocalNotifications {
public:
    static void Schedule(QQuickWindow& window, int seconds, const std::string& title);
    static void CancelAll(QQuickWindow& window);
};
