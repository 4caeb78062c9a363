#pragma once
#include "canvas.h"
#include "engine/sprite.h"
#include "player/sortable_data_source.h"
#include "player/views/item_view_data.h"
#include <string>

struct DataSlot;

class MessageDialogView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    OPTIONAL_PART(QQuickItem, _title)
    PART(QQuickItem, _message)
    OPTIONAL_PART(UIButton, _button)
public:
    using BaseView::BaseView;
};

class ConfirmDialogView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    OPTIONAL_PART(QQuickItem, _title)
    PART(QQuickItem, _message)
    OPTIONAL_PART(QQuickItem, _item)
    OPTIONAL_PART(QQuickItem, _count)
    PART(UIButton, _ok)
    PART(UIButton, _cancel)
public:
    using BaseView::BaseView;
};

// A dialog knows its parts from the moment it is created, since its opener fills it at once.
template <class TView, class Base> class DialogOf : public Base {
public:
    TView* View = nullptr;
    bool accepts(BaseView* view) override { return dynamic_cast<TView*>(view); }
    void created() override { View = static_cast<TView*>(this->Root); }
};

class MessageDialog : public DialogOf<MessageDialogView, UIDialog<UIDialogResult>> {
public:
    void created() override;
    void SetMessage(const std::string& message, const std::string& buttonText = {});
};

class MessageWithTitleDialog : public MessageDialog {
public:
    void SetMessage(const std::string& title, const std::string& message, const std::string& buttonText = {});
};

class ConfirmDialog : public DialogOf<ConfirmDialogView, UIDialog<UIDialogResult>> {
public:
    bool DisableBackKey = false;
    void created() override;
    void SetMessage(const std::string& message, const std::string& okText = {}, const std::string& cancelText = {});
    void OnBackKey() override;

protected:
    void Hide(UIDialogResult result);
};

class ConfirmWithTitleDialog : public ConfirmDialog {
public:
    void SetMessage(const std::string& message, const std::string& title, const std::string& okText = {},
                    const std::string& cancelText = {});
};

class ConfirmDialogWithItem : public ConfirmDialog {
public:
    void SetMessage(const std::string& message, const Sprite& icon, int count, const std::string& okText = {},
                    const std::string& cancelText = {});
};

// A dialog that a flow waits for. The first result wins.
class AsyncDialogBase : public UIStackBase {
public:
    bool BlockAction = false; // results are refused, not kept for later
    Call<UIDialogResult> Result() const { return _result.wait(); }
    void SetResult(UIDialogResult result);
    Task<UIDialogResult> WaitAsync(); // hides the dialog; it is gone when the caller goes on
    Task<UIDialogResult> WaitAsyncWithoutHide();
    void HideExternal() { HideBase(); }

private:
    Completion<UIDialogResult> _result;
};

class AsyncMessageDialog : public DialogOf<MessageDialogView, AsyncDialogBase> {
public:
    void created() override;
    void SetMessage(const std::string& message, const std::string& buttonText = {});
    void OnBackKey() override { SetResult(UIDialogResult::Ok); }
};

class AsyncConfirmDialog : public DialogOf<ConfirmDialogView, AsyncDialogBase> {
public:
    bool DisableBackKey = false;
    void created() override;
    void SetMessage(const std::string& body, const std::string& ok, const std::string& cancel);
    void OnBackKey() override;
};

// The standard dialogs. Each returns what its caller fills.
MessageDialog* CreateMessage(UIStack* on = GlobalCanvas::MainStack());
MessageWithTitleDialog* CreateMessageWithTitle();
MessageWithTitleDialog* CreateMessageWithTitleNoButton();
ConfirmDialog* CreateConfirm();
ConfirmDialog* CreateConfirmLarge();
ConfirmWithTitleDialog* CreateConfirmWithTitleDialog();
ConfirmWithTitleDialog* CreateConfirmWithTitleDialogLarge();
ConfirmDialogWithItem* CreateConfirmWithItem();

// What the shop's controller is, too, so that others can open it on one of its tabs.
struct IShopTabs {
    virtual ~IShopTabs() = default;
    virtual void SetInitialTab(ShopType tab) = 0;
};
void OpenShop(ShopType tab);

// What the sort dialog's controller is, too.
struct ISortView {
    virtual ~ISortView() = default;
    virtual void InitSortView(int sortGroup, const SortSetting& setting,
                              const std::vector<int>& disableCategories) = 0;
    virtual Stream<SortSetting> OnApplyChange() const = 0;
};
// Lets the player sort and filter a list, which has to outlive the dialog. What is applied is kept for the next time.
void OpenSortView(ISortableDataSource& list, const std::vector<int>& disableCategories = {0});

namespace DialogUtil {
// Whether the player can pay. If not, they are told, and for pearls where some come from.
bool CheckHasCurrency(CurrencyType type, int amount);
bool CheckHasCurrency(const ItemViewData& requiredItem); // coins or pearls; nobody pays with anything else
// A place that is still closed: asks before it is paid for, and warns when it would stay empty. Nothing happens when
// its turn has not come.
void AskToUnlock(const DataSlot& slot, const char* question, std::function<void()> pay, bool staysEmpty = false);
Task<> ShowExploreCancelledDialogAsync();
} // namespace DialogUtil

PREFAB_KEYS(MessageDialog, MessageWithTitleDialog, MessageWithTitleDialogNoButton, ConfirmDialog, ConfirmDialogLarge,
            ConfirmWithTitleDialog, ConfirmWithTitleDialogLarge, ConfirmDialogWithItem, AsyncMessageDialog,
            AsyncConfirmDialog)
