/*
 * Shows what came in while the player was away, one dialog after another. ShowReport walks through
 * the report data in a fixed order, and for each part that holds something it pushes a dialog,
 * fills it and waits until it is closed. The dialogs with lists keep their data in a member, and
 * the scroller asks them for cells by index, so the data must be in place before ReloadScroller. A
 * treasure chest follows the exploration that found it and can be opened after a film.
 */
#include "reports.h"
#include "data/asset_bundles.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/staffs.h"
#include "data/text_manager.h"
#include "engine/analytics.h"
#include "engine/sprite_manager.h"
#include "player/holdings/movie_rewards.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/controls/home_plates.h"
#include "ui/pages/films.h"
#include "ui/staff/skill_dialog.h"
#include "ui/text.h"
#include "ui/ui_colors.h"
#include <map>

// Whoever brings a report has several lines for it and never says one twice in a row.
static void speak(QObject* view, const std::string& key) {
    // One counter per key, kept while the program runs, so the turn goes on from one dialog to the
    // next.
    static std::map<std::string, int> turns;
    // Counts from _1 upwards and stops at the first gap: with _1, _2 and _4 present, two lines are
    // found.
    int lines = 0;
    while (TextManager::HasKey(key + "_" + std::to_string(lines + 1))) ++lines;
    // The number of days played sets the start only at the first use of a key; afterwards the
    // stored counter is used.
    int& turn = turns.try_emplace(key, UserManager::Instance().Restaurant.PlayDays).first->second;
    // With three lines and a counter of 7, the line is 7 % 3 + 1 = 2, then 3, then 1. The max
    // keeps the division from being by zero when no line exists; _1 is asked for then.
    view->setProperty("line", qt(TextManager::Get(key + "_" + std::to_string(turn++ % std::max(lines, 1) + 1))));
}

void ReportDialog::created() {
    DialogOf::created();
    // Not each report has a list, so the scroller may be absent.
    if (View->_scrollerCellContainer) View->_scrollerCellContainer->Delegate = this;
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] { SetResult(UIDialogResult::Ok); });
}

void ReportDialog::started() {
    speak(View, View->property("says").toString().toStdString());
    // Expects "bundle/asset". Any other number of parts means that the view names no picture, and
    // none is loaded.
    const QStringList place = View->_place.split('/');
    if (place.size() == 2) showPlace(place[0].toStdString(), place[1].toStdString());
}

void ReportDialog::showPlace(const std::string& bundle, const std::string& asset) {
    mine.start(loadPlace(bundle, asset));
}

// Both names are taken by value, because the coroutine goes on after the temporaries passed in by
// started() are gone.
Task<> ReportDialog::loadPlace(std::string bundle, std::string asset) {
    setSprite(View->_photo, co_await _pictures.LoadAssetAsync(bundle, asset));
}

// --- Explorers --------------------------------------------------------------------------------

static void subscribeSkill(SelectableCell* cell, Owner& owner,
                           std::function<const ItemOrEquipmentViewData&(int)> at) {
    // Item cells have no skill to show and fail the cast, so they are passed over. The equipment
    // is looked up at the tap, so a reused cell shows the skill of the row it stands for now.
    if (auto* gear = qobject_cast<ReportRewardEquipmentCell*>(cell))
        gear->OnClickSkill().subscribe(owner, [at = std::move(at)](int index) {
            CreateEquipmentSkillDialog(at(index).EquipmentSkillName, at(index).EquipmentSkillDescription);
        });
}

// Who was there tells of it.
static void tellBy(ReportView* view, int staffId) {
    auto* staff = DataManager::GetStaffsMaster(staffId);
    // Without a row the view keeps the teller it had.
    if (!staff) return;
    view->_teller->LoadStaff(staff->asset_id, "cheer", "smile");
    view->setProperty("teller", staffId);
}

void ExploreReportDialog::created() {
    ReportDialog::created();
    auto* list = View->_scrollerCellContainer;
    const auto isGear = [this](int index) { return reward(index) && reward(index)->ItemData.IsEquipment(); };
    // Prefab here and height below go by the same test; if they differed, cells would be laid out
    // with the wrong height.
    list->getCellPrefab = [=, this](int index) {
        return isGear(index) ? View->_equipmentCellPrefab : list->_cellPrefab;
    };
    list->getCellViewSize = [=, this](int index) {
        return isGear(index) ? View->_equipmentCellHeight : list->_cellSize;
    };
    // Subscribed when a cell is made and not in CellUpdated, which runs again for reused cells and
    // would pile up subscriptions. The reward can be dereferenced, since the treasure row does not
    // get an equipment cell.
    list->cellInstantiated = [this](SelectableCell* cell) {
        subscribeSkill(cell, mine, [this](int index) -> auto& { return *reward(index); });
    };
}

