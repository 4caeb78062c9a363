/*
 * Loads the waiting presents, receives them singly or together, and fetches the history. A request
 * that gets no valid answer returns quietly and leaves rows and badge as they were. Otherwise the
 * results go out through the subjects, and MailDataList is changed before _onUpdateData announces
 * it, so a listener that reads the list finds the new rows.
 */
#include "tray_model.h"
#include "api/schema/home.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/items.h"
#include "data/text_manager.h"
#include "player/send.h"
#include "player/user_manager.h"
#include "player/word.h"
#include <algorithm>

// For two kinds of message the argument is a master id that has to become a name: with message 4
// and argument "12", shop 12 is looked up and its product name goes in brackets into gift_msg_4.
// When no row is found, or for other messages, the argument is inserted as it came.
static std::string messageOf(int message, std::string argument) {
    enum { PearlsBought = 3, PackageBought = 4 };
    const int id = std::atoi(argument.c_str());
    if (auto* shop = message == PackageBought ? DataManager::GetCurrencyShopsMaster(id) : nullptr)
        argument = "(" + Word::ShopProductName(shop->id) + ")";
    else if (auto* pack = message == PearlsBought ? DataManager::GetCurrenciesMaster(id) : nullptr)
        argument = "(" + TextManager::Get(pack->product_id) + ")";
    return TextManager::ReplaceWithKey("gift_msg_" + std::to_string(message), "0", argument);
}

template <class Gift> static TrayCellData cellData(const Gift& gift, int64_t time) {
    const auto item =
        itemView(gift.item_id.value_or(0), gift.count, gift.item_arg1.value_or(0), gift.item_arg2.value_or(0));
    return {gift.id, Word::ItemName(item.ItemMasterId), messageOf(gift.msg_id, gift.msg_args.value_or("")), time,
            item};
}

void TrayModel::Init() { mine.start(LoadMailData()); }

Task<> TrayModel::LoadMailData() {
    const auto tray = co_await send<ApiName::TrayGet>();
    if (!tray) co_return;
    MailDataList.clear(); // not before: its rows still show
    for (auto& gift : tray->gifts) MailDataList.push_back(cellData(gift, gift.finished_at.value_or(0)));
    std::ranges::reverse(MailDataList);
    UserManager::Instance().Badge.UpdateTrayCount(int(MailDataList.size()));
    _onUpdateData.push();
}

Task<> TrayModel::LoadHistory() {
    const auto answer = co_await send<ApiName::TrayHistories>();
    if (!answer) co_return;
    std::vector<TrayCellData> received;
    for (auto& gift : answer->received_histories) received.push_back(cellData(gift, gift.received_at));
    // ExpiredAt holds received_at here, so the latest receipt comes first; equal times keep the
    // order of the answer.
    std::ranges::stable_sort(received, std::greater{}, &TrayCellData::ExpiredAt);
    _onUpdateHistory.push(received);
}

// Items that are not equipment pass at once. Equipment may fill the inventory exactly: with 48
// pieces held and a maximum of 50, a present of 2 fits and one of 3 does not.
static bool fits(const TrayCellData& mail) {
    auto& gear = UserManager::Instance().EquipmentInventory;
    return !mail.ItemViewData.IsEquipment() ||
           gear.EquipmentCount() + mail.ItemViewData.ItemCount <= gear.MaxEquipmentCount;
}

Task<> TrayModel::ReceiveMail(int dataIndex) {
    if (!fits(MailDataList[size_t(dataIndex)])) {
        _onNoRoom.push();
        co_return;
    }
    // Taken before the wait, because the list may change meanwhile and dataIndex then mean another
    // present.
    const int id = MailDataList[size_t(dataIndex)].MailId;
    const auto answer = co_await send<ApiName::TrayReceive>({.gift_id = id});
    if (!answer) co_return;
    const int received = answer->received_result ? answer->received_result->id : 0;
    if (auto* gift = findBy(MailDataList, &TrayCellData::MailId, received)) {
        // The reward is passed on before the row is erased, since gift points into the list.
        _onReceiveMails.push({ToItemOrEquipmentViewData(gift->ItemViewData)});
        std::erase_if(MailDataList, [=](auto& mail) { return mail.MailId == received; });
    }
    UserManager::Instance().Badge.UpdateTrayCount(int(MailDataList.size()));
    _onUpdateData.push();
}

Task<> TrayModel::ReceiveAllMail() {
    const auto answer = co_await send<ApiName::TrayReceiveEach>();
    if (!answer) co_return;
    std::vector<ItemOrEquipmentViewData> received;
    for (auto& mail : MailDataList)
        if (findBy(answer->received_results, &Definition::GiftReceivedResult::id, mail.MailId))
            received.push_back(ToItemOrEquipmentViewData(mail.ItemViewData));
    // Lack of room is reported only when nothing at all was received and some equipment does not
    // fit; after a partial success the rewards are shown instead.
    if (!received.empty()) _onReceiveMails.push(received);
    else if (!std::ranges::all_of(MailDataList, fits)) _onNoRoom.push();
    // Comes last, because it replaces the rows from which the rewards above were read.
    co_await LoadMailData();
}
