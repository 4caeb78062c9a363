/*
 * Declares the cook book screen: a model holding the dishes of one tab, the cell that draws a
 * dish, the view's parts and the controller between them. The model reports through two streams,
 * one for the list and one for the tab, and the controller serves the scroller straight from
 * FoodList.
 */
#pragma once
#include "player/views/store_view_data.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"
#include "ui/restaurant/staff_standing.h"
#include "ui/shell/controllers.h"

// Every dish there is; those nobody has found yet are shadows.

class CookBookModel : public BaseModel {
public:
    // The first three values are compared with a dish's category number, so they must match the
    // master data. Event is not compared: there event_id decides.
    enum class TabType { Japanese = 1, Oriental = 2, Western = 3, Event = 4 };
    // Rebuilt whole on each update, so an index from the scroller holds only until the next one.
    std::vector<CookBookCellData> FoodList;
    Stream<bool> OnUpdateFoodList() const { return _onUpdateFoodList; } // whether the list stands where it stood
    Stream<TabType> OnChangeTab() const { return _onChangeTab; }
    bool IsEventCategory() const { return _tab == TabType::Event; }

    // Goes through ChangeCategory so that the first list and the lit button arrive by the same
    // streams as later ones.
    void Init() override { ChangeCategory(_tab); }
    void ChangeCategory(TabType category);
    void UpdateFoodList(bool keepPosition);

private:
    TabType _tab = TabType::Japanese;
    Subject<bool> _onUpdateFoodList;
    Subject<TabType> _onChangeTab;
};

class CookBookCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _contents)
    PART(QQuickItem, _lockedCover)
    PART(QQuickItem, _foodIcon)
    PART(QQuickItem, _foodName)
    PART(QQuickItem, _favorite)
    PART(UITypeIcon, _typeBadge)
    PART(QQuickItem, _numberText)
public:
    using SelectableCell::SelectableCell;
    void SetFood(const FoodCellData& food, bool isUnlocked);
};

class CookBookView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIBack, _back)
    PART(UIButtonGroup, _tabGroup)
    PART(ScrollerGridCellContainer, _scroller)
    PART(QQuickItem, _found)
    PART(QQuickItem, _all)
    PART(QQuickItem, _emptyPage)
    PART(StaffStandingImage, _host)
    SETTING(QString, hostAsset, "")
public:
    using BaseView::BaseView;
};

// The delegate base is private, so only the controller's own members can hand it to the scroller.
class CookBookViewController : public ViewController<CookBookModel, CookBookView>, ICellContainerDelegate {
public:
    void OnBackKey() override { Hide(); }
    void OnUncovered() override { Model->UpdateFoodList(true); } // a favourite more, or a dish from the shop
    int NumberOfData(Scroller*) override { return int(Model->FoodList.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override {
        auto& food = Model->FoodList[size_t(dataIndex)];
        static_cast<CookBookCell*>(cell)->SetFood(food.FoodData, food.IsDiscovered);
    }

protected:
    void SubscribeEvent() override;

private:
    void SelectCell(int dataIndex);
    void OpenFoodDetail(int foodId);
    void SetTab(CookBookModel::TabType tabType);
    void Hide();
};

PREFAB_KEYS(CookBookViewController)