const ItemOrEquipmentViewData* ExploreReportDialog::reward(int dataIndex) const {
    // A chest takes row 0 and moves the rewards down by one: row 0 gives -1 and so null, row 1
    // gives Rewards[0]. Without a chest, row 0 is Rewards[0].
    const int index = dataIndex - _result.HasTreasureToken();
    return index < 0 ? nullptr : &_result.Rewards[size_t(index)];
}

void ExploreReportDialog::SetData(ExploreResult result) {
    // Moved first; everything below, the scroller's callbacks included, reads the member and not
    // the emptied parameter.
    _result = std::move(result);
    setText(View->_reportTitle,
            TextManager::ReplaceWithKey("ui_report_from", "name", Word::ExplorablePoint(_result.ExploreId)));
    setSprite(View->_photo, SpriteManager::Instance().GetExplorablePoint(_result.ExploreId));
    tellBy(View, _result.StaffId);
    const bool worn = _result.RestartType == ExploreRestartType::DisbandedByLowHealth;
    // A team that set out again needs no reason. For the others, low health gets its own text, in
    // red, and the tired look.
    if (_result.RestartType != ExploreRestartType::Restarted) {
        setText(View->_disbandedReason,
                TextManager::Get(worn ? "ui_report_explore_disbanded_low_hp" : "ui_report_explore_disbanded"));
        View->setProperty("tired", worn);
        View->_disbandedReason->setProperty("color", worn ? UIConstant::FontRed : UIConstant::FontBlack);
    }
    View->_scrollerCellContainer->ReloadScroller(false);
}

void ExploreReportDialog::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    auto* found = reward(dataIndex);
    if (auto* gear = qobject_cast<ReportRewardEquipmentCell*>(cell)) {
        gear->SetEquipment(*found);
        return gear->SetAlternatingColor(dataIndex % 2 == 0);
    }
    // Safe to cast without a check because getCellPrefab gives out just these two kinds of cell.
    auto* item = static_cast<ReportRewardItemCell*>(cell);
    // Null stands for the treasure row, see reward().
    found ? item->SetItem(found->ItemData) : item->SetTreasure();
    item->SetAlternatingColor(dataIndex % 2 == 0);
}

void ExploreGiftedEquipmentDialog::created() {
    ReportDialog::created();
    // The rows here match _equipments one to one, so no shift for a chest is needed.
    View->_scrollerCellContainer->cellInstantiated = [this](SelectableCell* cell) {
        subscribeSkill(cell, mine, [this](int index) -> auto& { return _equipments[size_t(index)]; });
    };
}

void ExploreGiftedEquipmentDialog::SetData(std::vector<ItemOrEquipmentViewData> equipments) {
    _equipments = std::move(equipments);
    // Reloads only after the list has been replaced, because the scroller then calls back for its
    // cells.
    View->_scrollerCellContainer->ReloadScroller(true);
}

void ExploreGiftedEquipmentDialog::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    auto* gear = static_cast<ReportRewardEquipmentCell*>(cell);
    gear->SetEquipment(_equipments[size_t(dataIndex)]);
    gear->SetAlternatingColor(dataIndex % 2 == 0);
}

// --- The house --------------------------------------------------------------------------------

void RewardsReportDialog::add(const std::vector<ItemViewData>& rewards) {
    // Adds to the rewards already there instead of replacing them, so a second call would lengthen
    // the list.
    _rewards.insert(_rewards.end(), rewards.begin(), rewards.end());
    View->_scrollerCellContainer->ReloadScroller(false);
}

void RewardsReportDialog::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    auto* item = static_cast<ReportRewardItemCell*>(cell);
    item->SetItem(_rewards[size_t(dataIndex)]);
    item->SetAlternatingColor(dataIndex % 2 == 0);
}

void FarmReportDialog::SetFarmReport(const std::vector<ItemViewData>& rewards, int farmLevel) {
    setText(View->_level, std::to_string(farmLevel));
    add(rewards);
}

