/*
 * Puts branch data on the map of one country and into the info panel beside it. LoadRestaurants
 * makes an empty item for each branch, and UpdateData then fills the items by matching ids, so
 * loading has to come first. Clicks leave the view as branch ids. The setters write the members
 * behind the QML properties and emit changed afterwards, so that bindings read the new values
 * together.
 */
#include "area_small.h"
#include "base/find.h"
#include "data/text_manager.h"
#include "engine/sprite_manager.h"
#include "engine/templates.h"
#include "player/word.h"
#include "ui/text.h"

static QStringList iconsOf(const std::vector<ItemViewData>& items) {
    QStringList icons;
    for (auto& item : items) icons << SpriteManager::Instance().GetItemIcon(item.ItemMasterId).source;
    return icons;
}

void FranchiseLocation::SetData(const FranchiseViewData& data) {
    const auto& helper = *data.StaffData;
    _place = onMap(data.Position);
    _locked = data.Status == FranchiseStatusType::Locked;
    _staffed = data.Status == FranchiseStatusType::StaffAssigned;
    // The tag shows finds just for an explorer; ShowInfo lists them whoever helps.
    _finds = _staffed && helper.StaffJobType == StaffJobType::Explorer ? iconsOf(data.RewardData.ExploreRewardItems)
                                                                       : QStringList();
    setText(_name, data.FranchiseRestaurantName);
    setText(_cost, Word::FormatNumber(data.UnlockCost) + "G");
    setSprite(_image, SpriteManager::Instance().GetItemIcon(data.ExteriorItemId));
    setText(_baseReward, Word::FormatNumber(data.RewardData.BaseCoin) + "G");
    // A seller adds coins here. In other cases the text is emptied, so that no earlier helper's
    // bonus stays behind.
    setText(_jobReward, _staffed && helper.StaffJobType == StaffJobType::Seller
                            ? "+" + Word::FormatNumber(data.RewardData.SellerCoin)
                            : "");
    if (_staffed) setSprite(_jobIcon, SpriteManager::Instance().GetStaffTypeIcon(helper.StaffJobType));
    _helper->Show(_staffed ? helper.StaffAsset : "", "WelCome");
    // Also emits changed for the fields set above. Since it drops the choice, SetSelected has to
    // be called again after UpdateData.
    SetSelected(false);
}

void FranchiseLocation::SetSelected(bool selected) {
    _chosen = selected;
    emit changed();
}

// Holds fresh for 1.5 seconds. Each switch needs its own signal, or QML would miss the start or
// the end.
Task<> FranchiseLocation::Celebrate() {
    _fresh = true;
    emit changed();
    co_await delay(1.5);
    _fresh = false;
    emit changed();
}

void FranchiseInfo::ShowInfo(const FranchiseViewData& data) {
    const auto& staff = *data.StaffData;
    // Kept for the click streams, which report this id from now on.
    _restaurantId = data.FranchiseRestaurantId;
    _locked = data.Status == FranchiseStatusType::Locked;
    // Read from the staff record, where the tag on the map goes by Status.
    _staffed = !staff.IsEmpty();
    _job = _staffed ? int(staff.StaffJobType) : 0;
    _finds = iconsOf(data.RewardData.ExploreRewardItems);
    setText(_name, data.FranchiseRestaurantName);
    setText(_staffName, _staffed ? staff.StaffName : TextManager::Get("ui_choose_staff"));
    _staffFace->Show(_staffed ? staff.StaffAsset : "", "WelCome");
    if (_staffed) setSprite(_jobIcon, SpriteManager::Instance().GetStaffTypeIcon(staff.StaffJobType));
    setSprite(_exteriorImage, SpriteManager::Instance().GetItemIcon(data.ExteriorItemId));
    setText(_unlockButton,
            TextManager::ReplaceWithKey("ui_slot_unlock", "cost", Word::FormatNumber(data.UnlockCost) + "G"));
    setText(_baseReward, data.RewardData.BaseRewardText);
    setText(_cookReward, data.RewardData.CookRewardText);
    setText(_sellerReward, data.RewardData.SellerRewardText);
    setText(_exploreReward, data.RewardData.ExploreRewardText);
    setVisible(true);
    emit changed();
}

void SmallAreaView::LoadRestaurants(const std::vector<FranchiseViewData>& branches, QQuickItem* container,
                                    bool largeAreaUnlocked) {
    Clear();
    _areaButton->setVisible(largeAreaUnlocked);
    for (auto& branch : branches) {
        auto* location = Templates::make<FranchiseLocation>(_locationPrefab, container);
        if (!location) continue;
        location->RestaurantId = branch.FranchiseRestaurantId;
        // The subscription is held by the location's own scope, and the id is read when the click
        // comes.
        location->OnClick().subscribe(location->mine,
                                      [this, location] { _onClickRestaurant.push(location->RestaurantId); });
        _locations.push_back(location);
    }
}

void SmallAreaView::UpdateData(const std::vector<FranchiseViewData>& branches) {
    for (auto* location : _locations)
        if (auto* branch = findBy(branches, &FranchiseViewData::FranchiseRestaurantId, location->RestaurantId))
            location->SetData(*branch);
}
// An id that no branch on the map has clears the choice.
void SmallAreaView::SetSelected(int franchiseId) {
    for (auto* location : _locations) location->SetSelected(location->RestaurantId == franchiseId);
}
void SmallAreaView::Celebrate(int franchiseId) {
    // findBy gives a pointer to the list's entry, itself a pointer, hence the double step. The
    // location's own scope runs the task.
    if (auto* location = findBy(_locations, &FranchiseLocation::RestaurantId, franchiseId))
        (*location)->mine.start((*location)->Celebrate());
}
void SmallAreaView::SetCoinCount(int count) { setText(_coinCount, Word::FormatNumber(count)); }

#include "moc_area_small.cpp"
