/*
 * Exchanges one scene for another under a cover. The public calls store what the next scene needs
 * in the shared TransitionParameter and make a cover; one coroutine then closes it, clears the
 * main stack, opens the scene, waits until IsSceneLoading is false and opens the cover again.
 * However that coroutine ends, the parameters are reset, so a scene has to take its data before
 * then.
 */
#include "scenes.h"
#include "app_notification.h"
#include "base/log.h"
#include "canvas.h"
#include "data/text_manager.h"
#include "engine/templates.h"
#include "overlays.h"
#include "player/user_manager.h"
#include "ui/pages/download.h"

static void tellAndLeave() {
    // Ends the wait in WaitTransitionFinished, so the cover can open; the way to the title waits
    // for the callback of the message.
    TransitionParameter::Instance().IsSceneLoading = false;
    outside.systemMessage(TextManager::Get("def_api_error"), [] { outside.toTitle(); });
}

Task<> loadScene(Task<> load) {
    try {
        co_await load;
    } catch (const Cancelled&) { // the scene was left meanwhile
        throw;
    } catch (...) {
        // A failure after the scene has cleared the flag shows no message here and only goes on to
        // the caller.
        if (TransitionParameter::Instance().IsSceneLoading) tellAndLeave();
        throw;
    }
}

TransitionParameter& TransitionParameter::Instance() {
    static TransitionParameter parameter;
    return parameter;
}

SceneTransitionManager& SceneTransitionManager::Instance() {
    static SceneTransitionManager manager;
    return manager;
}

// Forgets the scene without closing it.
void SceneTransitionManager::end() {
    _scene = nullptr;
    _transitioning = false;
}

// The guided first days play on the real scenes, with leaders of their own.
static PrefabKey guided(PrefabKey scene) {
    // Only Home and Sales have a counterpart; another key, such as Title, comes back unchanged
    // even while the flag is set.
    const PrefabKey other = scene == Prefab::Home    ? Prefab::TutorialHome
                            : scene == Prefab::Sales ? Prefab::TutorialSales
                                                     : scene;
    return TransitionParameter::Instance().IsTutorialTransition ? other : scene;
}

void SceneTransitionManager::Open(PrefabKey scene) {
    scene = guided(scene);
    // The exchange empties _scene first, so Scene() gives null, not the closed view, until the new
    // one is made.
    close(std::exchange(_scene, nullptr)); // before the new one is made: both may want the same things
    _scene = Templates::make<BaseView>(scene.File, GlobalCanvas::Instance()->_sceneContainer);
    if (!_scene) {
        logError("no scene ", scene.Name);
        return tellAndLeave();
    }
    _scene->setObjectName(scene.Name);
    // The controller is added before the scene is announced, so listeners get a view that already
    // has it.
    if (scene.Make) _scene->add(scene.Make());
    _onSceneLoaded.push(_scene);
}

// The name becomes a path: "Loading" gives ui/templates/Loading.qml. The cover lies in the overlay
// container, apart from the scene, and stays until Restore closes it.
template <class Effect = TransitionEffect> static Effect* cover(const char* name) {
    return Templates::make<Effect>(QString("ui/templates/%1.qml").arg(name),
                                   GlobalCanvas::Instance()->_overlayContainer);
}

void SceneTransitionManager::TransitionToScene(PrefabKey scene) { transition(scene, cover("Loading"), 0.3, 0.3); }

void SceneTransitionManager::TransitionToSales(TransitionSales sales) {
    TransitionParameter::Instance().Sales = std::move(sales);
    TransitionToScene(Prefab::Sales);
}

void SceneTransitionManager::TransitionToHomeWithChangeDay(TransitionHome home, const DayShown& current,
                                                           const DayShown& next) {
    auto* card = cover<LoadingChangeDay>("LoadingChangeDay");
    card->SetCurrent(current.day, current.weather, current.trend);
    card->SetNext(next.day, next.weather, next.trend);
    // Stored before the transition starts, because the scene reads it while it is created or
    // loads.
    TransitionParameter::Instance().Home = std::move(home);
    transition(Prefab::Home, card, 0.3, 0.4);
}

void SceneTransitionManager::TransitionToHomeWithBlackout() {
    transition(Prefab::Home, cover("LoadingBlackout"), 0.3, 0.3);
}

void SceneTransitionManager::TransitionToHome(TransitionHome home) {
    TransitionParameter::Instance().Home = std::move(home);
    TransitionToScene(Prefab::Home);
}

void SceneTransitionManager::CheckAssetBundleAndTransitionToHome(bool fromTitle) {
    downloadThen([this, fromTitle] { TransitionToHome({.TransitionFromTitle = fromTitle}); });
}

void SceneTransitionManager::TransitionToOpening() {
    downloadThen([this] { TransitionToScene(Prefab::Opening); });
}

void SceneTransitionManager::downloadThen(std::function<void()> go) {
    if (_transitioning) return;
    auto& bundles = UserManager::Instance().AssetBundle;
    // With nothing to download, go runs at once and no screen is pushed.
    if (!bundles.IsNeedDownloadAssetBundle()) return go();
    auto* screen = GlobalCanvas::MainStack()->Push<AssetDownloadViewController>(Prefab::AssetDownloadViewController,
                                                                                {.fullScreen = true});
    // Subscribed before the list is handed over, so a completion reported as early as that call
    // still reaches go.
    screen->OnComplete().subscribe(screen->mine, std::move(go));
    screen->SetAssetList(bundles.GetAssetListNeedToDownload());
}

void SceneTransitionManager::transition(PrefabKey scene, TransitionEffect* effect, double in, double out) {
    // Copied for each transition, because Clear sets the parameter back to false at the end while
    // IsTutorial itself stays.
    TransitionParameter::Instance().IsTutorialTransition = IsTutorial;
    // Runs on the canvas and not on the scene, which is closed halfway through.
    GlobalCanvas::Instance()->mine.start(WaitTransitionFinished(scene, effect, in, out));
}

Task<> SceneTransitionManager::WaitTransitionFinished(PrefabKey scene, TransitionEffect* effect, double in,
                                                      double out) {
    auto& parameter = TransitionParameter::Instance();
    struct Restore { // also when a load fails: a covered, dead screen helps nobody
        SceneTransitionManager& manager;
        TransitionEffect* effect;
        PrefabKey scene;
        ~Restore() {
            close(effect);
            manager._transitioning = false;
            TransitionParameter::Instance().Clear();
            if (auto* banners = AppNotification::Instance()) {
                // This is the key the caller asked for: guided() swaps it only inside Open, so a
                // switch that ends in TutorialHome counts as Home here, too.
                banners->EnableObserve = scene == Prefab::Home;
                banners->StartObserveQueue();
            }
        }
    } restore{*this, effect, scene};
    _transitioning = true;
    // Set before Open, as the new scene may clear it while it is being made; set afterwards, it
    // would undo that and the cover would stay.
    parameter.IsSceneLoading = true;
    if (auto* banners = AppNotification::Instance()) banners->StopObserverQueue();
    co_await effect->PlayInEffectAsync(in);
    // Done under the closed cover and before Open, so that screens the new scene pushes while it
    // is made are not swept away.
    GlobalCanvas::MainStack()->Clear();
    Open(scene);
    // The least time under the closed cover, even when the scene has cleared the flag at once.
    co_await delay(0.5);
    co_await until([] { return !TransitionParameter::Instance().IsSceneLoading; });
    co_await effect->PlayOutEffectAsync(out);
    co_await delay(0.01);
}

#include "moc_scenes.cpp"
