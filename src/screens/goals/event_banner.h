/*
 * Declares the banner carousel for events and the cell that draws one of them. The carousel keeps
 * its own list of event data, answers the base class by index and passes a tapped event on as a
 * whole.
 */
#pragma once
#include "player/views/home_view_data.h"
#include "ui/controls/banner_carousel.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"

class ChallengeEventBannerCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(UIBadge, _badge) // a reward waits
    PART(QQuickItem, _bannerImage)
    PART(QQuickItem, _defaultText)
public:
    using SelectableCell::SelectableCell;
    void SetData(const Sprite& sprite, const std::string& name, bool achieved);
};

// The events of the day, at home.
class ChallengeEventBanner : public EventBanners {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _eventClosed)
public:
    using EventBanners::EventBanners;
    Stream<ChallengeEventBannerData> OnClickBanner() const { return _onClickBanner; }
    Call<> SetBannerList(std::vector<ChallengeEventBannerData> data);

protected:
    void fill(QQuickItem* banner, int index) override;
    void tap(int index) override { _onClickBanner.push(_bannerData[size_t(index)]); }
    int64_t endOf(int index, int64_t now) override;

private:
    // Replaced by SetBannerList(); the indices of fill(), tap() and endOf() count into it.
    std::vector<ChallengeEventBannerData> _bannerData;
    Subject<ChallengeEventBannerData> _onClickBanner;
};
