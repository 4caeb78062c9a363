/*
 * Fills a staff card in a list and picks the one mark it bears. SetData comes first and clears
 * what an earlier Compare left; Compare may then frame the card or show differences.
 */
#include "staff_cell.h"
#include "data/text_manager.h"
#include "ui/text.h"

// The key may be empty, which clears the mark, but not null, as its first character is read.
void StaffListCell::SetRestrictedText(const char* textKey, bool isBaseGreen) {
    _restricted->setProperty("good", isBaseGreen);
    setText(_restricted, *textKey ? TextManager::Get(textKey) : "");
}

void StaffListCell::SetData(const StaffCellData& staff, bool isPlacedInDeck) {
    _staffInfoNode->SetData(staff);
    _staffInfoNode->setProperty("chosen", false);
    showSkill(_statusText, staff, staff.IsSkillActive);
    _grayOut->setVisible(!staff.EnableSelect);

    // The first reason that applies wins: a place in this deck, then a restriction, then a place
    // elsewhere. Graying follows EnableSelect alone, whatever the mark says.
    if (isPlacedInDeck) return SetRestrictedText("ui_select_placed", false);
    switch (staff.RestrictType) {
    case StaffRestrictType::RequiredMind:
    case StaffRestrictType::RequiredTechnique:
    case StaffRestrictType::RequiredPower: return SetRestrictedText("ui_select_lack_of_ability", true);
    case StaffRestrictType::FullHp: return SetRestrictedText("ui_select_full_health", true);
    case StaffRestrictType::InsufficientHp: return SetRestrictedText("ui_select_low_health", true);
    case StaffRestrictType::None: break;
    }
    switch (staff.BelongDeckType) {
    case StaffSelectDeckType::CookDeck:
    case StaffSelectDeckType::SellerDeck: return SetRestrictedText("ui_select_placed", false);
    case StaffSelectDeckType::ExploreDeck: return SetRestrictedText("ui_select_placed_explore", false);
    case StaffSelectDeckType::BreakRoom: return SetRestrictedText("ui_select_on_break", true);
    case StaffSelectDeckType::AreaExplore: return SetRestrictedText("ui_select_placed_area", false);
    case StaffSelectDeckType::Franchise: return SetRestrictedText("ui_select_placed_franchise", false);
    default: return SetRestrictedText("", false);
    }
}

// With nobody to compare with, or somebody of another job, the rows keep the change of 0 that
// SetData gave them.
void StaffListCell::Compare(const StaffCellData& staff, const StaffCellData* other) {
    const bool same = other && other->StaffId == staff.StaffId;
    _staffInfoNode->setProperty("chosen", same);
    if (other && !same && other->StaffJobType == staff.StaffJobType) _staffInfoNode->Compare(*other);
}

#include "moc_staff_cell.cpp"
