#pragma once
#include "player/restaurant/game_day.h"
#include "player/restaurant/home_report.h"
#include "player/restaurant/transition_sales.h"
#include "prefabs.h"

PREFAB_KEYS(Title, Home, Sales, Opening, TutorialHome, TutorialSales)

// What the next scene is given. It must copy what it needs while it is created or loads.
class TransitionParameter {
public:
    static TransitionParameter& Instance();
    bool IsSceneLoading = false; // the cover stays until the new scene has cleared it
    bool IsTutorialTransition = false;
    TransitionHome Home;
    TransitionSales Sales;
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

// Loads a scene under its cover. When that fails, the player is told and led back to the title.
Task<> loadScene(Task<> load);

// The only way from one scene to the next.
class SceneTransitionManager {
public:
    static SceneTransitionManager& Instance();
    bool IsTransitioning() const { return _transitioning; }
    bool IsTutorial = false;
    BaseView* Scene() const { return _scene; }
    Stream<BaseView*> OnSceneLoaded() const { return _onSceneLoaded; }

    void Open(PrefabKey scene); // without a cover: the first scene of the game
    void TransitionToScene(PrefabKey scene);
    void TransitionToTitle() { TransitionToScene(Prefab::Title); }
    void TransitionToHome(TransitionHome home);
    void TransitionToSales(TransitionSales sales);
    struct DayShown {
        GameDay day;
        WeatherType weather;
        FoodCategory trend;
    };
    void TransitionToHomeWithChangeDay(TransitionHome home, const DayShown& current, const DayShown& next);
    void TransitionToHomeWithBlackout();
    void TransitionToOpening(); // by way of the download screen, too
    // Goes home, by way of the download screen when content is missing. Ignored while a switch runs.
    void CheckAssetBundleAndTransitionToHome(bool fromTitle);
    void end(); // at the end of the game

private:
    void downloadThen(std::function<void()> go);
    void transition(PrefabKey scene, TransitionEffect* effect, double in, double out);
    Task<> WaitTransitionFinished(PrefabKey scene, TransitionEffect* effect, double in, double out);
    bool _transitioning = false;
    BaseView* _scene = nullptr;
    Subject<BaseView*> _onSceneLoaded;
};
