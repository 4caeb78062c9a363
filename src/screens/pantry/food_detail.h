#pragma once
#include "player/views/store_view_data.h"
#include "ui/controls/food_info.h"
#include "ui/motion/animator.h"
#include "ui/shell/controllers.h"

// One dish, and how many more to buy.

class FoodOperationDigitNode : public LivingItem { // a count up to 999, digit by digit
    Q_OBJECT
    QML_ELEMENT
    PART(UIDigit, _ones)
    PART(UIDigit, _tens)
    PART(UIDigit, _hundreds)
    PART(QQuickItem, _countText)
    PART(QQuickItem, _maxText)
    PART(QQuickItem, _totalCost)
    PART(UIButton, _actionButton)
    SETTING(bool, allowOverflow, false) // a count above the most becomes the most, else it is refused
public:
    using LivingItem::LivingItem;
    void SetData(int count, int maxCount, int cost);
    void UpdateValue(int count);
    void SetInteractable(bool interactable);
    int Value() const { return _ones->Value + 10 * _tens->Value + 100 * _hundreds->Value; }
    Stream<int> OnValueChanged() const { return _onValueChanged; }
    Stream<int> OnClickAction() const {
        return _actionButton->OnClickAsObservableSingle().select([this](const Unit&) { return Value(); });
    }
    QQuickItem* GetTutorialGuideArea(int number) const { // the digit to change for it
        return number > 99 ? _hundreds : number > 9 ? _tens : _ones;
    }

protected:
    void created() override;

private:
    int _max = 0, _cost = 0, _accepted = 0;
    Subject<int> _onValueChanged;
};

class FoodDetailModel : public BaseModel {
public:
    int FoodId = 0;
    bool ShowAttributeEffect = false; // what works today stands out
    bool FromShelf = false;           // bought pieces go onto the shelf
    int ShelfCapacity = 0;            // that was free when the dialog opened
    Stream<FoodDetailViewData> OnInit() const { return _onInit; }
    Stream<FoodCellData> OnUpdateData() const { return _onUpdateData; }
    Stream<FoodDetailViewData> OnUpdatePurchaseCount() const { return _onUpdatePurchaseCount; }
    Stream<> OnPurchase() const { return _onPurchase; }

    void Init() override;
    void ResetViewData();
    void SetFavorite(bool isFavorite);
    void PurchaseCountChanged(int count);
    void PurchaseFood();

private:
    Task<> RequestPurchaseFood();
    int _purchasedCount = 0; // since the dialog opened
    FoodCellData _foodCellData;
    FoodDetailViewData _viewData;
    Subject<FoodDetailViewData> _onInit, _onUpdatePurchaseCount;
    Subject<FoodCellData> _onUpdateData;
    Subject<> _onPurchase;
};

class FoodDetailView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(FoodInfo, _foodInfo)
    PART(FoodOperationDigitNode, _digitNode)
    PART(QQuickItem, _operation)
    PART(QQuickItem, _lockContainer)
    PART(UIButton, _favoriteOn)
    PART(UIButton, _favoriteOff)
    PART(QQuickItem, _lockRecipe)
    PART(QQuickItem, _noLockRecipe)
    PART(QQuickItem, _stockLabel)
    PART(QQuickItem, _stockCount)
    PART(UIAnimator, _buyEffect)
    PART(UIButton, _close)
public:
    using BaseView::BaseView;
    Stream<bool> OnClickFavorite() const { return _onClickFavorite; }
    using BaseView::Init;
    void Init(const FoodDetailViewData& data);
    void SetFood(const FoodCellData& food, bool showAttributeEffect);
    void UpdateFoodStockCount(int count, bool isShelf);
    void PlayBuyEffect();

protected:
    void created() override;

private:
    Subject<bool> _onClickFavorite;
};

// Its result is the food it was opened with.
class FoodDetailViewController : public ViewController<FoodDetailModel, FoodDetailView, UIDialog<int>> {
public:
    void SetFoodId(int foodId, bool showAttributeEffect);
    void SetFoodId(int foodId, int shelfCapacity); // for its place on the shelves

protected:
    void SubscribeEvent() override;
};

PREFAB_KEYS(FoodDetailViewController)
