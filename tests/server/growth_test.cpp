/*
 * Plays requests against a server process with the small test tables and checks what a player
 * gains, pays or is refused. Each test starts its own Server and enters as a new player, so
 * amounts are counted from the same beginning: 1000 coins, 50 pearls, two pieces of equipment.
 * Within a test the order matters, because a later expectation builds on what earlier requests
 * spent or received. Time passes only where a test moves the clock through /test/clock.
 */
#include "server.h"
#include <gtest/gtest.h>

TEST(Growth, DrawsCostPearlsAndBringStaffOrSpirit) {
    Server server;
    const auto account = server.enter();
    const auto rates = server.send<ApiName::GachaRate>({}, "?gacha_id=1");
    EXPECT_EQ(rates.rarity_rates.at(2).rate, "100");
    EXPECT_EQ(rates.staff_rates.at(1).id, 4); // the featured one has it all
    EXPECT_TRUE(rates.staff_rates.at(1).pickup);
    EXPECT_EQ(rates.staff_rates.at(1).rate, "100");

    const auto first = server.send<ApiName::GachaDraw>({.gacha_id = 1, .gacha_type = 1});
    EXPECT_EQ(first.results, (List<Definition::GachaResult>{{.staff_id = 4, .first_joined = true}}));
    // A single draw costs 10 of the 50 pearls.
    EXPECT_EQ(first.items->vc->free_amount, 40);
    EXPECT_EQ(first.staffs.at(3).spirit, 2); // the event's extra
    server.send<ApiName::AccountLogin>({.open_id = account.open_id, .password = account.password});
    EXPECT_EQ(server.send<ApiName::ScenarioGet>().read_scenarios.back(), 9); // how they came, though nobody saw it
    const auto many = server.send<ApiName::GachaDraw>({.gacha_id = 1, .gacha_type = 2});
    EXPECT_EQ(many.results.size(), 10u);
    // Ten more of the same staff bring 5 spirit each on top of the 2 from before: 2 + 10 * 5 = 52.
    // The event's extra is not added again.
    EXPECT_EQ(many.staffs.at(3).spirit, 52);
    // The ten draws cost the remaining 40, so not even a single one can be paid.
    EXPECT_EQ(server.refusal<ApiName::GachaDraw>({.gacha_id = 1, .gacha_type = 1}),
              ApiErrorCode::VirtualCurrencyNotEnough);
    // No pearls are left here either, yet the unknown type is what gets reported.
    EXPECT_EQ(server.refusal<ApiName::GachaDraw>({.gacha_id = 1, .gacha_type = 5}), ApiErrorCode::GachaTypeInvalid);
    // Spirit is not what is missing, as 52 are there and 5 are required. The tables have
    // parameters of rarity 2 for staff 1 only.
    EXPECT_EQ(server.refusal<ApiName::StaffPromote>({.staff_id = 4}), ApiErrorCode::SpiritLevelAlreadyUpperLimit);
}

TEST(Growth, RewardsAreReceivedOnce) {
    Server server;
    const auto account = server.enter();
    server.send<ApiName::ChallengeInitByVersion>({.version = 1});
    server.send<ApiName::RoadmapInit>();
    EXPECT_EQ(server.refusal<ApiName::ChallengeReceive>({.challenge_id = 1}), ApiErrorCode::ChallengeNotAchieved);
    EXPECT_EQ(server.refusal<ApiName::RoadmapReceive>({.roadmap_id = 1}), ApiErrorCode::RoadmapNotAchieved);
    const auto day = server.send<ApiName::RestaurantStart>({.deck_id = 1});
    // Twelve sold pass the 10 that challenge 1 asks for and meet the 12 of the roadmap exactly. At
    // a price of 10 they bring the 120 coins counted further down.
    server.send<ApiName::RestaurantFinish>({.token = day.token, .sold_foods = {{.item_id = 101, .count = 12}}});

    // The 50 pearls of the beginning and a reward of 7.
    EXPECT_EQ(server.send<ApiName::ChallengeReceive>({.challenge_id = 1}).items->vc->free_amount, 57);
    EXPECT_EQ(server.refusal<ApiName::ChallengeReceive>({.challenge_id = 1}),
              ApiErrorCode::ChallengeRewardAlreadyReceived);
    server.ask("POST", "/test/clock", R"({"advance": 7200})"); // the third ended an hour ago
    // Its target of 10 sold is reached too, so the end date alone decides.
    EXPECT_EQ(server.refusal<ApiName::ChallengeReceive>({.challenge_id = 3}), ApiErrorCode::ChallengeExpired);
    EXPECT_FALSE(server.send<ApiName::HomeGet>().area_function_unlocked);
    const auto given = server.send<ApiName::ChallengeReceive>({.challenge_id = 2}).received_rewards;
    EXPECT_EQ(given.back().item_id, 9); // the story after it is known already
    EXPECT_EQ(server.send<ApiName::ScenarioGet>().read_scenarios.back(), 9);
    EXPECT_TRUE(server.send<ApiName::HomeGet>().area_function_unlocked);
    EXPECT_EQ(server.send<ApiName::RoadmapReceive>({.roadmap_id = 1}).items->coin, 1000 + 120 + 100);
    EXPECT_EQ(server.refusal<ApiName::RoadmapReceive>({.roadmap_id = 1}), ApiErrorCode::RoadmapRewardAlreadyReceived);
    EXPECT_EQ(
        server.send<ApiName::FarmCompost>({.composted_items = {{.item_id = 101, .count = 5}}}).total_composted_count,
        5);
    // Food 101 was sold 12 times, more than the 5 required for compost, but 102 not once.
    EXPECT_EQ(server.refusal<ApiName::FarmCompost>({.composted_items = {{.item_id = 102, .count = 1}}}),
              ApiErrorCode::ItemNotCompostable);

    server.send<ApiName::ChallengeReceive>({.challenge_id = 4});
    // These are seven days, enough for the daily and the weekly group at once. Challenges 1 and 4
    // are forgotten, while 2 belongs to group 3 and stays received.
    server.ask("POST", "/test/clock", R"({"advance": 604800})");
    server.send<ApiName::AccountLogin>({.open_id = account.open_id, .password = account.password});
    // The tasks of a day and of a week begin anew.
    EXPECT_EQ(server.send<ApiName::ChallengeGet>().received_challenge_ids, List<int>{2});
}

