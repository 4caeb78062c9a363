#pragma once
#include "schema/definition.h"

struct HttpAnswer;

struct ScreenArea { // in pixels
    float x = 0, y = 0, width = 0, height = 0;
};

// What several parts of the game read without owning it.
struct ApplicationStatus {
    static inline bool ShouldUpdateApplication = false;  // the server wants a newer game, says its last good answer
    static inline int ScreenWidth = 0, ScreenHeight = 0; // of the window
    static inline ScreenArea SafeArea;

    static float ScreenWidthHeightRatio() { return ScreenHeight > 0 ? float(ScreenWidth) / float(ScreenHeight) : 0; }
    static void LoadDeviceResolution(int width, int height, ScreenArea safeArea);
    static void UpdateRemoteStatus(const HttpAnswer& answer);
    static void SaveLogin() { ShouldUpdateApplication = false; }
    static Definition::Device ApiDeviceInfo(const std::string& deviceToken);
};
