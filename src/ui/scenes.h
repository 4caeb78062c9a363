#pragma once
#include "prefabs.h"

// What the next scene is given. It must copy what it needs while it is created or loads.
class TransitionParameter {
public:
    static TransitionParameter& Instance();
    bool IsSceneLoading = false; // the cover stays until the new scene has cleared it
    bool IsTutorialTransition = false;
    void Clear() { *this = {}; }
};

// A cover over the screen while a scene is exchanged. Its template plays the clips "In" and "Out".
class TransitionEffect : public LivingItem {
    Q_OBJECT
public:
    using LivingItem::LivingItem;
    virtual Task<> PlayInEffectAsync(double duration) = 0;
    virtual Task<> PlayOutEffectAsync(double duration) = 0;
};

// The only way from one scene to the next.
class SceneTransitionManager {
public:
    static SceneTransitionManager& Instance();
    bool IsTransitioning() const { return _transitioning; }
    bool IsTutorial = false;
    BaseView* Scene() const { return _scene; }

    void Open(Prefab scene); // without a cover: the first scene of the game
    void TransitionToScene(Prefab scene);
    void TransitionToTitle() { TransitionToScene(Prefab::Title); }
    void end(); // at the end of the game

private:
    void transition(Prefab scene, const QString& overlay, double in, double out);
    Task<> WaitTransitionFinished(Prefab scene, TransitionEffect* effect, double in, double out);
    bool _transitioning = false;
    BaseView* _scene = nullptr;
};
