/*
 * Fills a name plate from plain values, taking the country frame and job icon from the shared
 * sprite manager and the job name from Word.
 */
#include "name_plate.h"
#include "engine/sprite_manager.h"
#include "player/word.h"
#include "ui/text.h"

void GachaNamePlate::SetData(int countryType, int rarity, const std::string& staffName, StaffJobType jobType) {
    auto& sprites = SpriteManager::Instance();
    setSprite(_countryFrame, sprites.GetStaffCountryBase(countryType));
    _uiRarity->SetRarity(rarity);
    setText(_staffName, staffName);
    setSprite(_jobIcon, sprites.GetStaffTypeIcon(jobType));
    setText(_jobName, Word::StaffJobName(jobType));
}

#include "moc_name_plate.cpp"
