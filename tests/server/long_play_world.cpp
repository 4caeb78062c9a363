/*
 * Plays the part of a long game that lies outside the kitchen: trips, areas, compost, the market
 * and the staff of branches. The methods read the player's state through user() and the answers of
 * ask, pick who is free and what can be paid for, and send the requests. explore and travel note
 * an accepted journey in staffShift, while staffBranches keeps a list of busy people of its own.
 * explore gets its destinations from points, whose order turns with each call.
 */
#include "data/tables/areas.h"
#include "data/tables/challenges.h"
#include "data/tables/decorations.h"
#include "data/tables/foods.h"
#include "data/tables/general.h"
#include "long_play.h"

// Sends teams to points that have no explorers yet. The local count starts from the trips already
// booked and grows with each accepted request, so a refused one takes no place from the points
// that follow.
void LongPlay::explore() {
    resting = 0;
    int teams = explorations.current_explorable_point_count;
    for (auto* point : points()) {
        if (teams >= explorations.max_explorable_point_count) break;
        auto* status = findBy(explorations.statuses, &Definition::ExplorationStatus::id, point->id);
        if (!status || !status->explorers.empty()) continue;
        std::vector<StaffData> fit;
        for (auto& staff : user().StaffRoom.StaffList())
            if (staff.IsJoined() && jobOf(staff.StaffId) == StaffJobType::Explorer && !onTheWay(staff.StaffId) &&
                staff.Health >= point->required_hp)
                fit.push_back(staff);
        std::ranges::sort(fit, std::ranges::greater{}, strength);
        // Trimming comes before the sums, so that only the abilities of those who really go are
        // added up. With a capacity of 3 and five fit explorers, the three strongest count. It
        // also keeps the index into team below within its slots.
        if (int(fit.size()) > explorations.current_capacity) fit.resize(size_t(explorations.current_capacity));
        int sums[3] = {}, needs[3] = {point->required_mind, point->required_technique, point->required_power};
        for (auto& staff : fit)
            sums[0] += staff.Abilities.Mind, sums[1] += staff.Abilities.Technique, sums[2] += staff.Abilities.Power;
        const bool able = sums[0] >= needs[0] && sums[1] >= needs[1] && sums[2] >= needs[2];
        // Point 1 is tried even with a team that is too weak. Elsewhere one sum below its need is
        // enough to pass the point over. With nobody fit there is no trip, not even to point 1.
        if (fit.empty() || (!able && point->id != 1)) continue;
        List<std::optional<int>> team{std::vector<std::optional<int>>(size_t(explorations.current_capacity))};
        for (size_t i = 0; i < fit.size(); ++i) team[i] = fit[i].StaffId;
        if (ask<ApiName::ExplorationBuild>({point->id, false, team})) {
            ++teams;
            for (auto& staff : fit) staffShift[staff.StaffId] = StaffShiftType::Explorer;
            meet("first trip to " + TextManager::Get("explorable_title_" + std::to_string(point->id)));
        }
    }
}

// Looks for one explorer for each area that has none and whose tickets are at hand. openAreas is
// renewed from the answer even if nobody can be sent.
void LongPlay::travel() {
    if (!areaOpen) return;
    auto areas = ask<ApiName::AreaGet>();
    if (!areas) return;
    openAreas = areas->unlocked_area_ids;
    // Tickets pledged to areas that already have an explorer are subtracted from the stock. With 5
    // tickets of a kind and two free areas that take 3 each, the first books 3 and the second sees
    // 2, which is too few.
    std::map<int, int> booked;
    for (auto& status : areas->statuses)
        if (status.explorer)
            booked[DataManager::GetAreasMaster(status.id)->unlocked_item_id] +=
                DataManager::GetAreasMaster(status.id)->unlocked_item_count;
    for (auto& status : areas->statuses) {
        auto* area = DataManager::GetAreasMaster(status.id);
        if (status.explorer ||
            user().ItemInventory.GetPassengerTicketCount(area->unlocked_item_id) - booked[area->unlocked_item_id] <
                area->unlocked_item_count)
            continue;
        for (auto& staff : user().StaffRoom.StaffList()) {
            if (!staff.IsJoined() || jobOf(staff.StaffId) != StaffJobType::Explorer || onTheWay(staff.StaffId))
                continue;
            // Only the highest of the three requirements is compared. On a tie the order is Mind,
            // Technique, Power: needs of 20, 20 and 10 ask for Mind.
            const int most = std::max({area->required_mind, area->required_technique, area->required_power});
            const auto wants = area->required_mind == most        ? AbilityType::Mind
                               : area->required_technique == most ? AbilityType::Technique
                                                                  : AbilityType::Power;
            const auto& worn = user().EquipmentInventory.GetStaffEquipmentCellData(staff.StaffId);
            const int has =
                staff.Abilities[wants] +
                (staff.IsEquipped() && worn.EnhanceType == enhancing(wants) ? worn.EquipmentEnhancedValue() : 0);
            if (has < most) continue;
            // A refusal moves on to the next explorer for the same area; an acceptance books the
            // tickets and ends the search.
            if (ask<ApiName::AreaBuild>({area->id, staff.StaffId})) {
                staffShift[staff.StaffId] = StaffShiftType::AreaExplore;
                booked[area->unlocked_item_id] += area->unlocked_item_count;
                break;
            }
        }
    }
}

