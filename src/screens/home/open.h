#pragma once
#include "home_model.h"
#include "home_view.h"

// The home as the screens see it that it opens. It outlives them.
class HomeHost {
public:
    virtual ~HomeHost() = default;
    virtual HomeModel& GetModel() = 0;
    virtual HomeView& GetView() = 0;
    virtual void MakeRoom() = 0;        // hides its interface and falls silent
    virtual void Return() = 0;          // as it was, with its own backdrop
    virtual bool CheckOpenReview() = 0; // asks once, when the first chapter has been read
};

// Most screens are pushed as they are. One that wants more, such as data to load first, brings its own opener:
//   static Task<> openDraws(HomeHost& home) { … } // ends with the home
//   HOME_OPENER(GachaViewController, openDraws)
using HomeOpener = Task<> (*)(HomeHost& home);
struct HomeOpeners {
    static bool Add(const PrefabKey& key, HomeOpener open);
    static HomeOpener Find(const PrefabKey& key);
};
#define HOME_OPENER(key, function) static const bool opener##key = HomeOpeners::Add(Prefab::key, function);

void OpenReviewPopup(); // whether the player likes the game
