/*
 * Declares the screen on which a team is chosen for one place. The view holds the parts and draws
 * what it is given, while the controller listens to them, passes input to the model and feeds the
 * model's updates back into the view.
 */
#pragma once
#include "explore_deck_model.h"
#include "ui/controls/controls.h"
#include "ui/controls/icons.h"
#include "ui/staff/staff_info.h"

class AbilityNeed;
class ExplorablePoint;
class ExploreReward;

// Who goes. A team that has been sent is only looked at, or called back.
class ExploreDeckView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool filled MEMBER _filled NOTIFY changed) // somebody is chosen
    PART(QQuickItem, _background)
    PART(StaffCommonDeck, _commonDeck)
    PART(ExplorablePoint, _explorablePoint)
    PARTS(ExploreReward, _rewards)
    PART(UIButton, _cancelButton)
    PART(UIButton, _buildButton)
    PART(UICheckBox, _check)
    PART(UIBack, _uiBack)
    PART(AbilityNeed, _mind)
    PART(AbilityNeed, _technique)
    PART(AbilityNeed, _power)
    PART(UIWeather, _uiWeather)
    PART(QQuickItem, _preparing)
    PART(QQuickItem, _departed)
    PART(UIButton, _buildLeast)
    PART(UIButton, _buildMaximum)
    PART(UIButton, _resetBuild)
public:
    using BaseView::BaseView;
    void Init() override;
    void SetExplorePoint(const ExploreDeckViewData& view);
    void SetRewards(const ExploreRewardData& rewards);

signals:
    void changed();

private:
    bool _filled = false;
};

class ExploreDeckViewController : public ViewController<ExploreDeckModel, ExploreDeckView> {
public:
    Stream<bool> OnChangeExploreStatus() const { return _onChangeExploreStatus; } // once, as it closes
    // Has to come before the model's Init, which reads the place and copies its team. The cell is
    // shared with the caller, so a team taken by the server shows up in the caller's cell too.
    void SetExploreData(std::shared_ptr<ExploreCellData> place, std::vector<int> staffsInAllDeck) {
        Model->SetExploreData(std::move(place), std::move(staffsInAllDeck));
    }
    void OnBackKey() override { CheckHide(); }

protected:
    void SubscribeEvent() override;

private:
    void SetStaff(const ExploreDeckViewData& view);
    // The result is true when the place has closed and the caller must not go on.
    bool CheckExpiredAndHide();
    void CheckHide();
    void Hide();
    Task<> BuildExploreDeck();
    // Carries the model's IsDeckChanged; the list of places loads again on true.
    Subject<bool> _onChangeExploreStatus;
};

PREFAB_KEYS(ExploreDeckViewController)
