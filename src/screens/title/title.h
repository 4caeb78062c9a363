/*
 * Ties the title view to its model: taps reach the model as RequestLogin, and the model answers
 * with a stream of TitleViewData that the controller passes to the view.
 */
#pragma once
#include "player/login.h"
#include "title_view.h"
#include "ui/shell/controllers.h"

// Filled by position in RefreshView. Both members are strings, so swapping them would still
// compile and show the id as the version.
struct TitleViewData {
    std::string UserOpenId, Version;
};

class TitleModel : public BaseModel {
public:
    void Init() override { RefreshView(); }
    void RefreshView();
    void RequestLogin();
    Stream<TitleViewData> OnUpdateTitle() const { return _onUpdateTitle; }
    static std::string GetTitleCallStaffAsset(); // somebody who greets, or nobody

private:
    Task<> login();
    Task<> route(LoginStatus status);
    Task<bool> agreeToTerms();
    Task<> checkMaintenance();
    Subject<TitleViewData> _onUpdateTitle;
    bool _isLoading = false;
};

class TitleSceneController : public SceneController<TitleModel, TitleView> {
protected:
    void OnAwake(TransitionParameter& parameter) override { parameter.IsSceneLoading = false; }
    Task<> Load() override { co_return; } // nothing is downloaded yet
    void SubscribeEvent() override;
    void OnStart() override;
    void OnPlayBGM() override;

private:
    Task<> titleCall();
};
