/*
 * Serves the gift box: shows it, hands out one gift or all that fit, and tells the history.
 * Whatever reads the box first drops expired gifts, so these can be neither seen nor received. A
 * received gift passes through give, moves to the history and leaves the box.
 */
#include "data/tables/general.h"
#include "rules.h"

static void forgetExpired(Player& player) {
    std::erase_if(player.gifts.box, [](auto& gift) { return gift.finished_at && *gift.finished_at < now(); });
}

// The size is cast to int so that a player above the capacity gets a negative room instead of a
// huge one.
static bool fits(const Player& player, const Definition::Gift& gift) {
    const int room = DataManager::General().max_capacity_for_equipment - int(player.equipments.size());
    return ItemType(gift.item_type) != ItemType::Equipment || gift.count <= room;
}

// The gift is taken by value because its original lies in the box, which this function changes
// before it last uses the id.
static Definition::GiftReceivedResult receive(Player& player, const Definition::Gift gift) {
    give(player,
         {.item = gift.item_id.value_or(0),
          .count = gift.count,
          .skill = gift.item_arg1.value_or(0),
          .enhanced = gift.item_arg2.value_or(0)},
         OriginType(gift.origin));
    player.gifts.history.push_back({.id = gift.id,
                                    .msg_id = gift.msg_id,
                                    .msg_args = gift.msg_args,
                                    .item_id = gift.item_id,
                                    .item_type = gift.item_type,
                                    .item_arg1 = gift.item_arg1,
                                    .item_arg2 = gift.item_arg2,
                                    .origin = gift.origin,
                                    .count = gift.count,
                                    .received_at = now()});
    constexpr size_t remembered = 100;
    // One entry is added at a time, so removing the oldest one is enough to stay at 100.
    if (player.gifts.history.size() > remembered) player.gifts.history.erase(player.gifts.history.begin());
    std::erase_if(player.gifts.box, [&](auto& other) { return other.id == gift.id; });
    return {.id = gift.id, .status = 1};
}

RULE(TrayGet) {
    forgetExpired(player);
    return Answer{.gifts = player.gifts.box};
}

RULE(TrayReceive) {
    forgetExpired(player);
    auto* gift = findBy(player.gifts.box, &Definition::Gift::id, request.gift_id);
    if (!gift) return ApiErrorCode::GiftNotFound;
    if (!fits(player, *gift)) return ApiErrorCode::EquipmentAlreadyUpperLimit;
    return Answer{.received_result = receive(player, *gift)};
}

RULE(TrayReceiveEach) {
    forgetExpired(player);
    Answer answer{};
    // Walks a copy, since receive erases from the box. Room is tested anew for each gift: with 3
    // places and equipment gifts of 2, 2 and 1, the first and the third are received.
    for (auto& gift : List<Definition::Gift>(player.gifts.box))
        if (fits(player, gift)) answer.received_results.push_back(receive(player, gift)); // what has no room waits on
    return answer;
}

RULE(TrayHistories) { return Answer{.received_histories = player.gifts.history}; }
