/*
 * Runs the album screen, where staff pictures can be browsed by job, pose and face while small
 * figures play their animations. Init builds the staff and guest lists from the master tables,
 * then selects the first of each. Clicks go to the model, which changes its indices and pushes an
 * event; the controller's subscriptions answer by reloading the grid and starting a loading task.
 * Nothing on the view changes the selection directly. The filtered list holds pointers into the
 * full staff list, so the full list must be complete before a tab is applied.
 */
#include "collection.h"
#include "base/find.h"
#include "base/outside.h"
#include "data/asset_bundles.h"
#include "data/data_manager.h"
#include "data/tables/restaurant.h"
#include "data/tables/scenarios.h"
#include "data/tables/staffs.h"
#include "engine/sprite_manager.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "screens/recruit/gacha_result.h"
#include "ui/shell/canvas.h"
#include "ui/text.h"

std::string CollectionRoomModel::StaffAssetData::CurrentFace() const {
    // Both indices stay in range because picturesOf gives each standing at least one face and the
    // Change methods wrap around. Staff without picture rows fall back to "normal".
    return _pictures.empty() ? "normal" : _pictures[_standingIndex].second[_faceIndex];
}
void CollectionRoomModel::StaffAssetData::ChangeNextStanding() {
    if (!_pictures.empty()) _standingIndex = (_standingIndex + 1) % _pictures.size();
    // The next standing may have fewer faces: index 4 of five faces would lie outside a standing
    // that has two. Starting again at 0 keeps CurrentFace valid.
    _faceIndex = 0;
}
void CollectionRoomModel::StaffAssetData::ChangeNextFace() {
    if (!_pictures.empty()) _faceIndex = (_faceIndex + 1) % _pictures[_standingIndex].second.size();
}

// Groups the picture rows of one staff member by standing. Standings keep the order in which the
// table first mentions them, while priority orders the faces inside each. Rows (A, f1, priority
// 2), (B, f2, 1), (A, f3, 1) give A with f3, f1 and then B with f2.
static auto picturesOf(int staffId) {
    std::vector<const StaffPicturesMaster*> rows;
    for (auto& row : DataManager::Master.StaffPictures)
        if (row.staff_id == staffId) rows.push_back(&row);
    std::vector<std::pair<std::string, std::vector<std::string>>> pictures;
    // This pass runs before the sort just to fix the order of the standings. Without it, B would
    // come first in the example above.
    for (auto* row : rows) findOrAdd(pictures, &decltype(pictures)::value_type::first, row->standing_id);
    // Lower priority values come first, and the stable sort leaves equal ones in table order.
    std::ranges::stable_sort(rows, {}, &StaffPicturesMaster::priority);
    for (auto* row : rows)
        findOrAdd(pictures, &decltype(pictures)::value_type::first, row->standing_id).second.push_back(row->face_id);
    return pictures;
}

void CollectionRoomModel::Init() {
    std::vector<const CustomerPoolsMaster*> guests;
    for (auto& row : DataManager::Master.CustomerPools)
        if (row.pool_id == CustomerPoolId) guests.push_back(&row);
    // Negating the priority puts the highest first, with ties going to the lower id: (priority 5,
    // id 9), (5, 2), (1, 1) come out as ids 2, 9, 1.
    std::ranges::sort(guests, {}, [](auto* row) { return std::pair(-row->priority, row->id); });
    for (auto* row : guests)
        for (auto& name : {row->sd_pattern_1, row->sd_pattern_2})
            if (!name.empty()) addOnce(_customers, name);

    for (int id : StaffIdList) {
        auto* row = DataManager::GetStaffsMaster(id);
        // Ids without a master row are dropped, so positions in the staff list need not match
        // positions in StaffIdList.
        if (!row) continue;
        enum { AlwaysVisible = 2 };
        auto* story = DataManager::GetScenariosMaster(row->join_scenario_id);
        // The join story can be replayed if its row exists and it is either marked as always
        // visible or among the scenarios already read.
        const bool replay =
            story && (story->recall_type == AlwaysVisible || contains(ReadScenarioIds, row->join_scenario_id));
        _staffsAssets.push_back({row, Word::StaffName(id), picturesOf(id), 0, 0, replay});
    }
    // Has to follow the loop: ChangeTab stores pointers to elements of _staffsAssets, and a later
    // push_back could reallocate the vector and leave them dangling.
    ChangeTab(0);
    if (!_customers.empty()) _onChangeCustomer.push(std::string(_customers.front()));
}

