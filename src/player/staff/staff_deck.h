#pragma once
#include "base/record.h"
#include <optional>
#include <string>
#include <vector>

namespace Request {
struct DeckBuild;
}

class StaffDeck { // who cooks and who sells; 0 is an empty place
public:
    int Id = 0;
    std::string DeckTitle;
    std::vector<int> CookStaffs, SellerStaffs;
    bool IsDirty = false; // set by the editor on its copy

    void UpdateDeck(int deckId, std::string deckTitle, const std::vector<std::optional<int>>& cooks,
                    const std::vector<std::optional<int>>& sellers);
    void RemoveFromDeck(int staffId);
    Request::DeckBuild ToDeckBuild() const;
    StaffDeck Clone() const; // not dirty
};
