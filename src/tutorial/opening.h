/*
 * Declares the opening scene's view, with its QML parts and sounds, and the controller that plays
 * it. The loading flag goes up in OnAwake, OnStart launches play, and play lowers the flag once
 * its pictures are there.
 */
#pragma once
#include "ui/controls/touch.h"
#include "ui/restaurant/staff_standing.h"
#include "ui/shell/controllers.h"

class OpeningView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _background)
    PART(StaffStandingImage, _heroine)
    PART(UIAnimator, _openingAnimator) // clip "Summon"
    PART(QQuickItem, _textContainer)
    PART(QQuickItem, _text)
    PART(TouchBlocker, _touchBlocker)
    SETTING(QString, _tapSe, "title_tap")
    SETTING(QString, _summonSe, "summon")
public:
    using BaseView::BaseView;
    Task<> ShowText(std::string text, bool playSe); // until it was touched
    Task<> PlayAnimation();
};

// A short scene at the closed door. Only the workshop leads to it.
class OpeningSceneController : public SceneController<BaseModel, OpeningView> {
protected:
    void OnAwake(TransitionParameter& parameter) override { parameter.IsSceneLoading = true; }
    void SubscribeEvent() override {}
    // Started in the controller's own scope, so the scene does not go on without it.
    void OnStart() override { mine.start(loadScene(play())); }
    void OnPlayBGM() override { AudioManager::Instance().StopBgm(); }

private:
    Task<> play();
};