CollectionRoomModel::StaffAssetData* CollectionRoomModel::CurrentStaffAssetData() const {
    // The cast turns -1 into a huge value, so the one comparison below covers both "nobody
    // selected" and an index past the end of an empty or short list.
    const auto index = size_t(_selectedStaffIndex);
    return index < StaffAssetFilterList.size() ? StaffAssetFilterList[index] : nullptr;
}

void CollectionRoomModel::SelectStaff(int index) {
    // Clicking the selected cell again neither reloads the picture nor resets the chosen pose.
    if (index == _selectedStaffIndex) return;
    _selectedStaffIndex = index;
    auto* staff = CurrentStaffAssetData();
    if (staff) staff->ResetOutfit();
    // The index and the outfit are updated before this push, since subscribers redraw the grid
    // through IsSelected and read the current standing and face. On an empty tab the pushed
    // pointer is null.
    _onChangeStaff.push(staff);
}

void CollectionRoomModel::ChangeTab(int jobType) {
    StaffAssetFilterList.clear();
    for (auto& staff : _staffsAssets)
        if (jobType == 0 || staff.Master->job_type == jobType) StaffAssetFilterList.push_back(&staff);
    // Without this reset, SelectStaff(0) would return early whenever index 0 was already selected,
    // and the view would go on showing somebody from the former tab.
    _selectedStaffIndex = -1;
    SelectStaff(0);
    _onChangeJobType.push(jobType);
}

void CollectionRoomModel::ChangeNextCustomer() {
    if (_customers.empty()) return;
    // Wraps to the first guest after the last. With a single guest the index stays 0 and the same
    // asset is pushed again.
    _customerIndex = (_customerIndex + 1) % _customers.size();
    _onChangeCustomer.push(std::string(_customers[_customerIndex]));
}

void CollectionRoomModel::ChangeStanding() {
    auto* staff = CurrentStaffAssetData();
    if (!staff) return;
    staff->ChangeNextStanding();
    // Pushed as an update, not as a change of staff, so that the controller reloads just the
    // picture and leaves the card and the small figure alone.
    _onUpdateStaff.push(staff);
}
void CollectionRoomModel::ChangeEmotion() {
    auto* staff = CurrentStaffAssetData();
    if (!staff) return;
    staff->ChangeNextFace();
    _onUpdateStaff.push(staff);
}

void CollectionRoomView::Init() {
    // Both stay hidden until LoadStaff has somebody to show.
    _staffContainer->setVisible(false);
    _staffStanding->setVisible(false);
}

// Fills what the model's Init reads, so it has to be called before that Init runs.
void CollectionRoomViewController::Setup(int customerPoolId, std::vector<int> staffList,
                                         std::vector<int> readScenarioIds) {
    Model->CustomerPoolId = customerPoolId;
    Model->StaffIdList = std::move(staffList);
    Model->ReadScenarioIds = std::move(readScenarioIds);
}

// The position of a name is its job type, with 0 for everybody. The names are also the ones the
// tab group reports and accepts, so order and spelling both matter.
static constexpr const char* jobTabs[] = {"All", "Cook", "Seller", "Explorer"};

