/*
 * Declares the list of places to explore, from the small parts of a card up to the controller that
 * feeds the scroller. Data runs downwards through setters, and the parts with properties announce
 * changes to QML by changed(). Taps run upwards as streams of the card's current data index. The
 * controller is also the scroller's delegate, so the list is pulled card by card rather than
 * pushed as a whole.
 */
#pragma once
#include "explore_model.h"
#include "traveller.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"
#include "ui/pages/films.h"

// Where the teams can go: one card a place. A tap opens its team.

class ExploreReward : public LivingItem { // what a place may bring
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _nameText)
    PART(QQuickItem, _foodImage)
    PART(QQuickItem, _grayFoodImage) // of what nobody has seen yet
public:
    using LivingItem::LivingItem;
    void SetItem(const ItemViewData& item) { show(item, true); }
    void SetVeil(const ItemViewData& item) { show(item, false); }
    // Fills a whole row of widgets at once; it is static because it also has to hide those left
    // over.
    static void Show(const QList<ExploreReward*>& widgets, const ExploreRewardData& rewards);

private:
    void show(const ItemViewData& item, bool known);
};

class AbilityNeed : public LivingItem { // what a way asks for, against what the travellers bring
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int need MEMBER _need NOTIFY changed)
    Q_PROPERTY(int have MEMBER _have NOTIFY changed) // -1: nobody goes yet
    Q_PROPERTY(bool raised MEMBER _raised NOTIFY changed)
    PART(UITypeIcon, _badge)
public:
    using LivingItem::LivingItem;
    // The defaults serve a card that states needs without a team: have stays at -1, which differs
    // from a team that brings 0.
    void Set(AbilityType ability, int need, int have = -1, bool raised = false);

signals:
    void changed();

private:
    int _need = 0, _have = -1;
    bool _raised = false;
};

class ExplorablePoint : public LivingItem { // the view of a place; its team walks in it
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool away MEMBER _away NOTIFY changed)
    Q_PROPERTY(bool taken MEMBER _taken NOTIFY changed) // a team is there
    PART(QQuickItem, _locationName)
    PART(QQuickItem, _backgroundImage)
    PART(QQuickItem, _requiredDays)
    PART(QQuickItem, _requiredHp)
    PARTS(Traveller, _team)
public:
    using LivingItem::LivingItem;
    void SetExploreData(const ExploreCellData& place);

signals:
    void changed();

private:
    // Kept apart because they come from different questions: away from whether the team has
    // departed, taken from whether the place can no longer be edited.
    bool _away = false, _taken = false;
};

class ExploreCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(double way MEMBER _way NOTIFY changed) // how much of it lies behind the team
    PART(ExplorablePoint, _explorablePoint)
    PART(QQuickItem, _departed)
    PART(QQuickItem, _preparing)
    PART(QQuickItem, _limitedTime)
    PART(QQuickItem, _parameter)
    PART(AbilityNeed, _requiredMind)
    PART(AbilityNeed, _requiredTechnique)
    PART(AbilityNeed, _requiredPower)
    PART(QQuickItem, _remainingDays)
    PART(RewarededMovieButton, _movie)
    PARTS(ExploreReward, _rewards)
public:
    using SelectableCell::SelectableCell;
    // Reads dataIndex at the click. A card that has been refilled therefore reports the place it
    // shows now, not the one it had when the controller subscribed.
    Stream<int> OnClickMovie() const {
        return _movie->OnClick().select([this](const Unit&) { return dataIndex; });
    }
    void SetData(const ExploreCellData& place);

signals:
    void changed();

private:
    // From 0 to 1 as long as the remaining days lie between none and one more than the required
    // days.
    double _way = 0;
};

class ExploreView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _background)
    PART(ScrollerCellContainer, _scroller)
    PART(UIBack, _uiBack)
    PART(QQuickItem, _teamText)
    PART(UIButtonGroup, _uiButtonGroup)
    PART(UIButton, _orderButton)
    PART(UIButton, _teamInfo)
    PART(QQuickItem, _emptyObject)
public:
    using BaseView::BaseView;
    void Init() override;
    void SetStatus(int departed, int maxTeam);
    void SetTab(const std::string& tab);
    // The property is found by its name at run time, so it must match the one in QML. A misspelt
    // name would still compile.
    void SetOrder(bool isDescending) { _orderButton->setProperty("descending", isDescending); }
};

// Inherits the delegate privately: outsiders can't treat the controller as one, but its own
// SubscribeEvent can hand itself to the scroller.
class ExploreViewController : public ViewController<ExploreModel, ExploreView>, ICellContainerDelegate {
public:
    // Has to agree with what CellUpdated can serve, since both go straight to the model's data
    // source and keep no copy that could fall behind.
    int NumberOfData(Scroller*) override { return Model->DataSource.DataCount(); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override {
        // The cast is unchecked, so the scroller's cells must be ExploreCell. SubscribeEvent
        // relies on the same.
        static_cast<ExploreCell*>(cell)->SetData(*Model->DataSource[dataIndex]);
    }

protected:
    void SubscribeEvent() override;
    void OnStart() override { PlayOwnMusic("music_map"); }

private:
    Task<> SkipExploreByMovie(int dataIndex);
    // Renews the team count, the cards and the sign for an empty list together, after the model
    // has updated its data.
    void ReloadData();
};

PREFAB_KEYS(ExploreViewController)
