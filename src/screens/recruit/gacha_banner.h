/*
 * Declares one banner that shows a draw event, and a carousel of such banners that tells which one
 * was tapped. SetBannerList stores the events that pass its filter, fill hands them to the
 * banners, and tap pushes the matching event into the stream of OnClickBanner. All of them share
 * _eventsData, so an index holds only for the list that was set last.
 */
#pragma once
#include "player/views/home_view_data.h"
#include "ui/controls/banner_carousel.h"
#include "ui/controls/list.h"

class GachaBanner : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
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
class GachaEventsBanner : public EventBanners {
    Q_OBJECT
    QML_ELEMENT
public:
    using EventBanners::EventBanners;
    Stream<GachaEventData> OnClickBanner() const { return _onClickBanner; }
    Call<> SetBannerList(const std::vector<GachaEventData>& data);

protected:
    // The item is cast without a check, so the carousel has to be built from GachaBanner items.
    void fill(QQuickItem* banner, int index) override;
    void tap(int index) override { _onClickBanner.push(_eventsData[size_t(index)]); }
    int64_t endOf(int index, int64_t now) override;

private:
    // Copies, so the caller's list need not outlive the call.
    std::vector<GachaEventData> _eventsData;
    Subject<GachaEventData> _onClickBanner;
};
