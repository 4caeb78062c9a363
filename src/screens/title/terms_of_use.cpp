/*
 * Turns the three buttons into one answer for whoever awaits the dialog: Ok, or Cancel. Refusing
 * works at once, and the back key gives no answer.
 */
#include "terms_of_use.h"
#include "pages.h"

void TermsOfUseDialog::started() {
    View->_agree->setInteractable(false);
    View->_termsOfUse->OnClickAsObservableSingle().subscribe(mine, [this] {
        OpenTermsOfUse();
        View->_agree->setInteractable(true);
    });
    View->_agree->OnClickAsObservableSingle().subscribe(mine, [this] { SetResult(UIDialogResult::Ok); });
    View->_disAgree->OnClickAsObservableSingle().subscribe(mine, [this] { SetResult(UIDialogResult::Cancel); });
}

PREFAB(TermsOfUseDialog, "screens/title/TermsOfUse.qml", TermsOfUseDialog)
#include "moc_terms_of_use.cpp"
