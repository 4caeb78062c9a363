/*
 * Lays out the screen on which the player chooses how many of each stocked dish to compost. The
 * controller is the delegate of the scroller and takes the rows from the model's sorted and
 * filtered FoodList. The view holds no state of the choice; it shows what SetViewData gives it.
 */
#pragma once
#include "compost_model.h"
#include "ui/controls/food_info.h"
#include "ui/controls/list.h"
#include "ui/controls/sort_buttons.h"
#include "ui/restaurant/staff_standing.h"
#include "ui/shell/dialogs.h"

class CompostCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _foodIcon)
    PART(UITypeIcon, _category)
    PART(QQuickItem, _foodName)
    PART(QQuickItem, _stock)
    PART(QQuickItem, _extra) // by what the list is sorted
    PART(FoodOperationNode, _operation)
public:
    using SelectableCell::SelectableCell;
    // The sort type decides what the extra column shows, so the rows must be filled again when the
    // order changes.
    void SetCompostData(const CompostCellData& cell, SortType sortType);
};

class CompostView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIBack, _back)
    PART(ScrollerCellContainer, _scrollerCellContainer)
    PART(SortViewButton, _sortViewButton)
    PART(QQuickItem, _extraLabel)
    PART(QQuickItem, _condition) // for a dish to be listed
    PART(QQuickItem, _listHeaders)
    PART(QQuickItem, _emptyText)
    PART(UIButton, _compost)
    PART(QQuickItem, _compostCount)
    PART(QQuickItem, _currentLevel)
    PART(QQuickItem, _estimatedLevel)
    PART(QQuickItem, _levelUp) // the sign between both
    PART(QQuickItem, _currentProgress)
    PART(QQuickItem, _estimatedProgress)
    PART(QQuickItem, _remaining)
    PART(QQuickItem, _maxMark)
    PART(QQuickItem, _nextItem)
    PART(QQuickItem, _nextText)
    PART(StaffStandingImage, _farmer)
    PART(QQuickItem, _says)
    SETTING(QString, farmerAsset, "")
public:
    using BaseView::BaseView;
    // Starts with the headers shown, until a sort event tells whether the list is empty.
    void Init() override { ShowEmptyText(false); }
    // Shows either the text or the list headers, never both.
    void ShowEmptyText(bool show);
    // Expects ShowEmptyText to have been called for the current list, as the farmer's words depend
    // on it.
    void SetViewData(const CompostViewData& data);
    void SetSortLabel(SortType sortType);
};

class CompostViewController : public ViewController<CompostModel, CompostView>, ICellContainerDelegate {
public:
    int NumberOfData(Scroller*) override { return Model->FoodList.DataCount(); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override {
        // The same index is used by ChangeCompostValue, so a row and its count lead to the same
        // dish as long as the rows are reloaded after each new order.
        static_cast<CompostCell*>(cell)->SetCompostData(*Model->FoodList[dataIndex],
                                                        Model->FoodList.SortSetting().SortType);
    }

protected:
    void SubscribeEvent() override;

private:
    // Composts nothing by itself; the model is called when the answer is Ok.
    void openConfirm();
};

PREFAB_KEYS(CompostViewController)
