/*
 * Declares the present box, its history and the cell they share. TrayViewController shows the rows
 * of the model and holds none itself, while TrayHistoryDialog is handed a finished list and keeps
 * it. Both are the delegates of their scrollers, so the number and the content of the rows come
 * from them.
 */
#pragma once
#include "tray_model.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"
#include "ui/shell/dialogs.h"

// The box of presents: a list, dialogs and requests. A good screen to read first.

class TrayCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _title)
    PART(QQuickItem, _message)
    PART(QQuickItem, _time)
    PART(UIItemIcon, _itemIcon)
    OPTIONAL_PART(UIButton, _receiveButton) // not on those that were received
public:
    using SelectableCell::SelectableCell;
    void SetData(const TrayCellData& data, const std::string& time);
    // Emits the row number, not the id of the present; the model turns it into an id before it
    // sends the request. It needs _receiveButton, so it is not for cells of the history.
    Stream<int> OnClickReceive() const;
};

class TrayView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(ScrollerCellContainer, _scroller)
    PART(UIButton, _receiveAll)
    PART(UIButton, _history)
    PART(QQuickItem, _emptyContainer)
public:
    using BaseView::BaseView;
    void SetEmpty(bool isEmpty);
};

class TrayViewController : public ViewController<TrayModel, TrayView>, ICellContainerDelegate {
public:
    int NumberOfData(Scroller*) override { return int(Model->MailDataList.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

protected:
    void SubscribeEvent() override;
};

class TrayHistoryView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(ScrollerCellContainer, _scroller)
    PART(QQuickItem, _emptyContainer)
public:
    using BaseView::BaseView;
};
class TrayHistoryDialog : public DialogOf<TrayHistoryView, UIStackBase>, ICellContainerDelegate {
public:
    void created() override;
    void SetHistories(std::vector<TrayCellData> list);
    int NumberOfData(Scroller*) override { return int(_dataList.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

private:
    std::vector<TrayCellData> _dataList;
};

PREFAB_KEYS(TrayViewController, TrayHistoryDialog)
