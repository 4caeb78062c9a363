#pragma once
#include "guide.h"
#include "home_model.h"
#include "player/staff/unlocked_slot.h"
#include "ui/shell/canvas.h"

// A screen that steps of the script run in.
struct ITutorialDelegate {
    virtual ~ITutorialDelegate() = default;
    virtual Task<> OnProcessGuide(const TutorialData& guideData) = 0;               // until the player has done it
    virtual Task<> OnProcessTutorial(const TutorialData&) { co_await nextFrame(); } // steps that only it knows
    virtual void UpdateView() = 0;                                                  // after every step
};

Task<> ProcessTutorial(const TutorialSteps& steps, TutorialHomeModel& model, ITutorialDelegate& screen);
// What was done before a check point is done again, unseen. Gives the place of the step after it; past the last one,
// if there is no such check point.
size_t ProcessUntilCheckPoint(const TutorialSteps& steps, TutorialHomeModel& model, TutorialCheckPoint checkPoint);

// Takes the place of a screen's own controller: the same template, no request, steps of the script. The screen's own
// controller is never made.
class TutorialScreen : public UIStackBase, public ITutorialDelegate {
public:
    void OnBackKey() override {}
    Call<> ProcessTutorial(const TutorialData& data,
                           TutorialHomeModel& model); // right after the push; the opener hides it

protected:
    virtual void Init() = 0;
    virtual BaseView* view() = 0;
    void started() override;
    const TutorialData* Data = nullptr;
    TutorialHomeModel* Model = nullptr;

private:
    Task<> play();
    Completion<Unit> _done;
    Task<> wait() { co_await _done.wait(); }
};

template <class TView> class TutorialController : public TutorialScreen {
public:
    TView* View = nullptr;
    bool accepts(BaseView* view) override { return dynamic_cast<TView*>(view); }

protected:
    void created() override { View = static_cast<TView*>(Root); }
    BaseView* view() override { return View; }
};

// The places of a deck: those that are open, then what each further one costs.
std::vector<DataSlot> SlotsFrom(UnlockedConditionType type, int count);

// Each screen enters itself, beside its class:   TUTORIAL_VIEW(Store, StoreViewController, true,
// TutorialStoreViewController)
struct TutorialViews {
    using Open = TutorialScreen* (*)();
    static bool Add(TutorialViewType type, Open open);
    static Open Find(TutorialViewType type); // none: the screen is not there
};
template <class T> T* AddTutorialView(PrefabKey key, bool isFullScreen) {
    return GlobalCanvas::MainStack()->Push<T>(key, {.fullScreen = isFullScreen});
}
#define TUTORIAL_VIEW(type, key, isFullScreen, Class)                                                                \
    PREFAB_KEYS(key)                                                                                                 \
    static const bool view##type = TutorialViews::Add(TutorialViewType::type, []() -> TutorialScreen* {              \
        return AddTutorialView<Class>(Prefab::key, isFullScreen);                                                    \
    });
