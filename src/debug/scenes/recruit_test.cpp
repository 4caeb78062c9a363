/*
 * Drives debug scenes for the show of a draw, the draw screen, the shop's rows and the album.
 * Buttons start tasks on an owner named mine, and the longer shows are coroutines that await one
 * step after another. The draw screen and the shop keep their rows in a vector and serve as
 * delegate to a scroller, so the vector has to be filled before the list reloads. Master tables
 * lend ids, names and pictures to the made-up rows.
 */
#include "recruit_test.h"
#include "base/find.h"
#include "base/log.h"
#include "data/asset_bundles.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/items.h"
#include "data/tables/scenarios.h"
#include "data/tables/staffs.h"
#include "engine/templates.h"
#include "player/holdings/item_views.h"
#include "player/staff/staff_room.h"
#include "player/word.h"
#include "screens/bonds/collection.h"
#include "screens/bonds/open.h"
#include "screens/home/home_model.h"
#include "screens/recruit/gacha_controller.h"
#include "screens/recruit/join_portrait.h"
#include "screens/recruit/shop_package.h"
#include "ui/shell/dialogs.h"
#include "ui/shell/overlay.h"
#include "ui/shell/overlays.h"
#include "ui/text.h"

// The show of a draw

void GachaTestScene::Start() {
    // Loading goes on beside the scene, which doesn't wait for it. The lambda captures nothing, so
    // the coroutine doesn't depend on the closure, which is gone after this statement.
    mine.start([]() -> Task<> { co_await SpriteManager::Instance().LoadIcon(); }());
    // Buttons count from 0 and the types of show from 1, so the first button plays type 1.
    for (int i = 0; i < View->_reveals.size(); ++i)
        View->_reveals[i]->OnClick().subscribe(mine, [this, i] { mine.start(Show(i + 1)); });
    View->_join->OnClick().subscribe(mine, [this] { mine.start(ShowStaffJoin()); });
    View->_gachaTest->OnClick().subscribe(mine, [this] { mine.start(GachaEffect()); });
    View->_gachaViewTest1->OnClickAsObservableSingle().subscribe(mine, [this] { mine.start(ShowGachaTestView()); });
    View->_playSampleScenario->OnClick().subscribe(mine, [this] {
        // An empty scenario table makes the button do nothing, as front() needs at least one row.
        if (auto& stories = DataManager::Master.Scenarios; !stories.empty())
            mine.start(outside.playStory(stories.front().asset_id, false));
    });
    View->_changeInteractable->OnClick().subscribe(mine, [this] {
        // Each button is flipped from its own state, so a mixed group stays mixed with the roles
        // swapped.
        for (auto* button : View->_effectButtons) button->setInteractable(!button->interactable());
    });
    for (int i = 0; i < View->_buttonTests.size(); ++i)
        SingleTouch(View->_buttonTests[i]->OnClick()).subscribe(mine, [i] {
            logInfo("Test", i + 1, " ", tasks::seconds);
            CreateMessage()->SetMessage(str("Test ", i + 1));
        });
    LoadBanner();
}

void GachaTestScene::LoadBanner() { // two events that go on, and two whose rewards still wait
    // Both figures are hours from now, and a negative one lies in the past: {-2, 24} ended two
    // hours ago, and its rewards can be claimed for another 24 hours.
    constexpr struct {
        int hours, claimable; // from now
        bool pictured;
    } kinds[] = {{48, 96, true}, {4, 24, false}, {-2, 24, true}, {-2, 24, false}};
    const int64_t now = DateUtil::ServerUnixTime(), hour = DateUtil::SECONDS_PER_HOUR;
    std::vector<ChallengeEventBannerData> banners;
    for (auto& [hours, claimable, pictured] : kinds) {
        const auto& real = DataManager::Master.ChallengeEvents; // lends names and pictures
        // Without this the remainder below would divide by zero. The banner is then left without a
        // list.
        if (real.empty()) return;
        // A copy, so the new times don't reach the master table. The number of banners made so far
        // picks the row: with three real events, the fourth banner uses the first row again.
        auto row = real[banners.size() % real.size()];
        row.started_at = int(now - 8 * hour);
        row.finished_at = int(now + hours * hour);
        row.received_finished_at = int(now + claimable * hour);
        // An empty name stands for an event without a picture, so both looks of the banner can be
        // seen.
        if (!pictured) row.banner.clear();
        banners.push_back({ChallengeEventData(row)});
    }
    View->_challengeEventBanner->SetBannerList(std::move(banners));
}

