/*
 * Declares the home's controller, which is driven by the scene's lifecycle hooks and is at the
 * same time the HomeHost that openers receive. Through that narrower interface they reach the
 * model and the view and can clear the screen and restore it.
 */
#pragma once
#include "home_serif.h"
#include "open.h"

// The hub: the player is here after the title and after every day.
class HomeSceneController : public SceneController<HomeModel, HomeView>, public HomeHost {
public:
    HomeModel& GetModel() override { return *Model; }
    HomeView& GetView() override { return *View; }
    void MakeRoom() override;
    void Return() override;
    bool CheckOpenReview() override;

protected:
    void OnAwake(TransitionParameter& parameter) override;
    void SubscribeEvent() override;
    void OnStart() override;
    void OnPlayBGM() override;

private:
    Task<> LoadAsync();
    Task<> tellOfTheNight();
    void askToResume();
    Task<> showNews();
    Task<> tick();
    Task<> AutoShowSerif(CancelToken cancel);
    void SetupHeader(CurrencyHeader* header);
    void SetRoadmap(int roadmapId);
    void ClickMenu(HomeButtonType type);
    void OnBackKey();
    void OnStackPopped(int stackCount);
    void UpdateStaffSerif();
    Task<> say(int serif, CancelToken cancel);
    void silence();
    bool CanAutoShowSerif() const;
    void CancelAutoPlaySerif();
    void ClickPlaySerif();

    HomeSerifController _homeSerifController;
    // Two separate sources: a waiting automatic line can be withdrawn without cutting off the line
    // being read.
    CancelSource _autoPlaySerif, _saying;
    bool _autoPlayed = false; // one line for each quiet time
};
