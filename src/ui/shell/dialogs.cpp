/*
 * Opens the standard dialogs and turns their buttons into results. A Create function pushes a
 * dialog on a stack, created ties the buttons, and the caller then fills in the texts with
 * SetMessage. The plain dialogs hide themselves and report through OnDialogClosed, while the async
 * ones complete a result that a coroutine awaits. The functions further down build on these to
 * open the shop and the sort dialog, tell of missing currency and ask before a place is unlocked.
 */
#include "dialogs.h"
#include "data/text_manager.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/controls/icons.h"
#include "ui/qml_game.h"
#include "ui/text.h"

// An empty text falls back to the one stored under otherwise. A null button is passed over, since
// a layout may do without one.
static void caption(UIButton* button, const std::string& text, const char* otherwise) {
    if (button) button->setProperty("text", text.empty() ? QmlGame::Instance().text(otherwise) : qt(text));
}

void MessageDialog::created() {
    // Has to come first: it sets View, which the next line reads. The same holds for the other
    // created methods here.
    DialogOf::created();
    if (View->_button) View->_button->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}

void MessageDialog::SetMessage(const std::string& message, const std::string& buttonText) {
    setText(View->_message, message);
    caption(View->_button, buttonText, "ui_ok");
}

void MessageWithTitleDialog::SetMessage(const std::string& title, const std::string& message,
                                        const std::string& buttonText) {
    setText(View->_title, title);
    // The base is named because this SetMessage hides the inherited one.
    MessageDialog::SetMessage(message, buttonText);
}

void ConfirmDialog::created() {
    DialogOf::created();
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] { Hide(UIDialogResult::Ok); });
    View->_cancel->OnClickAsObservableSingle().subscribe(mine, [this] { Hide(UIDialogResult::Cancel); });
}

void ConfirmDialog::SetMessage(const std::string& message, const std::string& okText, const std::string& cancelText) {
    setText(View->_message, message);
    caption(View->_ok, okText, "ui_ok");
    caption(View->_cancel, cancelText, "ui_cancel");
}

// Back means the same as the cancel button, unless the opener insists on a choice through
// DisableBackKey.
void ConfirmDialog::OnBackKey() {
    if (!DisableBackKey) Hide(UIDialogResult::Cancel);
}

void ConfirmDialog::Hide(UIDialogResult result) {
    // Stored before the hiding begins, so the answer is there when the closing is reported.
    Result = result;
    HideBase();
}

// The message comes before the title here, the other way round than in MessageWithTitleDialog.
// Both are strings, so a swap compiles and shows up only on screen.
void ConfirmWithTitleDialog::SetMessage(const std::string& message, const std::string& title,
                                        const std::string& okText, const std::string& cancelText) {
    setText(View->_title, title);
    ConfirmDialog::SetMessage(message, okText, cancelText);
}

void ConfirmDialogWithItem::SetMessage(const std::string& message, const Sprite& icon, int count,
                                       const std::string& okText, const std::string& cancelText) {
    setSprite(View->_item, icon);
    setText(View->_count, Word::CountCross(count));
    ConfirmDialog::SetMessage(message, okText, cancelText);
}

// Buttons and back key both come through here, so the one flag BlockAction holds off either.
void AsyncDialogBase::SetResult(UIDialogResult result) {
    if (!BlockAction) _result.set(result);
}

// Waits for the result, hides the dialog and gives it 0.3 seconds to go. The blocker spans the
// hiding and the delay, so neither a touch nor the back key gets through in between.
Task<UIDialogResult> AsyncDialogBase::WaitAsync() {
    const auto result = co_await Result();
    const BlockerScope leaving; // until the caller goes on: what it begins may not lose its screen
    HideBase();
    co_await delay(0.3);
    co_return result;
}

// The dialog stays on its stack after the answer, and the caller has to close it, for instance
// with HideExternal.
Task<UIDialogResult> AsyncDialogBase::WaitAsyncWithoutHide() { co_return co_await Result(); }

void AsyncMessageDialog::created() {
    DialogOf::created();
    // The button gives the same result as OnBackKey, so a waiting flow can't tell the two apart.
    if (View->_button)
        View->_button->OnClickAsObservableSingle().subscribe(mine, [this] { SetResult(UIDialogResult::Ok); });
}

