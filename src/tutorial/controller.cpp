/*
 * Runs the tutorial script: each step is played, shown on a screen or applied to the model. A
 * NewView step opens a registered screen, which runs the step's own DataList through the same
 * loop, so scripts nest. ProcessUntilCheckPoint walks the same steps without showing anything, to
 * catch up with the model's state.
 */
#include "controller.h"
#include "base/log.h"
#include "data/data_manager.h"
#include "data/tables/challenges.h"
#include "player/holdings/item_views.h"
#include "screens/story/open.h"
#include <map>

// A local static, because Add is called from static initialisers in other files, whose order is
// not fixed.
static std::map<TutorialViewType, TutorialViews::Open>& views() {
    static std::map<TutorialViewType, TutorialViews::Open> map;
    return map;
}
// The first entry for a type stays; a second one is refused and gives false.
bool TutorialViews::Add(TutorialViewType type, Open open) { return views().emplace(type, open).second; }
TutorialViews::Open TutorialViews::Find(TutorialViewType type) {
    auto found = views().find(type);
    return found == views().end() ? nullptr : found->second;
}

// With count 4 and three conditions there is one open place, then three locked ones. More
// conditions than count give no open place, and the list is then longer than count.
std::vector<DataSlot> SlotsFrom(UnlockedConditionType type, int count) {
    const auto conditions = DataManager::GetUnlockedConditions(type);
    std::vector<DataSlot> places(size_t(std::max(0, count - int(conditions.size()))), {.IsAvailable = true});
    for (auto* condition : conditions)
        places.push_back({.CanUnlock = condition->priority == 1,
                          .RequiredItem = itemView(condition->required_item_id, condition->required_item_count)});
    return places;
}

static Task<> openView(const TutorialData& step, TutorialHomeModel& model) {
    const auto open = TutorialViews::Find(step.ViewType);
    auto* screen = open ? open() : nullptr;
    if (!screen) { // the days go on without it
        logWarning("the tutorial has no screen ", int(step.ViewType));
        ProcessUntilCheckPoint(step.DataList, model, TutorialCheckPoint::None);
        co_return;
    }
    co_await screen->ProcessTutorial(step, model);
    screen->HideBase();
}

Task<> ProcessTutorial(const TutorialSteps& steps, TutorialHomeModel& model, ITutorialDelegate& screen) {
    for (auto& step : steps) {
        switch (step.TutorialType) {
        case TutorialType::Scenario: co_await PlayTutorialStoryAsync(step.Asset); break;
        case TutorialType::UIGuide: co_await screen.OnProcessGuide(step); break;
        case TutorialType::NewView: co_await openView(step, model); break;
        // The script counts in milliseconds: 1500 waits 1.5 seconds.
        case TutorialType::Delay: co_await delay(step.Value / 1000.); break;
        case TutorialType::CheckPoint: model.UpdateCheckPoint(step.CheckPoint); break;
        case TutorialType::DataOperation: model.ProcessData(step); break;
        default: co_await screen.OnProcessTutorial(step);
        }
        screen.UpdateView();
    }
}

// Only data operations take effect, also those nested in new views; stories, guides and delays are
// passed over.
size_t ProcessUntilCheckPoint(const TutorialSteps& steps, TutorialHomeModel& model, TutorialCheckPoint checkPoint) {
    for (size_t i = 0; i < steps.size(); i++) {
        auto& step = steps[i];
        if (step.TutorialType == TutorialType::DataOperation) model.ProcessData(step);
        if (step.TutorialType == TutorialType::NewView) ProcessUntilCheckPoint(step.DataList, model, checkPoint);
        if (step.TutorialType == TutorialType::CheckPoint && step.CheckPoint == checkPoint) return i + 1;
    }
    return steps.size();
}

// Keeps pointers to both arguments, so they must outlive the script. Init() comes before
// UpdateView(), which may rely on what it prepared. The returned call ends when play() settles
// _done.
Call<> TutorialScreen::ProcessTutorial(const TutorialData& data, TutorialHomeModel& model) {
    Data = &data;
    Model = &model;
    Init();
    UpdateView();
    return on(mine, wait());
}

void TutorialScreen::started() {
    view()->Init();
    mine.start(play());
}

Task<> TutorialScreen::play() {
    co_await frames(10);
    // play() starts with the screen, not with ProcessTutorial(), so it has to wait for the data.
    co_await until([this] { return Data != nullptr; });
    try {
        // The :: is needed, as the member of the same name hides the free function.
        co_await ::ProcessTutorial(Data->DataList, *Model, *this);
    } catch (...) {
        _done.fail(std::current_exception()); // whoever opened this screen shall not wait for ever
        co_return;
    }
    _done.set({});
}
