/*
 * Fills the event banners at home. The list is stored and its length given to the base carousel,
 * whose calls for a banner or an end time come back here with an index into that list.
 */
#include "event_banner.h"
#include "data/asset_bundles.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/text.h"

void ChallengeEventBannerCell::SetData(const Sprite& sprite, const std::string& name, bool achieved) {
    _badge->UpdateState(achieved);
    _bannerImage->setVisible(!sprite.empty());
    setSprite(_bannerImage, sprite);
    setText(_defaultText, name);
}

Call<> ChallengeEventBanner::SetBannerList(std::vector<ChallengeEventBannerData> data) {
    _bannerData = std::move(data);
    // The size has to be read from the member, since the argument was moved away the line before.
    return show(int(_bannerData.size()), AssetBundleName::ChallengeEventBanner);
}

void ChallengeEventBanner::fill(QQuickItem* banner, int index) {
    const auto& event = _bannerData[size_t(index)].ChallengeEventData;
    auto& badge = UserManager::Instance().Badge;
    static_cast<ChallengeEventBannerCell*>(banner)->SetData(
        event.HasBanner() ? _spriteLoader.GetAsset(event.BannerName()) : Sprite(), Word::EventTitle(event.EventId()),
        badge.GetAchievedChallengeEventProperty(event.EventId()));
}

// Also turns the closed mark on or off. An open event gives its finishing time, a closed one 0.
int64_t ChallengeEventBanner::endOf(int index, int64_t now) {
    const auto& event = _bannerData[size_t(index)].ChallengeEventData;
    const bool open = event.IsOpen(now);
    _eventClosed->setVisible(!open);
    return open ? event.FinishedAt() : 0;
}

#include "moc_event_banner.cpp"
