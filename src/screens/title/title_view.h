/*
 * Declares the title screen's view, which shows version and id and passes its two kinds of click
 * on as streams, leaving the reaction to whoever subscribes.
 */
#pragma once
#include "ui/controls/touch.h"

class TitleView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(TouchBlocker, _touchBlocker) // a tap anywhere starts the login
    PART(UIButton, _titleMenu)
    PART(QQuickItem, _version)
    PART(QQuickItem, _userOpenID)
public:
    using BaseView::BaseView;
    void SetUserInfo(const std::string& version, const std::string& openId);
    Stream<> OnClick() { return _touchBlocker->OnClick(); }
    Stream<> OnClickTitleMenu() const { return _titleMenu->OnClickAsObservableSingle(); }
};