// Rotates the points so that the limit on trips does not favour the same ones in each round. With
// ids 1, 2, 3 and _turn at 1 the keys are 2, 0, 1, which gives the order 2, 3, 1. The pointers
// lead into the master table and hold only as long as it stays in place.
std::vector<const ExplorablePointsMaster*> LongPlay::points() {
    std::vector<const ExplorablePointsMaster*> all;
    for (auto& point : DataManager::Master.ExplorablePoints) all.push_back(&point);
    ++_turn;
    std::ranges::sort(all, {}, [&](auto* point) { return (point->id + _turn) % int(all.size()); });
    return all;
}

// Composts dishes that have sold often enough, leaving 150 of each in stock, and may buy 20 of the
// cheapest such dish on top. The list is made before the purchase, so the new pieces have to be
// added to it by hand.
void LongPlay::compost() {
    auto& inventory = user().FoodInventory;
    List<Definition::Item> items{};
    for (auto& stock : inventory.Stocks())
        if (inventory.GetFoodSoldCount(stock.ItemId) >= DataManager::General().required_sold_count_for_compost &&
            stock.Count > 150)
            items.push_back({.item_id = stock.ItemId, .count = stock.Count - 150});
    // The farm is a goal of the road: some cheap dishes are bought for it.
    int cheapest = 0;
    if (user().Restaurant.FarmLevel < int(DataManager::Master.FarmLevels.size()) && coins() > 4000)
        for (auto& row : DataManager::Master.Foods)
            if (inventory.GetFoodSoldCount(row.item_id) >= DataManager::General().required_sold_count_for_compost &&
                inventory.IsFoodPurchaseUnlocked(row.id, 0) &&
                (!cheapest || row.cost < DataManager::GetFoodsMasterByItemId(cheapest)->cost))
                cheapest = row.item_id;
    if (cheapest && ask<ApiName::FoodBuy>({cheapest, 20, false})) {
        // A dish already listed gets a higher count instead of a second entry. From a stock of
        // 180, 30 are listed and 20 bought, so 50 go and 150 stay.
        if (auto* item = findBy(items, &Definition::Item::item_id, cheapest)) item->count += 20;
        else items.push_back({.item_id = cheapest, .count = 20});
    }
    if (!items.empty()) ask<ApiName::FarmCompost>({items});
}

// Buys the whole stock of today's market goods that the ordinary store does not sell yet. The
// markets are asked for even on days without one.
void LongPlay::market() {
    auto markets = ask<ApiName::BazaarGet>();
    const auto bazaar = user().Calendar.GetBazaarData(user().Restaurant.PlayDays);
    if (!markets || !bazaar.IsAvailable()) return;
    meet("market " + std::to_string(bazaar.CalendarEventId));
    for (auto& goods : DataManager::Master.CalendarEventPools) {
        if (goods.calendar_event_id != bazaar.CalendarEventId ||
            (goods.unlocked_challenge_id > 0 &&
             !contains(markets->unlocked_challenge_ids, goods.unlocked_challenge_id)))
            continue;
        auto* food = DataManager::GetFoodsMasterByItemId(goods.item_id);
        // The coins are read anew for each dish, and 1500 must remain after the purchase: 20
        // pieces at 6 coins need a purse of 1620.
        if (user().FoodInventory.IsFoodPurchaseUnlocked(food->id,
                                                        user().FoodInventory.GetFoodSoldCount(goods.item_id)) ||
            coins() < 1500 + food->cost * goods.stock_count)
            continue;
        ask<ApiName::BazaarBuy>({goods.calendar_event_id, goods.item_id, goods.stock_count});
    }
}
// Offers each empty branch one person who has no other duty. The Careless kind of player leaves
// branches alone.
void LongPlay::staffBranches() {
    if (!franchiseOpen || _kind == Kind::Careless) return;
    auto branches = ask<ApiName::FranchiseGet>();
    if (!branches) return;
    auto beds = ask<ApiName::BreakroomGet>();
    // A copy of the cooks, to which the sellers, the sleepers and those already in a branch are
    // added. An empty place adds 0, which must not be the id of a staff member.
    std::vector<int> busy = user().StaffRoom.GetDeck().CookStaffs;
    for (int id : user().StaffRoom.GetDeck().SellerStaffs) busy.push_back(id);
    for (auto& bed : beds->statuses) busy.push_back(bed.id.value_or(0));
    for (auto& branch : branches->statuses) busy.push_back(branch.staff_id.value_or(0));
    for (auto& branch : branches->statuses) {
        if (branch.staff_id) continue;
        for (auto& staff : user().StaffRoom.StaffList())
            if (staff.IsJoined() && !contains(busy, staff.StaffId) && !onTheWay(staff.StaffId)) {
                ask<ApiName::FranchiseUpdateStaff>({branch.id, staff.StaffId});
                // Entered whether or not the server agreed, so nobody is offered to two branches
                // in one call.
                busy.push_back(staff.StaffId);
                break;
            }
    }
}
