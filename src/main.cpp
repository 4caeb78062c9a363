#include "app/game.h"
#include <QGuiApplication>

int main(int argc, char** argv) {
    qputenv("QSG_RENDER_LOOP", "basic");
    QGuiApplication app(argc, argv);
    Game game({.content = "build/content", .templates = "src"});
    game.run();
    return app.exec();
}
