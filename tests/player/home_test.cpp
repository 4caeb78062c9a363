/*
 * Feeds server answers, whole, refused or broken, to the shared UserManager and checks the player
 * state that comes out. A test fills DataManager::Master, sets what the recorded world will
 * answer, calls an update or request on user and reads the statuses that hang on it. Tables count
 * at the moment of the update, so the same answer gives more once the rows are there. Recorded
 * requests and messages pile up until a test clears them, which matters where they are counted or
 * indexed.
 */
#include "data/tables/areas.h"
#include "data/tables/challenges.h"
#include "data/tables/equipments.h"
#include "data/tables/foods.h"
#include "data/tables/general.h"
#include "data/tables/items.h"
#include "data/tables/staffs.h"
#include "player/holdings/movie_rewards.h"
#include "player/views/world_view_data.h"
#include "player_state.h"

// The same answer is merged without tables and then with them, and a nearly empty one follows. The
// JSON carries repeated ids, a null id, ids without rows and an amount too big for an int, to pin
// down what becomes of each.
TEST_F(PlayerState, HomeMergesInOrderAndWithoutItsTables) {
    Response::HomeGet home;
    ASSERT_TRUE(
        fromJson(R"({"now": 1700000100, "total_day": 3, "max_shop_level": 3, "shop_level": 3, "current_stamina": 5,
        "stamina_recovered_at": 1700000600, "staff_costume_id": 77, "weather": 2,
        "ad_blocked_finished_at": 1700000200,
        "items": {"coin": 5000000000, "vc": {"free_amount": 3, "paid_amount": 4},
                  "foods": [{"item_id": 101, "count": 9}],
                  "gacha_tickets": [{"item_id": 11, "count": 2}, {"item_id": 11, "count": 5},
                                    {"item_id": 12345, "count": 1}]},
        "staffs": [{"id": 1, "level": 2, "hp": 30, "max_hp": 60}, {"id": 1, "level": 5},
                   {"id": null}, {"id": 8, "spirit": 3}],
        "equipments": [{"id": 5, "item_id": 201, "staff_id": 1}, {"id": 6, "item_id": 999}],
        "movie_statuses": [{"movie_type": 2, "watched_count": 1, "cooldown_finished_at": null},
                           {"movie_type": 77}]})",
                 home));

    user.UpdateByHomeGet(home); // no tables at all: the player gets in
    // 5000000000 does not fit an int, so the amount stops at the largest int instead of wrapping
    // round.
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
    // The first merge stored level 3, so 4 now counts as a rise and sets the flag checked below.
    home.max_shop_level = 4;
    user.UpdateByHomeGet(home);
    EXPECT_TRUE(user.Restaurant.IsUpdateMaxRestaurantLevel);
    EXPECT_EQ(user.Restaurant.AssistantStaffAsset, "anzu");    // costume 77 has no row
    // Stamina is full at 1700000600, which is 400 seconds off; at 100 seconds a point that is 4
    // short of 10, hence 6.
    EXPECT_EQ(user.Stamina.CalcCurrentStamina(1700000200), 6); // the cap was set before the value
    EXPECT_EQ(user.FoodInventory.GetStockCount(1), 9);
    // Of two records for the same ticket the first wins: 2, not 5 and not their sum 7.
    EXPECT_EQ(user.ItemInventory.GetGachaTicketCount(11), 2);
    // Four records leave two: the repeat of staff 1 and the null id are dropped. Staff 8 stays in
    // the list but has no row in Staffs, so it does not count as joined.
    EXPECT_EQ(user.StaffRoom.StaffList().size(), 2u);
    // Rarity comes from the level of the first record for staff 1; the later level 5 does not
    // overwrite it.
    EXPECT_EQ(user.StaffRoom.GetStaff(1).Rarity, 2);
    EXPECT_FALSE(user.StaffRoom.IsJoined(8));
    EXPECT_EQ(user.EquipmentInventory.GetStaffEquipmentCellData(1).EquipmentId, 5);
    // One watched movie uses up a frequency of 1.
    EXPECT_FALSE(user.RewardedMovie.IsRewardMovieAvailable(RewardedMovieType::StaminaRecover, -1));
    // The moment asked about equals ad_blocked_finished_at, so the bypass is already allowed at
    // that very second.
    EXPECT_TRUE(user.GetRewardedMovieViewData(RewardedMovieType::StaminaRecover, 1700000200).AllowBypass);

    // A record that an answer leaves out changes nothing, a list is empty then.
    user.UpdateByHomeGet({.now = 1700000100});
    EXPECT_EQ(user.StaffRoom.StaffList().size(), 0u);
    EXPECT_EQ(user.EquipmentInventory.EquipmentCount(), 0);
    // The whole items record was left out, so the tickets stay. The next call does bring one, and
    // its missing ticket list then counts as empty.
    EXPECT_EQ(user.ItemInventory.GetGachaTicketCount(11), 2);
    user.UpdateResponseItems(Definition::Items{.coin = 1});
    EXPECT_EQ(user.ItemInventory.GetGachaTicketCount(11), 0);
    // 3 free and 4 paid make 7, and no later answer carried a vc record.
    EXPECT_EQ(user.Currency.Diamond(), 7);

    // Equipment 201 went with the empty list above, yet a point that gives it must still show it
    // as discovered.
    DataManager::Master.Items = Datatable<ItemsMaster>({{.id = 201, .type = int(ItemType::Equipment)}});
    DataManager::Master.ExplorablePoints = Datatable<ExplorablePointsMaster>({{.id = 3, .reward_item_ids = {201}}});
    EXPECT_TRUE(ExploreRewardData::Of(3).IsDiscovered(201)); // what was found once is no secret again
}

