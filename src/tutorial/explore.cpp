/*
 * Plays the tutorial on the exploration list, the team deck and the break room, using their usual
 * views but the tutorial model instead of the player's data. Init() prepares what stays the same,
 * and UpdateView() redraws from the model after each step where the script can change something.
 * Guides light up the part that the player has to touch. The entries at the end make the screens
 * known to the script.
 */
#include "screens/world/explore.h"
#include "controller.h"
#include "data/data_manager.h"
#include "data/tables/areas.h"
#include "player/holdings/item_views.h"
#include "player/views/world_view_data.h"
#include "player/word.h"
#include "screens/story/open.h"
#include "screens/world/break_room.h"
#include "screens/world/explore_deck.h"

// The one place that the first explorer goes to, with the team that was sent there.
static std::shared_ptr<ExploreCellData> placeOf(const TutorialHomeModel& model) {
    // Built anew on each call, so the team is as the model has it now. Without the master row the
    // place is empty but never null, and callers use it without a check.
    auto place = std::make_shared<ExploreCellData>();
    const auto* row = DataManager::GetExplorablePointsMaster(1);
    if (!row) return place;
    place->ExploreId = row->id;
    place->ExploreName = Word::ExplorablePoint(row->id);
    place->RequiredMind = row->required_mind;
    place->RequiredTechnique = row->required_technique;
    place->RequiredPhysical = row->required_power;
    place->RequiredDays = row->required_day;
    place->RequiredHp = row->required_hp;
    place->UpdateStaffs({model.ExploringTeam.begin(), model.ExploringTeam.end()}, false);
    // One of each reward item.
    for (int id : row->reward_item_ids) place->RewardData.AddReward(itemView(id, 1), false);
    return place;
}

// The list has a single cell, the place from placeOf(). It is built once in Init() and not
// refreshed, so UpdateView() has nothing to do.
class TutorialExploreController : public TutorialController<ExploreView>, ICellContainerDelegate {
public:
    void UpdateView() override {}
    Task<> OnProcessGuide(const TutorialData& guideData) override {
        // Other kinds of guide end at once, without waiting for the player.
        if (guideData.UiGuideType == TutorialUIGuideType::ExploreCellTap)
            co_await TutorialHelper::ShowTapCellGuide(TutorialHelper::GetCell(View->_scroller, guideData.Index));
    }

protected:
    void Init() override {
        View->SetStatus(0, 1);
        View->SetOrder(false); // as the list begins later, too
        // The delegate and the place must both be set before the reload, as CellUpdated() reads
        // _explorablePoint without a check.
        View->_scroller->Delegate = this;
        _explorablePoint = placeOf(*Model);
        View->_scroller->ReloadScroller(true);
        View->_scroller->SetScrollable(false);
        View->SetTab("Normal");
        View->_emptyObject->setVisible(false);
    }

private:
    int NumberOfData(Scroller*) override { return 1; }
    void CellUpdated(Scroller*, CellView* cell, int) override {
        static_cast<ExploreCell*>(cell)->SetData(*_explorablePoint);
    }
    std::shared_ptr<ExploreCellData> _explorablePoint;
};

