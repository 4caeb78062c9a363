/*
 * Drives the whole player state without a window: server answers go in through the shared
 * UserManager, and balances, decks, badges, stock, calendar and saves are read back. The fixture
 * gives each test a folder of its own, empty tables and a freshly initialized player. A test then
 * adds the rows it needs, tells the recorded world what to answer by path and makes its calls.
 * Because the manager is one instance for all, whatever Init does not reset would reach the next
 * test. Several tests depend on the order of their calls, as they check what an earlier answer
 * leaves behind.
 */
#include "api/schema/all.h"
#include "base/json.h"
#include "data/data_manager.h"
#include "data/local_data.h"
#include "player/user_manager.h"
#include "support/recorded_outside.h"
#include "support/temporary_folder.h"
#include <gtest/gtest.h>

using Definition::Equipment, Definition::ExplorerStatus, Definition::UpdatedChallenge;

namespace {
// This fits an int with room for the offsets added below, which is why the tests may cast it.
constexpr int64_t Now = 1'700'000'000;

// user is initialized by start(), which already reads folder, so world and folder have to stay
// declared above it.
class PlayerState : public testing::Test {
protected:
    RecordedOutside world;
    TemporaryFolder folder;
    UserManager& user = start();

    // The data folder is set before Init, so that saves are looked for in the temporary folder and
    // not in one left by another test. Tables are emptied as well, since they are global.
    UserManager& start() {
        outside.dataFolder = folder.path;
        outside.version = "2.0.0";
        DataManager::Master = {};
        auto& instance = UserManager::Instance();
        instance.Init();
        return instance;
    }

    // The server's answers by path; another path is a server error.
    void answer(std::vector<std::pair<std::string, std::string>> bodies) {
        // The list is moved into the lambda because requests come in long after answer() has
        // returned.
        world.answer = [bodies = std::move(bodies)](const HttpRequest& request) {
            // Paths are compared with the end of the address and the first match wins, so an entry
            // that ends like another must come after it.
            for (auto& [path, body] : bodies)
                if (request.url.ends_with(path))
                    return HttpAnswer{.kind = HttpAnswer::Answered, .status = 200, .body = body};
            // With an empty list this is the answer to everything, which the tests use as a server
            // that refuses.
            return HttpAnswer{.kind = HttpAnswer::Answered, .status = 400, .body = R"({"code": 1004})"};
        };
    }
};

// Each part is cast to int and followed by a space, so the expected texts end in one too. Marks
// become 0 or 1.
template <class... T> std::string line(const T&... parts) {
    std::string text;
    ((text += std::to_string(int(parts)) + " "), ...);
    return text;
}
} // namespace

