#pragma once
#include "base/task.h"
#include "player/views/item_view_data.h"
#include <optional>

// What pearls and films bring. Each request is merged into the player's state.

Call<bool> RequestRecoverStamina();        // for pearls
Call<bool> RequestRecoverStaminaByMovie(); // for a film that was watched, as all that follow
Call<bool> RequestRewardForMovie();        // the present of the day
Call<std::optional<ItemViewData>> RequestTreasure(int exploreId, const std::string& token); // nothing: it failed
