/*
 * Shows what a draw costs and what would be left, and turns the two buttons into a dialog result.
 * Each SetPrice works out whether the pearls suffice, fills its own amounts and ends in the shared
 * show, which sets price, notice and the state of the ok button. The caller sets the price after
 * pushing the dialog and then waits for the result.
 */
#include "gacha_confirm.h"
#include "player/word.h"
#include "ui/text.h"

static void setAfter(QQuickItem* amount, int pearls, bool warns) {
    amount->setProperty("warns", warns);
    setText(amount, Word::FormatNumber(pearls));
}

void GachaConfirm::created() {
    DialogOf::created();
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] { SetResult(UIDialogResult::Ok); });
    View->_cancel->OnClickAsObservableSingle().subscribe(mine, [this] { SetResult(UIDialogResult::Cancel); });
}

// Notice and shortage text exclude each other, and a shortage also disables ok, which leaves
// cancelling as the way out.
void GachaConfirm::show(int requiredPearl, const std::string& noticeText, bool shortage) {
    View->_buttonPrice->setProperty("value", requiredPearl);
    setText(View->_noticeText, noticeText);
    View->_noticeText->setVisible(!shortage);
    View->_shortageText->setVisible(shortage);
    View->_ok->setInteractable(!shortage);
}

void GachaConfirm::SetPrice(int currentFreePearl, int currentPaidPearl, int requiredPearl,
                            const std::string& noticeText) {
    const CurrencyDetail price(currentFreePearl, currentPaidPearl, requiredPearl);
    const bool shortage = price.IsShortage();
    setText(View->_currentFreePearl, Word::FormatNumber(price.Free));
    setText(View->_currentPaidPearl, Word::FormatNumber(price.Paid));
    // In a shortage nothing would be spent, so the amounts after the draw repeat the present ones,
    // marked as a warning. The paid amount also warns when the draw would eat into paid pearls.
    setAfter(View->_afterFreePearl, shortage ? price.Free : price.FreeAfterUse(), shortage);
    setAfter(View->_afterPaidPearl, shortage ? price.Paid : price.PaidAfterUse(), shortage || price.IsPaidConsumed());
    show(requiredPearl, noticeText, shortage);
}

void GachaConfirmPaidOnly::SetPrice(int currentPearl, int requiredPearl, const std::string& noticeText) {
    const bool shortage = currentPearl < requiredPearl;
    setText(View->_currentPaidPearl, Word::FormatNumber(currentPearl));
    // With 50 held and 30 required this shows 20; with 20 held it stays at 20 and warns, so it
    // never goes negative.
    setAfter(View->_afterPaidPearl, shortage ? currentPearl : currentPearl - requiredPearl, shortage);
    show(requiredPearl, noticeText, shortage);
}

PREFAB(GachaConfirm, "screens/recruit/GachaConfirm.qml", GachaConfirm)
PREFAB(GachaConfirmPaidOnly, "screens/recruit/GachaConfirmPaidOnly.qml", GachaConfirmPaidOnly)
#include "moc_gacha_confirm.cpp"