// The show is made anew for each press. Preparation has to be finished before it runs, and it is
// closed once ShowAsync has come to its end.
Task<> GachaTestScene::Show(int type) {
    auto* show = Templates::make<GachaAnimation>(View->_revealAnimation, View->_root);
    co_await show->Prepare(type, 1);
    co_await show->ShowAsync();
    close(show);
}

Task<> GachaTestScene::GachaEffect() {
    auto* show = Templates::make<GachaAnimation>(View->_revealAnimation, View->_root);
    co_await show->Prepare(GachaAnimation::Three, 1);
    co_await show->ShowAsync();
    // The circle hides the change from the show to the portraits: it closes over the picture, the
    // show is taken away behind it, and then it opens again. It lives until the coroutine ends, so
    // it outlasts both halves.
    const Overlay<TransitionEffect> circle("ui/templates/TransitionCircle.qml");
    co_await circle->PlayInEffectAsync(0.5);
    close(show);
    // Started as a task of its own and not awaited. Awaiting it would keep the circle closed until
    // the last portrait was gone.
    mine.start(ShowStaffJoin());
    co_await circle->PlayOutEffectAsync(0.5);
}

Task<> GachaTestScene::ShowStaffJoin() {
    std::vector<const StaffsMaster*> staffs;
    // Takes the first eleven rows at most, in table order. The pointers lead into the master
    // table, which must stay in place while the portraits are shown.
    for (auto& row : DataManager::Master.Staffs)
        if (staffs.size() < 11) staffs.push_back(&row);
    JoinAssets assets;
    co_await assets.load(staffs);
    for (auto* row : staffs) {
        // The story that goes before the portrait is optional; a staff member whose scenario isn't
        // found goes straight to the portrait.
        if (auto* story = DataManager::GetScenariosMaster(row->join_scenario_id))
            co_await outside.playStory(story->asset_id, false);
        // Waits for this one's pictures before the portrait is pushed, because SetStaff uses them
        // at once.
        co_await assets.ready(row->asset_id, row->country);
        auto* portrait =
            GlobalCanvas::MainStack()->Push<StaffJoinPortrait>(Prefab::StaffJoinPortrait, {.fullScreen = true});
        portrait->SetStaff(assets.pictures, {},
                           {.StaffId = row->id,
                            .StaffAssetId = row->asset_id,
                            .StaffName = Word::StaffName(row->id),
                            .CountryType = row->country,
                            .JobType = StaffJobType(row->job_type),
                            .Rarity = row->initial_rarity,
                            .JoinSerif = Word::StaffJoinSerif(row->id),
                            .Spirit = itemView(row->spirit_item_id, 5)});
        co_await portrait->ShowAnimation();
        // Takes off whatever lies on top, so nothing else may be left on the main stack above the
        // portrait at this point.
        GlobalCanvas::MainStack()->HideTop();
        co_await nextFrame();
    }
}

// The draw screen