// A refused step ends the load with false and leaves StatusInitialized unset; a second call then
// runs the whole sequence again.
TEST_F(PlayerState, FailedLoadOfTheStatusesIsRepeated) {
    // /challenges is not listed, so the fixture refuses it with status 400.
    answer({{"/decks", R"({"decks": []})"}, {"/breakrooms", "{}"}, {"/scenarios", "{}"}});
    auto first = user.RequestInitUserStatus();
    for (int i = 0; i < 10; ++i) tasks::frame(1. / 60);
    EXPECT_TRUE(first.done());
    EXPECT_FALSE(first.await_resume()); // challenges were refused
    EXPECT_FALSE(user.StatusInitialized);

    DataManager::Master.Challenges =
        Datatable<ChallengesMaster>({{.id = 1, .challenge_group = 1, .version = 1}, {.id = 2, .version = 2}});
    // The paths and the index 4 below count from the second attempt, so the requests of the first
    // must go.
    world.requests.clear();
    answer({{"/decks", R"({"decks": [{"id": 1, "cooks": [5, null]}]})"},
            {"/breakrooms", "{}"},
            {"/scenarios", "{}"},
            {"/challenges", R"({"prechecked_versions": [1], "received_challenge_ids": [1],
                                 "challenge_progresses": [{"id": 1, "achieved": true}]})"},
            {"/challenge/init_by_version", "{}"},
            {"/decorations", "{}"}});
    user.Roadmap.RoadmapActive = true; // its refusal does not stop the load
    auto second = user.RequestInitUserStatus();
    for (int i = 0; i < 10; ++i) tasks::frame(1. / 60);
    EXPECT_TRUE(second.done() && second.await_resume());
    EXPECT_TRUE(user.StatusInitialized);
    EXPECT_FALSE(user.Badge.AchievedDaily()); // its reward was taken before this login
    std::string paths;
    for (auto& request : world.requests) paths += request.url.substr(std::string("http://game.test").size()) + " ";
    EXPECT_EQ(paths, "/decks /breakrooms /scenarios /challenges /challenge/init_by_version /roadmaps /decorations ");
    // prechecked_versions already holds 1, so of the two versions in the table 2 is left to
    // initialize.
    EXPECT_EQ(world.requests[4].body, R"({"version":2})");
}