void CollectionRoomViewController::SubscribeEvent() {
    auto& model = *Model;
    View->_uiBack->OnClickBack().subscribe(mine, [this] { HideBase(); });
    View->_changeCustomer->OnClickAsObservableSingle().subscribe(mine, [&] { model.ChangeNextCustomer(); });
    View->_changeEmotion->OnClickAsObservableSingle().subscribe(mine, [&] { model.ChangeEmotion(); });
    View->_changePose->OnClickAsObservableSingle().subscribe(mine, [&] { model.ChangeStanding(); });
    View->_showJoinScenario->OnClickAsObservableSingle().subscribe(mine, [this] {
        auto* staff = Model->CurrentStaffAssetData();
        auto* story = staff ? DataManager::GetScenariosMaster(staff->Master->join_scenario_id) : nullptr;
        if (story) mine.start(outside.playStory(story->asset_id, false));
    });
    View->_showJoinAnimation->OnClickAsObservableSingle().subscribe(mine, [this] { mine.start(ShowJoinPortrait()); });
    View->_displayFullscreenOutfit->OnClickAsObservableSingle().subscribe(mine, [this] { OpenFullScreen(); });
    View->_staffJobTabGroup->OnClick().subscribe(mine, [&](const std::string& tab) {
        // Turns a tab name into its job type: "Seller" is found at 2. An unknown name yields the
        // end position 4, and 4 % 4 makes it 0, which shows everybody.
        model.ChangeTab(std::max(0, int(std::ranges::find(jobTabs, tab) - jobTabs) % int(std::size(jobTabs))));
    });
    View->_gridCellContainer->Delegate = this;
    View->_gridCellContainer->gridCellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(mine, [this](int index) { Model->SelectStaff(index); });
    };
    model.OnChangeCustomer().subscribe(mine, [this](const std::string& asset) { mine.start(LoadCustomer(asset)); });
    model.OnChangeStaff().subscribe(mine, [this](Staff* staff) {
        // The cells have to be filled again because SelectCell is applied in CellUpdated, which is
        // how the mark moves from the old cell to the new one.
        View->_gridCellContainer->ReloadScroller(true);
        mine.start(LoadStaff(staff));
    });
    model.OnUpdateStaff().subscribe(mine, [this](Staff* staff) { mine.start(LoadOutfit(staff)); });
    model.OnChangeJobType().subscribe(mine, [this](int job) {
        View->_staffJobTabGroup->SetActiveButton(jobTabs[job]);
        View->_gridCellContainer->ReloadScroller(true);
    });
}

void CollectionRoomViewController::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    // dataIndex counts within the current tab, so it must be looked up in the filtered list.
    auto* row = Model->StaffAssetFilterList[size_t(dataIndex)]->Master;
    auto* face = static_cast<StaffViewerGridCell*>(cell);
    setSprite(face->_icon, SpriteManager::Instance().GetStaffIcon(row->asset_id));
    setSprite(face->_frame, SpriteManager::Instance().GetStaffFaceFrame(StaffJobType(row->job_type)));
    face->SelectCell(Model->IsSelected(dataIndex));
}

Task<> CollectionRoomViewController::LoadOutfit(Staff* staff) {
    BlockerScope blocker;
    // Copied before the wait into the coroutine's own frame, so the strings live as long as the
    // load does.
    const std::string standing = staff->CurrentStanding(), face = staff->CurrentFace();
    co_await View->_staffStanding->LoadStaff(staff->Master->asset_id, standing, face);
    View->_staffStanding->setVisible(true);
}

