#pragma once
#include "engine/sprite.h"
#include "ui/controls/controls.h"
#include "ui/shell/dialogs.h"

class NewsPopupView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UICheckBox, _skipUntilTomorrow)
    PART(QQuickItem, _image)
    PART(QQuickItem, _title)
    PART(QQuickItem, _text)
    PART(UIButton, _close)
public:
    using BaseView::BaseView;
};

// A picture with news, and words on its quiet side. Its result is Ok when the player does not want to see it again
// today.
class NewsPopup : public DialogOf<NewsPopupView, AsyncDialogBase> {
public:
    void created() override;
    void SetImage(const Sprite& picture);
    void SetText(const std::string& title, const std::string& text);
    void OnBackKey() override;
};

PREFAB_KEYS(NewsPopup)
