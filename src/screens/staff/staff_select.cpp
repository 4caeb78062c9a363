/*
 * Lists the staff who may take a place and passes on the id of the one chosen. Init loads them
 * under the model's conditions and stored sorting, so mode, conditions and save type must be set
 * before it. OnStart then prepares the header and, where there are job tabs, brings back the saved
 * one. A tap runs through SelectCell, which ends in choose at once or after a confirm dialog;
 * closing the screen by its button pushes nothing.
 */
#include "staff_select.h"
#include "base/find.h"
#include "data/text_manager.h"
#include "player/user_manager.h"
#include "screens/bonds/open.h"
#include "ui/text.h"

void StaffSelectModel::Init() {
    // The source was built with the default save type, and InitSaveType may have changed the
    // model's since.
    DataSource.SaveType = SaveType;
    DataSource.SetDataSource(player().StaffRoom.GetStaffCellList(ListConditions));
    auto setting = player().User.Sort.GetSortSetting(SaveType);
    // Without a fixed job the stored setting goes in as it is; OnStart picks the tab afterwards.
    if (HasInitialJobFilter) setting.SetTabFilterByStaffJob(InitialJobType);
    DataSource.SetSortSetting(setting);
}

void StaffSelectModel::SetJobFilter(const std::string& jobFilter) {
    auto setting = DataSource.SortSetting();
    setting.TabFilter = SortStaff::NameToJobFilter(jobFilter);
    // The sort setting is stored for every save type, but only the break room also moves
    // SaveTabFilter. Elsewhere the clicked tab is not kept there, and as OnStart reads
    // SaveTabFilter, the next opening starts from the older value.
    const bool remembersTab = SaveType == SortSaveType::StaffSelectBreakRoom;
    if (remembersTab) setting.SaveTabFilter = setting.TabFilter;
    DataSource.SetSortSetting(setting);
    player().User.Sort.SetSortSetting(SaveType, setting);
    if (remembersTab) player().User.Save();
}

WeatherViewData StaffSelectModel::GetWeatherData() const { return player().GetWeatherViewData(); }

// Asks for the person again by id under this screen's own conditions. Drawing and selecting both
// go through here, so a card and a tap on it are judged by the same rules.
StaffCell StaffSelectModel::Refreshed(int dataIndex) const {
    return player().StaffRoom.GetStaffCellData(DataSource[dataIndex]->StaffId, ListConditions);
}

// Null when nobody in the source has that id. The pointer is only borrowed from the source's
// entry, so don't keep it beyond the use at hand.
const StaffCellData* StaffSelectModel::Compared() const {
    auto* staff = findBy(DataSource.Source(), [](auto& one) { return one->StaffId; }, ComparedStaffId);
    return staff ? staff->get() : nullptr;
}

void StaffSelectView::SetHasInitialJobFilter(bool hasInitialJobFilter) {
    _jobButtonGroup->setVisible(!hasInitialJobFilter);
    _statusHeaderSmall->setVisible(!hasInitialJobFilter);
    _statusHeaderLarge->setVisible(hasInitialJobFilter);
}

void StaffSelectView::SetRequiredParameter(StaffRestrictType type, int value) {
    // Rests on the order of two enums: the types from RequiredMind to RequiredPower must be
    // consecutive and follow the same order as EnhanceType from Mind on. RequiredMind gives offset
    // 0 and so Mind; the type after it gives offset 1 and so the value after Mind.
    const bool shown = type >= StaffRestrictType::RequiredMind && type <= StaffRestrictType::RequiredPower;
    _requiredParameter->setVisible(shown);
    if (!shown) return;
    _requiredParameterLabel->SetEnhanceType(
        EnhanceType(int(type) - int(StaffRestrictType::RequiredMind) + int(EnhanceType::Mind)));
    setText(_requiredParameterText, std::to_string(value));
}

void StaffSelectViewController::SetMode(StaffJobType initialJobType, const StaffListConditions& conditions) {
    Model->InitialJobType = initialJobType;
    Model->ListConditions = conditions;
}
// InitialJobType keeps its value but Init no longer reads it once the flag is off.
void StaffSelectViewController::SetModeWithoutJobFilter(const StaffListConditions& conditions) {
    Model->HasInitialJobFilter = false;
    Model->ListConditions = conditions;
}

void StaffSelectViewController::SubscribeEvent() {
    auto* list = View->_scrollerCellContainer;
    list->Delegate = this;
    list->gridCellInstantiated = [this](SelectableCell* view) {
        auto* cell = static_cast<StaffListCell*>(view);
        cell->EnableLongTouch(true);
        cell->OnSelectCell().subscribe(mine, [this](int index) { SelectCell(index); });
        cell->OnLongTouch().subscribe(mine, [this](int index) { LongTouchCell(index); });
    };
    serveSorting(mine, Model->DataSource, View->_sortViewButton, list, {JobFilterCategory});
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    View->_jobButtonGroup->OnClick().subscribe(mine, [this](const std::string& job) { ChangeJobFilter(job); });
}

