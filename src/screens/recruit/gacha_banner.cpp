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

void GachaEventsBanner::created() {
    _scroller->fill = [this](QQuickItem* banner, int index) {
        static_cast<GachaBanner*>(banner)->SetBanner(_eventsData[size_t(index)], _spriteLoader);
    };
    _scroller->OnChange().subscribe(mine, [this] { UpdateSec(); });
    _scroller->OnTap().subscribe(mine, [this](int index) { _onClickBanner.push(_eventsData[size_t(index)]); });
    setVisible(false);
    mine.start(tick());
}

Call<> GachaEventsBanner::SetBannerList(const std::vector<GachaEventData>& data) {
    _eventsData.clear();
    std::ranges::copy_if(data, std::back_inserter(_eventsData),
                         [](auto& event) { return event.HasRemainingCount() && event.IsShowInHome; });
    setVisible(!_eventsData.empty());
    _scroller->SetCount(int(_eventsData.size()));
    return on(mine, load());
}

Task<> GachaEventsBanner::load() {
    co_await _spriteLoader.LoadAllAssetAsync(AssetBundleName::GachaBanner);
    ReloadScroller();
}

Task<> GachaEventsBanner::tick() {
    for (;;) {
        co_await frames(60);
        UpdateSec();
    }
}

void GachaEventsBanner::UpdateSec() {
    const auto index = size_t(_scroller->current());
    if (index >= _eventsData.size()) return;
    const auto& event = _eventsData[index];
    const int64_t now = DateUtil::ServerUnixTime();
    const bool ends = event.FinishedAt > 0 && DateUtil::IsOpen(event.StartedAt, event.FinishedAt, now);
    _timeObject->setVisible(ends);
    if (ends) _time->setProperty("value", qt(DateUtil::RemainingTimeToString(event.FinishedAt - now, true)));
}

QML_TYPE(GachaBanner)
QML_TYPE(GachaEventsBanner)
#include "moc_gacha_banner.cpp"
