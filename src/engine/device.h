#pragma once
#include <QQuickWindow>
#include <string>

// What a phone offers and a desktop has in its own way.

namespace Platform {
void CopyToClipboard(const std::string& contents);
void HoldSound(bool still); // it goes on from there
} // namespace Platform

namespace Device { // lengths that a finger feels
double PixelToCentimeter(double pixel);
double CentimeterToPixel(double centimeter);
} // namespace Device

// A notice for later, while the game is out of sight: the window's title tells it, and the window asks for attention.
class LocalNotifications {
public:
    static void Schedule(QQuickWindow& window, int seconds, const std::string& title);
    static void CancelAll(QQuickWindow& window);
};
