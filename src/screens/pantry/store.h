/*
 * Declares the cells, button groups, view and controller of a screen with two scrolling lists. The
 * controller acts as delegate: a scroller asks it for the number of rows and then has it fill a
 * cell, and the scroller passed along tells which list is meant. Presses come up as streams of
 * numbers. Counts and selection are kept in the model, and the view is filled from the
 * StoreViewData it is given.
 */
#pragma once
#include "store_model.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"
#include "ui/controls/sort_buttons.h"
#include "ui/motion/animator.h"

// The pantry: today's shelves, the stock, and the buttons that move pieces between them.

class StoreUnlockCell : public LivingItem { // the next place, still closed
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _unlockButton)
public:
    using LivingItem::LivingItem;
    void SetData(const DataSlot& slot);
};

class StoreShelfCell : public LongTouchCell { // one place on the shelves
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _shelfNode)
    PART(QQuickItem, _emptyContainer)
    PART(StoreUnlockCell, _unlockCell)
    PART(QQuickItem, _food)
    PART(UITypeIcon, _foodType)
    PART(QQuickItem, _wanted)
    PART(QQuickItem, _name)
    PART(QQuickItem, _info)
    PART(QQuickItem, _count)
    PART(QQuickItem, _eventLabel)
public:
    using LongTouchCell::LongTouchCell;
    void SetData(const FoodCellData& food, SortType sortType);
    void SetUnlock(const DataSlot& slot);
};

class StoreInventoryCell : public LongTouchCell { // one food in stock
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _food)
    PART(UITypeIcon, _foodType)
    PART(QQuickItem, _wanted)
    PART(QQuickItem, _name)
    PART(QQuickItem, _soldCount)
    PART(QQuickItem, _count)
    PART(QQuickItem, _price)
    PART(QQuickItem, _popularity)
    PART(QQuickItem, _cookTime)
    PART(QQuickItem, _eventLabel)
    PART(UIFoodAttribute, _firstAttributeIcon)
    PART(UIFoodAttribute, _secondAttributeIcon)
    PART(QQuickItem, _favoriteIcon)
    PART(UIButton, _purchaseButton)
    PART(QQuickItem, _cost)
public:
    using LongTouchCell::LongTouchCell;
    void SetData(const FoodCellData& food);
    Stream<int> OnClickPurchase() const;
};

class StoreOperationButton : public LivingItem { // moves so many pieces
    Q_OBJECT
    QML_ELEMENT
    OPTIONAL_PART(UIButton, _operation1)
    OPTIONAL_PART(UIButton, _operation10)
    OPTIONAL_PART(UIButton, _operation50)
    OPTIONAL_PART(UIButton, _operation100)
    OPTIONAL_PART(UIButton, _operationMAX)
public:
    using LivingItem::LivingItem;
    // Needs no special case in the model, because ToShelf and ToStock cut a count down to what can
    // move: 999 with 12 in stock and room for 8 moves 8.
    static constexpr int OperationCountMAX = 999;
    Stream<int> OnClickButton() const { return _onClickButton; }
    // The buttons are optional parts, so a layout may lack the one for this count; check the
    // result before using it.
    UIButton* GetButton(int count) const;

protected:
    void created() override;

private:
    // One subject for the whole group: a listener gets a number of pieces and need not know which
    // button was pressed.
    Subject<int> _onClickButton;
};

class StoreStockTags : public LivingItem { // over the columns of the stock
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _priceTag)
    PART(QQuickItem, _popularityTag)
    PART(QQuickItem, _cookTimeTag)
public:
    using LivingItem::LivingItem;
    void HighlightTag(SortType sortType);
};

class StoreView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIBack, _back)
    PART(UIButton, _openDecoration)
    PART(UIButton, _openCompost)
    PART(UIButton, _expandShelf)
    PART(ScrollerCellContainer, _stockScroller)
    PART(ScrollerGridCellContainer, _shelfScroller)
    PART(SortViewButtonWithToggle, _sortViewButtonWithToggle)
    PART(QQuickItem, _shelfTotalCount)
    PART(QQuickItem, _shelfSortLabel)
    PART(QQuickItem, _takings)
    PART(StoreStockTags, _stockTags)
    PART(QQuickItem, _shelfCover)
    PART(UIAnimator, _effectAnimator)
    PART(UIButtonGroup, _inventoryTabGroup)
    PART(StoreOperationButton, _operationToStock)
    PART(StoreOperationButton, _operationToShelf)
    PART(StoreOperationButton, _operationToStockExpand)
    PART(StoreOperationButton, _operationToShelfExpand)
    PART(UIButton, _reset)
    PART(UIButton, _reproduction)
    PART(QQuickItem, _coin)
    PART(StatusHeader, _statusHeader)
    PART(QQuickItem, _toShelfContainer)
    PART(QQuickItem, _toStockContainer)
    PART(QQuickItem, _hint) // nothing is chosen
public:
    using BaseView::BaseView;
    void Init() override;
    // The takings are 64 bits wide, as in StoreModel::Takings(); narrowing them on the way would
    // undo the care taken there.
    void UpdateView(const StoreViewData& data, int64_t takings);
    // This and the next two calls match KeepPosition, SetPosition and SetPositionByIndex of
    // ScrollerReloadData.
    void UpdateScroller(bool keepPosition);
    void UpdateScrollerByPosition(double position);
    // The model carries the row as a double in ScrollerReloadData::Value, so it has to become an
    // int again for this call.
    void UpdateScrollerByIndex(int index);
    void SetSortLabel(SortType sortType);
    void SetCoin(int coin);
    Task<> FadeShelfCover(double delay, double duration);
    void ShowFullInventoryAnimation(int count);
};

// The delegate is a private base, as it has no access word of its own: only code inside this class
// can pass the controller on as an ICellContainerDelegate.
class StoreViewController : public ViewController<StoreModel, StoreView>, ICellContainerDelegate {
public:
    // Until this is called the stored function is empty, and calling an empty std::function throws
    // std::bad_function_call.
    void SetOnClickOpenDecoration(std::function<void()> open) { _onClickOpenDecoration = std::move(open); }
    // A void override cannot co_await, so the task is handed to mine and this may return before
    // the screen has closed.
    void OnBackKey() override { mine.start(CheckUpdateAndHide()); }
    int NumberOfData(Scroller* scroller) override;
    void CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) override;

protected:
    void SubscribeEvent() override;
    void OnStart() override;

private:
    // Compares pointers, so a scroller other than that of the shelves counts as the stock.
    bool isShelf(Scroller* scroller) const { return scroller == View->_shelfScroller->_scroller; }
    void ChangeInventoryTab(const std::string& name);
    void ShowResetConfirm();
    void UnlockShelf();
    void ExpandShelf();
    // An increase, not the level to reach: the model adds it to the present ShelfLevel, so 2 at
    // level 5 asks for level 7.
    Task<> RequestExpandShelf(int levels);
    Task<> RequestReproduceShelf();
    Task<> CheckUpdateAndOpenDetail(int foodId, bool isShelf);
    Task<> CheckUpdateAndOpenCompost();
    Task<> CheckUpdateAndHide();
    std::function<void()> _onClickOpenDecoration;
};

PREFAB_KEYS(StoreViewController)
