/*
 * Fills the news dialog and ends it the same way for the close button and the back key, so the
 * tick box counts in both cases.
 */
#include "news_popup.h"
#include "ui/controls/icons.h"
#include "ui/text.h"

void NewsPopup::created() {
    DialogOf::created();
    // Starts unticked, so Ok needs a tick by the player.
    View->_skipUntilTomorrow->SetValue(false);
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { OnBackKey(); });
}

void NewsPopup::SetImage(const Sprite& picture) { setSprite(View->_image, picture); }
void NewsPopup::SetText(const std::string& title, const std::string& text) {
    setText(View->_title, title);
    setText(View->_text, text);
}
void NewsPopup::OnBackKey() {
    SetResult(View->_skipUntilTomorrow->Value() ? UIDialogResult::Ok : UIDialogResult::Cancel);
}

PREFAB(NewsPopup, "ui/templates/NewsPopup.qml", NewsPopup)
#include "moc_news_popup.cpp"