static GachaEventData CreateGachaEvent(int eventId, int single, int ten, int paidSingle, int paidTen) {
    const auto& real = DataManager::Master.GachaEvents; // lends its pictures
    // The remainder needs a table that isn't empty, which ShowGachaTestView checks before it
    // calls. With five real events, id 7 borrows the picture at index 2. Odd and even ids get
    // different creatives, so neighbours in the list can be told apart.
    return {.EventId = eventId,
            .EventName = "TestGacha",
            .BannerAsset = AssetBundleName::GachaBannerName(real[size_t(eventId) % real.size()].banner),
            .SingleCost = single,
            .ConsecutiveCost = ten,
            .PaidSingleCost = paidSingle,
            .PaidConsecutiveCost = paidTen,
            .Priority = eventId,
            .DisplayedStaffs = {{.DisplayFaceAsset = eventId % 2 ? "regular" : "gacha_tutorial"}},
            .BannerType = GachaBannerType::PickUp,
            .IsShowInHome = true};
}

Task<> GachaTestScene::ShowGachaTestView() {
    if (DataManager::Master.GachaEvents.empty()) co_return;
    // A draw of ten costs ten times a single one. Events 3, 4 and 6 carry just the paid prices and
    // the others just the ordinary ones, so both kinds of price can be looked at.
    std::vector<GachaEventData> events{CreateGachaEvent(1, 60, 600, 0, 0),   CreateGachaEvent(2, 60, 600, 0, 0),
                                       CreateGachaEvent(3, 0, 0, 30, 300),   CreateGachaEvent(4, 0, 0, 60, 600),
                                       CreateGachaEvent(5, 100, 1000, 0, 0), CreateGachaEvent(6, 0, 0, 30, 300),
                                       CreateGachaEvent(7, 60, 600, 0, 0),   CreateGachaEvent(8, 60, 600, 0, 0)};
    // Without a staff member of id 1, the first event simply goes without a pickup.
    if (auto* staff = DataManager::GetStaffsMaster(1)) {
        events[0].PickupStaffId = staff->id;
        events[0].DisplayedStaffs[0].GachaPickUpStaffInfo = pickUpInfo(*staff);
    }
    // These are positions, not ids: index 0 is event 1 and index 2 is event 3.
    events[0].GachaGuaranteeType = GachaGuaranteeType::GuaranteeRare;
    events[2].GachaGuaranteeType = GachaGuaranteeType::GuaranteeSRare;
    AssetBundleLoader<Sprite> loader;
    // The pictures are awaited before the screen is pushed, since its banners are drawn from this
    // loader.
    for (auto& event : events)
        for (auto& staff : event.DisplayedStaffs)
            co_await loader.LoadAllAssetAsync(AssetBundleName::GachaCreativeName(staff.DisplayFaceAsset));
    co_await loader.LoadAllAssetAsync(AssetBundleName::GachaBanner);
    GlobalCanvas::MainStack()
        ->Push<GachaTestViewController>(Prefab::GachaViewController, {.fullScreen = true})
        ->SetGachaEvents(std::move(events), loader);
}

// Call it right after the push: OnStart selects index 0 and needs at least one event by then. The
// view's loader takes in the caller's, which ends together with the task that filled it.
void GachaTestViewController::SetGachaEvents(std::vector<GachaEventData> gachaEvents,
                                             const AssetBundleLoader<Sprite>& assetLoader) {
    _gachaEventDataList = std::move(gachaEvents);
    View->AssetLoader.Merge(assetLoader);
}

void GachaTestViewController::SubscribeEvent() {
    View->_uiBack->OnClickBack().subscribe(mine, [this] { HideBase(); });
    View->_pickupInfoButton->OnClickAsObservableSingle().subscribe(mine, [this] {
        // The index is read at the moment of the tap, so the profile follows the present selection
        // and not the one at the time of subscribing.
        openStaffProfile(StaffRoom::CreateDefaultStaffData(_gachaEventDataList[size_t(_selectedIndex)].PickupStaffId),
                         false);
    });
    View->_scroller->Delegate = this;
    View->_scroller->cellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(mine, [this](int index) { SelectGachaEvent(index); });
    };
}

void GachaTestViewController::OnStart() {
    View->SetPearlCount(9999);
    SelectGachaEvent(0);
}

