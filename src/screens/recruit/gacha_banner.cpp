/*
 * Fills banners with the data of draw events, one by one or as a carousel. SetBannerList filters
 * the events and keeps them in _eventsData, then show gets their number. From there fill and endOf
 * look events up by index, which counts the kept events and not the list that was passed in.
 */
#include "gacha_banner.h"
#include "data/asset_bundles.h"
#include "data/date_util.h"
#include "data/text_manager.h"
#include "ui/controls/icons.h"
#include "ui/text.h"

void GachaBanner::SetBanner(const GachaEventData& event, const AssetBundleLoader<Sprite>& pictures) {
    setSprite(_banner, pictures.GetAsset(event.BannerAsset));
    setText(_name, event.EventName);
    _pickUp->setVisible(event.BannerType == GachaBannerType::PickUp);
    _reprint->setVisible(event.BannerType == GachaBannerType::Reprint);
    _paidOnly->setVisible(event.BannerType == GachaBannerType::PaidOnly);
    _limited->setVisible(event.BannerType == GachaBannerType::Limited);
    _dateContainer->setVisible(event.FinishedAt > 0);
    if (event.FinishedAt > 0)
        _limitedDate->setProperty("value",
                                  qt(DateUtil::FormatDateTime(event.FinishedAt, TextManager::Get("ui_date_format"))));
}

Call<> GachaEventsBanner::SetBannerList(const std::vector<GachaEventData>& data) {
    _eventsData.clear();
    // Has to come before show, which needs the final count: of five events with one used up and
    // another not meant for the home, three stay and the indexes run from 0 to 2.
    std::ranges::copy_if(data, std::back_inserter(_eventsData),
                         [](auto& event) { return event.HasRemainingCount() && event.IsShowInHome; });
    return show(int(_eventsData.size()), AssetBundleName::GachaBanner);
}

void GachaEventsBanner::fill(QQuickItem* banner, int index) {
    static_cast<GachaBanner*>(banner)->SetBanner(_eventsData[size_t(index)], _spriteLoader);
}

// The finish time counts only while the event is open at now; one without an end gives 0 either
// way.
int64_t GachaEventsBanner::endOf(int index, int64_t now) {
    const auto& event = _eventsData[size_t(index)];
    return DateUtil::IsOpen(event.StartedAt, event.FinishedAt, now) ? event.FinishedAt : 0;
}

#include "moc_gacha_banner.cpp"
