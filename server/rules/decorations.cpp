/*
 * Shows, changes and crafts the decorations of the player's restaurant, where each kind of place
 * holds one optional item id. An update finds the field through decorationPlace() and accepts only
 * an item that the player owns and whose row has the type of that place. Crafting gives the item
 * but does not place it; that takes an update.
 */
#include "data/tables/decorations.h"
#include "player/holdings/item_views.h"
#include "rules.h"

RULE(DecorationGet) { return Answer{.status = player.decoration}; }

// The result points into player.decoration, so writing through it changes the player. It is null
// for a type without a place. OutsideWall is kept in the field figurine.
std::optional<int>* decorationPlace(Player& player, DecorationType type) {
    auto& d = player.decoration;
    switch (type) {
    case DecorationType::Counter: return &d.restaurant_counter;
    case DecorationType::Stove: return &d.stove;
    case DecorationType::Table: return &d.restaurant_table;
    case DecorationType::Wall: return &d.wall;
    case DecorationType::Floor: return &d.restaurant_floor;
    case DecorationType::OutsideWall: return &d.figurine;
    }
    return nullptr;
}

RULE(DecorationUpdate) {
    for (auto& [type, wanted] : {std::pair(DecorationType::Counter, request.restaurant_counter),
                                 {DecorationType::Stove, request.stove},
                                 {DecorationType::Table, request.restaurant_table},
                                 {DecorationType::Wall, request.wall},
                                 {DecorationType::Floor, request.restaurant_floor},
                                 {DecorationType::OutsideWall, request.figurine}}) {
        if (!wanted) continue; // every place keeps a part
        // The request holds item ids here, whereas crafting below takes the id of the decoration
        // row.
        auto* row = findBy(DataManager::Master.Decorations, &DecorationsMaster::item_id, *wanted);
        if (!row || row->decoration_type != int(type)) return ApiErrorCode::DecorationTypeInvalid;
        if (owned(player, *wanted) == 0) return ApiErrorCode::DecorationNotFound;
        *decorationPlace(player, type) = wanted;
    }
    return Answer{.status = player.decoration};
}

RULE(DecorationCraft) {
    auto* row = DataManager::GetDecorationsMaster(request.decoration_id);
    if (!row || row->started_at > now()) return ApiErrorCode::DecorationNotFound;
    // A decoration is crafted only while the player has none of it, and this is checked before
    // coins are taken.
    if (owned(player, row->item_id) > 0) return ApiErrorCode::DecorationAlreadyCrafted;
    if (!payCoins(player, row->required_coin)) return ApiErrorCode::CoinNotEnough;
    for (auto& [item, pieces] : CreateMaterialCostDictionary(*row)) {
        if (!take(player, item, pieces)) return ApiErrorCode::ItemNotEnough;
        count(player, ChallengeType::UseDecorationMaterials, pieces, item);
    }
    give(player, {.item = row->item_id}, OriginType::DecorationCraft);
    return Answer{};
}
