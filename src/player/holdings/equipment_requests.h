#pragma once
#include "base/task.h"
#include <optional>
#include <vector>

// What is done with gear. False: nothing has changed, and the player was told.
Call<bool> RequestEquip(int equipmentId, int staffId);
Call<bool> RequestUnequip(int staffId);
Call<bool> RequestSellEquipment(int equipmentId);
Call<bool> RequestSellEquipments(std::vector<int> equipmentIds);
Call<bool> RequestLikeEquipment(int equipmentId, bool isFavorite);

// Tuning: whether it worked, or nothing when the request failed. What was put in is gone either way.
Call<std::optional<bool>> RequestReinforce(int equipmentId, std::vector<int> materials, std::optional<int> glueItemId,
                                           int bp);
Call<std::optional<bool>> RequestReinforceForPromoted(int equipmentId, int orbCount, int bp);
