#pragma once
#include "controls.h"
#include "dialogs.h"
#include "engine/sprite.h"

class NewsPopupView : public BaseView {
    Q_OBJECT
    PART(UICheckBox, _skipUntilTomorrow)
    PART(QQuickItem, _image)
    PART(UIButton, _close)
public:
    using BaseView::BaseView;
};

// One picture with news. Its result is Ok when the player does not want to see it again today.
class NewsPopup : public DialogOf<NewsPopupView, AsyncDialogBase> {
public:
    void created() override;
    void SetImage(const Sprite& picture);
    void OnBackKey() override;
};
