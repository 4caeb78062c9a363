/*
 * Opens areas of the map with explorers and runs the franchise restaurants that stand on them. A
 * trip is built by request, departs as a sales day begins and comes back at the end of a later one
 * or the same, when the area joins the unlocked ones and the tickets are used. An unlocked area is
 * what a franchise needs before it can be bought. Franchises then earn with each run, by the job
 * of the member placed there. Trips, unlocked areas and franchises are all kept in player.map.
 */
#include "data/tables/areas.h"
#include "data/tables/general.h"
#include "data/tables/staffs.h"
#include "explorers.h"
#include "rules.h"

// Small areas: one explorer each, for tickets that are used up only when the area is opened.

static AreaTrip* tripTo(Player& player, int area) { return findBy(player.map.trips, &AreaTrip::area, area); }

// The explorer is worked out anew for each answer, without companions, so new gear or a new level
// shows at once.
static Definition::AreaStatus statusOf(const Player& player, int area) {
    auto* trip = findBy(player.map.trips, &AreaTrip::area, area);
    if (!trip) return {.id = area};
    return {.id = area,
            .explorer = explorer(player, trip->staff, 0),
            .finished_day = trip->finished_day,
            .started = trip->started};
}

RULE(AreaGet) {
    Answer answer{.unlocked_area_ids = player.map.unlocked};
    // Unlocked areas are told by id alone; the others get a status even when nobody is on the way.
    for (auto& area : DataManager::Master.Areas)
        if (!contains(player.map.unlocked, area.id)) answer.statuses.push_back(statusOf(player, area.id));
    return answer;
}

static bool isAble(const Definition::ExplorerStatus& staff, const AreasMaster& area) { // its greatest demand counts
    // Only one ability is compared. Demands of 30, 50 and 50 ask for a technique of 50 and leave
    // power aside, because a tie goes to the first in the order mind, technique, power.
    const int most = std::max({area.required_mind, area.required_technique, area.required_power});
    return area.required_mind == most        ? staff.mind >= most
           : area.required_technique == most ? staff.technique >= most
                                             : staff.power >= most;
}

RULE(AreaBuild) {
    const int staff = request.explorer_id.value_or(0);
    auto* area = DataManager::GetAreasMaster(request.area_id);
    if (!player.map.areas_open) return ApiErrorCode::AreaFunctionNotUnlocked;
    if (!area) return ApiErrorCode::AreaNotFound;
    if (contains(player.map.unlocked, area->id)) return ApiErrorCode::AreaAlreadyUnlocked;
    if (auto* trip = tripTo(player, area->id); trip && trip->started) return ApiErrorCode::AreaAlreadyStarted;
    // A trip that has not started is replaced by the new one. If it stayed, the loop below would
    // count the tickets of this area twice.
    std::erase_if(player.map.trips, [&](auto& trip) { return trip.area == area->id; });
    if (!joinedStaff(player, staff)) return ApiErrorCode::StaffNotJoined;
    if (isOnTheWay(player, staff)) return ApiErrorCode::ExplorerAlreadyOrganized;
    if (!isAble(explorer(player, staff, 0), *area)) return ApiErrorCode::AreaRequiredParameterNotEnough;
    // Tickets are not taken yet, so those promised to other trips with the same ticket must be
    // added. If this area needs 3 and another trip 2, the player must own 5.
    int64_t tickets = area->unlocked_item_count;
    for (auto& trip : player.map.trips)
        if (auto* other = DataManager::GetAreasMaster(trip.area);
            other && other->unlocked_item_id == area->unlocked_item_id)
            tickets += other->unlocked_item_count;
    if (owned(player, area->unlocked_item_id) < tickets) return ApiErrorCode::ItemNotEnough;
    // The member leaves other places only after the last check has passed, so a refusal does not
    // move anyone.
    leaveBreakroom(player, staff);
    leaveFranchises(player, staff);
    player.map.trips.push_back({.area = area->id, .staff = staff});
    return Answer{.area_id = area->id, .explorer_id = staff, .status = statusOf(player, area->id)};
}