void GachaTestViewController::SelectGachaEvent(int index) {
    // Stored before the reload, because CellUpdated compares each row with it to decide which
    // banner is marked.
    _selectedIndex = index;
    View->UpdateEvent(_gachaEventDataList[size_t(index)]);
    View->_scroller->ReloadScroller(true);
}

void GachaTestViewController::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    auto* banner = static_cast<GachaBanner*>(cell);
    banner->SetBanner(_gachaEventDataList[size_t(dataIndex)], View->AssetLoader);
    // Called with false too, so that a banner which was selected before loses its mark.
    banner->SelectCell(dataIndex == _selectedIndex);
}

// The show, to work on

void DesignWorkSpaceForClientTestScene::Start() {
    // Both groups of buttons are paired by position, so the scene needs a ready button for each
    // play button. Rarities count from 1.
    for (int i = 0; i < View->_play.size(); ++i) {
        View->_play[i]->OnClick().subscribe(mine, [this, i] { PlayGachaTimeline(i + 1); });
        View->_ready[i]->OnClick().subscribe(mine, [this, i] { GachaTimelineReady(i + 1); });
    }
}
// Each press begins with a fresh show, so one that is half played or merely prepared doesn't carry
// its state over.
void DesignWorkSpaceForClientTestScene::CreateTimeline() {
    close(_instance);
    _instance = Templates::make<GachaAnimation>(View->_gachaTimelineController, View->_parent);
}
void DesignWorkSpaceForClientTestScene::GachaTimelineReady(int rarity) {
    CreateTimeline();
    _instance->Prepare(rarity, 1);
}
void DesignWorkSpaceForClientTestScene::PlayGachaTimeline(int rarity) {
    CreateTimeline();
    // The show and the rarity are parameters and not captures: a coroutine copies its parameters
    // into its frame, while captures would vanish with the temporary lambda. The task belongs to
    // the show's own owner and not to the scene's, which ties it to the object it works on.
    _instance->mine.start([](GachaAnimation* show, int rarity) -> Task<> {
        co_await show->Prepare(rarity, 1);
        // The animation is started directly, with the touch control out of the way, where the
        // other scene goes through ShowAsync.
        show->_touchPlay->setVisible(false);
        show->_startAnimation->play("Show");
    }(_instance, rarity));
}

// The shop

