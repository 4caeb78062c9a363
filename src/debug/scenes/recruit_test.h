/*
 * Declares debug scenes as pairs: a view class names the items that its QML has to provide, and a
 * scene class holds the behaviour. Two of the classes are also delegates of a list. They own the
 * vector that the list reads by index, so the count and the cells come from the same data.
 */
#pragma once
#include "screens/goals/event_banner.h"
#include "screens/recruit/gacha_view.h"
#include "screens/recruit/shop.h"
#include "small_scenes.h"

// The shows of a draw and the rows of the shop, with made-up data and without the server.

class GachaTestView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PARTS(UIButton, _reveals) // one for each strength of the show
    PART(UIButton, _join)
    PART(UIButton, _gachaTest) // show, then those who join
    PART(UIButton, _gachaViewTest1)
    PART(UIButton, _playSampleScenario)
    PART(UIButton, _changeInteractable)
    PARTS(UIButton, _effectButtons)
    PARTS(UIButton, _buttonTests) // two taps at once are one
    PART(ChallengeEventBanner, _challengeEventBanner)
    PART(QQuickItem, _root)
    PART(QQmlComponent, _revealAnimation)
public:
    using BaseView::BaseView;
};

// The private tasks are started from buttons in Start; ShowStaffJoin is also started by
// GachaEffect as its second half.
class GachaTestScene : public TestScene<GachaTestView> {
protected:
    void Start() override;

private:
    Task<> Show(int type);
    Task<> GachaEffect();
    Task<> ShowStaffJoin();
    Task<> ShowGachaTestView();
    void LoadBanner();
};

// Looks at the draw screen; nobody is drawn.
class GachaTestViewController : public ViewController<BaseModel, GachaView>, ICellContainerDelegate {
public:
    void SetGachaEvents(std::vector<GachaEventData> gachaEvents, const AssetBundleLoader<Sprite>& assetLoader);
    int NumberOfData(Scroller*) override { return int(_gachaEventDataList.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

protected:
    void SubscribeEvent() override;
    void OnStart() override;

private:
    void SelectGachaEvent(int index);
    std::vector<GachaEventData> _gachaEventDataList;
    // An index into _gachaEventDataList, which has to stay within it: the pickup button uses it
    // without a test.
    int _selectedIndex = 0;
};

class RevealTimelineView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQmlComponent, _gachaTimelineController)
    PART(QQuickItem, _parent)
    PARTS(UIButton, _play)  // by rarity
    PARTS(UIButton, _ready) // only shows what will move
public:
    using BaseView::BaseView;
};
class DesignWorkSpaceForClientTestScene : public TestScene<RevealTimelineView> {
public:
    // The rarity counts from 1; the buttons pass their position plus one.
    void PlayGachaTimeline(int rarity);
    void GachaTimelineReady(int rarity);

protected:
    void Start() override;

private:
    // Has to run before _instance is used, as both public methods do.
    void CreateTimeline();
    // The pointer turns null by itself when Qt deletes the show, so it doesn't dangle after the
    // show is gone.
    QPointer<GachaAnimation> _instance;
};

class ShopTestView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(ScrollerCellContainer, _scroller)
    PART(QQuickItem, _description)
    PART(QQuickItem, _status)
public:
    using BaseView::BaseView;
};
class ShopTestScene : public TestScene<ShopTestView>, ICellContainerDelegate {
public:
    int NumberOfData(Scroller*) override { return int(_dataList.size()); }
    // The cast isn't checked at run time, so the list's QML must make ShopCell items.
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override {
        static_cast<ShopCell*>(cell)->Set(_dataList[size_t(dataIndex)]);
    }

protected:
    void Start() override;

private:
    void PurchasePackage(int index);
    // Filled once in Start before the list loads. Taps come back as indices into it, so the order
    // must not change afterwards.
    std::vector<ShopCellData> _dataList;
};

class SkeletonTestView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
public:
    using BaseView::BaseView;
};
class SkeletonTestSceneController : public TestScene<SkeletonTestView> { // the album, with everybody in it
protected:
    void Start() override { mine.start(start()); }

private:
    Task<> start();
};