RULE(AreaUnbuild) {
    auto* trip = tripTo(player, request.area_id);
    if (!trip) return ApiErrorCode::AreaExplorerNotBuiltYet;
    // A trip that has set out can be ended by AreaCancel only, which in turn refuses one that has
    // not.
    if (trip->started) return ApiErrorCode::AreaAlreadyStarted;
    // Compares with the id of the request because trip points into the list that is being changed
    // here.
    std::erase_if(player.map.trips, [&](auto& t) { return t.area == request.area_id; });
    return Answer{.area_id = request.area_id};
}

// There is nothing to refund, as tickets are taken only in returnAreas.
RULE(AreaCancel) {
    auto* trip = tripTo(player, request.area_id);
    if (!trip || !trip->started) return ApiErrorCode::AreaCannotCancel;
    std::erase_if(player.map.trips, [&](auto& t) { return t.area == request.area_id; });
    return Answer{.area_id = request.area_id};
}

void departAreas(Player& player, List<Definition::AreaStatus>& started) {
    for (auto& trip : player.map.trips) {
        if (trip.started) continue;
        auto* area = DataManager::GetAreasMaster(trip.area);
        // Both fields must be set before statusOf, which looks the trip up again and copies them
        // into the report.
        trip.started = true;
        // Leaving on day 5 with 3 required days gives day 8. A trip takes at least one day, also
        // when the area has no row.
        trip.finished_day = player.day.number + std::max(1, area ? area->required_day : 1);
        started.push_back(statusOf(player, trip.area));
    }
}

void returnAreas(Player& player, Response::RestaurantFinish& report) {
    // Walks a copy, since trips that are back are erased from the list. A trip is due when its
    // finished day is today or has passed.
    for (auto& trip : List<AreaTrip>(player.map.trips)) {
        if (!trip.started || trip.finished_day > player.day.number) continue;
        std::erase_if(player.map.trips, [&](auto& t) { return t.area == trip.area; });
        auto* area = DataManager::GetAreasMaster(trip.area);
        // The trip is gone in either case, but tickets are taken and rewards given only when this
        // trip opened the area.
        if (!area || !addOnce(player.map.unlocked, area->id)) continue; // it may have opened meanwhile
        take(player, area->unlocked_item_id, area->unlocked_item_count);
        count(player, ChallengeType::UseAreaTickets, area->unlocked_item_count);
        report.unlocked_areas.push_back(area->id);
        if (area->reward_item_id <= 0) continue;
        const Gain gain{.item = area->reward_item_id, .count = area->reward_item_count};
        give(player, gain, OriginType::AreaReward);
        report.area_rewards.push_back(told<Definition::AreaReward>(gain, OriginType::AreaReward));
        report.area_rewards.back().area_id = area->id;
    }
}

// Franchise restaurants on opened areas

static Definition::FranchiseStatus statusOf(const Franchise& f) {
    return {.id = f.id,
            .staff_id = f.staff > 0 ? std::optional(f.staff) : std::nullopt,
            .exterior_item_id = f.exterior > 0 ? std::optional(f.exterior) : std::nullopt};
}

RULE(FranchiseGet) {
    Answer answer{};
    for (auto& franchise : player.map.franchises) answer.statuses.push_back(statusOf(franchise));
    return answer;
}

RULE(FranchiseUnlock) {
    auto* row = DataManager::GetFranchisesMaster(request.franchise_id);
    if (!player.map.franchises_open) return ApiErrorCode::FranchiseFunctionNotUnlocked;
    if (!row) return ApiErrorCode::FranchiseNotFound;
    if (!contains(player.map.unlocked, row->area_id)) return ApiErrorCode::AreaNotUnlocked;
    if (findBy(player.map.franchises, &Franchise::id, row->id)) return ApiErrorCode::FranchiseAlreadyUnlocked;
    // Last of the checks, because it takes the coins when it succeeds.
    if (!payCoins(player, row->required_coin)) return ApiErrorCode::CoinNotEnough;
    player.map.franchises.push_back({.id = row->id, .exterior = DataManager::General().default_exterior_item_id});
    return Answer{.status = statusOf(player.map.franchises.back())};
}