void AsyncMessageDialog::SetMessage(const std::string& message, const std::string& buttonText) {
    setText(View->_message, message);
    caption(View->_button, buttonText, "ui_ok");
}

void AsyncConfirmDialog::created() {
    DialogOf::created();
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] { SetResult(UIDialogResult::Ok); });
    View->_cancel->OnClickAsObservableSingle().subscribe(mine, [this] { SetResult(UIDialogResult::Cancel); });
}

// Takes the texts as they are: unlike in ConfirmDialog, an empty one doesn't fall back to ui_ok or
// ui_cancel.
void AsyncConfirmDialog::SetMessage(const std::string& body, const std::string& ok, const std::string& cancel) {
    setText(View->_message, body);
    setText(View->_ok, ok);
    setText(View->_cancel, cancel);
}

void AsyncConfirmDialog::OnBackKey() {
    if (!DisableBackKey) SetResult(UIDialogResult::Cancel);
}

// Keys alone are enough here, as both controllers are reached through the interfaces IShopTabs and
// ISortView and their classes needn't be known.
PREFAB_KEYS(ShopViewController, SortViewController)

template <class T> static T* create(UIStack* stack, PrefabKey key) { return stack->Push<T>(key); }

// The stack is the caller's choice, so a message can also lie above a story. The default is looked
// up anew at each call.
MessageDialog* CreateMessage(UIStack* on) { return create<MessageDialog>(on, Prefab::MessageDialog); }
MessageWithTitleDialog* CreateMessageWithTitle() {
    return create<MessageWithTitleDialog>(GlobalCanvas::MainStack(), Prefab::MessageWithTitleDialog);
}
// The same class as with a button: created and caption both pass over a missing _button.
MessageWithTitleDialog* CreateMessageWithTitleNoButton() {
    return create<MessageWithTitleDialog>(GlobalCanvas::MainStack(), Prefab::MessageWithTitleDialogNoButton);
}
ConfirmDialog* CreateConfirm() { return create<ConfirmDialog>(GlobalCanvas::MainStack(), Prefab::ConfirmDialog); }
ConfirmDialog* CreateConfirmLarge() {
    return create<ConfirmDialog>(GlobalCanvas::MainStack(), Prefab::ConfirmDialogLarge);
}
ConfirmWithTitleDialog* CreateConfirmWithTitleDialog() {
    return create<ConfirmWithTitleDialog>(GlobalCanvas::MainStack(), Prefab::ConfirmWithTitleDialog);
}
ConfirmWithTitleDialog* CreateConfirmWithTitleDialogLarge() {
    return create<ConfirmWithTitleDialog>(GlobalCanvas::MainStack(), Prefab::ConfirmWithTitleDialogLarge);
}
ConfirmDialogWithItem* CreateConfirmWithItem() {
    return create<ConfirmDialogWithItem>(GlobalCanvas::MainStack(), Prefab::ConfirmDialogWithItem);
}

void OpenShop(ShopType tab) {
    if (tab == ShopType::Diamond) { // nothing costs real money here
        CreateMessage()->SetMessage(TextManager::Get("ui_shop_no_money"));
        return;
    }
    // The controller is pushed by its key alone, and the cast finds its second base. If that
    // fails, no tab is set.
    if (auto* shop = dynamic_cast<IShopTabs*>(GlobalCanvas::MainStack()->Push(Prefab::ShopViewController)))
        shop->SetInitialTab(tab);
}

void OpenSortView(ISortableDataSource& list, const std::vector<int>& disableCategories) {
    auto* dialog = GlobalCanvas::MainStack()->Push(Prefab::SortViewController);
    auto* view = dynamic_cast<ISortView*>(dialog);
    if (!view) return;
    view->InitSortView(list.SortGroup, list.SortSetting(), disableCategories);
    // The subscription belongs to the dialog and ends with it, while the list is held by
    // reference.
    view->OnApplyChange().subscribe(dialog->mine, [&list](const SortSetting& setting) {
        // Set before the save, so that what is written holds the new choice.
        list.SetSortSetting(setting);
        UserManager::Instance().User.Save();
    });
}

