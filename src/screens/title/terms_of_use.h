#pragma once
#include "ui/shell/dialogs.h"

class TermsOfUseView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _agree)
    PART(UIButton, _disAgree)
    PART(UIButton, _termsOfUse)
public:
    using BaseView::BaseView;
};

// The terms can be accepted only after they were opened.
class TermsOfUseDialog : public DialogOf<TermsOfUseView, AsyncDialogBase> {
public:
    void OnBackKey() override {}

protected:
    void started() override;
};

PREFAB_KEYS(TermsOfUseDialog)