TEST(Growth, GiftsWaitUntilThereIsRoom) {
    Server server;
    server.enter();
    Heard state = server.ask("GET", "/test/player");
    const std::string gift =
        R"("gifts":{"last_id":2,"box":[{"id":1,"item_id":1,"item_type":1,"count":500},{"id":2,"item_id":201,"item_type":31,"count":3}],)";
    // Cuts the stored text from the start of gifts up to the history key and puts the two gifts
    // there. This relies on history following the box, and on the replacement ending in a comma.
    // If gifts were not found, replace would throw out_of_range.
    const size_t at = state.body.find("\"gifts\":{"), end = state.body.find("\"history\"", at);
    state.body.replace(at, end - at, gift);
    ASSERT_EQ(server.ask("POST", "/test/player", state.body).status, 200);
    EXPECT_EQ(server.send<ApiName::HomeGet>().gift_count, 2);
    // Two pieces are owned and three is the most, so a gift of three does not fit. It is refused
    // whole instead of filling the one free place.
    EXPECT_EQ(server.refusal<ApiName::TrayReceive>({.gift_id = 2}), ApiErrorCode::EquipmentAlreadyUpperLimit);
    // What does not fit is passed over without an error: the 500 coins arrive, and the equipment
    // stays in the tray.
    const auto all = server.send<ApiName::TrayReceiveEach>();
    EXPECT_EQ(all.received_results.size(), 1u);
    EXPECT_EQ(all.items->coin, 1500);
    EXPECT_EQ(server.send<ApiName::TrayGet>().gifts.size(), 1u);
    EXPECT_EQ(server.send<ApiName::TrayHistories>().received_histories.size(), 1u);
}

TEST(Growth, BondsBringHealthAndRewardsOnce) {
    Server server;
    server.enter();
    const Request::StaffIncreaseLikeability gift{.staff_id = 1, .likeability_items = {{.item_id = 17, .count = 1}}};
    const auto closer = server.send<ApiName::StaffIncreaseLikeability>(gift);
    // One item 17 is worth 20, just what level 2 requires. That level gives 50 coins and 7 more
    // health.
    EXPECT_EQ(closer.likeability, 20);
    EXPECT_EQ(closer.received_rewards.size(), 1u);
    EXPECT_EQ(closer.items->coin, 1050);
    // The player began with a single one.
    EXPECT_EQ(server.refusal<ApiName::StaffIncreaseLikeability>(gift), ApiErrorCode::ItemNotEnough);
    const auto staffs = server.send<ApiName::HomeGet>().staffs;
    EXPECT_EQ(staffs.at(0).max_hp, 107);
    EXPECT_EQ(staffs.at(0).hp, 107);
    EXPECT_EQ(staffs.at(1).max_hp, 100); // somebody else's bond
}

TEST(Growth, ReinforcingUsesUpItsMaterialsAndNothingElse) {
    Server server;
    server.enter();
    const auto pieces = server.send<ApiName::HomeGet>().equipments;
    const int better = pieces.at(0).id, material = pieces.at(1).id;
    const auto reinforce = [&](int with) {
        return Request::EquipmentReinforce{.equipment_id = better, .material_equipment_ids = {with}};
    };
    // A piece cannot be its own material, or it would be used up by its own improvement.
    EXPECT_EQ(server.refusal<ApiName::EquipmentReinforce>(reinforce(better)),
              ApiErrorCode::EquipmentMaterialNotFound);
    server.send<ApiName::EquipmentLike>({.equipment_id = material});
    EXPECT_EQ(server.refusal<ApiName::EquipmentSell>({.equipment_id = material}), ApiErrorCode::EquipmentFavorite);
    // The material is still marked as a favorite here. The mark keeps it from being sold, not from
    // being used up.
    const auto done = server.send<ApiName::EquipmentReinforce>(reinforce(material));
    EXPECT_TRUE(done.succeeded);
    ASSERT_EQ(done.equipments.size(), 1u);
    EXPECT_EQ(done.equipments[0].id, better);
    EXPECT_EQ(done.equipments[0].plus_value, 1);
}
