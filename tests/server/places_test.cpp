/*
 * Tests the places where staff, goods and equipment can be, by sending requests to a fresh Server
 * and checking its answers. send fetches the response of a request, and refusal gives its error
 * code, with ApiErrorCode::None for one that went through. playDay moves the game on by one day,
 * which starts journeys, ends them and pays out rewards. The steps within a test build on each
 * other, so coins, stamina and days carry over from line to line.
 */
#include "server.h"
#include <gtest/gtest.h>

// Starts a sales day and books it with the token of that start. The health given here is what the
// day reports for the staff, which lets a test tire somebody out.
static Response::RestaurantFinish playDay(Server& server, const List<Definition::StaffHp>& health = {}) {
    const auto day = server.send<ApiName::RestaurantStart>({.deck_id = 1});
    return server.send<ApiName::RestaurantFinish>(
        {.token = day.token, .sold_customer_count = 1, .staff_hps = health});
}

// Reads the shift from the home answer, so it shows what the server holds now. Someone who is not
// listed gives -1.
static int shiftOf(Server& server, int staff) {
    for (auto& status : server.send<ApiName::HomeGet>().staffs)
        if (status.id == staff) return status.shift;
    return -1;
}

TEST(Places, HoldEachStaffMemberOnce) {
    Server server;
    server.enter();
    playDay(server, {{.id = 2, .hp = 30}});
    EXPECT_EQ(server.refusal<ApiName::BreakroomEnter>({.staff_id = 2, .index = 1}),
              ApiErrorCode::BreakroomNotFound); // one bed
    const auto rest = server.send<ApiName::BreakroomEnter>({.staff_id = 2, .index = 0});
    EXPECT_EQ(rest.statuses.at(0).id, 2);
    // The missing points round up to two days, counted from day 2, which the played day has
    // brought.
    EXPECT_EQ(rest.statuses[0].finished_day, 4); // 70 points at 40 a day
    EXPECT_EQ(shiftOf(server, 2), 4);
    // Going to bed takes the seller off the deck, without a request to change the deck.
    EXPECT_EQ(server.send<ApiName::DeckGet>().decks.at(0).sellers.at(0), std::nullopt);

    server.send<ApiName::ExplorationBuild>({.exploration_id = 1, .explorers = {3}});
    // Unlike a seller, an explorer with a booked trip is not moved. Staff member 2 still lies in
    // bed 0 here, yet the error expected is the one about the explorer.
    EXPECT_EQ(server.refusal<ApiName::BreakroomEnter>({.staff_id = 3, .index = 0}),
              ApiErrorCode::StaffAlreadyOrganized);
    server.send<ApiName::ExplorationBuild>({.exploration_id = 1, .explorers = {std::nullopt}}); // withdrawn
    EXPECT_EQ(shiftOf(server, 3), 0);

    const auto paid = server.send<ApiName::BreakroomRecoverSoon>({.index = 0});
    EXPECT_EQ(paid.items->vc->free_amount + paid.items->vc->paid_amount, 45);
    EXPECT_EQ(paid.staffs.at(1).hp, 100);
    EXPECT_EQ(paid.statuses.at(0).id, std::nullopt);

    server.send<ApiName::BreakroomSkip>();
    playDay(server);
    EXPECT_EQ(server.refusal<ApiName::BreakroomSkip>(), ApiErrorCode::None); // a film a day
}

// Follows the order in which things open: the challenge opens the areas, a finished trip opens
// area 1, and the area opens its franchise. The refusals in between show that no step can be left
// out.
TEST(Places, OpenAreasAndTheirFranchises) {
    Server server;
    server.enter();
    server.send<ApiName::ChallengeInitByVersion>({.version = 1});
    EXPECT_EQ(server.refusal<ApiName::AreaBuild>({.area_id = 1, .explorer_id = 3}),
              ApiErrorCode::AreaFunctionNotUnlocked);
    playDay(server, {{.id = 2, .hp = 30}});
    server.send<ApiName::ChallengeReceive>({.challenge_id = 2});
    // Booking does not set out yet. The next sales day starts the trip, and its report already
    // brings the area and the reward.
    EXPECT_FALSE(server.send<ApiName::AreaBuild>({.area_id = 1, .explorer_id = 3}).status->started);
    EXPECT_EQ(server.refusal<ApiName::FranchiseUnlock>({.franchise_id = 1}), ApiErrorCode::AreaNotUnlocked);
    const auto report = playDay(server);
    EXPECT_EQ(report.unlocked_areas, List<int>{1});
    EXPECT_EQ(report.area_rewards.at(0).count, 5);
    // Holds for an empty list as well as for entries that stand at zero.
    EXPECT_TRUE(std::ranges::none_of(report.items->passenger_tickets, [](auto& ticket) { return ticket.count > 0; }));

    EXPECT_EQ(server.send<ApiName::FranchiseUnlock>({.franchise_id = 1}).items->coin, 905);
    server.send<ApiName::BreakroomEnter>({.staff_id = 2, .index = 0});
    // The branch takes the person out of bed, so the bed must be empty afterwards.
    EXPECT_EQ(server.send<ApiName::FranchiseUpdateStaff>({.franchise_id = 1, .staff_id = 2}).status->staff_id, 2);
    EXPECT_EQ(shiftOf(server, 2), 6);
    EXPECT_EQ(server.send<ApiName::BreakroomGet>().statuses.at(0).id, std::nullopt);
    // Two days have taken 4 each from a stamina of 10, and the 2 that are left do not pay for a
    // third. The pearl makes the next day possible.
    EXPECT_EQ(server.refusal<ApiName::RestaurantStart>({.deck_id = 1}), ApiErrorCode::StaminaNotEnough);
    server.send<ApiName::StaminaRecoverWithPearl>();
    const auto earned = playDay(server).franchise_rewards;
    ASSERT_EQ(earned.size(), 2u);
    EXPECT_EQ(earned[0].origin, 151);
    EXPECT_EQ(earned[0].count, 30);
    EXPECT_EQ(earned[1].origin, 153);
    EXPECT_EQ(earned[1].count, 9);
}

