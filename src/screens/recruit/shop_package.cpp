/*
 * Shows what a purchase contains and what the purse holds before and after it, and hands back the
 * player's choice as Result. The buttons and the scroller are wired once on creation; SetPackage
 * then stores the items and reloads the scroller, which asks back for the number, height and
 * content of its cells. Stamina goes the same way, as a bag of one item.
 */
#include "shop_package.h"
#include "data/text_manager.h"
#include "player/word.h"
#include "ui/text.h"

void ShopPackageCell::SetItem(const ShopCellItemData& item) {
    _itemIcon->SetItem(item.ItemViewData);
    setText(_itemName, Word::ItemName(item.ItemViewData.ItemMasterId));
    setText(_itemDescription, Word::ItemDescription(item.ItemViewData.ItemMasterId));
    _ownCount->setVisible(item.ShowOwnCount);
    _ownCount->setProperty("value", item.OwnCount);
}

// Estimates the wrapping, with at least one line for each paragraph: 60 letters give 60 / 26 + 1 =
// 3 lines and 33 * 3 + 171 = 270. Exactly 26 letters already count as two lines, 237; an empty
// text counts as one, 204.
double ShopPackageCell::CalcHeight(const std::string& description) { // by its lines of 26 letters
    qsizetype lines = 0;
    for (auto& line : qt(description).split('\n')) lines += line.size() / 26 + 1;
    return lines > 1 ? 33 * double(lines) + 171 : 204;
}

void ShopPackageDialog::created() {
    DialogOf::created();
    // Stands unless the purchase button changes it, so closing in another way does not buy.
    Result = UIDialogResult::Cancel;
    View->_purchaseButton->OnClickAsObservableSingle().subscribe(mine, [this] {
        Result = UIDialogResult::Ok;
        HideBase();
    });
    View->_cancelButton->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    View->_scroller->Delegate = this;
    View->_scroller->getCellViewSize = [this](int index) {
        return ShopPackageCell::CalcHeight(Word::ItemDescription(_itemList[size_t(index)].ItemViewData.ItemMasterId));
    };
}

void ShopPackageDialog::SetPackage(const std::string& title, std::vector<ShopCellItemData> itemList,
                                   int requiredPearl, int currentFreePearl, int currentPaidPearl, bool soldOut) {
    const CurrencyDetail price(currentFreePearl, currentPaidPearl, requiredPearl);
    const bool shortage = price.IsShortage();
    setText(View->_titleText, title);
    // Has to be replaced before ReloadScroller, since the height and cell callbacks index into it.
    _itemList = std::move(itemList);
    View->_pearlContainer->setVisible(!shortage);
    View->_pearlShortage->setVisible(shortage);
    setText(View->_shortageCurrentPearl, Word::FormatNumber(price.Total()));
    setText(View->_freePearlBefore, Word::FormatNumber(price.Free));
    setText(View->_paidPearlBefore, Word::FormatNumber(price.Paid));
    setText(View->_freePearlAfter, Word::FormatNumber(price.FreeAfterUse()));
    setText(View->_paidPearlAfter, Word::FormatNumber(price.PaidAfterUse()));
    View->_paidPearlAfter->setProperty("warns", price.IsPaidConsumed());
    View->_purchasePrice->setProperty("value", requiredPearl);
    // A package that sold out after loading can still be opened, but not bought.
    View->_purchaseButton->setInteractable(!shortage && !soldOut);
    View->_scroller->ReloadScroller(true);
}

void ShopPackageDialog::SetStamina(int stamina, int currentStamina, int requiredPearl, int currentFreePearl,
                                   int currentPaidPearl) {
    constexpr int staminaItem = 3;
    const ItemViewData item{.ItemMasterId = staminaItem, .ItemTypeInt = int(ItemType::Stamina), .ItemCount = stamina};
    // The current stamina takes the place of the count held. soldOut keeps its default, so only a
    // shortage of pearls locks the button.
    SetPackage(TextManager::Get("ui_stamina"), {{item, currentStamina, true}}, requiredPearl, currentFreePearl,
               currentPaidPearl);
}

void ShopPackageDialog::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    // The cast is unchecked: the scroller's cells have to be ShopPackageCell.
    static_cast<ShopPackageCell*>(cell)->SetItem(_itemList[size_t(dataIndex)]);
}

PREFAB(ShopPackageDialog, "screens/recruit/ShopPackage.qml", ShopPackageDialog)
#include "moc_shop_package.cpp"
