/*
 * Connects the present box to its model and draws the rows. Clicks start coroutines on the model,
 * and the results come back as streams: new rows reload the scroller, while a loaded history or
 * received presents open a dialog of their own on the main stack. The history dialog keeps its own
 * copy of the rows, so it no longer needs the model. Both lists use TrayCell, and each works out
 * the time text it passes in.
 */
#include "tray.h"
#include "data/date_util.h"
#include "data/text_manager.h"
#include "received_items.h"
#include "ui/shell/canvas.h"
#include "ui/text.h"

void TrayCell::SetData(const TrayCellData& data, const std::string& time) {
    setText(_title, data.Title);
    setText(_message, data.Message);
    setText(_time, time);
    _itemIcon->SetItem(data.ItemViewData);
}
// Reads dataIndex when the click arrives, not when the subscription is made, so the row sent is
// the one the cell holds at that moment.
Stream<int> TrayCell::OnClickReceive() const {
    return _receiveButton->OnClickAsObservableSingle().select([this](const Unit&) { return dataIndex; });
}

void TrayView::SetEmpty(bool isEmpty) {
    _emptyContainer->setVisible(isEmpty);
    _receiveAll->setVisible(!isEmpty);
}

void TrayViewController::SubscribeEvent() {
    View->_scroller->Delegate = this;
    View->_scroller->cellInstantiated = [this](SelectableCell* cell) {
        static_cast<TrayCell*>(cell)->OnClickReceive().subscribe(
            mine, [this](int index) { mine.start(Model->ReceiveMail(index)); });
    };
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    View->_history->OnClickAsObservableSingle().subscribe(mine, [this] { mine.start(Model->LoadHistory()); });
    View->_receiveAll->OnClickAsObservableSingle().subscribe(mine, [this] { mine.start(Model->ReceiveAllMail()); });

    // The model changes MailDataList before it fires this, so both lines read the new rows.
    Model->OnUpdateData().subscribe(mine, [this] {
        View->_scroller->ReloadScroller(true);
        View->SetEmpty(Model->MailDataList.empty());
    });
    Model->OnUpdateHistory().subscribe(mine, [](const std::vector<TrayCellData>& list) {
        GlobalCanvas::MainStack()->Push<TrayHistoryDialog>(Prefab::TrayHistoryDialog)->SetHistories(list);
    });
    Model->OnReceiveMails().subscribe(mine, [](const std::vector<ItemOrEquipmentViewData>& items) {
        GlobalCanvas::MainStack()->Push<ReceivedItemsDialog>(Prefab::ReceivedItemsDialog)->SetData(items);
    });
    Model->OnNoRoom().subscribe(mine, [] { CreateMessage()->SetMessage(TextManager::Get("ui_tray_no_room")); });
}

void TrayViewController::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    auto& mail = Model->MailDataList[size_t(dataIndex)];
    // An ExpiredAt of 0 means no limit, so the time stays blank instead of being worked out from
    // zero.
    static_cast<TrayCell*>(cell)->SetData(
        mail, mail.ExpiredAt == 0
                  ? ""
                  : TextManager::ReplaceWithKey("ui_time_left", "time",
                                                DateUtil::RemainingTimeFromExpiredAt(mail.ExpiredAt, true)));
}

void TrayHistoryDialog::created() {
    DialogOf::created();
    View->_scroller->Delegate = this;
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}
void TrayHistoryDialog::SetHistories(std::vector<TrayCellData> list) {
    // Stored first, since the scroller's count comes from _dataList.
    _dataList = std::move(list);
    View->_scroller->ReloadScroller(true);
    View->_emptyContainer->setVisible(_dataList.empty());
}
void TrayHistoryDialog::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    auto& gift = _dataList[size_t(dataIndex)];
    // ExpiredAt holds the moment of receipt here, hence a date and not a time left.
    static_cast<TrayCell*>(cell)->SetData(
        gift, DateUtil::FormatDateTime(gift.ExpiredAt, TextManager::Get("ui_date_format")));
}

PREFAB(TrayViewController, "screens/tray/Tray.qml", TrayViewController)
PREFAB(TrayHistoryDialog, "screens/tray/TrayHistory.qml", TrayHistoryDialog)
#include "moc_tray.cpp"