void StaffSelectViewController::OnStart() {
    const bool oneJob = Model->HasInitialJobFilter;
    View->SetHasInitialJobFilter(oneJob);
    const auto weather = Model->GetWeatherData();
    View->GetStatusHeader(oneJob)->SetStatus(weather.WeatherType, weather.Trend, weather.GameDay);
    // With tabs for all jobs the type is passed as None, which hides the requirement whatever the
    // conditions hold.
    View->SetRequiredParameter(oneJob ? Model->ListConditions.RestrictType : StaffRestrictType::None,
                               Model->ListConditions.RestrictValue);
    // Goes by name because ChangeJobFilter serves the buttons too: one call marks the tab and
    // filters the list.
    if (!oneJob) ChangeJobFilter(SortStaff::JobFilterToName(Model->DataSource.SortSetting().SaveTabFilter));
}

void StaffSelectViewController::ChangeJobFilter(const std::string& jobFilter) {
    View->_jobButtonGroup->SetActiveButton(jobFilter);
    Model->SetJobFilter(jobFilter);
}

void StaffSelectViewController::CellUpdated(Scroller*, CellView* view, int dataIndex) {
    auto* cell = static_cast<StaffListCell*>(view);
    const auto staff = Model->Refreshed(dataIndex);
    cell->SetSortType(Model->DataSource.SortSetting().SortType);
    cell->SetData(*staff, Model->ListConditions.IsPlacedInDeck(staff->StaffId));
    cell->Compare(*staff, Model->Compared());
}

void StaffSelectViewController::SelectCell(int dataIndex) {
    const auto staff = Model->Refreshed(dataIndex);
    // A tap on a disabled card does nothing, not even for somebody already in the deck.
    if (!staff->EnableSelect) return;
    if (Model->ListConditions.IsPlacedInDeck(staff->StaffId)) return choose(staff->StaffId); // was called before
    // Whoever holds a place in one of these four decks would be taken from it, so the player is
    // asked first. All others are chosen at once.
    switch (staff->BelongDeckType) {
    case StaffSelectDeckType::CookDeck:
    case StaffSelectDeckType::SellerDeck:
    case StaffSelectDeckType::BreakRoom:
    case StaffSelectDeckType::Franchise: return ShowSelectConfirm(*staff);
    default: choose(staff->StaffId);
    }
}

void StaffSelectViewController::LongTouchCell(int dataIndex) { openStaffProfile(Model->DataSource[dataIndex]); }

// Titles go by where the person is now. The cases are the same four that SelectCell sends to the
// dialog, so null is not reached from there; a deck type added to one switch needs its case in the
// other.
static const char* titleOf(StaffSelectDeckType belongs) {
    switch (belongs) {
    case StaffSelectDeckType::CookDeck: return "ui_select_confirm_in_cook";
    case StaffSelectDeckType::SellerDeck: return "ui_select_confirm_in_seller";
    case StaffSelectDeckType::BreakRoom: return "ui_select_confirm_in_breakroom";
    case StaffSelectDeckType::Franchise: return "ui_select_confirm_in_franchise";
    default: return nullptr;
    }
}

// Questions go by where the person is to go. Cook and seller decks share one, as both belong to
// the restaurant.
static const char* questionOf(StaffSelectDeckType target) {
    switch (target) {
    case StaffSelectDeckType::CookDeck:
    case StaffSelectDeckType::SellerDeck: return "ui_select_confirm_to_restaurant";
    case StaffSelectDeckType::ExploreDeck: return "ui_select_confirm_to_explore";
    case StaffSelectDeckType::BreakRoom: return "ui_select_confirm_to_breakroom";
    case StaffSelectDeckType::AreaExplore: return "ui_select_confirm_to_area";
    case StaffSelectDeckType::Franchise: return "ui_select_confirm_to_franchise";
    default: return "";
    }
}

void StaffSelectViewController::ShowSelectConfirm(const StaffCellData& staff) {
    auto* question = CreateConfirmWithTitleDialog();
    question->SetMessage(TextManager::ReplaceWithKey(questionOf(Model->TargetType()), "name", staff.StaffName),
                         TextManager::Get(titleOf(staff.BelongDeckType)));
    // The id is copied: `staff` refers to data held by SelectCell, which has returned by the time
    // the dialog closes. Any result but Ok leaves the selection screen open and pushes nothing.
    question->OnDialogClosed = [this, id = staff.StaffId](UIDialogResult result) {
        if (result == UIDialogResult::Ok) choose(id);
    };
}

void StaffSelectViewController::choose(int staffId) {
    HideBase(); // first: whoever listens may open something above
    _onSelectStaff.push(staffId);
}

PREFAB(StaffSelectViewController, "screens/staff/StaffSelect.qml", StaffSelectViewController)
#include "moc_staff_select.cpp"