void ShopTestScene::Start() {
    // Uses the first item of the type in the table. With none there, the id is 0 and the row is
    // still made.
    const auto item = [](ItemType type, int count) {
        auto* row = findBy(DataManager::Master.Items, &ItemsMaster::type, int(type));
        return ShopCellItemData{.ItemViewData = itemView(row ? row->id : 0, count)};
    };
    const std::vector<ShopCellItemData> package{item(ItemType::EquipmentOrb, 1), item(ItemType::EquipmentOrb, 5),
                                                item(ItemType::StaffRecovery, 1), item(ItemType::StaffRecovery, 5)};
    const int64_t soon = DateUtil::UnixTimeNow() + 3 * DateUtil::SECONDS_PER_HOUR;
    struct Row {
        const char* description;
        ShopType type;
        int price;
        bool isPackage;
        int stock, bought;
        int64_t finishedAt;
    };
    // The figures in brackets are what is left of the stock: stock 1 with 0 bought reads 1/1, and
    // with 1 bought 0/1. Zero for stock or end time stands for a row without that limit.
    const Row rows[] = {{"1.通常課金アイテム", ShopType::Diamond, 100, false, 0, 0, 0},
                        {"2.期間限定課金アイテム", ShopType::Diamond, 100, false, 0, 0, soon},
                        {"3.購入制限課金アイテム (1/1)", ShopType::Diamond, 100, false, 1, 0, 0},
                        {"4.購入制限課金アイテム (0/1)", ShopType::Diamond, 100, false, 1, 1, 0},
                        {"5.課金アイテムパッケージ", ShopType::Limited, 150, true, 0, 0, 0},
                        {"6.消費アイテム", ShopType::Booster, 100, false, 0, 0, 0},
                        {"7.消費アイテムパッケージ", ShopType::Booster, 100, true, 0, 0, 0},
                        {"8.消費アイテム期間限定パッケージ", ShopType::Booster, 1000, true, 0, 0, soon},
                        {"9.消費アイテム個数限定パッケージ (1/1)", ShopType::Booster, 10, true, 1, 0, soon},
                        {"9.消費アイテム個数限定パッケージ (0/1)", ShopType::Booster, 500, true, 1, 1, soon}};
    auto& shop = DataManager::Master.CurrencyShops; // lends a picture
    std::string description;
    for (auto& row : rows) {
        description += str(row.description, "\n");
        // The rows share one product name and one shop id, so what differs between them is the
        // kind, price, contents and limits. A single item is the package's first entry.
        _dataList.push_back({.ShopType = row.type,
                             .Price = row.price,
                             .ProductName = Word::ShopProductName(1),
                             .ItemDataList = row.isPackage ? package : std::vector{package[0]},
                             .ShopMasterId = 1,
                             .FinishedAt = row.finishedAt,
                             .StockCount = row.stock,
                             .BoughtCount = row.bought,
                             .AssetName = shop.empty() ? "" : shop.front().asset_id});
    }
    setText(View->_description, description);
    View->_scroller->Delegate = this;
    View->_scroller->cellInstantiated = [this](SelectableCell* view) {
        auto* cell = static_cast<ShopCell*>(view);
        cell->OnClickPurchase().subscribe(mine, [this](int row) {
            // Diamond and Limited rows count as paid with money. The number shown is the index
            // from 0, so a tap on the row titled 6 reads "Purchase: 5".
            const bool forMoney = _dataList[size_t(row)].ShopType != ShopType::Booster;
            setText(View->_status, str(forMoney ? "Purchase Currency: " : "Purchase: ", row));
        });
        cell->OnClickInfo().subscribe(mine, [this](int row) {
            setText(View->_status, str("Info: ", row));
            PurchasePackage(row);
        });
    };
    View->_scroller->ReloadScroller(false);
}

void ShopTestScene::PurchasePackage(int index) {
    auto& row = _dataList[size_t(index)];
    // Just packages of the Booster kind get the dialog. The row at index 4 holds the package as
    // well, but it is Limited and stops here.
    if (row.ShopType != ShopType::Booster || !row.IsPackage()) return;
    GlobalCanvas::MainStack()
        ->Push<ShopPackageDialog>(Prefab::ShopPackageDialog)
        ->SetPackage(row.ProductName, row.ItemDataList, row.Price, 100, 100);
}

// The album

Task<> SkeletonTestSceneController::start() {
    co_await SpriteManager::Instance().LoadIcon();
    // Works for any table whose rows have an id. Handing over the ids of whole tables makes the
    // album treat all staff and stories as present.
    const auto idsOf = [](const auto& table) {
        std::vector<int> ids;
        for (auto& row : table) ids.push_back(row.id);
        return ids;
    };
    // The album is the whole scene, so hiding it leads back to the title.
    GlobalCanvas::MainStack()
        ->Push<CollectionRoomViewController>(Prefab::CollectionRoomViewController,
                                             {.onPostHide = [] { outside.toTitle(); }, .fullScreen = true})
        ->Setup(1, idsOf(DataManager::Master.Staffs), idsOf(DataManager::Master.Scenarios));
}

PREFAB(GachaTestScene, "debug/scenes/GachaTest.qml", GachaTestScene)
PREFAB(RevealTimelineTest, "debug/scenes/RevealTimeline.qml", DesignWorkSpaceForClientTestScene)
PREFAB(ShopTestScene, "debug/scenes/ShopTest.qml", ShopTestScene)
PREFAB(SkeletonTest, "debug/scenes/SkeletonTest.qml", SkeletonTestSceneController)
#include "moc_recruit_test.cpp"
