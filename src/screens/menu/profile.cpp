/*
 * Fills and runs the dialogs for the profile, the name, the owned items and the currency counts.
 * ProfileDialog opens NameEditDialog, takes the new name through OnDialogClosed, shows it and
 * passes it on by its stream. ItemsDialog feeds its scroller from its own list, which it fetches
 * when created and again each time it is uncovered. Callers give the other contents through the
 * Set methods once the dialog has been pushed.
 */
#include "profile.h"
#include "data/text_manager.h"
#include "engine/device.h"
#include "engine/sprite_manager.h"
#include "player/name_validator.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/text.h"

void ProfileDialog::created() {
    DialogOf::created();
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    View->_editName->OnClickAsObservableSingle().subscribe(mine, [this] { editName(); });
    View->_copyId->OnClickAsObservableSingle().subscribe(mine, [this] { copyId(); });
    constexpr int house = 32001;
    setSprite(View->_house, SpriteManager::Instance().GetItemIcon(house));
    View->_assistant->LoadStaff(UserManager::Instance().Restaurant.AssistantStaffCostumeAsset, "cheer", "smile");
}

void ProfileDialog::SetProfile(const std::string& userName, const std::string& userId, int restaurantLevel,
                               int farmLevel, int maxStock, int bestScoreDaily, int bestScoreMonthly) {
    setText(View->_userName, userName);
    setText(View->_userId, userId);
    setText(View->_restaurantLevel, std::to_string(restaurantLevel));
    setText(View->_farmLevel, std::to_string(farmLevel));
    setText(View->_stock, Word::FormatNumber(maxStock));
    const auto coins = [](int sum) {
        return TextManager::ReplaceWithKey("ui_coin_count", "count", Word::FormatNumber(sum));
    };
    setText(View->_bestScoreDaily, coins(bestScoreDaily));
    setText(View->_bestScoreMonthly, coins(bestScoreMonthly));
}

void ProfileDialog::editName() {
    auto* dialog = GlobalCanvas::MainStack()->Push<NameEditDialog>(Prefab::NameEditDialog);
    // The label is the source of the current name, so a second edit starts from the name accepted
    // last.
    dialog->SetName(textOf(View->_userName));
    dialog->OnDialogClosed = [this](const std::string& name) {
        // Leaving by the back key hands back the old name, so an equal name means that nothing is
        // to be done and nobody is told.
        if (name == textOf(View->_userName)) return;
        setText(View->_userName, name);
        // The dialog stores nothing itself; whoever listens to OnChangeUserName gets the name and
        // does the rest.
        _onChangeUserName.push(name);
    };
}

void ProfileDialog::copyId() {
    Platform::CopyToClipboard(textOf(View->_userId));
    CreateMessage()->SetMessage(TextManager::Get("ui_profile_copy"));
}

void NameEditDialog::created() {
    DialogOf::created();
    // Shared by both handlers below, so the button follows the same rule while the player types
    // and when the edit ends.
    const auto check = [this](const std::string& name) {
        View->_ok->setInteractable(!NameValidator::IsEmptyName(name));
    };
    View->_nameField->OnEdit().subscribe(mine, check);
    View->_nameField->OnEndEdit().subscribe(mine, [this, check](const std::string& name) {
        // A name the validator counts as empty is wiped from the field; check still judges the
        // text as it was entered, which leaves the button off.
        if (NameValidator::IsEmptyName(name)) View->_nameField->SetText("");
        check(name);
    });
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] {
        const auto name = View->_nameField->Text();
        // Prohibited names are looked for only on the tap. The dialog then stays open with the
        // text in the field and Result untouched, so the player can correct it.
        if (NameValidator::ValidateName(name) == NameValidator::RestrictLevel::Prohibition)
            return CreateMessage()->SetMessage(TextManager::Get("ui_name_restriction"));
        Result = name;
        HideBase();
    });
}
void NameEditDialog::SetName(const std::string& name) {
    // Kept for OnBackKey. Without a call to SetName the back key would hand back an empty name.
    _originalName = name;
    View->_nameField->SetText(name);
    View->_ok->setInteractable(!name.empty());
}
void NameEditDialog::OnBackKey() {
    // As with the Ok button, Result is set before HideBase is called.
    Result = _originalName;
    HideBase();
}

void ItemDetailCell::SetItem(const ItemViewData& item, bool purchasable) {
    _itemIcon->SetItem(item);
    setText(_itemName, Word::ItemName(item.ItemMasterId));
    setText(_itemDescription, Word::ItemDescription(item.ItemMasterId));
    // The button is an optional part and may be null in a cell that has none.
    if (_buyButton) _buyButton->setVisible(purchasable);
}
// Leaves the buy button as it is, unlike the overload for items.
void ItemDetailCell::SetItem(const ServerRewardData& reward) {
    _itemIcon->SetRewardItem(reward);
    setText(_itemName, Word::RewardName(reward));
    setText(_itemDescription, Word::RewardDescription(reward));
}

void ItemsDialog::created() {
    DialogOf::created();
    View->_scrollerCellContainer->Delegate = this;
    // Set before the first reload at the end of created, so that the first cells get it too. The
    // tap is subscribed as a cell is made and not in CellUpdated, where each filling of the cell
    // would add another subscription.
    View->_scrollerCellContainer->cellInstantiated = [this](SelectableCell* cell) {
        static_cast<ItemDetailCell*>(cell)->_buyButton->OnClickAsObservableSingle().subscribe(
            mine, [] { OpenShop(ShopType::Booster); });
    };
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    // The first load takes the same way as the reload on coming back.
    OnUncovered();
}
void ItemsDialog::OnUncovered() { // the shop may have brought more
    // The list is replaced first and the scroller reloaded after it, since the reload works from
    // NumberOfData and the row indexes of the new list.
    _itemList = UserManager::Instance().ItemInventory.GetItemList();
    View->_scrollerCellContainer->ReloadScroller(true);
}
void ItemsDialog::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    // Binds to the entry in the list without a copy; dataIndex has to be below NumberOfData.
    auto& [item, canBuy] = _itemList[size_t(dataIndex)];
    static_cast<ItemDetailCell*>(cell)->SetItem(item, canBuy);
}

void VirtualCurrencyDialog::created() {
    DialogOf::created();
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}
void VirtualCurrencyDialog::SetVirtualCurrency(int paid, int free) {
    setText(View->_paidCount, Word::FormatNumber(paid));
    setText(View->_freeCount, Word::FormatNumber(free));
}

PREFAB(ProfileDialog, "screens/menu/Profile.qml", ProfileDialog)
PREFAB(NameEditDialog, "screens/menu/NameEdit.qml", NameEditDialog)
PREFAB(ItemsDialog, "screens/menu/Items.qml", ItemsDialog)
PREFAB(VirtualCurrencyDialog, "screens/menu/VirtualCurrency.qml", VirtualCurrencyDialog)
#include "moc_profile.cpp"
