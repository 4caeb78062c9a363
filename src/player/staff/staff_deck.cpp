/*
 * Keeps a deck's two lists of places and converts them from and to the form with optional ids that
 * requests use.
 */
#include "staff_deck.h"
#include "api/schema/staff.h"
#include "base/convert.h"
#include "base/find.h"

void StaffDeck::UpdateDeck(int deckId, std::string deckTitle, const std::vector<std::optional<int>>& cooks,
                           const std::vector<std::optional<int>>& sellers) {
    Id = deckId;
    DeckTitle = std::move(deckTitle);
    CookStaffs = ConvertToInt(cooks);
    SellerStaffs = ConvertToInt(sellers);
}

void StaffDeck::RemoveFromDeck(int staffId) {
    // The place is set to 0 instead of being erased, so the others keep theirs. Only the first
    // match in each list is cleared.
    for (auto* places : {&CookStaffs, &SellerStaffs})
        if (auto at = std::ranges::find(*places, staffId); at != places->end()) *at = 0;
}

Request::DeckBuild StaffDeck::ToDeckBuild() const {
    return {Id, DeckTitle, ConvertToNullable(CookStaffs), ConvertToNullable(SellerStaffs)};
}

StaffDeck StaffDeck::Clone() const {
    StaffDeck copy = *this;
    // The copy starts without changes, even if this deck has some.
    copy.IsDirty = false;
    return copy;
}