void AreaExploreReportDialog::SetReward(const AreaExploreResult& result) {
    setText(View->_reportTitle,
            TextManager::ReplaceWithKey("ui_report_from", "name", Word::SmallAreaName(result.AreaId)));
    // The same name serves for the bundle and for the picture in it: area 4 gives small_4.
    const std::string place = "small_" + std::to_string(result.AreaId);
    showPlace(AssetBundleName::AreaBackgroundName(place), place);
    tellBy(View, result.StaffId);
    // A single find is wrapped in a list so that the shared scroller code can show it.
    add({result.Reward});
}

void BreakRoomReportDialog::SetStaffs(const std::vector<int>& staffIds) {
    std::vector<std::string> names;
    for (int id : staffIds) names.push_back(Word::StaffNameSingleLine(id));
    setText(View->_recoveredStaffs, Word::JoinWithComma(names));
    for (int id : staffIds) {
        auto* row = DataManager::GetStaffsMaster(id);
        // Someone without a row still has their name in the text above but gets no face, and a
        // view without _faces shows names alone.
        if (!row || !View->_faces) continue;
        const StaffData& staff = UserManager::Instance().StaffRoom.GetStaff(id);
        if (auto* face = Templates::make<HomeTeamPlate>(View->_facePrefab, View->_faces))
            face->SetStaff(row->asset_id, staff.Rarity, 1);
    }
}

// --- The branches -----------------------------------------------------------------------------

void FranchiseReportDialogRewardCell::SetData(const ItemViewData& itemLeft, const ItemViewData& itemRight) {
    setSprite(_iconLeft, iconOf(itemLeft));
    setText(_countLeft, RewardCountText(itemLeft));
    setSprite(_iconRight, iconOf(itemRight));
    // With an odd number of rewards the last line has no right half; its id is 0 and the count is
    // left blank.
    setText(_countRight, itemRight.ItemMasterId == 0 ? "" : RewardCountText(itemRight));
}

void FranchiseReportDialogRewardBlockCell::created() {
    SelectableCell::created();
    // Made here and not in the constructor, since it needs the content item and the cell prefab.
    _cellList.emplace(_scrollContent, _scrollCellPrefab);
}

void FranchiseReportDialogRewardBlockCell::SetData(const FranchiseResultData& data) {
    setText(_franchiseName, Word::FranchiseName(data.FranchiseId));
    std::vector<std::pair<ItemViewData, std::string>> items;
    // Base coins first, then reward coins, then items. The number of entries has to agree with
    // RewardCount(), from which FranchiseReportDialog works out the height of this block.
    if (data.HasBaseCoin())
        items.emplace_back(data.BaseCoinItem(), TextManager::Get("ui_franchise_dialog_base_coin_item_name"));
    if (data.HasRewardCoin())
        items.emplace_back(data.RewardCoinItem(), TextManager::Get("ui_franchise_dialog_reward_coin_item_name"));
    for (auto& item : data.ItemRewards) items.emplace_back(item, Word::ItemName(item.ItemMasterId));
    // The list is brought to the needed length and its cells are then filled by position, so one
    // block cell can serve franchises of different size.
    const auto cells = _cellList->SetCount(int(items.size()));
    for (size_t i = 0; i < cells.size(); i++) cells[i]->SetItem(items[i].first, items[i].second);
}

void FranchiseReportDialog::created() {
    DialogOf::created();
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] { SetResult(UIDialogResult::Ok); });
    View->_franchiseRewardsScroller->Delegate = this;
    // Blocks differ in height: with a base of 100, 40 for each reward and three rewards, the block
    // takes 220.
    View->_franchiseRewardsScroller->getCellViewSize = [this](int index) {
        return View->_rewardBlockBaseHeight +
               View->_rewardBlockCellHeight * _result.FranchiseRewards[size_t(index)].RewardCount();
    };
    // Two lists built from the same cell prefab, one for items and one for dishes, so that fill()
    // can serve both.
    _itemInstanceList.emplace(View->_itemRewards, View->_rewardCellPrefab);
    _foodInstanceList.emplace(View->_soldFoods, View->_rewardCellPrefab);
}

void FranchiseReportDialog::fill(QQuickItem* title, QQuickItem* content,
                                 PrefabInstanceList<FranchiseReportDialogRewardCell>& cells,
                                 const std::vector<FranchiseResult::Pair>& lines) {
    // Heading and content disappear together when there is nothing to list.
    title->setVisible(!lines.empty());
    content->setVisible(!lines.empty());
    const auto rows = cells.SetCount(int(lines.size()));
    for (size_t i = 0; i < rows.size(); i++) {
        rows[i]->SetData(lines[i].first, lines[i].second);
        // Every second row gets a base, starting with the first, which makes the stripes.
        rows[i]->SetBaseVisible(i % 2 == 0);
    }
}

