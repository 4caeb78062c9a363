// The player's state in the game, without a window, against the real server.
#include "data/data_manager.h"
#include "player/login.h"
#include "player/send.h"
#include "player/user_manager.h"
#include "server.h"
#include "support/recorded_outside.h"
#include <gtest/gtest.h>

namespace {
// Runs a task to its end by hand, as no window drives the frames. After 1000 frames of 1/60
// second, about 17 seconds of game time, waiting stops, so a task that hangs fails the test
// instead of blocking it.
template <class T> T finish(Task<T> task) {
    Owner here;
    auto call = on(here, std::move(task));
    for (int frame = 0; !call.done() && frame < 1000; ++frame) tasks::frame(1. / 60);
    EXPECT_TRUE(call.done());
    return call.await_resume();
}
// Turns a Call into a Task so that the finish above can run it. The call is taken by value: it
// then lives in the coroutine's frame, where a reference could outlive what it refers to.
template <class T> Task<T> awaited(Call<T> call) { co_return co_await call; }
template <class T> T finish(Call<T> call) { return finish(awaited(std::move(call))); }

Task<> noScreens() { co_return; }

// Loads what the home screen needs, one request after the other, and gives up with false at the
// first that fails. The home answer comes first because the likeability request needs the versions
// in it.
Task<bool> loadHome() {
    auto& user = UserManager::Instance();
    auto home = co_await ask<ApiName::HomeGet>();
    if (!home) co_return false;
    user.UpdateByHomeGet(*home);
    if (!co_await user.RequestInitUserStatus()) co_return false;
    if (!co_await user.Likeabilities.RequestLikeabilityInitialize(home->prechecked_likeability_versions))
        co_return false;
    auto foods = co_await send<ApiName::FoodGet>();
    if (!foods) co_return false;
    user.FoodInventory.UpdateUnlockedFoods(foods->unlocked_food_recipes);
    user.FoodInventory.UpdateFavoriteFoods(foods->favorite_item_ids);
    auto shelves = co_await send<ApiName::ShelfGet>();
    if (!shelves) co_return false;
    user.UnlockedSlot.UpdateShelves(shelves->unlocked_condition_ids, shelves->current_capacity);
    user.FoodInventory.SetShelfData(*shelves);
    co_return true;
}
} // namespace

TEST(HomeLoad, NewPlayerEntersAndIsKnownAfterARestart) {
    Server server;
    RecordedOutside world;
    // Sends the game's requests to the server process, so both sides are tested together.
    world.answer = [&](const HttpRequest& request) { return server.answer(request); };
    outside.version = "2.0.0";
    auto& user = UserManager::Instance();

    EXPECT_FALSE(UserManager::IsUserExist());
    ASSERT_EQ(finish(LoginRoutine(noScreens)), LoginStatus::Success); // registers, and fetches the tables
    ASSERT_TRUE(finish(loadHome()));
    EXPECT_EQ(world.messages, std::vector<std::string>{});
    EXPECT_EQ(user.Currency.Coin(), 1000);
    EXPECT_EQ(user.StaffRoom.StaffList().size(), 3u);
    EXPECT_EQ(user.StaffRoom.GetDeck().CookStaffs, (std::vector{1, 0, 0, 0}));
    EXPECT_EQ(user.EquipmentInventory.EquipmentCount(), 2);
    EXPECT_EQ(user.FoodInventory.GetTotalFoodCount(1), 50);
    // Two shelves are open, so index 2 is the first closed one. Its condition asks for 200 coins,
    // and 1000 are there.
    EXPECT_TRUE(user.UnlockedSlot.ShelvesSlot()[2].CanUnlock);
    EXPECT_EQ(user.Today().CalenderId, 11);

    finish(user.RequestChangeNickName("Mio"));
    user.FoodInventory.AddFavoriteFood(101);
    finish(user.FoodInventory.RequestUpdateFavoriteFoods());
    finish(user.PlayAndRequestScenario(9));
    EXPECT_EQ(world.connecting, 0);

    // Only what the server stored before it was killed can come back. Since Init empties the
    // game's side as well, the name, favorite and story checked below must come from there.
    server.kill();
    server.start();
    user.Init(); // what a new process begins with
    EXPECT_TRUE(user.Restaurant.UserName.empty());
    ASSERT_EQ(finish(LoginRoutine(noScreens)), LoginStatus::Success);
    ASSERT_TRUE(finish(loadHome()));
    EXPECT_EQ(user.Restaurant.UserName, "Mio");
    EXPECT_TRUE(user.FoodInventory.IsFavoriteFood(101));
    EXPECT_TRUE(user.Scenario.IsReadScenario(9));
    EXPECT_TRUE(user.User.Restaurant.ScenarioFlags.empty());
    ASSERT_EQ(finish(LoginRoutine(noScreens)), LoginStatus::Success);
    EXPECT_FALSE(user.StatusInitialized); // the next home reads all anew: a place may be paid, its answer lost
}

TEST(HomeLoad, EmptyAnswersLeadNobodyIntoAnEmptyRestaurant) {
    Server server;
    RecordedOutside world;
    std::string empty;
    // Answers with status 200 and no body when the address contains the chosen path. The path is
    // captured by reference, so the loop below changes it without a new function.
    world.answer = [&](const HttpRequest& request) {
        const bool says = request.url.find(empty) == std::string::npos;
        return says ? server.answer(request) : HttpAnswer{.kind = HttpAnswer::Answered, .status = 200};
    };
    // This value is shared by the whole process and may be left over from an earlier test.
    DataManager::UpdatedAt = 0;
    auto& user = UserManager::Instance();
    user.Init();
    // The paths follow the order of the login, so each round gets one step further. From the
    // second on the registration has succeeded, and the user stays valid although the login fails.
    for (const char* path : {"/register", "/login", "/resource/metadata"}) {
        empty = path;
        EXPECT_EQ(finish(LoginRoutine(noScreens)), LoginStatus::Error) << path;
        EXPECT_EQ(user.IsValidUser(), empty != "/register");
    }
    empty = "nothing";
    EXPECT_EQ(finish(LoginRoutine(noScreens)), LoginStatus::Success);
}
