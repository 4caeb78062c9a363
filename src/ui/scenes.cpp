/*
 * Exchanges the scene behind a cover. TransitionToScene makes the cover and starts
 * WaitTransitionFinished, which closes it over the screen, clears the main stack, opens the new
 * scene and waits until that scene has cleared IsSceneLoading before it uncovers. Open can also be
 * called alone, without a cover.
 */
#include "scenes.h"
#include "base/log.h"
#include "canvas.h"
#include "engine/templates.h"

TransitionParameter& TransitionParameter::Instance() {
    static TransitionParameter parameter;
    return parameter;
}

SceneTransitionManager& SceneTransitionManager::Instance() {
    static SceneTransitionManager manager;
    return manager;
}

void SceneTransitionManager::end() {
    _scene = nullptr;
    _transitioning = false;
}

void SceneTransitionManager::Open(Prefab scene) {
    close(std::exchange(_scene, nullptr)); // before the new one is made: both may want the same things
    auto* entry = PrefabRegister::Find(scene);
    _scene = entry ? Templates::make<BaseView>(entry->file, GlobalCanvas::Instance()->_sceneContainer) : nullptr;
    if (!_scene) {
        logError("no scene ", PrefabRegister::Name(scene));
        // Nobody else would clear the flag when there is no scene, and the cover would stay for
        // good.
        TransitionParameter::Instance().IsSceneLoading = false;
        return;
    }
    _scene->setObjectName(QString::fromStdString(PrefabRegister::Name(scene)));
    // entry cannot be null here, since _scene would be null as well.
    if (entry->make) _scene->add(entry->make());
}

void SceneTransitionManager::TransitionToScene(Prefab scene) { transition(scene, "ui/templates/Loading.qml", 0.3, 0.3); }

void SceneTransitionManager::transition(Prefab scene, const QString& overlay, double in, double out) {
    auto* effect = Templates::make<TransitionEffect>(overlay, GlobalCanvas::Instance()->_overlayContainer);
    TransitionParameter::Instance().IsTutorialTransition = IsTutorial;
    GlobalCanvas::Instance()->mine.start(WaitTransitionFinished(scene, effect, in, out));
}

Task<> SceneTransitionManager::WaitTransitionFinished(Prefab scene, TransitionEffect* effect, double in, double out) {
    auto& parameter = TransitionParameter::Instance();
    // Its destructor runs however the coroutine ends. It also clears the parameters, so a scene
    // that reads them later finds the defaults.
    struct Restore { // also when a load fails: a covered, dead screen helps nobody
        SceneTransitionManager& manager;
        TransitionEffect* effect;
        ~Restore() {
            close(effect);
            manager._transitioning = false;
            TransitionParameter::Instance().Clear();
        }
    } restore{*this, effect};
    _transitioning = true;
    // Set before Open, because the scene may clear it while it is being made; set afterwards, the
    // wait below would never end.
    parameter.IsSceneLoading = true;
    co_await effect->PlayInEffectAsync(in);
    GlobalCanvas::MainStack()->Clear();
    Open(scene);
    co_await delay(0.5);
    co_await until([] { return !TransitionParameter::Instance().IsSceneLoading; });
    co_await effect->PlayOutEffectAsync(out);
    co_await delay(0.01);
}

#include "moc_scenes.cpp"