// A shortage is told on the spot, so callers just stop on false. Types other than coins and the
// two kinds of pearl get false without a message.
bool DialogUtil::CheckHasCurrency(CurrencyType type, int amount) {
    if (UserManager::Instance().HasCurrency(type, amount)) return true;
    if (type == CurrencyType::Coin) CreateMessage()->SetMessage(TextManager::Get("ui_msg_coin_shortage"));
    if (type == CurrencyType::Pearl || type == CurrencyType::PaidPearl) // none are sold: say where they come from
        CreateMessage()->SetMessage(TextManager::Get("ui_msg_pearl_shortage"));
    return false;
}

// Turns the item into a currency and its ItemCount into the amount. An item of another type is
// refused silently.
bool DialogUtil::CheckHasCurrency(const ItemViewData& requiredItem) {
    switch (requiredItem.ItemType()) {
    case ItemType::Coin: return CheckHasCurrency(CurrencyType::Coin, requiredItem.ItemCount);
    case ItemType::Gem:
        return CheckHasCurrency(requiredItem.IsPaidPearl() ? CurrencyType::PaidPearl : CurrencyType::Pearl,
                                requiredItem.ItemCount);
    default: return false;
    }
}

void DialogUtil::AskToUnlock(const DataSlot& slot, const char* question, std::function<void()> pay, bool staysEmpty) {
    // CanUnlock is asked first, so a place whose turn hasn't come brings up no message about
    // missing coins or pearls.
    if (!slot.CanUnlock || !CheckHasCurrency(slot.RequiredItem)) return;
    auto message = Word::UnlockText(question, slot.RequiredItem);
    if (staysEmpty) message += "\n" + TextManager::Get("ui_unlock_nobody");
    auto* dialog = CreateConfirm();
    dialog->SetMessage(message, TextManager::Get("ui_unlock_ok"));
    // This function returns long before the player answers, so pay is moved into the dialog's
    // callback. Nothing is deducted here: that is left to pay, which runs on Ok and not on Cancel.
    dialog->OnDialogClosed = [pay = std::move(pay)](UIDialogResult result) {
        if (result == UIDialogResult::Ok) pay();
    };
}

// Goes on once the message has been answered and hidden, so a caller that awaits it can open the
// next screen.
Task<> DialogUtil::ShowExploreCancelledDialogAsync() {
    auto* message = GlobalCanvas::MainStack()->Push<AsyncMessageDialog>(Prefab::AsyncMessageDialog);
    message->SetMessage(TextManager::Get("ui_event_challenge_cancel_exploration"));
    co_await message->WaitAsync();
}

// Ties each key to a layout and a class. The async dialogs share MessageDialog.qml and
// ConfirmDialog.qml with the plain ones, so a part renamed there has to be renamed in the view
// class that both use.
PREFAB(MessageDialog, "ui/templates/MessageDialog.qml", MessageDialog)
PREFAB(MessageWithTitleDialog, "ui/templates/MessageWithTitleDialog.qml", MessageWithTitleDialog)
PREFAB(MessageWithTitleDialogNoButton, "ui/templates/MessageWithTitleDialogNoButton.qml", MessageWithTitleDialog)
PREFAB(ConfirmDialog, "ui/templates/ConfirmDialog.qml", ConfirmDialog)
PREFAB(ConfirmDialogLarge, "ui/templates/ConfirmDialogLarge.qml", ConfirmDialog)
PREFAB(ConfirmWithTitleDialog, "ui/templates/ConfirmWithTitleDialog.qml", ConfirmWithTitleDialog)
PREFAB(ConfirmWithTitleDialogLarge, "ui/templates/ConfirmWithTitleDialogLarge.qml", ConfirmWithTitleDialog)
PREFAB(ConfirmDialogWithItem, "ui/templates/ConfirmDialogWithItem.qml", ConfirmDialogWithItem)
PREFAB(AsyncMessageDialog, "ui/templates/MessageDialog.qml", AsyncMessageDialog)
PREFAB(AsyncConfirmDialog, "ui/templates/ConfirmDialog.qml", AsyncConfirmDialog)
#include "moc_dialogs.cpp"
