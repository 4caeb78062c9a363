/*
 * Handles the pieces of equipment that a player owns: wearing, selling, marking as favorite and
 * reinforcing. The staff_id on a piece tells who wears it, and a worn piece can be neither sold
 * nor used as material. Prices come from the rarity of the master row, which is found through the
 * item id. Promoted pieces go their own way: they are reinforced with orbs, while the others use
 * up pieces of the same group.
 */
#include "data/tables/equipments.h"
#include "data/tables/general.h"
#include "rules.h"

// Points into player.equipments, so the result must not be used once pieces have been erased from
// that list.
static Definition::Equipment* piece(Player& player, int id) {
    return findBy(player.equipments, &Definition::Equipment::id, id);
}

static const EquipmentsMaster* rowOf(const Definition::Equipment& piece) {
    return DataManager::GetEquipmentMasterByItemId(piece.item_id.value_or(0));
}

static const EquipmentRaritiesMaster* pricesOf(const Definition::Equipment& piece) {
    auto* row = rowOf(piece);
    return row ? findBy(DataManager::Master.EquipmentRarities, &EquipmentRaritiesMaster::rarity, row->rarity)
               : nullptr;
}

RULE(EquipmentEquip) {
    const int staff = request.staff_id.value_or(0);
    auto* wanted = piece(player, request.equipment_id);
    if (!wanted) return ApiErrorCode::EquipmentNotFound;
    if (!joinedStaff(player, staff)) return ApiErrorCode::StaffNotJoined;
    // A worn piece comes off for its price only.
    if (wanted->staff_id || findBy(player.equipments, &Definition::Equipment::staff_id, staff))
        return ApiErrorCode::EquipmentEquippedByStaff;
    wanted->staff_id = staff;
    count(player, ChallengeType::EquipItem, 1);
    return Answer{};
}

RULE(EquipmentUnequipWithCoin) {
    auto* worn =
        request.staff_id ? findBy(player.equipments, &Definition::Equipment::staff_id, *request.staff_id) : nullptr;
    if (!worn) return ApiErrorCode::EquipmentNotFound;
    auto* prices = pricesOf(*worn);
    // A piece without a row of prices comes off for 0 coins and is not refused.
    if (!payCoins(player, prices ? prices->detach_cost : 0)) return ApiErrorCode::CoinNotEnough;
    worn->staff_id.reset();
    return Answer{};
}

// Worn, favorite and promoted pieces are refused before anything changes. A piece without a row of
// prices is still sold, but brings no coins.
static Refusal sell(Player& player, int id) {
    auto* sold = piece(player, id);
    if (!sold) return ApiErrorCode::EquipmentNotFound;
    if (sold->staff_id) return ApiErrorCode::EquipmentEquippedByStaff;
    if (sold->favorite_mark > 0) return ApiErrorCode::EquipmentFavorite;
    if (auto* row = rowOf(*sold); row && row->is_promoted > 0) return ApiErrorCode::EquipmentUnavailable;
    // The price has to be credited before the erase, since it is looked up through `sold`, which
    // points into that list.
    if (auto* prices = pricesOf(*sold)) player.items.coin += prices->sell_price;
    std::erase_if(player.equipments, [&](auto& other) { return other.id == id; });
    return {};
}

RULE(EquipmentSell) {
    if (auto refused = sell(player, request.equipment_id)) return *refused;
    return Answer{};
}

RULE(EquipmentSellEach) {
    for (int id : request.equipment_ids)
        if (auto refused = sell(player, id)) return *refused;
    return Answer{};
}

RULE(EquipmentLike) {
    auto* liked = piece(player, request.equipment_id);
    if (!liked) return ApiErrorCode::EquipmentNotFound;
    liked->favorite_mark = 1;
    return Answer{};
}

RULE(EquipmentUnlike) {
    auto* liked = piece(player, request.equipment_id);
    if (!liked) return ApiErrorCode::EquipmentNotFound;
    liked->favorite_mark = 0;
    return Answer{};
}

