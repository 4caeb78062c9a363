/*
 * Opens the draw screen: requests the events, loads their pictures one after another, then pushes
 * the controller and hands both over.
 */
#include "open.h"
#include "data/asset_bundles.h"
#include "gacha_controller.h"
#include "ui/shell/canvas.h"

Task<> openGacha(HomeHost& home, int startGachaEventId) {
    auto events = co_await home.GetModel().RequestGachaGet();
    // Without an answer no screen is pushed and the home model stays as it was.
    if (!events) co_return;
    home.GetModel().UpdateViewDataGachaEvents(*events);
    // Lives until the coroutine ends, so it spans all the loading and the push.
    BlockerScope blocker;
    AssetBundleLoader<Sprite> pictures;
    for (auto& event : *events) {
        if (!event.BackGroundAsset.empty())
            co_await pictures.LoadAllAssetAsync(AssetBundleName::BackgroundName(event.BackGroundAsset));
        for (auto& shown : event.DisplayedStaffs)
            if (!shown.DisplayFaceAsset.empty())
                co_await pictures.LoadAllAssetAsync(AssetBundleName::GachaCreativeName(shown.DisplayFaceAsset));
    }
    co_await pictures.LoadAllAssetAsync(AssetBundleName::GachaBanner);
    auto* screen = GlobalCanvas::MainStack()->Push<GachaViewController>(
        Prefab::GachaViewController,
        {.onPostHide = [&home] { home.GetView()._gachaEventsBanner->ReloadScroller(); }, .fullScreen = true});
    // The events are moved only here, after their last use in the loop above.
    screen->SetGachaEvents(std::move(*events), startGachaEventId, pictures);
}

static Task<> openDraws(HomeHost& home) { return openGacha(home, 0); }
HOME_OPENER(GachaViewController, openDraws)
