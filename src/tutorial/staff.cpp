/*
 * Drives the guided staff deck and the list in which one staff member is tapped. A guide step
 * arrives at OnProcessGuide, which lights the matching control. The deck is drawn by UpdateView
 * from the model and the current job, the list once by Init for the job it was opened with.
 * Neither screen places anyone: the script's data steps change the model, and the deck reads it at
 * its next UpdateView.
 */
#include "controller.h"
#include "player/word.h"
#include "screens/staff/staff_deck.h"
#include "screens/staff/staff_select.h"

// Each cell owns a copy, so a flag set on a cell does not reach the list it was made from.
static std::vector<StaffCell> cells(const std::vector<StaffCellData>& staffs) {
    std::vector<StaffCell> all;
    for (auto& staff : staffs) all.push_back(std::make_shared<StaffCellData>(staff));
    return all;
}
// Without a slot the guide gets an empty stream, so the null pointer is not followed for its click
// event.
static Task<> ShowTapSlotGuide(class StaffDeckSlot* slot) { // a guide is called so, too
    return TutorialHelper::ShowGuide(slot, slot ? TutorialHelper::event(slot->OnClickSlot()) : Stream<>());
}

// Cooks and sellers of the first days.
class TutorialStaffDeckController : public TutorialController<StaffDeckView> {
public:
    void UpdateView() override {
        // Cooks and sellers share this screen, and _jobType picks whose places are read. With
        // nobody in them the three sums stay 0.
        const auto staffs = Model->GetStaffs(_jobType == StaffJobType::Cook ? Model->Cooks : Model->Sellers);
        int a = 0, b = 0, c = 0;
        for (auto& staff : staffs)
            a += staff.EnhancedAbilityA(), b += staff.EnhancedAbilityB(), c += staff.EnhancedAbilityC();
        View->_tabGroup->SetActiveButton(UIButtonGroup::StaffTypeToName(_jobType));
        View->SetTags(_jobType, Model->WeatherData.Trend);
        View->SetAbilities(a, b, c);
        View->_staffCommonDeck->SetSlotConditions(_slots);
        View->_staffCommonDeck->SetStaff(cells(staffs));
    }
    Task<> OnProcessGuide(const TutorialData& guideData) override {
        using namespace TutorialHelper;
        using enum TutorialUIGuideType;
        switch (guideData.UiGuideType) {
        case Back: return ShowTapGuide(View->_uiBack);
        case StaffDeckTab: return ShowInfoGuide(View->_tabGroup);
        case StaffDeckSellerTab: return showSellers();
        case StaffDeckSlot: return ShowTapSlotGuide(View->_staffCommonDeck->GetSlot(guideData.Index));
        default: return OnProcessTutorial(guideData);
        }
    }

protected:
    void Init() override {
        // Four places, as many as CookStaffs and SellerStaffs have in the script. One list serves
        // both tabs.
        _slots = SlotsFrom(UnlockedConditionType::Cook, 4);
        View->_statusHeader->SetStatus(Model->WeatherData.WeatherType, Model->WeatherData.Trend,
                                       Model->WeatherData.GameDay);
        View->SetCurrency(Model->Coin, 0);
    }

private:
    Task<> showSellers() {
        co_await TutorialHelper::ShowTapGuide(View->_tabGroup->GetButton("Seller"));
        // Set only after the tap and read by the next UpdateView. Nothing here turns it back to
        // Cook, so the script has to deal with the cooks first.
        _jobType = StaffJobType::Seller;
    }
    std::vector<DataSlot> _slots;
    StaffJobType _jobType = StaffJobType::Cook;
};

// One is to be chosen. The script, not the touch, puts them into their place.
class TutorialStaffSelectController : public TutorialController<StaffSelectView>, ICellContainerDelegate {
public:
    void UpdateView() override {}
    Task<> OnProcessGuide(const TutorialData& guideData) override {
        if (guideData.UiGuideType == TutorialUIGuideType::StaffSelectCellTap)
            co_await TutorialHelper::ShowTapCellGuide(View->_scrollerCellContainer->CellAt(guideData.Index));
    }

protected:
    void Init() override {
        // Id is the job as a number, put there by pick() in the script.
        _staffs = cells(Model->GetStaffList(StaffJobType(Data->Id)));
        for (auto& staff : _staffs) staff->EnableSelect = true;
        View->_scrollerCellContainer->Delegate = this;
        View->_sortViewButton->SetSortText({.SortType = SortType::Name, .IsDescending = false});
        // The reload gets its count and cells from the delegate, so _staffs and Delegate must be
        // set by now.
        View->_scrollerCellContainer->ReloadScroller(true);
        View->SetHasInitialJobFilter(true);
        View->GetStatusHeader(true)->SetStatus(Model->WeatherData.WeatherType, Model->WeatherData.Trend,
                                               Model->WeatherData.GameDay);
        View->SetRequiredParameter(StaffRestrictType::None, 0);
    }

private:
    int NumberOfData(Scroller*) override { return int(_staffs.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override {
        auto* card = static_cast<StaffListCell*>(cell);
        card->SetSortType(SortType::Name);
        card->SetData(*_staffs[size_t(dataIndex)], false);
    }
    // dataIndex in CellUpdated is a position in this list, so a change to it would need another
    // reload.
    std::vector<StaffCell> _staffs;
};

TUTORIAL_VIEW(StaffDeck, StaffDeckViewController, true, TutorialStaffDeckController)
TUTORIAL_VIEW(StaffSelect, StaffSelectViewController, false, TutorialStaffSelectController)