// Reinforcing: what is put in is gone, whether or not it succeeds.

static bool isComplete(const Definition::Equipment& piece) {
    return piece.plus_value >= DataManager::General().max_equipment_plus_value;
}

// The target, the materials and the glue are all checked before the first thing is used up, so a
// refused request costs nothing.
RULE(EquipmentReinforce) {
    const auto& materials = request.material_equipment_ids;
    auto* target = piece(player, request.equipment_id);
    auto* row = target ? rowOf(*target) : nullptr;
    if (!row) return ApiErrorCode::EquipmentNotFound;
    if (row->is_promoted > 0) return ApiErrorCode::EquipmentUnavailable;
    if (isComplete(*target)) return ApiErrorCode::EquipmentAlreadyUpperLimit;
    if (materials.empty() || int(materials.size()) > DataManager::General().max_equipment_material_count)
        return ApiErrorCode::EquipmentMaterialLengthInvalid;
    int64_t chance = 0;
    for (int id : materials) {
        // The target cannot be its own material: its id is turned into null here and refused below
        // like a missing piece. An id listed twice is refused too, as one piece would otherwise
        // add its rate twice.
        auto* material = id == target->id ? nullptr : piece(player, id);
        auto* kind = material ? rowOf(*material) : nullptr;
        if (!kind || std::ranges::count(materials, id) > 1 || kind->group_id != row->group_id)
            return ApiErrorCode::EquipmentMaterialNotFound;
        if (material->staff_id) return ApiErrorCode::EquipmentEquippedByStaff;
        if (kind->is_promoted > 0) return ApiErrorCode::EquipmentUnavailable;
        // The rate depends on the rarities of target and material together. The first matching row
        // counts, and a pair without a row adds nothing.
        for (auto& rate : DataManager::Master.EquipmentMaterialRates)
            if (rate.rarity == row->rarity && rate.material_rarity == kind->rarity) {
                chance += rate.rate;
                break;
            }
    }
    if (request.glue_item_id) {
        auto* glue =
            findBy(DataManager::Master.EquipmentGlueRates, &EquipmentGlueRatesMaster::item_id, *request.glue_item_id);
        if (!glue || !take(player, *request.glue_item_id, 1)) return ApiErrorCode::ItemNotEnough;
        count(player, ChallengeType::UseItem, 1, *request.glue_item_id);
        // The chance is counted in ten-thousandths, so a glue of 5 percent adds 500. With two
        // materials of 1500 each that makes 3500, or 35 percent; 10000 and above succeeds for
        // certain.
        chance += glue->percentage * 100;
    }
    const bool succeeded = succeeds(chance, 10000);
    // Adds 1 or 0, and has to come before the erase, which can move the pieces so that `target` no
    // longer points to this one.
    target->plus_value += succeeded;
    std::erase_if(player.equipments, [&](auto& other) { return contains(materials, other.id); });
    return Answer{.succeeded = succeeded};
}

RULE(EquipmentReinforceForPromoted) {
    auto* target = piece(player, request.equipment_id);
    auto* row = target ? rowOf(*target) : nullptr;
    if (!row) return ApiErrorCode::EquipmentNotFound;
    if (row->is_promoted <= 0) return ApiErrorCode::EquipmentNotPromotedItem;
    if (isComplete(*target)) return ApiErrorCode::EquipmentAlreadyUpperLimit;
    // A negative count would otherwise pass the next check, and subtracting it would add orbs.
    if (request.orb_count <= 0) return ApiErrorCode::ItemCountInvalid;
    if (player.items.equipment_orb < request.orb_count) return ApiErrorCode::ItemNotEnough;
    player.items.equipment_orb -= request.orb_count;
    // Each orb adds its percentage: at 10 percent, 3 orbs give 30 of 100. The product is computed
    // in 64 bits, so a large count cannot overflow it.
    const bool succeeded =
        succeeds(int64_t(request.orb_count) * DataManager::General().success_percentage_with_orb, 100);
    target->plus_value += succeeded;
    return Answer{.succeeded = succeeded};
}
