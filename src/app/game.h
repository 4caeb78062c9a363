#pragma once
#include "engine/frames.h"
#include "ui/shell/canvas.h"
#include <QQuickWindow>
#include <memory>
#include <string>

struct GameOptions {
    std::string data;     // the folder of the player's files
    std::string server;   // address of the game server
    std::string language; // empty: the player's
    int64_t ahead = 0;    // seconds that its clock is ahead of the device's
    bool debug = false;   // with the button of the workshop
    QSize window{1600, 900};
    std::function<void(const std::string& phase)> reached = [](auto&) {
    }; // told of each phase of the start that is done
};

// The running game: window, frames, interface and the services that last as long as the process.
class Game {
public:
    explicit Game(GameOptions options);
    ~Game();
    Frames frames;
    QQuickWindow window;

    void open(PrefabKey scene);
    void run() { frames.run(); }

private:
    void load(const std::string& language);
    void remind();
    void layOut(); // the interface is 1920 × 1080 units, more in one direction on other shapes of screen, up to 4:3
    QQuickItem* _stage = nullptr;
    GlobalCanvas* _canvas = nullptr;
};
