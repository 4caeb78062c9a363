/*
 * Declares the frame of the world map and its controller. The view holds a large and a small map,
 * of which SetVisibleArea shows one, and loads the background for both. The controller waits for
 * the view's Change calls to finish before it starts a story, and sends its exits through
 * CheckHide.
 */
#pragma once
#include "area_model.h"
#include "area_small.h"

// The frame of the world map: one picture, the points on it, and the panel beside it.
class AreaView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(TouchBlocker, _free) // the map where nothing stands: a tap closes the panel
    PART(QQuickItem, _background)
    PART(QQuickItem, _container)
    PART(UIBack, _back)
    PART(QQuickItem, _titleText)
    PART(UIButton, _next)
    PART(UIButton, _previous)
    PART(UIButton, _closePanel)
    PART(LargeAreaView, _largeArea)
    PART(SmallAreaView, _smallArea)
public:
    using BaseView::BaseView;
    void Init() override;
    // Runs the private coroutine bound to the view's mine. The data is taken by value and moved
    // on, as it must outlast the caller's reference.
    Call<> ChangeLargeArea(LargeAreaViewData data) { return on(mine, changeLarge(std::move(data))); }
    Call<> ChangeSmallArea(SmallAreaViewData data) { return on(mine, changeSmall(std::move(data))); }
    void SetVisibleArea(bool largeArea);
    void ClosePanel();

private:
    Task<> changeLarge(LargeAreaViewData data);
    Task<> changeSmall(SmallAreaViewData data);
    Task<> show(std::string picture, std::string name, bool arrows);
    AssetBundleLoader<Sprite> _backgroundLoader;
};

class AreaViewController : public ViewController<AreaModel, AreaView> {
public:
    void SetArea(int largeAreaId, int smallAreaId);
    // Leaves the screen whatever the depth of the history, unlike the back button, which may step
    // to the map before.
    void OnBackKey() override {
        CheckHide([this] { HideBase(); });
    }

protected:
    void SubscribeEvent() override;
    void OnStart() override { PlayOwnMusic("music_map"); }

private:
    Task<> LoadLargeArea(LargeAreaViewData data);
    Task<> LoadRestaurants(SmallAreaViewData data);
    Task<bool> introduce(InGameTutorialData tutorial);
    void CheckHide(std::function<void()> hide);
    Task<> BuildAreaExplore(std::function<void()> hide);
};

PREFAB_KEYS(AreaViewController)
