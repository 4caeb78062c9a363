/*
 * Declares the road screen from its parts up: paths and stands make the route, which with reward
 * cells, bars and buttons makes the view. Data goes down through SetData() calls, with the place
 * number telling stands which milestone they show. QML reads the exposed properties and reacts to
 * the signals, and the controller ties view and model together.
 */
#pragma once
#include "roadmap_model.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"
#include "ui/motion/effects.h"

// The road is a long table in the open: every goal reached lays one more place, and a guest sits down.

class RoadmapPath : public LivingItem { // the table between two places
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool reached MEMBER _reached NOTIFY reachedChanged)
public:
    using LivingItem::LivingItem;
    void SetReceived(bool received);

signals:
    void reachedChanged();

private:
    bool _reached = false;
};

class RoadmapStand : public LivingItem { // one place at the table
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _locationMark)
    PART(QQuickItem, _startLabel)
    PART(QQuickItem, _storyLabel)
    PART(QQuickItem, _house)
    PART(QQuickItem, _dish)
    Q_PROPERTY(int place MEMBER _place NOTIFY changed)
    Q_PROPERTY(bool ready MEMBER _ready NOTIFY changed)           // its reward can be taken
    Q_PROPERTY(double served MEMBER _served NOTIFY servedChanged) // 0: covered, 1: eaten; between them the show
public:
    using LivingItem::LivingItem;
    void SetData(const RoadmapData& data, int place);
    void SetStandStatus(bool isReceived, bool currentLocation);
    Task<> Serve();
    // Only sends a signal; Serve() goes on waiting until `served` is 1.
    void FinishServing() { emit finish(); }

signals:
    void changed();
    void servedChanged();
    void serve();
    void finish();

private:
    int _place = 0;
    bool _ready = false;
    // A number and not a flag, because Serve() waits for the half and the end of it.
    double _served = 0;
};

class RoadmapRoute : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(RoadmapPath, _leftPath)
    PART(RoadmapStand, _leftStand)
    PART(RoadmapPath, _centerPath)
    PART(RoadmapStand, _centerStand)
    PART(RoadmapPath, _rightPath)
    PART(RoadmapStand, _rightStand)
    PART(RoadmapPath, _nextPath)
public:
    using LivingItem::LivingItem;
    // `place` is the index of the centre; the stands beside it get `place - 1` and `place + 1`.
    void SetData(const RoadmapViewData& data, int place);

signals:
    // Sent once for a change however far it goes: from place 2 to 5 is a single 1.
    void slide(int way); // 1: on, -1: back
};

class RoadmapRewardCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(UIItemIcon, _icon)
    PART(QQuickItem, _highlight)
    PART(QQuickItem, _received)
    PART(UIProgressBar, _progressBar)
public:
    using SelectableCell::SelectableCell;
    void SetData(const RoadmapRewardCellData& data);
};

class RoadmapView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _title)
    PART(UIBack, _close)
    PART(UIButton, _prev)
    PART(UIButton, _next)
    PART(RoadmapRoute, _roadmapRoute)
    PART(QQuickItem, _background)
    PART(ScrollerCellContainer, _scrollerCellContainer)
    PART(QQuickItem, _locationText)
    PART(FlickComponent, _flickComponent)
    PART(UIItemIcon, _rewardIcon)
    PART(UIButton, _rewardButton)
    PART(UIButton, _receiveButton)
    PART(QQuickItem, _description)
    PART(QQuickItem, _clearStamp)
    PARTS(UIDetailProgressBar, _progressBars)
    PART(UIButton, _skip) // over everything while a guest is served
public:
    using BaseView::BaseView;
    // Hidden until the model's OnInitRoadmap fires, so no empty road is seen while the data loads.
    void Init() override { SetVisible(false); }
    void SetVisible(bool visible);
    void SetData(const RoadmapViewData& data, int place);
    Task<> Serve();
};

class RoadmapViewController : public ViewController<RoadmapModel, RoadmapView>, ICellContainerDelegate {
public:
    int NumberOfData(Scroller*) override { return int(Model->RoadmapRewards().size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

protected:
    void SubscribeEvent() override;

private:
    void ChangeRoadmap(const RoadmapViewData& data);
    void OpenRoadmapRewardDetail();
    // Compared with the new index to get the slide's direction, and then brought up to it.
    int _shown = 0; // the place
};

PREFAB_KEYS(RoadmapViewController)
