#pragma once
#include "api/schema/definition.h"
#include "engine/bundles.h"
#include "ui/controls/icons.h"
#include "ui/shell/dialogs.h"

// What has been earned, one thing at a time.

class ChallengeRewardView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(UIItemIcon, _itemIcon)
    PART(QQuickItem, _text)
public:
    using BaseView::BaseView;
};
class ChallengeRewardDialog : public DialogOf<ChallengeRewardView, AsyncDialogBase> {
public:
    void created() override;
    void SetReward(const ServerRewardData& reward);
    void SetItem(const ItemViewData& item);
    void OnBackKey() override { SetResult(UIDialogResult::Ok); }
};

class ChallengeRewardPlaceView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(QQuickItem, _picture)
    PART(QQuickItem, _text)
    OPTIONAL_PART(QQuickItem, _note)
public:
    using BaseView::BaseView;
};
class ChallengeRewardExploreDialog : public DialogOf<ChallengeRewardPlaceView, AsyncDialogBase> {
public:
    void created() override;
    void SetExplorablePoint(const std::string& pointName, int explorationPointId);
    void OnBackKey() override { SetResult(UIDialogResult::Ok); }
};
class ChallengeRewardBazaarDialog : public DialogOf<ChallengeRewardPlaceView, AsyncDialogBase> {
public:
    void created() override;
    void SetFood(const std::string& bazaarName, const std::string& foodAsset);
    void OnBackKey() override { SetResult(UIDialogResult::Ok); }
};

// Something large opens; its pictures are the content's own.
class UnlockMessageView : public MessageDialogView {
    Q_OBJECT
    QML_ELEMENT
    PARTS(QQuickItem, _pictures)
public:
    using MessageDialogView::MessageDialogView;
};
class UnlockAreaDialog : public AsyncMessageDialog {
public:
    void created() override;

private:
    Task<> loadMap();
    AssetBundleLoader<Sprite> _pictures;
};
class UnlockFranchiseDialog : public AsyncMessageDialog {
public:
    void created() override;
};

// What one reward is, before or after it is earned.
class ItemRewardView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _title)
    PART(UIButton, _close)
    PART(QQuickItem, _itemName)
    PART(QQuickItem, _itemDescription)
    PART(UIItemIcon, _itemIcon)
public:
    using BaseView::BaseView;
};
class ItemRewardDialog : public DialogOf<ItemRewardView, UIStackBase> {
public:
    void created() override;
    void SetData(const std::string& title, const ServerRewardData& reward);
};

namespace ChallengeHelper {
// Shows what the server gave, in its order: the next after the last was closed or its story ended. What a reward
// opens is open from its turn on. Goes on when the screen that asked for it closes.
void ApplyRewardAsync(const List<Definition::ChallengeReward>& rewards);
void ApplyRewardAsync(const List<Definition::RoadmapReward>& rewards);
} // namespace ChallengeHelper

PREFAB_KEYS(ChallengeRewardDialog, ChallengeRewardExploreDialog, ChallengeRewardBazaarDialog,
            ChallengeRewardExploreTeamDialog, ChallengeRewardUnlockAreaDialog, ChallengeRewardUnlockFranchiseDialog,
            ItemRewardDialog)
