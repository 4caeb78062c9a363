#pragma once
#include "player/pantry/store_reproduction.h"
#include "ui/controls/food_info.h"
#include "ui/shell/dialogs.h"

class StoreExpandShelfView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(FoodOperationNode, _sliderNode)
    PART(UIButton, _close)
    PART(QQuickItem, _before)
    PART(QQuickItem, _after)
public:
    using BaseView::BaseView;
};

// More room on the shelves: its result is the number of levels.
class StoreExpandShelfDialog : public DialogOf<StoreExpandShelfView, UIDialog<int>> {
public:
    void created() override;
    void SetExpandData(int maxCount, int cost, int currentCoin);

private:
    void showRoom(int levels);
};

class StoreReproductionMenu : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _foodIcon)
    PART(QQuickItem, _foodName)
    PART(QQuickItem, _count)
    PART(QQuickItem, _lackCount)
public:
    using LivingItem::LivingItem;
    void SetFood(const std::string& foodAsset, const std::string& foodName, int count, int lackCount);
};

class StoreReproductionView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PARTS(StoreReproductionMenu, _menus)
    PART(UIButton, _ok)
    PART(UIButton, _ok2)
    PART(UIButton, _cancel)
    PART(QQuickItem, _message)
public:
    using BaseView::BaseView;
};

// The shelves of the last sales day again, and what of them is missing.
class StoreReproductionDialog : public DialogOf<StoreReproductionView, AsyncDialogBase> {
public:
    void created() override;
    void SetFoods(const std::vector<StoreReproductionFoodData>& foods, const std::string& message);
    void SetOnlyOk(bool isOnlyOk); // nothing of it can be had
    void OnBackKey() override { SetResult(UIDialogResult::Cancel); }
};

PREFAB_KEYS(StoreExpandShelfDialog, StoreReproductionDialog)
