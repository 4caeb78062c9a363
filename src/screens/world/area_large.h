#pragma once
#include "explore.h"
#include "player/views/world_view_data.h"
#include "ui/pages/help.h"

// The large map: countries in the mist, towns, and who is on the way.

class LargeAreaPoint : public UIButton {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int areaId MEMBER AreaId NOTIFY changed)
    Q_PROPERTY(bool isLocked MEMBER _isLocked NOTIFY changed)
    Q_PROPERTY(bool chosen MEMBER _chosen NOTIFY changed)
    Q_PROPERTY(bool ready MEMBER _ready NOTIFY changed)     // the fare is there: off we could go
    Q_PROPERTY(bool travels MEMBER _travels NOTIFY changed) // somebody is on the way
    Q_PROPERTY(QPointF place MEMBER _place NOTIFY changed)  // of its foot on the map
    Q_PROPERTY(QPointF start MEMBER _start NOTIFY changed)  // of the road: the nearest town, from our foot
    Q_PROPERTY(double way MEMBER _way NOTIFY changed)       // how much of it lies behind the explorer
    PART(QQuickItem, _name)
    PART(QQuickItem, _days)
    PART(Traveller, _explorer)
public:
    using UIButton::UIButton;
    int AreaId = 0;
    void SetData(const SmallAreaProgressViewData& area, QPointF start);
    void SetIsSelected(bool selected); // nothing shows it on a town

signals:
    void changed();

private:
    bool _isLocked = true, _chosen = false, _ready = false, _travels = false;
    QPointF _place, _start;
    double _way = 0;
};

class LargeAreaInfo : public LivingItem { // what the journey asks for and brings, and who goes
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool poor MEMBER _poor NOTIFY changed) // of tickets
    Q_PROPERTY(bool free MEMBER _free NOTIFY changed) // nobody is on the way
    PART(QQuickItem, _areaName)
    PART(QQuickItem, _requiredDays)
    PART(QQuickItem, _requiredItems)
    PART(QQuickItem, _requiredItemImage)
    PART(QQuickItem, _requiredAbility)
    PART(UITypeIcon, _requiredAbilityType)
    PART(QQuickItem, _rewardItemImage)
    PART(QQuickItem, _rewardItemName)
    PART(QQuickItem, _rewardItemCount)
    PART(Traveller, _staffIcon) // who goes
    PART(QQuickItem, _staffName)
    PART(QQuickItem, _remainingDays)
    PART(AbilityNeed, _mind)
    PART(AbilityNeed, _technique)
    PART(AbilityNeed, _power)
    PART(UIButton, _buildExplore)
    PART(UIButton, _cancel)
    PART(UIButton, _staffSelect)
    PART(UIButton, _staffCancel)
public:
    using LivingItem::LivingItem;
    void SetArea(const SmallAreaProgressViewData& area);
    void SetExplorerStatus(AreaExploreStatus status, int remainingDays, const StaffCellData& staff);
    Stream<int> OnClickBuildExplore() const { return told(_buildExplore); }
    Stream<int> OnClickCancel() const { return told(_cancel); }
    Stream<int> OnClickStaffSelect() const { return told(_staffSelect); }
    Stream<int> OnClickStaffCancel() const { return told(_staffCancel); }

signals:
    void changed();

private:
    Stream<int> told(UIButton* button) const {
        return button->OnClickAsObservableSingle().select([this](const Unit&) { return _areaId; });
    }
    int _areaId = 0, _requiredValue = 0;
    AbilityType _requiredType = AbilityType::Mind;
    bool _poor = false, _free = true;
};

class LargeAreaView : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(LargeAreaInfo, _largeAreaInfo)
    PART(QQmlComponent, _pointPrefab)
    PART(QQuickItem, _ticketCount)
    PART(QQuickItem, _ticketImage)
    PART(UIHelpButton, _helpButton)
public:
    using LivingItem::LivingItem;
    Stream<int> OnClickArea() const { return _onClickArea; }
    void LoadArea(const std::vector<SmallAreaProgressViewData>& areas, QQuickItem* container);
    void UpdateView(const std::vector<SmallAreaProgressViewData>& areas);
    void SetSelected(int smallAreaId);
    void SetTicketCount(int count);
    void ShowHelp() { _helpButton->ShowHelp(); }
    void Clear() { _points.clear(); } // they go with the map

private:
    Subject<int> _onClickArea;
    std::vector<LargeAreaPoint*> _points;
};

QPointF onMap(MapPosition position); // fractions of its width and height, from its upper left corner