// The server names the moment when stamina will be full, and the present value follows from how
// many whole or begun recovery steps are still to go.
TEST_F(PlayerState, StaminaGrowsUntilTheMomentTheServerNamed) {
    StaminaStatus stamina;
    EXPECT_EQ(stamina.CalcCurrentStamina(Now), 0); // nothing is known yet
    stamina.SetStaminaData(100, 300);
    // 599 seconds in, 2401 are left, which is eight steps of 300 and a begun ninth, so 91; one
    // second later it is eight, so 92. Long after the end it stays at the cap of 100.
    const struct {
        int current, fullIn; // seconds from now; 0: no recovery
        int after, expected, remaining;
    } cases[] = {{90, 3000, 299, 90, 2701},   {90, 3000, 300, 91, 2700}, {90, 3000, 599, 91, 2401},
                 {90, 3000, 600, 92, 2400},   {90, 3000, 3000, 100, 0},  {90, 3000, 99999, 100, 0},
                 {90, 3000, -5000, 90, 8000}, // a clock set back
                 {120, 0, 5000, 120, 0},      {90, 0, 5000, 90, 0}};
    for (auto& c : cases) {
        // A fullIn of 0 must reach Update as 0 and not as Now, because 0 switches recovery off.
        stamina.Update(c.current, c.fullIn ? int(Now) + c.fullIn : 0);
        EXPECT_EQ(stamina.CalcCurrentStamina(Now + c.after), c.expected) << c.current << " after " << c.after;
        // The expected seconds run to the moment stamina is full, not to the next point, as 2701
        // after 299 shows.
        EXPECT_EQ(stamina.CalcRemainNextRecoverSeconds(Now + c.after), c.remaining)
            << c.current << " after " << c.after;
    }
    // Cap times step length would be 4 * 10^18, far beyond an int; the check asks just that the
    // result does not pass the cap.
    stamina.SetStaminaData(2'000'000'000, 2'000'000'000);
    stamina.Update(-2'000'000'000, 1);
    EXPECT_LE(stamina.CalcCurrentStamina(Now), 2'000'000'000); // absurd numbers do no harm
}

// Places are laid out from the left as free ones, then those with a condition in order of
// priority, then locked ones, until there are four.
TEST_F(PlayerState, LockedPlacesOpenStepByStep) {
    // For {1, 2} with 2 unlocked and capacity 3, one of the three is the unlocked one, so two are
    // free; condition 1 comes next by priority and can still be opened, which gives "ffou".
    // Capacity 0 with two unlocked gives no free places rather than a negative number.
    const struct {
        std::vector<int> priorities, unlocked;
        int capacity;
        std::string places; // f: free, u: unlocked, o: can be opened, -: locked
    } cases[] = {{{1, 2, 3}, {}, 2, "ffo-"}, {{1, 2, 3}, {1}, 3, "ffuo"}, {{1, 1}, {}, 2, "ffoo"},
                 {{1, 3}, {1}, 3, "ffu-"},   {{}, {}, 2, "ff--"},         {{0, 1, 2}, {}, 1, "foo-"},
                 {{1, 2}, {2}, 3, "ffou"},   {{1, 2}, {1, 2}, 9, "ffff"}, {{1, 2}, {1, 2}, 0, "uu--"}};
    for (auto& c : cases) {
        // Row 99 belongs to the sellers and is there to be ignored.
        std::vector<UnlockedConditionsMaster> rows{{.id = 99, .condition_type = int(UnlockedConditionType::Seller)}};
        // The id is the position plus 1, which is what the unlocked lists refer to.
        for (size_t i = 0; i < c.priorities.size(); ++i)
            rows.push_back(
                {.id = int(i) + 1, .condition_type = int(UnlockedConditionType::Cook), .priority = c.priorities[i]});
        DataManager::Master.UnlockedConditions = Datatable(rows);
        user.UnlockedSlot.UpdateCook(List<int>(c.unlocked), c.capacity);
        std::string places;
        for (auto& slot : user.UnlockedSlot.CookDeckSlot())
            places += slot.IsAvailable ? (slot.ConditionsId ? 'u' : 'f') : slot.CanUnlock ? 'o' : '-';
        EXPECT_EQ(places, c.places) << "capacity " << c.capacity;
    }
}

// A change to one place pulls its staff out of the places they can no longer be in.
TEST_F(PlayerState, StaffStandInOnePlaceOnly) {
    const struct {
        StaffSelectDeckType changed;
        std::string resting, franchise, cooks; // who is still there
    } cases[] = {{StaffSelectDeckType::CookDeck, "4 ", "5 ", "1 2 3 "},
                 {StaffSelectDeckType::ExploreDeck, "1 2 3 ", "2 5 ", "1 2 3 "},
                 {StaffSelectDeckType::BreakRoom, "1 2 3 4 ", "5 ", "0 0 0 "},
                 {StaffSelectDeckType::AreaExplore, "1 2 4 ", "2 5 ", "1 2 3 "},
                 {StaffSelectDeckType::Franchise, "1 3 4 ", "2 5 ", "1 0 3 "},
                 {StaffSelectDeckType::Equipment, "1 2 3 4 ", "2 5 ", "1 2 3 "}};
    auto text = [](const std::vector<int>& ids) {
        std::string all;
        for (int id : ids) all += std::to_string(id) + " ";
        return all;
    };
    for (auto& c : cases) {
        // Each round starts from the same overlapping places, because the call under test removes
        // staff from them.
        user.StaffRoom.GetDeck().UpdateDeck(1, "", {1, 2, 3}, {});
        user.BreakRoom.SetRestingStaffs({{.id = 1}, {.id = 2}, {.id = 3}, {.id = 4}});
        user.StaffRoom.UpdateExploreDeck(7, {4, std::nullopt});
        // Staff 3 explores an area while 2 and 5 run two franchises. These go through different
        // calls, but the expected franchise list must hold just the latter two.
        user.LargeArea.UpdateAreaStatus({.id = 1, .explorer = ExplorerStatus{.id = 3}});
        user.LargeArea.UpdateFranchiseData({.id = 1, .staff_id = 2});
        user.LargeArea.UpdateFranchiseData({.id = 2, .staff_id = 5});
        user.UpdateStaffDeckStatus(c.changed);
        EXPECT_EQ(text(user.BreakRoom.GetRestingStaffList()), c.resting) << int(c.changed);
        EXPECT_EQ(text(user.LargeArea.FranchiseStaffs()), c.franchise) << int(c.changed);
        EXPECT_EQ(text(user.StaffRoom.GetDeck().CookStaffs), c.cooks) << int(c.changed);
    }
}

// One answer is merged before and after the tables are filled, then further answers show what
// stays when something is left out.
TEST_F(PlayerState, HomeMergesInOrderAndWithoutItsTables) {
    Response::HomeGet home;
    ASSERT_TRUE(
        fromJson(R"({"now": 1700000100, "total_day": 3, "max_shop_level": 3, "shop_level": 3, "current_stamina": 5,
        "stamina_recovered_at": 1700000600, "staff_costume_id": 77, "weather": 2, "ad_blocked_finished_at": 1700000200,
        "items": {"coin": 5000000000, "vc": {"free_amount": 3, "paid_amount": 4}, "foods": [{"item_id": 101, "count": 9}],
                  "gacha_tickets": [{"item_id": 11, "count": 2}, {"item_id": 11, "count": 5}, {"item_id": 12345, "count": 1}]},
        "staffs": [{"id": 1, "level": 2, "hp": 30, "max_hp": 60}, {"id": 1, "level": 5}, {"id": null}, {"id": 8, "spirit": 3}],
        "equipments": [{"id": 5, "item_id": 201, "staff_id": 1}, {"id": 6, "item_id": 999}],
        "movie_statuses": [{"movie_type": 2, "watched_count": 1, "cooldown_finished_at": null}, {"movie_type": 77}]})",
                 home));

    user.UpdateByHomeGet(home); // no tables at all: the player gets in
    // The server's number is wider than an int and is held at the largest one.
    EXPECT_EQ(user.Currency.Coin(), 2147483647);

    DataManager::Master.General =
        Datatable<GeneralMaster>({{.id = 1, .max_stamina = 10, .stamina_recovery_seconds = 100}});
    DataManager::Master.Foods = Datatable<FoodsMaster>({{.id = 1, .item_id = 101}});
    DataManager::Master.Items = Datatable<ItemsMaster>({{.id = 11, .type = int(ItemType::GachaTicket)}});
    DataManager::Master.Staffs =
        Datatable<StaffsMaster>({{.id = 1, .character_id = 1, .staff_costume_item_id = 50, .asset_id = "anzu"}});
    DataManager::Master.StaffCostumes = Datatable<StaffCostumesMaster>({{.id = 1, .item_id = 50, .staff_id = 1}});
    DataManager::Master.Equipments = Datatable<EquipmentsMaster>({{.id = 1, .item_id = 201}});
    DataManager::Master.Movies =
        Datatable<MoviesMaster>({{.id = 1, .frequency_type = 2, .frequency = 1, .movie_type = 2}});
    // Raising the level above the 3 stored by the first merge is what makes the second one report
    // a new maximum.
    home.max_shop_level = 4;
    user.UpdateByHomeGet(home);
    EXPECT_TRUE(user.Restaurant.IsUpdateMaxRestaurantLevel);
    EXPECT_EQ(user.Restaurant.AssistantStaffAsset, "anzu");    // costume 77 has no row
    // 400 seconds before full, at 100 a point, 4 of 10 points are missing. With no cap known at
    // that time the answer could not be 6.
    EXPECT_EQ(user.Stamina.CalcCurrentStamina(1700000200), 6); // the cap was set before the value
    EXPECT_EQ(user.FoodInventory.GetStockCount(1), 9);
    // The second record for ticket 11 is ignored, and so is its count of 5.
    EXPECT_EQ(user.ItemInventory.GetGachaTicketCount(11), 2);
    // Staff 1 and 8 remain: a repeated id counts once and a null id not at all. Rarity 2 below
    // shows that it was the first record of staff 1 that was kept.
    EXPECT_EQ(user.StaffRoom.StaffList().size(), 2u);
    EXPECT_EQ(user.StaffRoom.GetStaff(1).Rarity, 2);
    // A staff member without a row in Staffs is listed but not joined.
    EXPECT_FALSE(user.StaffRoom.IsJoined(8));
    EXPECT_EQ(user.EquipmentInventory.GetStaffEquipmentCellData(1).EquipmentId, 5);
    EXPECT_FALSE(user.RewardedMovie.IsRewardMovieAvailable(RewardedMovieType::StaminaRecover, -1));
    // This is the exact second at which ad_blocked_finished_at falls, and it already allows the
    // bypass.
    EXPECT_TRUE(user.GetRewardedMovieViewData(RewardedMovieType::StaminaRecover, 1700000200).AllowBypass);

    // What an answer leaves out stays; an empty list empties.
    user.UpdateByHomeGet({.now = 1700000100});
    // The ticket list is a default one and so counts as left out, although it is named here; the
    // two tickets stay.
    user.UpdateResponseItems(Definition::Items{.coin = 1, .gacha_tickets = {}});
    EXPECT_EQ(user.StaffRoom.StaffList().size(), 2u);
    // Of the two pieces in the first answer just 5 is counted, as item 999 has no row in
    // Equipments.
    EXPECT_EQ(user.EquipmentInventory.EquipmentCount(), 1);
    EXPECT_EQ(user.ItemInventory.GetGachaTicketCount(11), 2);
    EXPECT_EQ(user.Currency.Diamond(), 7);
    List<Definition::Item> none;
    // given is what tells an empty list that was sent from one that was left out; with it set, the
    // tickets are cleared.
    none.given = true;
    user.UpdateResponseItems(Definition::Items{.gacha_tickets = none});
    EXPECT_EQ(user.ItemInventory.GetGachaTicketCount(11), 0);
}