// The deck in which the team is put together. The script puts explorers into the model, and
// UpdateView() turns them into slots, sums and boost marks.
class TutorialExploreDeckController : public TutorialController<ExploreDeckView> {
public:
    void UpdateView() override {
        ExploreDeckViewData team{.ExplorablePointData = placeOf(*Model)};
        const auto& today = Model->WeatherData;
        // Explorers beyond the open places are left out. _availableStaffCount comes from Init(),
        // which runs before the first UpdateView().
        for (size_t i = 0; i < Model->Explorers.size() && i < _availableStaffCount; i++) {
            auto staff = std::make_shared<StaffCellData>(Model->GetStaff(Model->Explorers[i]));
            // The skill depends on the weather, the weekday and the place, so it is settled before
            // the abilities and boost marks are read below.
            staff->UpdateActiveSkill(today.WeatherType, today.GameDay.WeekDayType,
                                     team.ExplorablePointData->ExploreId);
            team.Staffs.push_back({.StaffCellData = staff,
                                   .MaxHp = staff->HealthMax,
                                   .CurrentHp = staff->Health,
                                   .Mind = staff->GetAbility(AbilityType::Mind),
                                   .Technique = staff->GetAbility(AbilityType::Technique),
                                   .Power = staff->GetAbility(AbilityType::Power),
                                   .IsMindBoosted = staff->IsAbilityAEnhanced(),
                                   .IsTechniqueBoosted = staff->IsAbilityBEnhanced(),
                                   .IsPowerBoosted = staff->IsAbilityCEnhanced()});
            auto& member = team.Staffs.back();
            // The place's demands are compared with the team, not with one member: Mind 30 and 45
            // count as 75.
            team.MindSum += member.Mind, team.TechniqueSum += member.Technique, team.PowerSum += member.Power;
            // One boosted member is enough to mark the team's sum.
            team.IsMindSkillBoosted |= member.IsMindBoosted;
            team.IsTechniqueSkillBoosted |= member.IsTechniqueBoosted;
            team.IsPowerSkillBoosted |= member.IsPowerBoosted;
        }
        View->SetExplorePoint(team);
        View->_commonDeck->SetCover(!team.ExplorablePointData->EnableEdit());
        View->_commonDeck->SetExploreStaff(team.Staffs);
    }
    // Not a coroutine itself: it hands back the task of the chosen guide, and the caller waits for
    // that. Index picks the slot for the guides that need one.
    Task<> OnProcessGuide(const TutorialData& guideData) override {
        using namespace TutorialHelper;
        using enum TutorialUIGuideType;
        auto* place = View->_commonDeck->GetSlot(guideData.Index);
        switch (guideData.UiGuideType) {
        case Back: return ShowTapGuide(View->_uiBack);
        // Without a slot an empty stream stands in, so that OnClickSlot() is not called on null.
        case ExploreDeckSlot: return ShowGuide(place, place ? event(place->OnClickSlot()) : Stream<>());
        case ExploreDeckTotalStatus: return ShowInfoGuide(place); // what the team can do
        case ExploreDeckStatus:
            // Three levels up from the Mind value lies the block to be lit. This depends on the
            // nesting in the QML, so a new level there needs a change here.
            return ShowInfoGuide(View->_mind->parentItem()->parentItem()->parentItem()); // against what is asked
        case ExploreDeckBuild: return ShowTapGuide(View->_buildButton);
        case ExploreDeckHp: return tellOfHealth(guideData.Asset);
        // The inherited handler just waits for a frame, so an unknown guide does not hold up the
        // script.
        default: return OnProcessTutorial(guideData);
        }
    }

protected:
    void Init() override {
        const auto places = SlotsFrom(UnlockedConditionType::Explore, 4);
        // Four places in all; with three unlock conditions this gives 1, and UpdateView() shows
        // one explorer at most.
        _availableStaffCount = size_t(std::ranges::count_if(places, &DataSlot::IsAvailable));
        View->_commonDeck->SetSlotConditions(places);
        View->SetRewards(placeOf(*Model)->RewardData);
        View->_check->SetValue(false);
        View->_uiWeather->Set(Model->WeatherData);
    }

private:
    // The story is taken by value, so the coroutine has its own copy across the waits. `now` lives
    // until the story has ended.
    Task<> tellOfHealth(std::string story) { // lit as long as it lasts
        Guiding now;
        co_await now.guide->ShowGuide(View->_commonDeck->GetSlot(0)->_staffInfoNode->_healthBar, 0,
                                      UIGuideType::Info);
        co_await PlayTutorialStoryAsync(story);
    }
    size_t _availableStaffCount = 0;
};

// The break room, with the staff whom the model has resting there. Coins and pearls are set once
// in Init(), so a step that changes them here does not alter the counters.
class TutorialBreakroomController : public TutorialController<BreakroomView> {
public:
    void UpdateView() override {
        std::vector<StaffCell> resting;
        // The cells keep the order of the ids in BreakRoom, so index i below means the same person
        // in both lists and in the deck.
        for (int id : Model->BreakRoom) resting.push_back(std::make_shared<StaffCellData>(Model->GetStaff(id)));
        View->_staffCommonDeck->SetStaff(resting);
        for (size_t i = 0; i < resting.size(); i++)
            View->SetStatus(int(i), {.StaffId = Model->BreakRoom[i],
                                     .StaffData = resting[i],
                                     .RemainingDays = 1,
                                     .RecoverCost = DataManager::BreakRoomRecoverCost});
    }
    Task<> OnProcessGuide(const TutorialData& guideData) override {
        auto* place = View->_staffCommonDeck->_deckSlot.value(guideData.Index);
        if (guideData.UiGuideType == TutorialUIGuideType::Back) co_await TutorialHelper::ShowTapGuide(View->_uiBack);
        if (guideData.UiGuideType == TutorialUIGuideType::BreakRoomSlot)
            co_await TutorialHelper::ShowTapCellGuide(place);
    }

protected:
    void Init() override {
        // Five places: the open ones first, then one for each unlock condition.
        View->_staffCommonDeck->SetSlotConditions(SlotsFrom(UnlockedConditionType::BreakRoom, 5));
        View->SetCoinCount(Model->Coin);
        View->SetDiamondCount(Model->Pearl);
    }
};

// These run as static initialisers, before a script can look a screen up. The first name is the
// view type in the script, the second the prefab whose template is used.
TUTORIAL_VIEW(Explore, ExploreViewController, true, TutorialExploreController)
TUTORIAL_VIEW(ExploreDeck, ExploreDeckViewController, true, TutorialExploreDeckController)
TUTORIAL_VIEW(BreakRoom, BreakRoomViewController, true, TutorialBreakroomController)