TEST(Places, SellOnlyWhatTheyHave) {
    Server server;
    server.enter();
    const auto market = server.send<ApiName::BazaarGet>().bazaars;
    ASSERT_EQ(market.size(), 2u); // an entry also for what is bought nowhere
    const auto buy = [&](int event, int item, int count) {
        return server.refusal<ApiName::BazaarBuy>(
            {.calendar_event_id = event, .item_id = item, .bought_count = count});
    };
    // The refused order for four must not touch the stock, or the two after it would fail. Once
    // those are bought, two more would make four again and are refused.
    EXPECT_EQ(buy(1, 102, 4), ApiErrorCode::BazaarStockNotEnough);
    EXPECT_EQ(buy(1, 102, 2), ApiErrorCode::None);
    EXPECT_EQ(buy(1, 102, 2), ApiErrorCode::BazaarStockNotEnough);
    EXPECT_EQ(buy(1, 103, 1), ApiErrorCode::BazaarLocked);
    EXPECT_EQ(buy(2, 102, 1), ApiErrorCode::BazaarUnavailable); // not today
    // The one accepted purchase took 12 coins, 6 for each piece; the refused ones cost nothing.
    EXPECT_EQ(server.send<ApiName::HomeGet>().items->coin, 988);

    EXPECT_EQ(server.send<ApiName::ShopBuy>({.shop_id = 1}).items->staff_recovery, 3);
    EXPECT_EQ(server.send<ApiName::TrayGet>().gifts.size(), 1u); // there was room for one of two pieces of gear
    EXPECT_EQ(server.refusal<ApiName::ShopBuy>({.shop_id = 1}), ApiErrorCode::ShopBoughtCountUpperLimit);
    // The refused second purchase is not counted.
    EXPECT_EQ(server.send<ApiName::ShopGet>().available_packages.at(0).bought_count, 1);
}

// Equipment and wearer each hold the id of the other, and both sides must change together when a
// piece is put on. Being worn or being a favourite each prevents a sale.
TEST(Places, KeepEquipmentAndWearerTogether) {
    Server server;
    server.enter();
    const int piece = server.send<ApiName::HomeGet>().equipments.at(0).id;
    const auto worn = server.send<ApiName::EquipmentEquip>({.equipment_id = piece, .staff_id = 1});
    EXPECT_EQ(worn.equipments.at(0).staff_id, 1);
    EXPECT_EQ(worn.staff_statuses.at(0).eq, piece);
    EXPECT_EQ(server.refusal<ApiName::EquipmentSell>({.equipment_id = piece}),
              ApiErrorCode::EquipmentEquippedByStaff);
    const auto off = server.send<ApiName::EquipmentUnequipWithCoin>({.staff_id = 1});
    // Taking the piece off cost 40 of 1000 coins. Its sale below brings 25, hence 985.
    EXPECT_EQ(off.items->coin, 960);
    EXPECT_EQ(off.staff_statuses.at(0).eq, std::nullopt);
    server.send<ApiName::EquipmentLike>({.equipment_id = piece});
    EXPECT_EQ(server.refusal<ApiName::EquipmentSellEach>({.equipment_ids = {piece}}),
              ApiErrorCode::EquipmentFavorite);
    server.send<ApiName::EquipmentUnlike>({.equipment_id = piece});
    const auto sold = server.send<ApiName::EquipmentSellEach>({.equipment_ids = {piece}});
    EXPECT_EQ(sold.equipments.size(), 1u);
    EXPECT_EQ(sold.items->coin, 985);
}

TEST(Places, ExplorersGoWithWhatEnhancesThem) {
    Server server;
    server.enter();
    server.send<ApiName::EquipmentEquip>(
        {.equipment_id = server.send<ApiName::HomeGet>().equipments.at(0).id, .staff_id = 3});
    // Books the trip anew with each call, so the abilities are worked out for the equipment and
    // weather of that moment. Booking the same explorer again is accepted, as the last two calls
    // show.
    const auto explorer = [&] {
        return server.send<ApiName::ExplorationBuild>({.exploration_id = 1, .explorers = {3}})
            .status->explorers.at(0);
    };
    EXPECT_EQ(explorer().mind, 25); // 20, and 5 from the equipment
    // Without this the sales day would send the explorer off, and the team could not be booked
    // afresh for the new weather.
    server.send<ApiName::ExplorationBuild>({.exploration_id = 1, .explorers = {std::nullopt}});
    playDay(server);
    // The triggered skill adds 3 to the 25 from before.
    EXPECT_EQ(explorer().mind, 28); // it rains
    EXPECT_EQ(explorer().triggered_skill_ids, (List<std::optional<int>>{1}));
}