// Each challenge lights at most one mark, chosen by its event, its unlock flag and its group, and
// a received reward puts it out again.
TEST_F(PlayerState, MarksShowWhatWaits) {
    // The event goes before the group: 6 is in group 1 like the daily one but shows under event 9.
    // The unlock flag does the same for 4, which shares group 3 with 3.
    DataManager::Master.Challenges =
        Datatable<ChallengesMaster>({{.id = 1, .challenge_group = 1},
                                     {.id = 2, .challenge_group = 2},
                                     {.id = 3, .challenge_group = 3},
                                     {.id = 4, .challenge_group = 3, .is_unlock_contents = 1},
                                     {.id = 5, .challenge_group = 4},
                                     {.id = 6, .challenge_group = 1, .challenge_event_id = 9},
                                     {.id = 7, .challenge_group = 8}});
    const struct {
        int id;
        std::string marks; // daily, weekly, total, unlock, event 9
    } cases[] = {{1, "1 0 0 0 0 "}, {2, "0 1 0 0 0 "}, {3, "0 0 1 0 0 "}, {4, "0 0 0 1 0 "},
                 {5, "0 0 1 0 0 "}, {6, "0 0 0 0 1 "}, {7, "0 0 0 0 0 "}, {99, "0 0 0 0 0 "}};
    for (auto& c : cases) {
        BadgeStatus badge;
        badge.AddUpdatedChallenges(
            std::vector<UpdatedChallenge>{{.id = c.id, .achieved = true}, {.id = 1, .achieved = false}});
        EXPECT_EQ(line(badge.AchievedDaily(), badge.AchievedWeekly(), badge.AchievedTotal(), badge.AchievedUnlock(),
                       badge.GetAchievedChallengeEventProperty(9)),
                  c.marks)
            << c.id;
        badge.RemoveReceivedChallenges({c.id});
        // Adding an empty list must not bring back the mark that was just removed.
        badge.AddAchievedChallenges({});
        EXPECT_EQ(line(badge.AchievedDaily(), badge.AchievedWeekly(), badge.AchievedTotal(), badge.AchievedUnlock(),
                       badge.GetAchievedChallengeEventProperty(9)),
                  "0 0 0 0 0 ")
            << c.id;
    }

    DataManager::Master.Roadmaps =
        Datatable<RoadmapsMaster>({{.id = 101}, {.id = 102}, {.id = 103}, {.id = 104, .started_at = 2'000'000'000}});
    // Both inputs of the badge are set before UpdateRoadmapBadge, which works out the mark from
    // them. user.Roadmap keeps its own progress and is told separately.
    auto reach = [&](std::vector<int> received) {
        user.Badge.UpdateRoadmap({{.id = 103, .achieved = true}});
        user.Badge.UpdateReceivedRoadmap(received);
        user.Badge.UpdateRoadmapBadge();
        user.Roadmap.UpdateReceivedRoadmap(received);
        return line(user.Badge.AchievedRoadmap(), user.Roadmap.ProgressId());
    };
    EXPECT_EQ(reach({101}), "0 102 ");
    // Now that 102 is received the current roadmap is 103, whose achieved state lights the badge.
    EXPECT_EQ(reach({101, 102}), "1 103 ");
    // 104 has not started, so no roadmap is left and the id becomes the largest int.
    EXPECT_EQ(reach({101, 102, 103}), "0 2147483647 ");
}

// A played story is flagged in the save until the server lists it as read, so a refusal or a crash
// does not lose it.
TEST_F(PlayerState, StoriesAreRememberedUntilTheServerKnows) {
    DataManager::Master.Scenarios =
        Datatable<ScenariosMaster>({{.id = 1, .asset_id = "one"}, {.id = 2, .asset_id = "two"}});
    std::vector<std::string> played;
    outside.playStory = [&](std::string asset, bool) {
        // What a crash in the story would leave.
        const auto saved = LocalData::Load<UserSave>(LocalSavePath::UserSave);
        played.push_back(asset + (saved.Restaurant.ScenarioFlags.empty() ? "" : ", flagged"));
        // The coroutine uses nothing of the lambda, which is gone once the call returns, and
        // completes without waiting.
        return [](int) -> Task<> { co_return; }(0);
    };
    answer({}); // the server refuses
    user.PlayAndRequestScenario(1);
    user.PlayAndRequestScenario(1); // flagged: neither played nor sent again
    user.PlayAndRequestScenario(3); // no such story
    EXPECT_EQ(played, std::vector<std::string>{"one, flagged"});
    // Of three calls one is sent: the second finds the flag and the third has no row.
    EXPECT_EQ(world.requests.size(), 1u);
    EXPECT_TRUE(world.messages.empty());

    answer({{"/scenario/read", R"({"read_scenarios": [1]})"}});
    // The flag of story 1 is still waiting, so its report goes out again together with that of 2.
    // The answer confirms 1, and 2 keeps its flag.
    user.PlayAndRequestScenario(2); // sends both; the server confirms one
    EXPECT_EQ(user.User.Restaurant.ScenarioFlags, (List<int>{2}));
    EXPECT_EQ(world.requests.size(), 3u);
    user.CheckAndPlayScenario(1); // replayed, not sent
    EXPECT_EQ(played.size(), 3u);
    // A replay adds to the stories played but makes no request.
    EXPECT_EQ(world.requests.size(), 3u);
}

// The requests run in a fixed order, and whether a refusal ends the load depends on the step:
// challenges do, roadmaps do not.
TEST_F(PlayerState, FailedLoadOfTheStatusesIsRepeated) {
    answer({{"/decks", R"({"decks": []})"}, {"/breakrooms", "{}"}, {"/scenarios", "{}"}});
    auto first = user.RequestInitUserStatus();
    // The load may go on over several frames, so some are run before it is expected to be done.
    for (int i = 0; i < 10; ++i) tasks::frame(1. / 60);
    EXPECT_TRUE(first.done());
    EXPECT_FALSE(first.await_resume()); // challenges were refused
    EXPECT_FALSE(user.StatusInitialized);

    DataManager::Master.Challenges = Datatable<ChallengesMaster>({{.id = 1, .version = 1}, {.id = 2, .version = 2}});
    // Clearing makes index 4 below the fifth request of the second attempt.
    world.requests.clear();
    answer({{"/decks", R"({"decks": [{"id": 1, "cooks": [5, null]}]})"},
            {"/breakrooms", "{}"},
            {"/scenarios", "{}"},
            {"/challenges", R"({"prechecked_versions": [1]})"},
            {"/challenge/init_by_version", "{}"},
            {"/decorations", "{}"}});
    user.Roadmap.RoadmapActive = true; // its refusal does not stop the load
    auto second = user.RequestInitUserStatus();
    for (int i = 0; i < 10; ++i) tasks::frame(1. / 60);
    EXPECT_TRUE(second.done() && second.await_resume());
    EXPECT_TRUE(user.StatusInitialized);
    std::string paths;
    for (auto& request : world.requests) paths += request.url.substr(std::string("http://game.test").size()) + " ";
    EXPECT_EQ(paths, "/decks /breakrooms /scenarios /challenges /challenge/init_by_version /roadmaps /decorations ");
    // 1 is already prechecked, so one request for version 2 is enough.
    EXPECT_EQ(world.requests[4].body, R"({"version":2})");
}

// Stock, shelves, recipes and sales each tell a part about a food. Some calls take the food id and
// others the item id, as with 1 and 101 for the same food.
TEST_F(PlayerState, FoodsOnShelvesAndInStock) {
    DataManager::Master.Foods = Datatable<FoodsMaster>(
        {{.id = 1, .item_id = 101}, {.id = 2, .item_id = 102, .from_beginning = 1}, {.id = 3, .item_id = 103}});
    DataManager::Master.FoodRecipes = Datatable<FoodRecipesMaster>({{.id = 8, .produced_item_id = 103}});
    auto& foods = user.FoodInventory;
    // The total of food 1 is 60 in stock and 39 on a shelf, 99 in all. The last shelf is empty and
    // adds nothing.
    foods.UpdateStockAndShelves({{.item_id = 101, .count = 60}},
                                {{.item_id = 101, .count = 39}, {.item_id = 103, .count = 5}, {}}, 4);
    // Recipe 8 yields item 103 and so food 3, and recipe 9 has no row. Food 2 is there from the
    // beginning and is added after it, which gives 3, 2.
    foods.UpdateUnlockedFoods({8, 9});
    EXPECT_EQ(foods.AvailableShelfSlot, 4);
    EXPECT_EQ(foods.GetTotalFoodCount(1), 99);
    EXPECT_EQ(foods.UnlockedPurchaseFoodIds, (std::vector{3, 2}));
    // Food 1 is known from the stock, 2 from the beginning and 3 from a shelf and its recipe.
    EXPECT_EQ(foods.DiscoveredFoodCount(), 3);
    EXPECT_FALSE(foods.HasEnoughStockToUnlockPurchase(101));
    // The record without an item id is skipped; its 7 must not count for a food.
    foods.SetSoldFoods({{.item_id = 101, .count = 1}, {.count = 7}});
    EXPECT_TRUE(foods.HasEnoughStockToUnlockPurchase(101)); // 99 and one sold
    EXPECT_FALSE(foods.IsFoodPurchaseUnlocked(1, 99));
    // This list does not mention item 103, yet the food must still be found through its shelf.
    user.UpdateResponseItems(Definition::Items{.foods = {{.item_id = 101, .count = 1}}}); // as after a gift
    EXPECT_EQ(foods.GetStockData(3).ItemId, 103); // still on a shelf: the sales day asks for it
}

// Changes are collected as a difference against the server's list and sent in one request.
TEST_F(PlayerState, FavouritesSendTheirDifference) {
    auto& foods = user.FoodInventory;
    foods.UpdateFavoriteFoods({5, 7});
    foods.AddFavoriteFood(9);
    foods.RemoveFavoriteFood(5);
    answer({});
    // The refusal leaves 9 added and 5 removed, so the next request carries the same difference.
    foods.RequestUpdateFavoriteFoods();
    EXPECT_TRUE(foods.IsFavoriteFood(9)); // a failed request keeps the difference
    answer({{"/food/bulk_like", R"({"favorite_item_ids": [7, 9]})"}});
    foods.RequestUpdateFavoriteFoods();
    // The confirmed list 7, 9 is the new base, so there is no third request.
    foods.RequestUpdateFavoriteFoods(); // nothing is left to send
    ASSERT_EQ(world.requests.size(), 2u);
    EXPECT_EQ(world.requests[1].body, R"({"item_ids":[9],"removed_item_ids":[5]})");
}

TEST_F(PlayerState, CalendarRepeatsAndShowsTheNextMarket) {
    // Row ids are 100 plus the day, so event 3 with target 108 lands on day 8.
    std::vector<CalendarsMaster> days;
    for (int day = 1; day <= 28; ++day) days.push_back({.id = 100 + day, .season_id = 1, .day = day});
    DataManager::Master.Calendars = Datatable(days);
    DataManager::Master.CalendarEvents = Datatable<CalendarEventsMaster>(
        {{.id = 1, .event_category = 4, .target_id = 3, .event_type = 1}, // Wednesday of the second week
         {.id = 2, .event_category = 2, .target_id = 1, .event_type = 1, .finished_at = int(Now) - 1},
         {.id = 3, .event_category = 1, .target_id = 108, .event_type = 3}});
    // GetGameDay may be asked before UpdateCalendar has run and then gives an empty day.
    EXPECT_TRUE(user.Calendar.GetGameDay(5).IsEmpty()); // before the first load
    user.Calendar.UpdateCalendar();
    EXPECT_EQ(user.Calendar.GetGameDay(29).Day, 1);
    EXPECT_EQ(user.Calendar.GetGameDay(0).Day, 28);
    EXPECT_EQ(user.Calendar.GetGameDay(8).CalendarEventIds, std::vector{3});
    // From day 7 the market of day 10 is 3 days off. From day 11 the next one is on day 38, too
    // far to be announced, so both numbers are 0.
    const struct {
        int day, market, wait;
    } cases[] = {{10, 1, 0}, {7, 1, 3}, {4, 1, 6}, {3, 0, 0}, {11, 0, 0}, {38, 1, 0}};
    for (auto& c : cases) {
        const auto bazaar = user.Calendar.GetBazaarData(c.day);
        EXPECT_EQ(line(bazaar.CalendarEventId, bazaar.DaysUntilOpen), line(c.market, c.wait)) << c.day;
    }
}

TEST_F(PlayerState, BondsGrowWithTheirValue) {
    // Two staff share character 1, so they share one bond as well.
    DataManager::Master.Staffs = Datatable<StaffsMaster>(
        {{.id = 4, .character_id = 1}, {.id = 3, .character_id = 1}, {.id = 5, .character_id = 2}});
    DataManager::Master.Likeabilities = Datatable<LikeabilitiesMaster>(
        {{.id = 1, .character_id = 1, .likeability_level = 1},
         {.id = 2, .character_id = 1, .likeability_level = 2, .required_value = 100, .version = 1},
         {.id = 3, .character_id = 1, .likeability_level = 3, .required_value = 300, .version = 1},
         {.id = 4, .character_id = 2, .likeability_level = 1}});
    // The level is the highest whose value is reached. At 300 the top is reached, nothing more is
    // required, and 5000 changes no more than that.
    const struct {
        int value, level, required;
    } cases[] = {{0, 1, 100}, {99, 1, 100}, {100, 2, 300}, {300, 3, 0}, {5000, 3, 0}};
    for (auto& c : cases) {
        user.Likeabilities.UpdateStatuses({{.character_id = 1, .likeability = c.value}});
        auto& status = user.Likeabilities.GetStatus(1);
        EXPECT_EQ(line(status.Level, status.RequiredValue, status.MaxLevelRequiredValue),
                  line(c.level, c.required, 300))
            << c.value;
    }
    EXPECT_EQ(user.Likeabilities.GetStatus(2).Level, 1); // not in the answer, but on the roster

    // 2 and 3 are the rows for levels 2 and 3 of character 1, so the result goes from 1 to 3 in
    // one entry. 77 is unknown and left out.
    answer({{"/likeability/init_by_version",
             R"({"received_rewards": [{"likeability_id": 2}, {"likeability_id": 3}, {"likeability_id": 77}]})"}});
    user.Likeabilities.RequestLikeabilityInitialize(List<int>(std::vector<int>{}));
    EXPECT_EQ(user.Likeabilities.GetLikeabilityResultInitByVersion(), (std::vector<StaffLikeLevelResult>{{3, 1, 3}}));
    // The first read took the result away.
    EXPECT_TRUE(user.Likeabilities.GetLikeabilityResultInitByVersion().empty());
}

// One record per staff member is filled again on each request, so the three calls to show() must
// not inherit from each other.
TEST_F(PlayerState, RecordsOfStaffKeepNothingOfEarlierUses) {
    DataManager::Master.Staffs =
        Datatable<StaffsMaster>({{.id = 1, .job_type = 1, .initial_rarity = 3, .skill_id = 1}});
    DataManager::Master.StaffParameters =
        Datatable<StaffParametersMaster>({{.id = 1, .staff_id = 1, .rarity = 3, .max_hp = 80, .japanese_food = 10}});
    DataManager::Master.Skills =
        Datatable<SkillsMaster>({{.id = 1, .skill_type = int(SkillType::JapaneseBoost), .effect_value = 7}});
    DataManager::Master.Equipments =
        Datatable<EquipmentsMaster>({{.id = 1, .item_id = 201, .base_enhanced_value = 5, .enhance_type = 11},
                                     {.id = 2, .item_id = 202, .base_enhanced_value = 3, .enhance_type = 12}});
    EXPECT_EQ(user.StaffRoom.GetStaffCellData(1, false)->Health, 80); // not owned: at full health
    auto show = [&](std::optional<int> itemId, bool checkSkill) {
        // The empty list is made from a vector, since a default List would count as left out and
        // could leave the old equipment in place.
        user.UpdateEquipmentList(itemId ? List<Equipment>{{.id = 5, .item_id = itemId, .staff_id = 1}}
                                        : List<Equipment>(std::vector<Equipment>{}));
        user.UpdateResponseStaffs(
            {{.id = 1, .level = 3, .hp = 20, .max_hp = 80, .eq = itemId ? std::optional(5) : std::nullopt}});
        auto cell = user.StaffRoom.GetStaffCellData(1, checkSkill);
        return line(cell->Health, cell->EnhancedAbilityA(), cell->EnhancedAbilityB());
    };
    // 10 from the parameters, 7 from the skill and 5 from the equipment make 22.
    EXPECT_EQ(show(201, true), "20 22 0 ");
    // The skill is not checked now, and equipment 202 raises the other ability, so both parts of
    // the earlier 22 must be gone.
    EXPECT_EQ(show(202, false), "20 10 3 ");
    EXPECT_EQ(show({}, false), "20 10 0 ");
    // The flag changes what is filled in, not which record is returned, so an older pointer shows
    // the newer values.
    EXPECT_EQ(user.StaffRoom.GetStaffCellData(1, false),
              user.StaffRoom.GetStaffCellData(1, true)); // one shared record
}

// The order matters: the old account, its coins and a listener exist before the move, so that the
// test can see each of them replaced or cut off.
TEST_F(PlayerState, AccountsAreDeletedAndMoved) {
    user.Account.InitUserAccount("old", "secret");
    user.User.Save();
    user.Currency.SetCoin(5);
    int heard = 0;
    Owner listener;
    user.Currency.Coin().subscribe(listener, [&](int) { ++heard; });
    user.MigrationUser("new", "other");
    EXPECT_EQ(LocalData::Load<AccountSave>(LocalSavePath::AccountSave).Id, "new");
    // The move sets this flag itself; the old save was written without the test touching it.
    EXPECT_TRUE(LocalData::Load<UserSave>(LocalSavePath::UserSave).Profile.RequestAppReviewDisplayed);
    EXPECT_TRUE(user.IsValidUser());
    EXPECT_EQ(user.Currency.Coin(), 0);
    user.Currency.SetCoin(9);
    // Neither the reset to 0 nor the 9 was heard, so a view of the old player gets no values of
    // the new one.
    EXPECT_EQ(heard, 1); // only the value at subscription
    user.DeleteUser();
    EXPECT_FALSE(UserManager::IsUserExist());
    EXPECT_FALSE(user.IsValidUser());
}
