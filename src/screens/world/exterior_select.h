/*
 * Declares the exterior dialog with its grid cell and its view. The dialog feeds the grid as its
 * delegate, and its int result is an item id, not a position in the list.
 */
#pragma once
#include "ui/controls/list.h"
#include "ui/shell/stack.h"

class ExteriorSelectCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _image)
    PART(QQuickItem, _itemName)
public:
    using SelectableCell::SelectableCell;
};

class ExteriorSelectView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(ScrollerGridCellContainer, _gridCellContainer)
    PART(UIButton, _okButton)
public:
    using BaseView::BaseView;
};

// New clothes for a branch. A tap chooses, OK keeps; the back key changes nothing.
class ExteriorSelectDialog : public UIDialog<int>, ICellContainerDelegate {
public:
    // created() casts Root to this view type without a check, so the type tested here and the one
    // cast there must stay the same.
    bool accepts(BaseView* view) override { return dynamic_cast<ExteriorSelectView*>(view); }
    void created() override;
    void SetData(std::vector<int> exteriors, int currentItemId);
    int NumberOfData(Scroller*) override { return int(_items.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

private:
    void select(int index);
    ExteriorSelectView* _view = nullptr;
    std::vector<int> _items;
    // A position in _items; -1 while nothing is chosen.
    int _selectedIndex = -1;
};

PREFAB_KEYS(ExteriorSelectDialog)
