/*
 * Puts the entrance to the debug menu over the game and follows the scenes beneath it. The
 * floating button opens the menu, long presses show or hide version and account, and each loaded
 * scene renews the account id and decides whether the sales panel exists.
 */
#include "overlay.h"
#include "base/log.h"
#include "data/build_manifest.h"
#include "debug_menu.h"
#include "debug_sales.h"
#include "engine/device.h"
#include "engine/templates.h"
#include "player/user_manager.h"
#include "ui/shell/scenes.h"
#include "ui/text.h"
#include <cmath>

void FloatingButton::onPress(QPointF point) {
    _remainClickPossibility = _clickThresholdCentimeter;
    _last = mapToScene(point);
}

void FloatingButton::onMove(QPointF point) {
    // Measured in scene coordinates, because the button itself moves under the finger.
    const QPointF now = mapToScene(point), way = now - std::exchange(_last, now);
    // The length of the path counts, not the distance: 0.3 cm out and 0.3 cm back use up a limit
    // of 0.5.
    _remainClickPossibility -= Device::PixelToCentimeter(std::hypot(way.x(), way.y()));
    // Keeps the middle of the button under the finger.
    setPosition(mapToItem(parentItem(), point) - QPointF(width(), height()) / 2);
}

void FloatingButton::onClick() {
    if (_remainClickPossibility > 0 && OnClick) OnClick();
}

static void onLongPress(QQuickItem* item, Owner& owner, std::function<void()> what) {
    auto* touch = new LongTouchButton(item, item);
    // The size is taken once; the touch area does not follow a later change of the item.
    touch->setSize(item->size());
    touch->EnableLongTouch = true;
    touch->OnLongTouch().subscribe(owner, std::move(what));
}

void DebugOverlay::created() {
    _button->OnClick = [this] { Templates::make<DebugMenu>(QString("debug/DebugMenu.qml"), this); };
    onLongPress(_uiToggleButton, mine, [this] { ToggleVisibleContainer(); });

    const auto& build = BuildManifest::LoadManifest();
    setText(_version,
            (build.version.empty() ? outside.version : build.version) + (build.useContentCatalog.empty() ? "" : "L"));
    setText(_userId, UserManager::Instance().Account.Id);
    _userIdCopyButton->OnClick().subscribe(mine, [this] {
        Platform::CopyToClipboard(textOf(_userId));
        logInfo("ユーザーIDをコピーしました");
    });

    auto& scenes = SceneTransitionManager::Instance();
    scenes.OnSceneLoaded().subscribe(mine, [this](BaseView* scene) { OnSceneLoaded(scene); });
    // A scene loaded before the overlay was made sends no more signal, so it is handled here.
    if (scenes.Scene()) OnSceneLoaded(scenes.Scene());
}

// What steps through a sales day must not outlive its hall, whatever comes after it.
void DebugOverlay::OnSceneLoaded(BaseView* scene) {
    close(_salesDebugObject);
    _salesDebugObject = nullptr;
    setText(_userId, UserManager::Instance().Account.Id); // the title may have made a new account
    if (scene->objectName() == "Sales") {
        _salesDebugObject = Templates::make<DebugSales>(QString("debug/DebugSales.qml"), this);
        _salesDebugObject->stackBefore(_button);
    }
    if (auto* rank = scene->findChild<QQuickItem*>("Rank"))
        onLongPress(rank, scene->mine, [this] { ToggleVisibleContainer(); });
}

#include "moc_overlay.cpp"