RULE(FranchiseUpdateExterior) {
    auto* franchise = findBy(player.map.franchises, &Franchise::id, request.franchise_id);
    const int exterior = request.item_id.value_or(0);
    if (!franchise) return ApiErrorCode::FranchiseNotFound;
    // The exterior is not used up, so one that is owned can stand at several franchises.
    if (itemType(exterior) != ItemType::Exterior || owned(player, exterior) == 0) return ApiErrorCode::ItemNotEnough;
    franchise->exterior = exterior;
    return Answer{.status = statusOf(*franchise)};
}

RULE(FranchiseUpdateStaff) {
    auto* franchise = findBy(player.map.franchises, &Franchise::id, request.franchise_id);
    const int staff = request.staff_id.value_or(0);
    if (!franchise) return ApiErrorCode::FranchiseNotFound;
    // Without a member in the request this is skipped and the place becomes empty.
    if (staff > 0) {
        if (!joinedStaff(player, staff)) return ApiErrorCode::StaffNotJoined;
        if (isOnTheWay(player, staff)) return ApiErrorCode::StaffAlreadyOrganized;
        leaveBreakroom(player, staff);
        leaveFranchises(player, staff);
        leaveDeck(player, staff);
    }
    // Comes after the member has left other places, so that nothing done there can undo the new
    // assignment.
    franchise->staff = staff;
    return Answer{.status = statusOf(*franchise)};
}

// A day of the franchises: base coins always; a cook sells the foods that the day made popular and may bring one of
// the pool's items, a seller earns coins, an explorer finds something.
void runFranchises(Player& player, const List<Definition::FoodPopularity>& popularities,
                   Response::RestaurantFinish& report) {
    // Gives the item and reports it in one step, so the report matches what was handed out.
    // Rewards without pieces are dropped from both.
    const auto reward = [&](int franchise, int item, int pieces, OriginType origin) {
        if (pieces <= 0) return;
        const Gain gain{.item = item, .count = pieces};
        give(player, gain, origin);
        report.franchise_rewards.push_back(told<Definition::FranchiseReward>(gain, origin));
        report.franchise_rewards.back().franchise_id = franchise;
    };
    const int coin = DataManager::GetItemIdByType(ItemType::Coin);
    for (auto& franchise : player.map.franchises) {
        auto* row = DataManager::GetFranchisesMaster(franchise.id);
        if (!row) continue;
        // Paid before the staff member is looked up, so a franchise with nobody in it earns its
        // base coins too.
        reward(row->id, coin, row->reward_coin, OriginType::FranchiseBaseReward);
        auto* staff = franchise.staff > 0 ? DataManager::GetStaffsMaster(franchise.staff) : nullptr;
        if (!staff) continue;
        // Only rows of this franchise's pool and of the member's job can be drawn. A matching row
        // weighs at least 1, so a weight of 0 in the table does not exclude it.
        const auto* find = drawn(DataManager::Master.FranchiseRewardPools, [&](auto& r) {
            return r.reward_pool_id == row->reward_pool_id && r.job_type == staff->job_type ? std::max(1, r.weight)
                                                                                            : 0;
        });
        const auto job = StaffJobType(staff->job_type);
        // For a seller the row's item is ignored and its count is the number of coins.
        if (find && job == StaffJobType::Seller)
            reward(row->id, coin, find->item_count, OriginType::FranchiseSellerReward);
        if (find && job == StaffJobType::Explorer)
            reward(row->id, find->item_id, find->item_count, OriginType::FranchiseExplorerReward);
        // What follows is for cooks alone, and the foods are reported even when the draw found no
        // item.
        if (job != StaffJobType::Cook) continue;
        if (find && find->item_id > 0)
            reward(row->id, find->item_id, find->item_count, OriginType::FranchiseCookReward);
        count(player, ChallengeType::FranchisesCook, 1);
        // The popularity of a food selects a rank, whose count is the number sold: a rank with 3
        // reports 3 pieces. This goes into the report only; no stock is used and no coins are
        // added here.
        for (auto& food : popularities) {
            auto* rank = DataManager::GetFranchisePopularitiesMaster(food.popularity);
            if (rank && rank->item_count > 0 && food.item_id)
                report.franchise_sold_foods.push_back({.item_id = food.item_id, .count = rank->item_count});
        }
    }
}
