/*
 * Runs one story on the screen from its first page to its last, and opens and closes that screen
 * for callers. Touches, the auto mode and the pause after a page lead to Process(), which either
 * hurries the running page or begins the next one. The story has to be prepared before play(),
 * which starts the first page and then waits for the flag that finish() sets. The free functions
 * at the end hold the player in a StoryPlaying while their coroutine runs.
 */
#include "story_player.h"
#include "data/asset_bundles.h"
#include "data/text_manager.h"
#include "engine/templates.h"
#include "open.h"
#include "player/user_manager.h"
#include "ui/shell/app_notification.h"

void StoryPlayer::created() {
    _touchLayer->OnClick().subscribe(mine, [this] {
        _isAutoPlay = false;
        // A touch that brings the hidden UI back turns no page; the player needs a second one for
        // that.
        if (_isHideUi) _isHideUi = false;
        else if (_storyData) Process();
    });
    const auto click = [this](const Stream<>& button, auto then) {
        button.subscribe(mine, [this, then] {
            _isAutoPlay = false;
            then();
        });
    };
    click(_storyMenu->OnClickSkip(), [this] { AskSkip(); });
    click(_storyMenu->OnClickLog(), [this] { _storyLog->Show(); });
    click(_storyMenu->OnClickHide(), [this] { _isHideUi = !_isHideUi; });
    click(_storyMenu->OnClickSetting(), [this] { OpenSettingDialog(); });
    // Subscribed without the click helper, which clears the flag first: the toggle would then read
    // false and could not switch auto play off.
    _storyMenu->OnClickAuto().subscribe(mine, [this] { _isAutoPlay = !_isAutoPlay; });
    _storyMenu->OnSetAuto().subscribe(mine, [this](bool on) { _storyStage->Chat()->SetAutoMark(on); });
    _isAutoPlay.subscribe(mine, [this](bool on) {
        _storyMenu->SetAuto(on);
        // Renewed on both changes, so that off and on again in quick succession leaves one wait
        // and not two.
        _autoPlay.renew();
        if (on) mine.start(AutoPlayAsync(_autoPlay.token()));
    });
    _isHideUi.subscribe(mine, [this](bool hidden) {
        for (auto* item : _hideUis) item->setVisible(!hidden);
    });
    _storyStage->Log = _storyLog;
    _storyMenu->SetSkipInteractable(false);
    _storyMenu->SetLogInteractable(false);
    _storyMenu->setVisible(false);
}

static double savedTextSpeed() {
    return GetStoryTextSpeed(UserManager::Instance().User.Restaurant.StoryTextSpeedType);
}

Task<> StoryPlayer::load(std::string storyAsset, bool isTutorial, bool canSkip, std::string userName) {
    setObjectName(QString::fromStdString(storyAsset));
    auto story = co_await _storyLoader.LoadAssetAsync(
        isTutorial ? AssetBundleName::TutorialScenario : AssetBundleName::Scenario, storyAsset);
    // A null story leaves _storyData null, and play() then returns at once.
    if (story) co_await prepare(story, canSkip, userName);
}
Task<> StoryPlayer::prepare(StoryPtr storyData, bool canSkip, std::string userName) {
    _storyStage->Init(savedTextSpeed());
    co_await _storyStage->Load(storyData, userName);
    if (!storyData->IsBubbleChat) mine.start(DelayShowMenuAsync());
    // Set after the stage has loaded, because touches, AutoPlayAsync() and AskSkip() take a
    // non-null _storyData as leave to act.
    _storyData = storyData;
    _storyMenu->SetSkipInteractable(canSkip);
    _storyMenu->SetLogInteractable(true);
}
Task<> StoryPlayer::DelayShowMenuAsync() {
    co_await delay(0.5);
    // The flag is read after the wait, so a UI hidden during that half second stays hidden.
    _storyMenu->setVisible(!_isHideUi);
}

Task<> StoryPlayer::play(bool keepBgm) {
    if (!_storyData) co_return;
    // Taken before the first page, since a page may change the music.
    const AudioClip before = AudioManager::Instance().CurrentClip();
    Process();
    co_await until([this] { return _isStoryCompleted; });
    if (!keepBgm && before) AudioManager::Instance().ChangeBgm(before);
}

