/*
 * Tests the tray of presents: how its list is renewed after receiving, what happens to gear
 * without room, and what becomes of a request whose screen has closed. Scripted answers stand for
 * the server, and some tests look at the model while a request is on its way.
 */
#include "data/tables/items.h"
#include "player/player_state.h"
#include "screens/tray/tray_model.h"

TEST_F(PlayerState, PresentsStayListedUntilTheServerTellsWhatIsLeft) {
    DataManager::Master.Items = Datatable<ItemsMaster>({{.id = 1, .type = int(ItemType::Coin)}});
    TrayModel model;
    std::string listed;
    std::string left = R"({"gifts": [{"id": 1, "item_id": 1, "count": 5}, {"id": 2, "item_id": 1, "count": 7}]})";
    world.answer = [&](const HttpRequest& request) {
        // Three requests come in: the first list, receiving all, and the list again. The sizes 0,
        // 2 and 2 show that old rows stay until the new list has arrived; clearing them earlier
        // would give a 0 at the end.
        listed += std::to_string(model.MailDataList.size()) + " "; // rows that may be touched or redrawn now
        const bool all = request.url.ends_with("each");
        return HttpAnswer{.kind = HttpAnswer::Answered,
                          .status = 200,
                          .body = all ? R"({"received_results": [{"id": 1}, {"id": 2}]})" : left};
    };
    model.Init();
    EXPECT_EQ(model.MailDataList.at(0).MailId, 2); // the newest first
    left = R"({"gifts": [{"id": 3, "item_id": 1, "count": 5}]})";
    model.mine.start(model.ReceiveAllMail());
    EXPECT_EQ(listed, "0 2 2 ");
    EXPECT_EQ(model.MailDataList.size(), 1u);
}

TEST_F(PlayerState, GearThatHasNoRoomWaitsOn) {
    DataManager::Master.Items = Datatable<ItemsMaster>({{.id = 31, .type = int(ItemType::Equipment)}});
    TrayModel model;
    int refused = 0;
    model.OnNoRoom().subscribe(model.mine, [&] { ++refused; });
    answer({{"/tray", R"({"gifts": [{"id": 1, "item_id": 31, "count": 1}]})"},
            {"/tray/receive_each", R"({"received_results": []})"}});
    model.Init(); // this player has room for none
    model.mine.start(model.ReceiveMail(0));
    EXPECT_EQ(refused, 1);
    EXPECT_EQ(world.requests.size(), 1u); // the server was not even asked
    // Receiving all does ask the server. An empty list of results then means that nothing fitted,
    // which gives the same notice and keeps the present.
    model.mine.start(model.ReceiveAllMail());
    EXPECT_EQ(refused, 2);
    EXPECT_EQ(model.MailDataList.size(), 1u);
}

TEST_F(PlayerState, WhatIsReceivedAfterTheScreenHasClosedIsKept) {
    DataManager::Master.Items = Datatable<ItemsMaster>({{.id = 1, .type = int(ItemType::Coin)}});
    answer({{"/tray", R"({"gifts": [{"id": 1, "item_id": 1, "count": 5}]})"},
            {"/tray/receive", R"({"items": {"coin": 5}, "received_result": {"id": 1}})"}});
    {
        TrayModel model;
        model.Init();
        // Holds the answer back, so that the model is destroyed while its request is still open.
        world.silent = true;
        model.mine.start(model.ReceiveMail(0));
        EXPECT_EQ(world.connecting, 1);
    }
    EXPECT_EQ(world.connecting, 0); // what shows now can be touched
    world.silent = false;
    // The answer arrives now, and the coin still reaches the player. The request must therefore
    // not depend on the model that started it.
    tasks::frame(1);
    EXPECT_EQ(user.Currency.Coin(), 5);
}
