#include "game.h"
#include "engine/http.h"
#include "engine/templates.h"
#include "ui/dialogs.h"
#include "ui/qml_game.h"
#include "ui/scenes.h"
#include "ui/text.h"
#include <algorithm>
#include <stdexcept>

Game::Game(GameOptions options) {
    Templates::root = qt(options.templates);
    QmlGame::pictures = qt(options.content) + "/builtin/pictures";
    outside.http = httpSend;
    outside.connecting = [] { return Held(new ConnectingScope); };
    outside.toTitle = [] { SceneTransitionManager::Instance().TransitionToTitle(); };
    outside.systemMessage = [](std::string text, std::function<void()> closed) {
        auto* dialog = CreateSystemMessage();
        dialog->SetMessage(text);
        dialog->OnDialogClosed = [closed = std::move(closed)](UIDialogResult) { if (closed) closed(); };
    };
    window.resize(options.window);
    window.setTitle("Tarvik");
    window.setColor("#ffe9c4");
    _stage = new QQuickItem(window.contentItem());
    _stage->setTransformOrigin(QQuickItem::TopLeft);
    QObject::connect(&window, &QWindow::widthChanged, &frames, [this] { layOut(); });
    QObject::connect(&window, &QWindow::heightChanged, &frames, [this] { layOut(); });
    layOut();
    frames.attach(&window);
    _canvas = Templates::make<GlobalCanvas>(QString("ui/templates/GlobalCanvas.qml"), _stage);
    if (!_canvas) throw std::runtime_error("The templates in " + options.templates + " do not load; the reasons stand above.");
    window.show();
}

Game::~Game() {
    frames.halt();
    SceneTransitionManager::Instance().end();
    close(_canvas);
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
    Templates::end();
}

void Game::layOut() {
    const double scale = std::min(window.width() / 1920., window.height() / 1080.);
    _stage->setScale(scale);
    _stage->setSize(QSizeF(window.width() / scale, window.height() / scale));
    QmlGame::Instance().setScale(scale);
}

void Game::open(Prefab scene) { SceneTransitionManager::Instance().Open(scene); }
