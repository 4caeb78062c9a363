#pragma once
#include "api/schema/store.h"
#include "base/task.h"

// What the player moves, buys, feeds and crafts. The answer reaches the player's state even when the screen that
// asked has gone. False or nothing: it failed, and the player was told.
namespace PantryRequests {
Call<bool> UpdateShelf(List<Definition::ShelfFood> foods, int slotCount);
Call<bool> UnlockShelf(int conditionId);
Call<bool> ExpandShelf(int shelfLevel);
Call<bool> LoadShelf(); // as on the last sales day
Call<bool> BuyFood(int itemId, int count, bool inShelf);

struct Composted {
    int Before = 0, After = 0; // levels of the farm
};
Call<std::optional<Composted>> Compost(List<Definition::Item> foods);

Call<bool> CraftDecoration(int decorationId); // by its row
Call<> UpdateDecorations(Request::DecorationUpdate placed);
} // namespace PantryRequests
