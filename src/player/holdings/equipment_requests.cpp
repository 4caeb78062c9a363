/*
 * Sends the player's changes to gear: wearing, selling, marking as favorite and tuning. Wearing
 * and selling share a coroutine that only reports success, while favorites and tuning have their
 * own because they also write local state after the answer.
 */
#include "equipment_requests.h"
#include "api/schema/staff.h"
#include "player/send.h"
#include "player/user_manager.h"

// Writes nothing to the inventory itself; the answer is reduced to whether the request succeeded.
template <ApiName api> static Task<bool> change(RequestOf<api> request) {
    co_return bool(co_await send<api>(std::move(request)));
}

Call<bool> RequestEquip(int equipmentId, int staffId) {
    return onPlayer(change<ApiName::EquipmentEquip>({.equipment_id = equipmentId, .staff_id = staffId}));
}
Call<bool> RequestUnequip(int staffId) {
    return onPlayer(change<ApiName::EquipmentUnequipWithCoin>({.staff_id = staffId}));
}
Call<bool> RequestSellEquipment(int id) { return onPlayer(change<ApiName::EquipmentSell>({.equipment_id = id})); }
Call<bool> RequestSellEquipments(std::vector<int> ids) {
    return onPlayer(change<ApiName::EquipmentSellEach>({.equipment_ids = std::move(ids)}));
}

template <ApiName api> static Task<bool> like(int id) {
    const auto answer = co_await send<api>({.equipment_id = id}, {.Unread = true});
    // The new mark follows from the api that was sent and not from the answer's content:
    // EquipmentLike sets it, EquipmentUnlike clears it.
    if (answer) player().EquipmentInventory.UpdateFavoriteByResponse(id, api == ApiName::EquipmentLike);
    co_return bool(answer);
}
Call<bool> RequestLikeEquipment(int id, bool isFavorite) {
    // The api is a template argument and must be known at compile time, so the flag chooses
    // between two instances.
    return onPlayer(isFavorite ? like<ApiName::EquipmentLike>(id) : like<ApiName::EquipmentUnlike>(id));
}

template <ApiName api> static Task<std::optional<bool>> reinforce(RequestOf<api> request) {
    // Copied out before the request is moved into the call, as it is needed again after the
    // answer.
    const int id = request.equipment_id;
    const auto answer = co_await send<api>(std::move(request));
    if (!answer) co_return std::nullopt;
    // A tuning that did not work still counts as an answered request: it returns false, not
    // nullopt, and records no id.
    if (answer->succeeded) {
        player().User.EquipmentDataSave.AddNewEquipmentId(id);
        player().User.Save();
    }
    co_return answer->succeeded;
}
Call<std::optional<bool>> RequestReinforce(int equipmentId, std::vector<int> materials, std::optional<int> glueItemId,
                                           int bp) {
    return onPlayer(reinforce<ApiName::EquipmentReinforce>({.equipment_id = equipmentId,
                                                            .glue_item_id = glueItemId,
                                                            .client_bp = bp,
                                                            .material_equipment_ids = std::move(materials)}));
}
Call<std::optional<bool>> RequestReinforceForPromoted(int equipmentId, int orbCount, int bp) {
    return onPlayer(reinforce<ApiName::EquipmentReinforceForPromoted>(
        {.equipment_id = equipmentId, .orb_count = orbCount, .client_bp = bp}));
}