// No answer, a server error and a body that is not JSON must end alike: false, untouched coins,
// one message and one request.
TEST_F(PlayerState, APresentWhoseAnswerIsLostIsToldAndAddsNothing) {
    user.Currency.SetCoin(1000);
    using enum HttpAnswer::Kind;
    for (auto& failure : {HttpAnswer{},
                          {.kind = Answered, .status = 500, .body = R"({"code": 1004})"},
                          {.kind = Answered, .status = 200, .body = "<html>"}}) {
        // The lambda holds failure by reference, so it must not be used after the loop; answer()
        // below replaces it before the next request.
        world.answer = [&](auto&) { return failure; };
        EXPECT_FALSE(RequestRewardForMovie().await_resume());
        EXPECT_EQ(line(user.Currency.Coin(), world.messages.size(), world.requests.size()), "1000 1 1 ");
        world.closeMessages();
        world.messages.clear();
        world.requests.clear();
    }
    answer({{"/home/reward_for_movie", R"({"daily_received_count": 1, "items": {"coin": 1050}})"}});
    EXPECT_TRUE(RequestRewardForMovie().await_resume());
    // The answer carries the new total, not an amount to add: 1000 becomes 1050, not 2050.
    EXPECT_EQ(user.Currency.Coin(), 1050);
}

// Stamina is reckoned backwards from the moment it is full: the points missing are the seconds
// left divided by the seconds per point, rounded up.
TEST_F(PlayerState, StaminaGrowsUntilTheMomentTheServerNamed) {
    StaminaStatus stamina;
    EXPECT_EQ(stamina.CalcCurrentStamina(Now), 0); // nothing is known yet
    stamina.SetStaminaData(100, 300);
    // At 300 seconds a point, 2701 seconds left mean 10 points short of 100, so 90; at 2700 it is
    // 9 short, so 91. With the clock set back 8000 seconds would mean 27 short, but the result
    // does not fall below the stored 90.
    const struct {
        int current, fullIn; // seconds from now; 0: no recovery
        int after, expected, remaining;
    } cases[] = {{90, 3000, 299, 90, 2701},   {90, 3000, 300, 91, 2700}, {90, 3000, 599, 91, 2401},
                 {90, 3000, 600, 92, 2400},   {90, 3000, 3000, 100, 0},  {90, 3000, 99999, 100, 0},
                 {90, 3000, -5000, 90, 8000}, // a clock set back
                 {120, 0, 5000, 120, 0},      {90, 0, 5000, 90, 0}};
    for (auto& c : cases) {
        // 0 is passed on as it is and not added to Now. The stored value then stands still, even
        // at 120, above the cap.
        stamina.Update(c.current, c.fullIn ? int(Now) + c.fullIn : 0);
        EXPECT_EQ(stamina.CalcCurrentStamina(Now + c.after), c.expected) << c.current << " after " << c.after;
        // Whatever the name says, this gives the seconds until stamina is full: 2701 in the first
        // case, where the next point is 1 second away.
        EXPECT_EQ(stamina.CalcRemainNextRecoverSeconds(Now + c.after), c.remaining)
            << c.current << " after " << c.after;
    }
    stamina.SetStaminaData(2'000'000'000, 2'000'000'000);
    stamina.Update(-2'000'000'000, 1);
    EXPECT_LE(stamina.CalcCurrentStamina(Now), 2'000'000'000); // absurd numbers do no harm
}

// Moving writes the new account, starts a fresh player and cuts off listeners of the old one;
// deleting leaves no account behind.
TEST_F(PlayerState, AccountsAreDeletedAndMoved) {
    user.Account.InitUserAccount("old", "secret");
    user.User.Save();
    user.Currency.SetCoin(5);
    int heard = 0;
    Owner listener;
    user.Currency.Coin().subscribe(listener, [&](int) { ++heard; });
    user.MigrationUser("new", "other");
    EXPECT_EQ(LocalData::Load<AccountSave>(LocalSavePath::AccountSave).Id, "new");
    // Nothing in the test sets this flag, so the move itself puts it into the new save.
    EXPECT_TRUE(LocalData::Load<UserSave>(LocalSavePath::UserSave).Profile.RequestAppReviewDisplayed);
    EXPECT_TRUE(user.IsValidUser());
    EXPECT_EQ(user.Currency.Coin(), 0);
    // The coins went to 0 and now to 9, and neither change may reach the listener from before the
    // move.
    user.Currency.SetCoin(9);
    EXPECT_EQ(heard, 1); // only the value at subscription
    user.DeleteUser();
    EXPECT_FALSE(UserManager::IsUserExist());
    EXPECT_FALSE(user.IsValidUser());
}
