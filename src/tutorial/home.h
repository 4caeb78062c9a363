#pragma once
#include "controller.h"
#include "screens/home/home_view.h"

// The home of the first days: the real view over the tutorial's own holdings.
class TutorialHomeSceneController : public SceneController<TutorialHomeModel, HomeView>, public ITutorialDelegate {
public:
    Task<> OnProcessGuide(const TutorialData& guideData) override;
    Task<> OnProcessTutorial(const TutorialData& data) override;
    void UpdateView() override;

protected:
    void OnAwake(TransitionParameter& parameter) override;
    void SubscribeEvent() override;
    void OnStart() override;

private:
    Task<> ProcessPhase(const TutorialDay& day);
    Task<> run(const TutorialDay& day);
    Task<> PlayOpening();
};
