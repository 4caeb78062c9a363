/*
 * Runs the screen where staff join or rise in rank once enough spirit is gathered. The model
 * builds the list, filters it by job and sends the requests; the controller shows it and passes
 * clicks back by index. After a request succeeds the list is built anew, a dialog is pushed and
 * the current tab is announced again, which makes the controller reload its cells. Init loads the
 * data and the saved sorting before it picks a tab.
 */
#include "spirit.h"
#include "base/outside.h"
#include "data/asset_bundles.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/scenarios.h"
#include "data/tables/staffs.h"
#include "engine/audio.h"
#include "open.h"
#include "player/send.h"
#include "player/staff/sort_staff.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "promotion.h"
#include "ui/shell/canvas.h"
#include "ui/shell/dialogs.h"
#include "ui/text.h"

StaffSpiritModel::StaffSpiritModel()
    : DataSource(SortGroupType::Staff, SortStaff::SortStaffs, SortSaveType::StaffSpirit) {}

// The order matters: SetStaffType builds on the sort setting already in the source, so the saved
// one has to be there first. Set afterwards, it would replace the job filter.
void StaffSpiritModel::Init() {
    UpdateStaffDataList();
    DataSource.SetSortSetting(player().User.Sort.GetSortSetting(SortSaveType::StaffSpirit));
    SetStaffType(StaffJobType::Cook);
}

void StaffSpiritModel::UpdateStaffDataList() {
    auto& room = player().StaffRoom;
    const int64_t now = DateUtil::ServerUnixTime();
    const int most = DataManager::GetMaxRarity();
    std::vector<StaffCell> list;
    for (auto& row : DataManager::Master.Staffs) {
        // The list holds all staff whose row is open by the server's clock, whether they have
        // joined or not.
        if (!DateUtil::IsOpen(row, now)) continue;
        auto staff = room.GetStaffCellData(row.id);
        const auto& owned = room.GetStaff(row.id);
        // Spirit, the amount needed for the next rank and whether the highest is reached go into
        // the cell data, where the buttons and the checks below read them.
        staff->UpdateSpirit(owned.Rarity >= most, owned.Spirit,
                            DataManager::GetRequiredSpiritForNextRarity(row.id, owned.Rarity));
        list.push_back(std::move(staff));
    }
    DataSource.SetDataSource(std::move(list));
}

void StaffSpiritModel::SetStaffType(StaffJobType jobType) {
    _staffJobType = jobType;
    auto setting = DataSource.SortSetting();
    // Changes only the tab filter on a copy of the setting and keeps the rest. The tab is
    // announced last, so listeners reload with the new filter in force.
    setting.SetTabFilterByStaffJob(jobType);
    DataSource.SetSortSetting(setting);
    _onChangeTab.push(jobType);
}

// Looks in the source list by id, not by the index of a shown cell. Somebody missing there, such
// as when their row has closed, is taken from the staff room instead.
StaffCell StaffSpiritModel::find(int staffId) const {
    auto at = std::ranges::find(DataSource.Source(), staffId, [](auto& staff) { return staff->StaffId; });
    return at == DataSource.Source().end() ? player().StaffRoom.GetStaffCellData(staffId) : *at;
}

// Checks again what the button shows, so a click that comes too late sends nothing. Only the id
// goes into the task, because the list is replaced while it runs.
void StaffSpiritModel::JoinStaff(int dataIndex) {
    auto& staff = *DataSource[dataIndex];
    if (!staff.IsJoined && staff.HasEnoughSpirit()) mine.start(RequestJoin(staff.StaffId));
}
void StaffSpiritModel::PromoteStaff(int dataIndex) {
    auto& staff = *DataSource[dataIndex];
    if (staff.IsJoined && !staff.IsMaxRarity && staff.HasEnoughSpirit()) mine.start(RequestPromote(staff.StaffId));
}

Task<> StaffSpiritModel::RequestJoin(int staffId) {
    // If the request fails the task ends here, with the list and the screen left as they were.
    if (!co_await send<ApiName::StaffJoin>({.staff_id = staffId})) co_return;
    UpdateStaffDataList();
    if (auto* story = DataManager::GetScenariosMaster(player().CheckStaffEpisode(staffId))) {
        // The story is marked as read before it plays; the request that reports it follows
        // afterwards.
        player().AddReadScenarioFlags({story->id});
        co_await outside.playStory(story->asset_id, false);
        co_await player().RequestReadScenario();
    }
    const BlockerScope stay; // while the voice is read
    const auto staff = find(staffId);
    // The loader is local, so it lives until the end of this task. The voice is loaded before the
    // dialog is pushed and can start together with it.
    AssetBundleLoader<AudioClip> voices;
    const auto voice = co_await voices.LoadAssetAsync(AssetBundleName::JoinVoiceBundleName(staff->StaffAsset),
                                                      AssetBundleName::JoinVoiceName(staff->StaffAsset));
    GlobalCanvas::MainStack()->Push<StaffJoinDialog>(Prefab::StaffJoinDialog)->SetStaff(*staff);
    AudioManager::Instance().PlayVoice(voice);
    // The tab has not changed; announcing it again makes the controller reload the cells from the
    // new list.
    _onChangeTab.push(_staffJobType);
}

