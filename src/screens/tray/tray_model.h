#pragma once
#include "player/holdings/item_views.h"
#include "ui/shell/controllers.h"

struct TrayCellData { // one present, waiting or received
    int MailId = 0;
    std::string Title, Message;
    int64_t ExpiredAt = 0; // 0: never; of a received one: when that was
    ::ItemViewData ItemViewData;
};

class TrayModel : public BaseModel {
public:
    std::vector<TrayCellData> MailDataList; // the newest first
    Stream<> OnUpdateData() const { return _onUpdateData; }
    Stream<std::vector<TrayCellData>> OnUpdateHistory() const { return _onUpdateHistory; }
    Stream<std::vector<ItemOrEquipmentViewData>> OnReceiveMails() const { return _onReceiveMails; }
    Stream<> OnNoRoom() const { return _onNoRoom; } // the gear has to wait on

    void Init() override;
    Task<> LoadHistory();
    Task<> ReceiveMail(int dataIndex);
    Task<> ReceiveAllMail();

private:
    Task<> LoadMailData();
    Subject<> _onUpdateData, _onNoRoom;
    Subject<std::vector<TrayCellData>> _onUpdateHistory;
    Subject<std::vector<ItemOrEquipmentViewData>> _onReceiveMails;
};