// What a touch or a timer does: a running page goes to its end, else the next one begins.
void StoryPlayer::Process() {
    if (_isStoryCompleted) return;
    if (_storyStage->IsProcessing) return _storyStage->Skip();
    // Drops the pause that ProcessStoryAsync() may be in; else a touch during it would be followed
    // by a second turn of the page.
    _next.renew();
    // With three records the index stands at 3 after the last page has begun, so the next call
    // ends the story. A story without records ends at the first call.
    if (_storyIndex == _storyData->StoryRecords.size()) finish();
    else mine.start(ProcessStoryAsync());
}

Task<> StoryPlayer::ProcessStoryAsync() {
    const size_t index = _storyIndex++;
    const bool autoPlay = _storyData->StoryRecords[index].AutoPlay;
    co_await _storyStage->ProcessRecords(int(index));
    // The auto mode is looked up after the page has run, so switching it on in the middle of a
    // page still counts.
    if (!autoPlay && !_isAutoPlay) co_return;
    co_await delay(autoPlay ? 0.5 : 2, _next.token());
    Process();
}
Task<> StoryPlayer::AutoPlayAsync(CancelToken cancel) {
    co_await delay(0.5, cancel);
    // Serves a page that already stood finished when auto play was switched on. A page still
    // running reads the flag itself at its end.
    if (_storyData && !_storyStage->IsProcessing) Process();
}

void StoryPlayer::finish() {
    _isStoryCompleted = true;
    _next.cancel();
    _autoPlay.cancel();
    _touchLayer->setEnabled(false);
    if (auto* open = GlobalCanvas::StoryStack()->Top()) open->OnBackKey(); // its question would outlive it
}

void StoryPlayer::AskSkip() {
    if (!_storyData) return;
    auto* dialog = GlobalCanvas::StoryStack()->Push<ConfirmDialog>(Prefab::ConfirmDialog);
    dialog->SetMessage(TextManager::Get("ui_scenario_skip_message"), TextManager::Get("ui_scenario_skip_ok"),
                       TextManager::Get("ui_cancel"));
    // A QPointer, as the dialog's answer may come when the player is gone.
    dialog->OnDialogClosed = [player = QPointer(this)](UIDialogResult result) {
        if (result != UIDialogResult::Ok || !player) return;
        player->_storyMenu->SetSkipInteractable(false);
        player->_storyStage->Skip();
        player->finish();
    };
}

void StoryPlayer::OpenSettingDialog() { // a new speed holds from the next line on
    const auto closed = [player = QPointer(this)] {
        if (player) player->_storyStage->OneCharDuration = savedTextSpeed();
    };
    GlobalCanvas::StoryStack()->Push<StorySettingDialog>(Prefab::StorySettingDialog, {.onPostHide = closed});
}

// ---- the ways to a story

StoryPlaying::StoryPlaying()
    : player(Templates::make<StoryPlayer>(QString("screens/story/StoryPlayer.qml"),
                                          GlobalCanvas::Instance()->_storyContainer)) {
    TouchArea::forgetFingers();
}
StoryPlaying::~StoryPlaying() {
    if (player) close(player);
}

static std::string userName() { return UserManager::Instance().Restaurant.UserName; }

Task<> PlayStoryAsync(std::string asset, bool keepBgm) {
    AppNotification::Prevent quiet;
    StoryPlaying now;
    co_await now.player->Init(asset, false, true, userName());
    co_await now.player->LoadStoryAsync(keepBgm);
}

Task<> PlayTutorialStoryAsync(std::string asset, std::function<void()> prepared) {
    AppNotification::Prevent quiet;
    StoryPlaying now;
    co_await now.player->Init(asset, true, false, userName());
    if (prepared) prepared();
    co_await now.player->LoadStoryAsync(false);
}

Task<> PlayStoryAsyncWithTransition(std::string asset) {
    AppNotification::Prevent quiet;
    // Closes the cover however the coroutine ends. Declared before the StoryPlaying, it is
    // destroyed after it, so the player is closed first.
    struct Cover {
        QPointer<TransitionEffect> effect =
            qobject_cast<TransitionEffect*>(GlobalCanvas::AddOverlay("ui/templates/LoadingBlackout.qml"));
        ~Cover() {
            if (effect) close(effect);
        }
    } cover;
    co_await cover.effect->PlayInEffectAsync(0.4);
    co_await delay(0.1);
    StoryPlaying now;
    co_await now.player->Init(asset, false, true, userName());
    // Begun before the cover opens and awaited after it, so the two overlap.
    auto story = now.player->LoadStoryAsync(false);
    co_await cover.effect->PlayOutEffectAsync(0.4);
    co_await story;
}

#include "moc_story_player.cpp"
