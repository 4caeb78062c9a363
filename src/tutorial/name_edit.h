#pragma once
#include "ui/shell/dialogs.h"

class TutorialNameEditView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _ok)
    PART(QQuickItem, _nameField)
public:
    using BaseView::BaseView;
};

// Asks the player's name. There is no way around it.
class TutorialNameEditDialog : public DialogOf<TutorialNameEditView, AsyncDialogBase> {
public:
    std::string InputtedName;
    void created() override;
    void SetName(const std::string& name);
    void OnBackKey() override {}
};

class TutorialConfirmView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _go)
    PART(UIButton, _skip)
public:
    using BaseView::BaseView;
};

// Before the first day: shows the way to the guided days, or straight into the restaurant.
class TutorialConfirmDialog : public DialogOf<TutorialConfirmView, UIDialog<UIDialogResult>> {
public:
    void created() override;
    void OnBackKey() override {}
};

PREFAB_KEYS(TutorialNameEditDialog, TutorialConfirm)
