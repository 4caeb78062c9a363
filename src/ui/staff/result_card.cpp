/*
 * Fills a card with one result of a draw and leaves its clip "Show" to the caller.
 */
#include "result_card.h"
#include "engine/sprite_manager.h"
#include "player/word.h"
#include "ui/text.h"

void GachaResultCard::SetResult(const GachaResultStaffData& staff) {
    auto& sprites = SpriteManager::Instance();
    setSprite(_staffImage, sprites.GetStaffStand(staff.StaffAssetId));
    setText(_staffName, staff.StaffName);
    _rarity->SetRarity(staff.Rarity);
    setSprite(_jobTypeIcon, sprites.GetStaffTypeIcon(staff.JobType));
    _newMark->setVisible(staff.IsFirstJoined);
    // Set both ways on each call, so a count of 0 hides the bonus of an earlier result.
    _bonus->setVisible(staff.Spirit.ItemCount > 0);
    setSprite(_itemIcon, iconOf(staff.Spirit));
    setText(_count, Word::CountCross(staff.Spirit.ItemCount));
}

#include "moc_result_card.cpp"
