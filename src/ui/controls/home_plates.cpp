/*
 * Puts lists of view data onto fixed rows of plates. Both update methods go through fill(), which
 * decides for each plate whether it is empty and hands the others to a small function that writes
 * the entry. A plate is always set empty or occupied first and given its content after that.
 */
#include "home_plates.h"
#include "engine/sprite_manager.h"
#include "player/word.h"
#include "ui/text.h"

void HomeMenuPlate::SetMenu(const std::string& foodAsset, const std::string& foodName, int count) {
    setText(_foodCount, Word::Count(count));
    setSprite(_foodIcon, SpriteManager::Instance().GetFoodsIcon(foodAsset));
    setText(_foodName, foodName);
}

void HomeMenuPlate::SetIsEmpty(bool empty) {
    for (auto* part : {_foodIcon, _foodName, _foodCount}) part->setVisible(!empty);
}

void HomeTeamPlate::SetStaff(const std::string& staffAsset, int staffRarity, double healthRate) {
    auto& sprites = SpriteManager::Instance();
    _staffHealth->SetProgress(healthRate);
    _staffIcon->SetData(sprites.GetStaffIcon(staffAsset), sprites.GetStaffFrameImage(staffRarity));
}

void HomeTeamPlate::SetIsEmpty(bool empty) {
    // The health bar drops to zero for an occupied place too, so SetStaff() has to follow to bring
    // the real rate back.
    _staffIcon->SetEmpty(empty, SpriteManager::Instance().GetStaffFrameEmptyImage());
    _staffHealth->SetProgress(0);
}

// Each plate shows its entry of the list; beyond the end and for a free place it is empty.
template <class Plate, class Show>
static void fill(const QList<Plate*>& plates, const std::vector<UIViewData>& list, Show show) {
    // The plates set the limit: with three plates and five entries, the last two entries are not
    // shown.
    for (int i = 0; i < plates.size(); i++) {
        // The length is checked first, so the list is never read beyond its end.
        const bool empty = i >= int(list.size()) || list[size_t(i)].IsEmpty;
        plates[i]->SetIsEmpty(empty);
        if (!empty) show(plates[i], list[size_t(i)]);
    }
}

void HomeSalesMenu::UpdateMenu(const std::vector<UIViewData>& menuList) {
    fill(_plates, menuList, [](auto* plate, auto& food) { plate->SetMenu(food.Asset, food.Name, food.Count); });
}

void HomeSalesMenu::UpdateTeam(const std::vector<UIViewData>& kitchenStaff,
                               const std::vector<UIViewData>& floorStaff) {
    const auto show = [](auto* plate, auto& staff) { plate->SetStaff(staff.Asset, staff.Rarity, staff.Rate); };
    fill(_kitchens, kitchenStaff, show);
    fill(_floors, floorStaff, show);
}

#include "moc_home_plates.cpp"
