/*
 * Declares a dialog with a text field over a scrolling list, and the view that holds its controls.
 * The dialog is its own list delegate, so the scroller asks it for the number and content of the
 * rows.
 */
#pragma once
#include "ui/controls/input.h"
#include "ui/controls/list.h"
#include "ui/shell/dialogs.h"

class DebugFilterTextView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIInput, _inputField)
    PART(UIButton, _clearButton)
    PART(ScrollerCellContainer, _scroller)
    PART(UIButton, _closeButton)
public:
    using BaseView::BaseView;
};

// The number of a dish by its name, and the other way round.
class DebugFilterTextDialog : public DialogOf<DebugFilterTextView, UIStackBase>, ICellContainerDelegate {
public:
    void created() override;
    // Replaces the shown list and reloads the scroller.
    void UpdateData(const std::string& filterText);
    int NumberOfData(Scroller*) override { return int(_dataList.size()); }
    void CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) override;

private:
    // The first holds all entries, the second copies of those that pass the filter; row indexes
    // refer to the second.
    std::vector<std::string> _source, _dataList; // "12 Rice ball"
};

PREFAB_KEYS(DebugFilterTextDialog)
