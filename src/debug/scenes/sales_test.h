/*
 * Declares the pieces of a debug scene in which a sales day is filled in by position. The
 * controller keeps the choice in fixed arrays, and the shelf and slot items report their remove
 * buttons by their own index, so one handler can serve a whole group. The list callbacks take the
 * scroller as an argument, which lets a single controller feed several lists.
 */
#pragma once
#include "data/data_manager.h"
#include "ui/controls/controls.h"
#include "ui/controls/input.h"
#include "ui/controls/list.h"
#include "ui/shell/controllers.h"
#include <array>

// A sales day put together by hand: eight shelves and eight animals out of all there are. Nothing of it is kept.

class TestFoodCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _icon)
    PART(QQuickItem, _id)
public:
    using SelectableCell::SelectableCell;
    void SetFoodId(int id);
};

class TestStaffCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _staffIcon)
    PART(QQuickItem, _id)
    PART(QQuickItem, _info)
public:
    using SelectableCell::SelectableCell;
    void SetStaff(int staffId);
};

class TestShelf : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _remove)
    PART(QQuickItem, _foodIcon)
    PART(QQuickItem, _foodText)
    PART(UIInput, _countInput)
public:
    using LivingItem::LivingItem;
    // Has to be set for each shelf after creation, as a shelf left at 0 reports itself as the
    // first one.
    int Index = 0;
    void SetFood(int foodId, int count, bool hideButton);
    std::optional<int> Count() const; // none: what was typed is no number
    // Turns a click into the shelf's position. The lambda holds this and reads Index when the
    // click arrives, so a later change of Index counts, and the stream must not be used after the
    // shelf is gone.
    Stream<int> OnRemove() const {
        return _remove->OnClick().select([this](const Unit&) { return Index; });
    }
};

class TestStaffSlot : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(TestStaffCell, _staffCell)
    PART(UIButton, _close)
public:
    using LivingItem::LivingItem;
    int Index = 0;
    void SetStaff(int staffId, bool hideButton);
    // The index alone does not tell a cook's slot from a seller's, since both groups use this
    // type. The subscriber has to know which group it took the slot from.
    Stream<int> OnClickRemove() const {
        return _close->OnClick().select([this](const Unit&) { return Index; });
    }
};

class SalesTestView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButtonGroup, _buttonGroup)
    PART(QQuickItem, _container) // its pages are called as the tabs
    PART(QQuickItem, _gameInfo)
    PARTS(TestShelf, _parameterFoods)
    PARTS(TestStaffSlot, _parameterCooks)
    PARTS(TestStaffSlot, _parameterSellers)
    PART(UIButton, _start) // starts nothing
    PART(UIButton, _loadDatatable)
    PART(QQuickItem, _lastUpdatedDatatable)
    PART(QQuickItem, _foodIcon)
    PART(QQuickItem, _foodInfo)
    PARTS(TestShelf, _shelves)
    PART(ScrollerGridCellContainer, _foodScroller)
    PARTS(TestStaffSlot, _cookSlots)
    PARTS(TestStaffSlot, _sellerSlots)
    PART(ScrollerCellContainer, _cookScroller)
    PART(ScrollerCellContainer, _sellerScroller)
public:
    using BaseView::BaseView;
};
class SalesTestModel : public BaseModel {};

class SalesTestSceneController : public SceneController<SalesTestModel, SalesTestView>, ICellContainerDelegate {
public:
    int NumberOfData(Scroller* scroller) override;
    void CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) override;

protected:
    void OnAwake(TransitionParameter& parameter) override;
    void SubscribeEvent() override;
    void OnStart() override;

private:
    using Staffs = std::array<int, 4>; // 0: an empty place
    struct TestFood {
        int FoodId = 0, FoodCount = 0;
    };
    void SelectTab(const std::string& tabName);
    void UpdateParameterUI();
    void UpdateFoodUI();
    void UpdateStaffUI();
    void SelectFoodCell(int index);
    // Takes the array by reference, so the same code can work on the cooks' or the sellers' places
    // and its changes land in the caller's array.
    void SelectStaffCell(Staffs& places, int staffId);
    void FoodShelfValueChanged(int index);
    Task<> LoadDataTable();

    std::array<TestFood, 8> _foods{};
    Staffs _cookStaffs{}, _sellerStaffs{};
    // Raw pointers that own nothing: the rows they point to must stay in place for as long as
    // these lists are used.
    std::vector<const StaffsMaster*> _cookStaffsMasters, _sellerStaffsMasters;
};
