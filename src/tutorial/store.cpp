/*
 * Drives the guided pantry: the store with its stock and shelf lists, and the dialog that buys one
 * dish. Guide steps light a control and wait for the player, selection steps write to
 * _storeViewData, and UpdateView hands that state and the model to the view. The taps themselves
 * neither buy nor move food here; the script's data steps do. The dialog keeps the chosen count in
 * _viewData between the digit step and the action step.
 */
#include "screens/pantry/store.h"
#include "controller.h"
#include "data/data_manager.h"
#include "data/tables/restaurant.h"
#include "data/text_manager.h"
#include "player/data_helper.h"
#include "player/holdings/item_views.h"
#include "screens/pantry/food_detail.h"

// The pantry of the first days.
class TutorialStoreViewController : public TutorialController<StoreView>, ICellContainerDelegate {
public:
    void UpdateView() override {
        _storeViewData.ShelfTotalCount = Model->ShelfTotalCount();
        View->SetSortLabel(SortType::Count);
        View->_sortViewButtonWithToggle->SetSortText({.SortType = SortType::Count});
        int64_t takings = 0;
        // Widened before the multiplication, so a large count times price does not overflow int.
        // 10 at 6 and 10 at 8 give 140.
        for (auto& shelf : Model->Shelves) takings += int64_t(shelf.Count) * shelf.Price;
        View->UpdateView(_storeViewData, takings);
        View->UpdateScroller(false);
    }
    Task<> OnProcessGuide(const TutorialData& guideData) override {
        using namespace TutorialHelper;
        using enum TutorialUIGuideType;
        auto* cell = GetCell<StoreInventoryCell>(View->_stockScroller, guideData.Index);
        // Decided anew at each guide step, so a button opened for a purchase is closed again by
        // the next other step on that row.
        if (cell) // else a touch on it would not choose its row
            cell->_purchaseButton->setAcceptedMouseButtons(
                guideData.UiGuideType == StoreInventoryCellPurchaseTap ? Qt::LeftButton : Qt::NoButton);
        switch (guideData.UiGuideType) {
        case Back: return ShowTapGuide(View->_back);
        case StoreInventoryCellLongTouch: return ShowLongTouchGuide(cell);
        case StoreInventoryCellTap: return ShowTapCellGuide(cell);
        case StoreInventoryCellPurchaseMark: return ShowInfoGuide(cell ? cell->_purchaseButton : nullptr);
        case StoreInventoryCellPurchaseTap: return ShowTapGuide(cell ? cell->_purchaseButton : nullptr);
        // Also used where the script places only 5: the amount comes from the data step after the
        // tap.
        case StoreToShelf10: return ShowTapGuide(View->_operationToShelf->GetButton(10));
        // Named with its class to reach the base version; the override below would only wait a
        // frame for a guide step.
        default: return TutorialScreen::OnProcessTutorial(guideData);
        }
    }
    Task<> OnProcessTutorial(const TutorialData& data) override {
        if (data.TutorialType == TutorialType::StoreSelectInventory) {
            _storeViewData.IsSelectingShelf = false;
            _storeViewData.IsExistSelectingStock = true;
            _storeViewData.SelectingIndex = data.Index;
        }
        co_await nextFrame();
    }

protected:
    void Init() override {
        View->_stockScroller->Delegate = this;
        View->_shelfScroller->Delegate = this;
        View->_stockScroller->SetScrollable(false);
        View->_shelfScroller->_scroller->_view->setProperty("interactive", false);
        View->_statusHeader->SetStatus(Model->WeatherData.WeatherType, Model->WeatherData.Trend,
                                       Model->WeatherData.GameDay);
        Model->Coin.subscribe(View->mine, [view = View](int coin) { view->SetCoin(coin); });
        _unlockDataSlot = SlotsFrom(UnlockedConditionType::Shelf, 1).front();
        _unlockDataSlot.CanUnlock = true;
        // No row has index -1, so none is marked until the script selects one.
        _storeViewData.SelectingIndex = -1;
        if (const auto* level = DataManager::GetShelfLevelsMaster(1))
            _storeViewData.ShelfCapacity = level->max_capacity;
    }

private:
    // The shelf list has one cell more, for the place still to be unlocked: with 4 shelves it is
    // index 4.
    int NumberOfData(Scroller* scroller) override {
        return int(scroller == View->_stockScroller->_scroller ? Model->FoodStocks.size()
                                                               : Model->Shelves.size() + 1);
    }
    void CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) override {
        const auto at = size_t(dataIndex);
        // One index serves both lists, and IsSelectingShelf decides which of them marks it: index
        // 1 with the flag off marks stock row 1, not shelf 1.
        const bool selected = dataIndex == _storeViewData.SelectingIndex;
        if (scroller == View->_stockScroller->_scroller) {
            auto* food = static_cast<StoreInventoryCell*>(cell);
            food->SetData(Model->FoodStocks[at]);
            food->SetSelect(selected && !_storeViewData.IsSelectingShelf);
            return;
        }
        auto* shelf = static_cast<StoreShelfCell*>(cell);
        // Must come before Shelves[at] is read, which has no element for the extra cell.
        if (at == Model->Shelves.size()) return shelf->SetUnlock(_unlockDataSlot);
        shelf->SetData(Model->Shelves[at], SortType::Count);
        shelf->SetSelect(selected && _storeViewData.IsSelectingShelf);
    }
    DataSlot _unlockDataSlot;
    StoreViewData _storeViewData;
};