void FranchiseReportDialog::SetData(FranchiseResult result) {
    // Stored before anything is filled, because the height callback and CellUpdated read _result
    // during the reload.
    _result = std::move(result);
    speak(View, "ui_report_franchise");
    QStringList workers;
    // Workers without a master row are left out of the picture.
    for (int id : UserManager::Instance().LargeArea.FranchiseStaffs())
        if (auto* row = DataManager::GetStaffsMaster(id)) workers << qt(row->asset_id);
    View->setProperty("workers", workers);
    setText(View->_totalProfit, Word::FormatNumber(_result.Coin) + "G");
    fill(View->_explorerTitle, View->_itemRewards, *_itemInstanceList, _result.TwoItemOneLine());
    fill(View->_cookTitle, View->_soldFoods, *_foodInstanceList, _result.TwoFoodsOneLine());
    View->_franchiseRewardsScroller->ReloadScroller(true);
}

void FranchiseReportDialog::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    static_cast<FranchiseReportDialogRewardBlockCell*>(cell)->SetData(_result.FranchiseRewards[size_t(dataIndex)]);
}

// --- The treasure -----------------------------------------------------------------------------

static bool withoutFilm() {
    // Asked anew at each use, as a pass depends on the server's time and may run out while the
    // dialog is open.
    return UserManager::Instance().PremiumPass.IsAvailable(PremiumPassType::BypassAd, DateUtil::ServerUnixTime());
}

void TreasureReportDialog::created() {
    DialogOf::created();
    speak(View, "ui_report_treasure");
    const bool bypass = withoutFilm();
    View->_movieBypass->setVisible(bypass);
    View->_movieDefault->setVisible(!bypass);
    // Both buttons leave the chest closed and give Ok; the looping sound has to be stopped before
    // the dialog goes.
    for (auto* button : {View->_cancel, View->_ok})
        button->OnClickAsObservableSingle().subscribe(mine, [this] {
            _audioSource.stop();
            SetResult(UIDialogResult::Ok);
        });
    View->_open->OnClickAsObservableSingle().subscribe(mine, [this] { mine.start(open()); });
    mine.start(appear());
}

Task<> TreasureReportDialog::appear() {
    View->_animator->play("Appear");
    // The rattling waits until the chest has finished appearing.
    co_await delay(View->_animator->length("Appear"));
    rattle();
}

void TreasureReportDialog::rattle() {
    _audioSource.setClip(AudioClip::builtIn("chest"));
    // Loops until it is stopped; open() and the closing buttons see to that.
    _audioSource.setLoop(true);
    _audioSource.play();
}

// Both values are kept until the player opens the chest, since the request needs them together.
void TreasureReportDialog::SetTreasureToken(int exploreId, std::string treasureToken) {
    _exploreId = exploreId;
    _treasureToken = std::move(treasureToken);
}

Task<> TreasureReportDialog::open() {
    // The exchange sets the flag and returns its old value in one step, so a second tap during the
    // film finds true and leaves.
    if (std::exchange(_opening, true)) co_return; // one token opens one chest, once
    _audioSource.stop();
    const bool bypass = withoutFilm();
    if (!co_await RewardedAdManager::Instance().ShowRewardedAdAsync(bypass)) {
        // No film, no opening: the flag is taken back and the sound resumes, so the player can try
        // again with the same token.
        _opening = false;
        rattle();
        co_return;
    }
    const auto item = co_await RequestTreasure(_exploreId, _treasureToken);
    if (!item) co_return;
    AnalyticsManager::AfRewardMovie(AnalyticsManager::AdMovieType::ExploreTreasure, bypass);
    // An id of 0 is an answer without a find, so the dialog closes without playing the opening.
    if (item->ItemMasterId == 0) { // it was empty
        SetResult(UIDialogResult::Ok);
        co_return;
    }
    // The loop must be switched off before the lid sounds, or it would repeat like the rattling.
    _audioSource.setLoop(false);
    _audioSource.setClip(AudioClip::builtIn("chest_lid"));
    _audioSource.play();
    setText(View->_itemName, Word::ItemName(item->ItemMasterId));
    // Name, icon and count are set before the animation starts, so that they are there when the
    // chest opens.
    View->_item->SetRewardItem(iconOf(*item), item->ItemCount);
    const bool gifted = UserManager::Instance().EquipmentInventory.IsLastGifted;
    speak(View, gifted ? "ui_report_equipment" : "ui_report_treasure_open");
    View->_animator->play("Open");
    // Leaves half a second between the sound of the lid and that of the opening.
    co_await delay(0.5);
    _audioSource.setClip(AudioClip::builtIn("chest_open"));
    _audioSource.play();
}

