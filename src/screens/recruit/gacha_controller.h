#pragma once
#include "gacha_model.h"
#include "gacha_view.h"

GachaAnimation::AnimationType animationTypeOf(const List<Definition::GachaResult>& results);

// The draw screen: the events that are left, who might come, and what they cost.
class GachaViewController : public ViewController<GachaModel, GachaView>, ICellContainerDelegate {
public:
    void SetGachaEvents(std::vector<GachaEventData> gachaEvents, int startGachaEventId,
                        const AssetBundleLoader<Sprite>& assetLoader);
    Task<> ShowGachaResult(Response::GachaDraw drawResult); // from the first knock to the cards on the table
    void OnBackKey() override;
    int NumberOfData(Scroller*) override { return int(Model->GachaEvents.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

protected:
    void SubscribeEvent() override;
    void OnStart() override;

private:
    void Hide();
    Task<> reloadList();
    AudioClip _defaultBgm;
    bool _isShowingResult = false;
};

PREFAB_KEYS(GachaViewController)