// One dish to buy, and how many.
class TutorialFoodDetailController : public TutorialController<FoodDetailView> {
public:
    void UpdateView() override {
        const auto food = Model->GetFoodData(Data->Id);
        View->SetFood(food, true);
        View->Init(_viewData);
        View->UpdateFoodStockCount(food.Count, false);
        // The upper limit is what the purse can pay, rounded down: 115 coins at 5 each allow 23. A
        // cost of 0 gives 0 and avoids the division.
        View->_digitNode->SetData(_viewData.PurchaseCount, food.Cost > 0 ? Model->Coin / food.Cost : 0, food.Cost);
        View->_digitNode->SetInteractable(false);
    }
    Task<> OnProcessGuide(const TutorialData& guideData) override {
        auto* node = View->_digitNode;
        if (guideData.UiGuideType == TutorialUIGuideType::FoodDetailSlider) {
            node->SetInteractable(true);
            co_await ShowFoodOperationGuide(node, guideData.Index);
            // guideData is read again after the wait, so the step has to outlive this task. The
            // count is kept for the next UpdateView.
            _viewData.PurchaseCount = guideData.Index;
            node->SetInteractable(false);
        } else if (guideData.UiGuideType == TutorialUIGuideType::FoodDetailSliderAction) {
            // The digit step left the node locked, so the action button is opened on its own.
            node->_actionButton->setInteractable(true);
            co_await TutorialHelper::ShowTapGuide(node->_actionButton);
            _viewData.PurchaseCount = 0;
        }
    }

protected:
    void Init() override {
        const auto food = Model->GetFoodData(Data->Id);
        _viewData.PurchaseCost = food.Cost;
        _viewData.HasLockRecipe = DataHelper::HasLockRecipe(food.ItemId);
        _viewData.ShowFavoriteButton = false;
    }

private:
    // The digit to change is lit. What is above the count goes back to it.
    static Task<> ShowFoodOperationGuide(FoodOperationDigitNode* node, int targetValue) {
        node->allowOverflow = true;
        std::string number = std::to_string(targetValue);
        // Pads to three digits: 10 becomes 010 and 5 becomes 005. The min keeps the unsigned
        // subtraction from wrapping on longer numbers.
        number.insert(0, 3 - std::min<size_t>(3, number.size()), '0');
        // A value past the target also counts, as one digit can jump over it: with 10 wanted, 20
        // ends the wait and UpdateValue sets it back to 10.
        const auto reached = node->OnValueChanged().where([=](int value) { return value >= targetValue; });
        Guiding now;
        now.guide->SetText(TextManager::ReplaceWithKey("ui_tutorial_number", "count", number));
        co_await now.guide->ShowGuide(node->GetTutorialGuideArea(targetValue), 0.5, UIGuideType::Text);
        co_await first(reached);
        node->UpdateValue(targetValue);
    }
    FoodDetailViewData _viewData;
};

TUTORIAL_VIEW(Store, StoreViewController, true, TutorialStoreViewController)
TUTORIAL_VIEW(FoodDetail, FoodDetailViewController, false, TutorialFoodDetailController)