// Sends the promotion and notes whether any of the rewards was gifted. No value means the request
// failed, while an empty list means that it went through without rewards.
static Task<std::optional<List<Definition::ReceivedOrGiftedReward>>> promote(int staffId) {
    const auto answer = co_await send<ApiName::StaffPromote>({.staff_id = staffId});
    if (!answer) co_return std::nullopt;
    player().UpdateGiftedEquipment(
        std::ranges::any_of(answer->received_rewards, &Definition::ReceivedOrGiftedReward::gifted));
    co_return answer->received_rewards;
}

Task<> StaffSpiritModel::RequestPromote(int staffId) {
    const auto rewards = co_await onPlayer(promote(staffId));
    if (!rewards) co_return;
    UpdateStaffDataList();
    // A copy, not the shared cell: the callback below runs only when the dialog has gone, and
    // needs the staff as they were at the promotion.
    const StaffCellData staff = *find(staffId);
    GlobalCanvas::MainStack()
        ->Push<StaffPromoteDialog>(Prefab::StaffPromoteDialog,
                                   {.onPostHide = [staff, rewards] { OpenPromoteRewardDialog(staff, *rewards); }})
        ->SetStaff(staff);
    _onChangeTab.push(_staffJobType);
}

void StaffSpiritCell::SetData(const StaffCellData& staff) {
    auto& sprites = SpriteManager::Instance();
    job = staff.StaffJobType == StaffJobType::Cook     ? "cook"
          : staff.StaffJobType == StaffJobType::Seller ? "seller"
                                                       : "explorer";
    // At the highest rank there is nothing left to pay for, so the spirit is not counted as enough
    // there.
    enough = staff.HasEnoughSpirit() && !staff.IsMaxRarity;
    const bool glad = staff.IsMaxRarity || enough;
    setSprite(_jobIcon, sprites.GetStaffTypeIcon(staff.StaffJobType));
    setSprite(_countryBase, sprites.GetStaffCountryBase(staff.StaffCountryType));
    setSprite(_countryIcon, sprites.CountryIcon(staff.StaffCountryType));
    // Cheering takes both a reason and having joined. Somebody who could join now smiles but keeps
    // the default standing.
    _staffImage->LoadStaff(staff.StaffAsset, glad && staff.IsJoined ? "cheer" : staff.StaffDefaultStanding,
                           glad ? "smile" : "normal");
    setSprite(_spiritIcon, sprites.GetItemIcon(staff.SpiritItemId));
    _rarity->SetRarity(staff.Rarity);
    setText(_name, staff.StaffName);
    _spiritBar->SetProgress(staff.SpiritRate());
    setText(_spiritText, Word::FormatNumber(staff.Spirit) + "/" + Word::FormatNumber(staff.RequiredSpirit));
    // At most one of the two buttons shows, depending on whether the staff member has joined; at
    // the highest rank neither does, and the max node takes the place of the progress.
    _joinButton->setVisible(!staff.IsMaxRarity && !staff.IsJoined);
    _promoteButton->setVisible(!staff.IsMaxRarity && staff.IsJoined);
    _joinButton->setInteractable(enough);
    _promoteButton->setInteractable(enough);
    _cover->setVisible(!staff.IsJoined);
    _progressNode->setVisible(!staff.IsMaxRarity);
    _maxNode->setVisible(staff.IsMaxRarity);
    emit changed();
}

void StaffSpiritViewController::SubscribeEvent() {
    View->_uiBack->OnClickBack().subscribe(mine, [this] { HideBase(); });
    View->_buttonGroup->OnClick().subscribe(
        mine, [this](const std::string& tab) { Model->SetStaffType(UIButtonGroup::NameToStaffType(tab)); });
    // Both a tab click and a finished request arrive here, so the active button and the list are
    // brought up to date in one place.
    Model->OnChangeTab().subscribe(mine, [this](StaffJobType job) {
        View->_buttonGroup->SetActiveButton(UIButtonGroup::StaffTypeToName(job));
        View->_staffScroller->ReloadScroller(true);
    });
    serveSorting(mine, Model->DataSource, View->_sortViewButton, View->_staffScroller, {201});
    View->_staffScroller->Delegate = this;
    // Runs when a cell is made, not when it is filled, so each is subscribed once. The staff
    // member is looked up by index at the time of the touch, since a cell may show another row by
    // then.
    View->_staffScroller->cellInstantiated = [this](SelectableCell* one) {
        auto* cell = static_cast<StaffSpiritCell*>(one);
        cell->EnableLongTouch(true);
        cell->OnLongTouch().subscribe(mine, [this](int index) {
            auto& staff = Model->DataSource[index];
            // The profile is for those who have joined; the others get the page that tells what
            // each rank would bring.
            staff->IsJoined ? openStaffProfile(staff, false) : openStrangerProfile(staff);
        });
        cell->OnClickJoin().subscribe(mine, [this](int index) { Model->JoinStaff(index); });
        cell->OnClickPromote().subscribe(mine, [this](int index) { Model->PromoteStaff(index); });
    };
}

void StaffSpiritViewController::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    // The index counts within the sorted and filtered source, the same one that the clicks use.
    static_cast<StaffSpiritCell*>(cell)->SetData(*Model->DataSource[dataIndex]);
}

PREFAB(StaffSpiritViewController, "screens/bonds/Spirit.qml", StaffSpiritViewController)
#include "moc_spirit.cpp"