// Hides the old pictures first, then reveals each part once it is loaded. A null staff stops after
// showing the empty mark.
Task<> CollectionRoomViewController::LoadStaff(Staff* staff) {
    BlockerScope blocker;
    // act loops until its token is cancelled, so the former figure's loop is dealt with here,
    // ahead of the early return, and an empty tab is covered too.
    _staffActs.renew();
    View->_staffFigure->setVisible(false);
    View->_nobody->setVisible(!staff);
    View->_staffContainer->setVisible(staff);
    View->_staffStanding->setVisible(false);
    if (!staff) co_return;
    auto& row = *staff->Master;
    co_await LoadOutfit(staff);
    setSprite(View->_spiritIcon, SpriteManager::Instance().GetItemIcon(row.spirit_item_id));
    View->_gachaResultCard->SetResult(resultStaff(row, 0, false));
    View->_gachaResultCard->_animator->play("Show");
    View->_changeEmotion->setVisible(staff->HasMultipleFaces());
    View->_changePose->setVisible(staff->HasMultipleStandings());
    View->_showJoinScenario->setVisible(staff->HasJoinScenario);
    const auto job = StaffJobType(row.job_type);
    // Other jobs get no small figure; it was hidden above and remains so.
    if (job != StaffJobType::Cook && job != StaffJobType::Seller) co_return;
    const auto figure =
        co_await _sdCharacterLoader.LoadAssetAsync(AssetBundleName::SdCharacter(row.asset_id), row.asset_id);
    if (!figure) co_return;
    View->_staffFigure->LoadSkeleton(figure);
    View->_staffFigure->setVisible(true);
    // Started on its own instead of awaited: act does not finish by itself, and waiting for it
    // would keep this function's blocker open.
    mine.start(act(View->_staffFigure,
                   job == StaffJobType::Cook
                       ? std::vector<const char*>{"IdleFront", "Cook", "Sleep"}
                       : std::vector<const char*>{"IdleFront", "WelCome", "Drink", "Snack", "Sleep"},
                   _staffActs.token()));
}

// The asset name is taken by value because a coroutine outlives the call that started it, and a
// reference to the event's string might not.
Task<> CollectionRoomViewController::LoadCustomer(std::string asset) {
    BlockerScope blocker;
    _customerActs.renew();
    const auto figure = co_await _sdCharacterLoader.LoadAssetAsync(AssetBundleName::SdCharacter(asset), asset);
    View->_customer->setVisible(bool(figure));
    if (!figure) co_return;
    View->_customer->LoadSkeleton(figure);
    mine.start(act(View->_customer, {"IdleBack", "MoveBack", "MoveFront"}, _customerActs.token()));
}

Task<> CollectionRoomViewController::act(SdCharacter* figure, std::vector<const char*> animations,
                                         CancelToken cancel) {
    // Goes through the animations in turn without end; with three of them, i = 3 plays the first
    // again. The list must not be empty, since its size is the divisor. Cancelling the delay is
    // the way out.
    for (size_t i = 0;; i++) {
        figure->Play(animations[i % animations.size()]);
        co_await delay(2, cancel);
    }
}

Task<> CollectionRoomViewController::ShowJoinPortrait() {
    auto* staff = Model->CurrentStaffAssetData();
    if (!staff) co_return;
    JoinAssets assets;
    {
        // The inner braces close the blocker as soon as the assets are loaded, so it is not held
        // during the portrait's animation. The assets themselves are declared outside and last
        // until the portrait is done.
        BlockerScope blocker;
        co_await assets.load({staff->Master});
    }
    auto* stack = GlobalCanvas::MainStack();
    auto* portrait = stack->Push<StaffJoinPortrait>(Prefab::StaffJoinPortrait, {.fullScreen = true});
    portrait->SetStaff(assets.pictures, assets.voices, resultStaff(*staff->Master, 1, false));
    co_await portrait->ShowAnimation();
    stack->HideTop();
}

void CollectionRoomViewController::OpenFullScreen() {
    auto* staff = Model->CurrentStaffAssetData();
    if (!staff) return;
    // Passes the standing and face chosen in the album, so the large picture opens on the same
    // pose.
    GlobalCanvas::MainStack()
        ->Push<StaffFullScreenOutfit>(Prefab::StaffFullScreenOutfit, {.fullScreen = true})
        ->View->_staffImage->LoadStaff(staff->Master->asset_id, staff->CurrentStanding(), staff->CurrentFace());
}

PREFAB(CollectionRoomViewController, "screens/bonds/Collection.qml", CollectionRoomViewController)
PREFAB(StaffFullScreenOutfit, "screens/bonds/FullScreenOutfit.qml", StaffFullScreenOutfit)
#include "moc_collection.cpp"
