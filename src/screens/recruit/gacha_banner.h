#pragma once
#include "engine/bundles.h"
#include "player/views/home_view_data.h"
#include "ui/controls/banner_carousel.h"
#include "ui/controls/list.h"

class GachaBanner : public SelectableCell {
    Q_OBJECT
    PART(QQuickItem, _banner)
    PART(QQuickItem, _name)
    PART(QQuickItem, _reprint)
    PART(QQuickItem, _pickUp)
    PART(QQuickItem, _paidOnly)
    PART(QQuickItem, _limited)
    PART(QQuickItem, _dateContainer)
    PART(QQuickItem, _limitedDate)
public:
    using SelectableCell::SelectableCell;
    void SetBanner(const GachaEventData& event, const AssetBundleLoader<Sprite>& pictures);
};

// The draws that the home tells of. They stay as they were when it loaded, also when one has run out meanwhile.
class GachaEventsBanner : public LivingItem {
    Q_OBJECT
    PART(BannerCarousel, _scroller)
    PART(QQuickItem, _timeObject)
    PART(QQuickItem, _time)
public:
    using LivingItem::LivingItem;
    Stream<GachaEventData> OnClickBanner() const { return _onClickBanner; }
    Call<> SetBannerList(const std::vector<GachaEventData>& data);
    void ReloadScroller() { _scroller->Redraw(); }
    void ResetBannerPosition() { _scroller->Reset(); }

protected:
    void created() override;

private:
    Task<> load();
    Task<> tick();
    void UpdateSec();
    std::vector<GachaEventData> _eventsData;
    AssetBundleLoader<Sprite> _spriteLoader;
    Subject<GachaEventData> _onClickBanner;
};
