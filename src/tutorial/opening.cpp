/*
 * Plays the opening scene from start to end: load the pictures, show three lines of text that each
 * wait for a touch, run the summon animation and go home. The controller's play sets the order,
 * and the view's coroutines return when their part is over.
 */
#include "opening.h"
#include "data/asset_bundles.h"
#include "data/text_manager.h"
#include "ui/controls/icons.h"
#include "ui/motion/effects.h"
#include "ui/sounds.h"
#include "ui/text.h"

Task<> OpeningView::ShowText(std::string text, bool playSe) {
    setText(_text, text);
    _text->setVisible(true);
    co_await fade(_text, 0, 1, 0.5);
    co_await delay(0.5);
    // Listening starts only here, so a touch during the fade or the pause does not skip the line.
    co_await first(_touchBlocker->OnClick());
    if (playSe) playSound(_tapSe);
    co_await fade(_text, 1, 0, 0.5);
    co_await delay(0.2);
}

Task<> OpeningView::PlayAnimation() {
    playSound(_summonSe);
    _textContainer->setVisible(false);
    _openingAnimator->setVisible(true);
    _openingAnimator->play("Summon");
    co_await _openingAnimator->untilDefault(10);
}

Task<> OpeningSceneController::play() {
    AssetBundleLoader<Sprite> pictures;
    co_await View->_heroine->LoadStaff("00101", "normal", "surprise");
    co_await pictures.LoadAllAssetAsync(AssetBundleName::BackgroundName("scenario"));
    setSprite(View->_background, pictures.GetAsset("scenario"));
    // Lowered only when heroine and background are in place, so the scene does not appear half
    // empty.
    TransitionParameter::Instance().IsSceneLoading = false;
    co_await delay(1);
    // Shows opening_1 to opening_3; only the first one plays the tap sound.
    for (int line = 1; line <= 3; line++)
        co_await View->ShowText(TextManager::Get("opening_" + std::to_string(line)), line == 1);
    co_await View->PlayAnimation();
    co_await nextFrame();
    SceneTransitionManager::Instance().TransitionToHomeWithBlackout();
}

PREFAB(Opening, "tutorial/Opening.qml", OpeningSceneController)
#include "moc_opening.cpp"
