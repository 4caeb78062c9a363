#pragma once
#include <QString>
#include <functional>

// What the interface sounds like is known to the sound service alone; widgets name the moment.
inline std::function<void(const QString& name)> onSound;
inline void playSound(const QString& name) {
    if (onSound && !name.isEmpty()) onSound(name);
}
