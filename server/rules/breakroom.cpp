/*
 * Lets staff rest in beds to regain hp, and changes the room's beds on request. A bed is a
 * position in breakroom.beds that holds a staff id, or 0 when free; the list may be shorter than
 * MostBeds, even empty, and what is missing counts as free. Most rules change the beds and then
 * answer with the state of the whole room, which whoRests works out anew. The passing of a day
 * comes in through restOneDay.
 */
#include "data/tables/general.h"
#include "player/staff/unlocked_slot.h"
#include "rewards.h"
#include "rules.h"

static constexpr int MostBeds = UnlockedSlot::BreakRoomSlotCount;

// At least 1, because whoRests divides by it.
static int recoveredADay() { return std::max(1, DataManager::General().recovered_hp_a_day); }

// Free beds keep an empty status, so that a position in the answer is the bed's index.
static List<Definition::BreakroomStatus> whoRests(const Player& player) {
    List<Definition::BreakroomStatus> all(MostBeds);
    for (int i = 0; i < std::min<int>(MostBeds, int(player.breakroom.beds.size())); ++i)
        if (auto* staff = joinedStaff(player, player.breakroom.beds[size_t(i)])) {
            // Rounded up: with 35 of 100 hp and 30 a day, (65 + 29) / 30 makes 3 days, so on day
            // 10 the rest ends on day 13.
            const int days = (staff->max_hp - staff->hp + recoveredADay() - 1) / recoveredADay();
            all[size_t(i)] = {
                .id = staff->id, .hp = staff->hp, .max_hp = staff->max_hp, .finished_day = player.day.number + days};
        }
    return all;
}

template <class Answer> static Answer beds(const Player& player) {
    return {.current_capacity = player.breakroom.capacity, .statuses = whoRests(player)};
}

// An empty result means that it worked. The refusals come before the first change to deck and
// franchises, so a refused member keeps their place there.
static Refusal enter(Player& player, int staffId, int index) {
    auto& room = player.breakroom;
    // The list may be empty, as after BreakroomBulkExit; new places are filled with 0.
    room.beds.resize(MostBeds);
    if (index < 0 || index >= room.capacity) return ApiErrorCode::BreakroomNotFound;
    if (!joinedStaff(player, staffId)) return ApiErrorCode::StaffNotJoined;
    if (contains(room.beds, staffId)) return ApiErrorCode::BreakroomDuplicated;
    if (isOnTheWay(player, staffId)) return ApiErrorCode::StaffAlreadyOrganized;
    if (room.beds[size_t(index)] > 0) return ApiErrorCode::BreakroomNotEmpty;
    leaveDeck(player, staffId);
    leaveFranchises(player, staffId);
    room.beds[size_t(index)] = staffId;
    return {};
}

RULE(BreakroomGet) {
    auto answer = beds<Answer>(player);
    answer.unlocked_condition_ids = player.breakroom.unlocked;
    return answer;
}

RULE(BreakroomEnter) {
    if (auto refused = enter(player, request.staff_id.value_or(0), request.index)) return *refused;
    return beds<Answer>(player);
}

RULE(BreakroomBulkEnter) {
    if (int(request.staff_ids.size()) > player.breakroom.capacity) return ApiErrorCode::BreakroomLengthInvalid;
    player.breakroom.beds.assign(MostBeds, 0); // who rests already is named again
    // The position in the request is the bed's index; an id that is absent leaves its bed free.
    for (size_t i = 0; i < request.staff_ids.size(); ++i)
        if (auto id = request.staff_ids[i])
            if (auto refused = enter(player, *id, int(i))) return *refused;
    return beds<Answer>(player);
}

// Null for an index out of range and for a free bed alike. The pointer lets the caller empty the
// bed in place.
static int* bed(Player& player, int index) {
    auto& all = player.breakroom.beds;
    return index >= 0 && index < int(all.size()) && all[size_t(index)] > 0 ? &all[size_t(index)] : nullptr;
}

RULE(BreakroomExit) {
    int* left = bed(player, request.index);
    if (!left) return ApiErrorCode::BreakroomEmpty;
    *left = 0;
    return beds<Answer>(player);
}

RULE(BreakroomBulkExit) {
    player.breakroom.beds.clear();
    return beds<Answer>(player);
}

RULE(BreakroomRecoverSoon) {
    int* slept = bed(player, request.index);
    if (!slept) return ApiErrorCode::BreakroomEmpty;
    // Paid only after the bed was found taken, so that an empty one costs no pearls.
    if (!payPearls(player, DataManager::BreakRoomRecoverCost)) return ApiErrorCode::VirtualCurrencyNotEnough;
    auto* staff = staffOf(player, *slept);
    staff->hp = staff->max_hp;
    *slept = 0;
    return beds<Answer>(player);
}

// Gives everybody in bed one day's hp, up to their maximum, and moves nobody out.
static void restOnce(Player& player) {
    for (int id : player.breakroom.beds)
        if (auto* staff = id > 0 ? staffOf(player, id) : nullptr)
            staff->hp = std::min(staff->max_hp, staff->hp + recoveredADay());
}

RULE(BreakroomSkip) { // a video is worth a day of rest
    if (auto refused = watchMovie(player, RewardedMovieType::BreakRoomSkip)) return *refused;
    // Who gets well by this stays in bed, with the present day as finished_day, until restOneDay
    // or a request frees the bed.
    restOnce(player);
    return Answer{.skipped_finished_day = 1,
                  .watched_count = movie(player, RewardedMovieType::BreakRoomSkip).watched_count,
                  .statuses = whoRests(player)};
}

RULE(BreakroomUnlock) {
    auto& room = player.breakroom;
    if (auto refused = unlockPlace(player, UnlockedConditionType::BreakRoom, request.condition_id, room.capacity,
                                   room.unlocked, MostBeds))
        return *refused;
    auto answer = beds<Answer>(player);
    answer.unlocked_condition_ids = room.unlocked;
    return answer;
}

// Returns the ids of those who got well, whose beds are free afterwards. With 30 hp a day, a
// member in bed gains 30 and one outside 30 / 8 = 3; below 8 a day, those outside gain nothing.
// The beds are emptied last, or a member who had just got well would no longer count as resting
// there.
List<int> restOneDay(Player& player) {
    // Everybody sleeps at home, too, if not as well: a team that never rests gets slow, but never stops for good.
    for (auto& staff : player.staffs)
        if (staff.level > 0 && !contains(player.breakroom.beds, staff.id.value_or(0)))
            staff.hp = std::min(staff.max_hp, staff.hp + recoveredADay() / 8);
    restOnce(player);
    List<int> well{};
    for (int& id : player.breakroom.beds)
        if (auto* staff = id > 0 ? staffOf(player, id) : nullptr; staff && staff->hp >= staff->max_hp)
            well.push_back(std::exchange(id, 0));
    return well;
}
