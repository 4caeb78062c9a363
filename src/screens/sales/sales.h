/*
 * Declares the scene of the sales day: the two info cards, the show at opening and closing, the
 * view that holds them with the stage, and the controller that drives the model. The controller
 * moves the day frame by frame and passes each tick's outcome to the stage. The view shows and
 * hides things and offers streams of clicks, but takes no decisions about the day.
 */
#pragma once
#include "stage.h"
#include "ui/controls/food_info.h"
#include "ui/motion/animator.h"
#include "ui/restaurant/staff_standing.h"
#include "ui/shell/canvas.h"
#include "ui/shell/controllers.h"
#include "ui/staff/profile_node.h"

class SalesStaffInfo : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(QQuickItem, _face)
    PART(StaffProfileNode, _profileNode)
public:
    using LivingItem::LivingItem;
    // Also called again while the card is open, to keep health and boosted abilities up to date.
    void SetStaff(const TeamStaff& staff, const AvailableSkillList& activeSkills);
};

class SalesFoodInfo : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(FoodInfo, _foodInfo)
public:
    using LivingItem::LivingItem;
    void SetFood(const FoodCellData& food, const SalesShelf& shelf);
};

// The sign on the door turns. It takes all touches; one of them sends it up at once.
class SalesShow : public TouchArea {
    Q_OBJECT
    QML_ELEMENT
    PART(UIAnimator, _animator) // clips "Show" and, what ends it early, "Leave"
    PART(StaffStandingImage, _staff)
    PARTS(SdCharacter, _guests)
public:
    using TouchArea::TouchArea;
    // Finishes when the animator is back at its default, whether the clip ran out or a touch cut
    // it short.
    Task<> Play();

protected:
    void onClick() override;
};

class SalesView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(SalesGameController, _gameController)
    PART(SalesStaffInfo, _staffInfo)
    PART(SalesFoodInfo, _foodInfo)
    PART(QQmlComponent, _openingShow)
    PART(QQmlComponent, _endingShow)
    PART(QQuickItem, _showNode)
    PART(UIBlocker, _blocker)
public:
    using BaseView::BaseView;
    // Both cards start hidden; they appear when a dish or a member of staff is chosen.
    void created() override { HideInfo(); }
    void SetBlocker(bool on) { _blocker->setVisible(on); }
    void ShowStaffInfo(const TeamStaff& staff, const AvailableSkillList& activeSkills);
    void ShowFoodInfo(const FoodCellData& food, const SalesShelf& shelf);
    void HideInfo() { HideStaffInfo(), HideFoodInfo(); }
    void HideStaffInfo() { _staffInfo->setVisible(false); }
    void HideFoodInfo() { _foodInfo->setVisible(false); }
    // Closing is only reported here. The controller hides the card and decides whether the day
    // resumes.
    Stream<> OnClickCloseStaffInfo() const { return _staffInfo->_close->OnClickAsObservableSingle(); }
    Stream<> OnClickCloseFoodInfo() const { return _foodInfo->_close->OnClickAsObservableSingle(); }
    // The show runs under the view's own mine, while the caller awaits the returned call.
    Call<> ShowOpening(std::string staffAsset) { return on(mine, show(true, std::move(staffAsset))); }
    Call<> ShowEnding(std::string staffAsset) { return on(mine, show(false, std::move(staffAsset))); }

private:
    Task<> show(bool opening, std::string staffAsset);
    Task<> speak(bool opening, std::string staffAsset);
};

// A day at the restaurant, from the opening show to the results.
class SalesSceneController : public SceneController<SalesModel, SalesView> {
public:
    static inline int Haste = 1; // for tests: so many frames of the day in one that is drawn
    void Frame(double seconds);  // one tick, or two

protected:
    void OnAwake(TransitionParameter& parameter) override;
    bool EnableTapEffect() const override { return false; }
    void SubscribeEvent() override;
    // The loading runs as a task of this scene, so OnStart returns at once.
    void OnStart() override { mine.start(loadScene(load())); }
    void OnPlayBGM() override { View->_gameController->PlayBGM(Model->Property.Today.SeasonType); }

private:
    void SetInteractable(bool on);
    void showFoodInfo(int foodId);
    void showStaffInfo(int staffId);
    void updateStaffInfo();
    void hideFoodInfo();
    void resume();
    Task<> useBooster(ItemType type);
    Task<> load();
    Task<> run();
    Task<> ShowResult();
    Owner _controls; // until the day ends
    // True while a pause made by a food card is still to be undone.
    bool _resumeOnCloseInfo = false;
    // Id behind the open staff card, used to look the person up again at each refresh.
    int _shownStaff = 0;
};
