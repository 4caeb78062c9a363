#include "event_banner.h"
#include "data/asset_bundles.h"
#include "data/date_util.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/text.h"

void ChallengeEventBannerCell::SetData(const Sprite& sprite, const std::string& name, bool achieved) {
    _badge->UpdateState(achieved);
    _bannerImage->setVisible(!sprite.empty());
    setSprite(_bannerImage, sprite);
    setText(_defaultText, name);
}

void ChallengeEventBanner::created() {
    _scroller->fill = [this](QQuickItem* banner, int index) {
        auto& event = _bannerData[size_t(index)].ChallengeEventData;
        auto& badge = UserManager::Instance().Badge;
        static_cast<ChallengeEventBannerCell*>(banner)->SetData(
            event.HasBanner() ? _spriteLoader.GetAsset(event.BannerName()) : Sprite(),
            Word::EventTitle(event.EventId()), badge.GetAchievedChallengeEventProperty(event.EventId()));
    };
    _scroller->OnChange().subscribe(mine, [this] { UpdateSec(); });
    _scroller->OnTap().subscribe(mine, [this](int index) { _onClickBanner.push(_bannerData[size_t(index)]); });
    setVisible(false);
    mine.start(tick());
}

Call<> ChallengeEventBanner::SetBannerList(std::vector<ChallengeEventBannerData> data) {
    _bannerData = std::move(data);
    setVisible(!_bannerData.empty());
    _scroller->SetCount(int(_bannerData.size()));
    UpdateSec();
    return on(mine, load());
}

Task<> ChallengeEventBanner::load() {
    co_await _spriteLoader.LoadAllAssetAsync(AssetBundleName::ChallengeEventBanner);
    ReloadScroller();
}

Task<> ChallengeEventBanner::tick() {
    for (;;) {
        co_await frames(60);
        UpdateSec();
    }
}

void ChallengeEventBanner::UpdateSec() {
    const auto index = size_t(_scroller->current());
    if (index >= _bannerData.size()) return;
    const auto& event = _bannerData[index].ChallengeEventData;
    const int64_t now = DateUtil::ServerUnixTime();
    const bool open = event.IsOpen(now);
    _eventClosed->setVisible(!open);
    _time->setVisible(open && event.FinishedAt() > 0);
    if (open) _time->setProperty("value", qt(DateUtil::RemainingTimeToString(event.FinishedAt() - now, true)));
}

QML_TYPE(ChallengeEventBannerCell)
QML_TYPE(ChallengeEventBanner)
#include "moc_event_banner.cpp"