// --- One after the other ----------------------------------------------------------------------

template <class T> static Task<> report(PrefabKey key, std::function<void(T&)> fill) {
    // Filled before the wait, and returns only when the dialog is closed, which is what puts the
    // reports in a row. The fill lambdas may capture by reference, since the caller is suspended
    // here meanwhile.
    auto* dialog = GlobalCanvas::MainStack()->Push<T>(key);
    fill(*dialog);
    co_await dialog->WaitAsync();
}

// Takes the data by reference across many waits, so the caller must keep it alive until the task
// ends.
Task<> ShowReport(HomeReportData& reportData, int farmLevel) {
    // A result is erased only after its dialogs are closed. If the task ends early, those not yet
    // shown are still in reportData, and the reference to the front stays valid through the loop
    // body.
    for (auto& results = reportData.ExploreResults; !results.empty(); results.erase(results.begin())) {
        auto& result = results.front();
        co_await report<ExploreReportDialog>(Prefab::ExploreReportDialog,
                                             [&](auto& dialog) { dialog.SetData(result); });
        // The chest comes straight after its own exploration and before the next result.
        if (result.HasTreasureToken())
            co_await report<TreasureReportDialog>(Prefab::TreasureReportDialog, [&](auto& dialog) {
                dialog.SetTreasureToken(result.ExploreId, result.TreasureToken());
            });
    }
    // From here on a part without content is skipped, and what is shown is not taken out of
    // reportData.
    if (!reportData.GiftedEquipments.empty())
        co_await report<ExploreGiftedEquipmentDialog>(
            Prefab::ExploreGiftedEquipmentDialog, [&](auto& dialog) { dialog.SetData(reportData.GiftedEquipments); });
    if (!reportData.FarmResult.empty())
        co_await report<FarmReportDialog>(
            Prefab::FarmReportDialog, [&](auto& dialog) { dialog.SetFarmReport(reportData.FarmResult, farmLevel); });
    if (!reportData.ReserveResult.empty())
        co_await report<ReserveReportDialog>(
            Prefab::ReserveReportDialog, [&](auto& dialog) { dialog.SetReserveReport(reportData.ReserveResult); });
    if (!reportData.FullRecoveredStaffIds.empty())
        co_await report<BreakRoomReportDialog>(
            Prefab::BreakRoomReportDialog, [&](auto& dialog) { dialog.SetStaffs(reportData.FullRecoveredStaffIds); });
    // One dialog per area, unlike the lists above, which each go into a single one.
    for (auto& result : reportData.AreaExploreResults)
        co_await report<AreaExploreReportDialog>(Prefab::AreaExploreReportDialog,
                                                 [&](auto& dialog) { dialog.SetReward(result); });
    if (reportData.FranchiseResult.HasFranchiseRewards())
        co_await report<FranchiseReportDialog>(Prefab::FranchiseReportDialog,
                                               [&](auto& dialog) { dialog.SetData(reportData.FranchiseResult); });
}

// Joins each key used by ShowReport to its QML file and dialog class; a new report needs a line
// here too.
PREFAB(ExploreReportDialog, "screens/home/ExploreReport.qml", ExploreReportDialog)
PREFAB(ExploreGiftedEquipmentDialog, "screens/home/ExploreGiftedEquipment.qml", ExploreGiftedEquipmentDialog)
PREFAB(FarmReportDialog, "screens/home/FarmReport.qml", FarmReportDialog)
PREFAB(ReserveReportDialog, "screens/home/ReserveReport.qml", ReserveReportDialog)
PREFAB(BreakRoomReportDialog, "screens/home/BreakRoomReport.qml", BreakRoomReportDialog)
PREFAB(AreaExploreReportDialog, "screens/home/AreaExploreReport.qml", AreaExploreReportDialog)
PREFAB(FranchiseReportDialog, "screens/home/FranchiseReport.qml", FranchiseReportDialog)
PREFAB(TreasureReportDialog, "screens/home/TreasureReport.qml", TreasureReportDialog)
#include "moc_reports.cpp"
