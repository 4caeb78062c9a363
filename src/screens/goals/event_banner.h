#pragma once
#include "engine/bundles.h"
#include "player/views/home_view_data.h"
#include "ui/controls/banner_carousel.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"

class ChallengeEventBannerCell : public SelectableCell {
    Q_OBJECT
    PART(UIBadge, _badge) // a reward waits
    PART(QQuickItem, _bannerImage)
    PART(QQuickItem, _defaultText)
public:
    using SelectableCell::SelectableCell;
    void SetData(const Sprite& sprite, const std::string& name, bool achieved);
};

// The events of the day, at home.
class ChallengeEventBanner : public LivingItem {
    Q_OBJECT
    PART(BannerCarousel, _scroller)
    PART(QQuickItem, _time)
    PART(QQuickItem, _eventClosed)
public:
    using LivingItem::LivingItem;
    Stream<ChallengeEventBannerData> OnClickBanner() const { return _onClickBanner; }
    Call<> SetBannerList(std::vector<ChallengeEventBannerData> data);
    void ReloadScroller() { _scroller->Redraw(); }
    void ResetBannerPosition() { _scroller->Reset(); }

protected:
    void created() override;

private:
    Task<> load();
    Task<> tick();
    void UpdateSec();
    std::vector<ChallengeEventBannerData> _bannerData;
    AssetBundleLoader<Sprite> _spriteLoader;
    Subject<ChallengeEventBannerData> _onClickBanner;
};
