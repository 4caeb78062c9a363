/*
 * Builds what the room shows from player data and master tables, and sends gifts and costume
 * choices. Both requests take the same path: a static task sends and, on an answer, writes to the
 * player data, then SetStaff fetches the staff again and UpdateData rebuilds the lists and
 * signals. Without an answer the tasks change neither player data nor model. The lists for the two
 * choice dialogs are made on demand and put locked entries last.
 */
#include "api/schema/home.h"
#include "api/schema/staff.h"
#include "base/find.h"
#include "character_room.h"
#include "data/data_manager.h"
#include "data/tables/bonds.h"
#include "data/tables/staffs.h"
#include "data/text_manager.h"
#include "player/data_helper.h"
#include "player/send.h"
#include "player/user_manager.h"
#include "player/word.h"

// Also called with the id already shown, to fetch fresh values after a request.
void CharacterRoomModel::SetStaff(int staffId) {
    StaffData = player().StaffRoom.GetStaffCellData(staffId);
    UpdateData();
}

void CharacterRoomModel::UpdateData() {
    auto& user = player();
    RewardList = DataHelper::CreateLikeabilityRewardCellDataList(*StaffData);
    // Takes the first reward above the present level in list order, so the list has to be sorted
    // by level for this to be the next one.
    const auto next = std::ranges::find_if(
        RewardList, [&](auto& reward) { return reward.LikeabilityLevel > StaffData->LikeLevel; });
    // With rewards at levels 2, 5 and 8, level 5 gives index 2. At level 8 nothing is found and 3
    // is capped to 2. An empty list gives -1, raised to 0; the cast to int matters there, as an
    // unsigned size minus one would wrap.
    ScrollerIndex = std::max(0, std::min(int(next - RewardList.begin()), int(RewardList.size()) - 1));
    VoiceList.clear();
    // Locked lines are listed too, together with the level they need: a line for level 3 is locked
    // at level 2 and open at 3.
    for (auto& line : DataManager::Master.LikeabilitySerifs)
        if (line.staff_id == StaffData->StaffId && line.voice_collection > 0)
            VoiceList.push_back({line.id, line.voice_asset, user.User.VoiceSave.IsPlayedVoice(line.voice_asset),
                                 StaffData->LikeLevel < line.likeability_level, line.likeability_level});
    // Refreshed before the signal, so that listeners find the badge in step with the lists.
    user.Badge.UpdateNewStaffInfo(user.Scenario, user.User.VoiceSave, user.StaffRoom);
    _onUpdate.push();
}

// Compares the staff and not the costume, so the mark shows whichever of their costumes is worn.
bool CharacterRoomModel::IsHomeSet() const { return player().Restaurant.AssistantStaffId == StaffData->StaffId; }

// Locked lines do not count: the badge would call for something that cannot be played yet.
bool CharacterRoomModel::HasVoiceNoPlayed() const {
    return std::ranges::any_of(VoiceList, [](auto& voice) { return !voice.IsLocked && !voice.IsPlayed; });
}

bool CharacterRoomModel::HasLikeScenarioNoRead() const {
    return std::ranges::any_of(RewardList, [this](auto& reward) {
        return reward.HasStory() && reward.LikeabilityLevel <= StaffData->LikeLevel && !reward.IsReadScenario;
    });
}

const LikeabilityRewardCellData* CharacterRoomModel::Bonus() const {
    const LikeabilityRewardCellData* last = nullptr;
    // The rewards carry totals, so the last one reached is enough and nothing is summed. Those
    // without parameters are passed over.
    for (auto& reward : RewardList)
        if (reward.LikeabilityLevel <= StaffData->LikeLevel && reward.HasParameter()) last = &reward;
    return last;
}

static Task<bool> giveItems(int staffId, int characterId, List<Definition::Item> items) {
    const auto answer =
        co_await send<ApiName::StaffIncreaseLikeability>({.staff_id = staffId, .likeability_items = items});
    if (!answer) co_return false;
    auto& user = player();
    // A lambda, because the level is read twice: before UpdateStatus changes it and after.
    const auto level = [&] { return user.Likeabilities.GetStatus(characterId).Level; };
    const int before = LikeabilityHelper::HealthOf(level());
    user.Likeabilities.UpdateStatus(characterId, answer->likeability);
    // Only the difference is added: if health goes from 30 to 50 with the level, the staff gain
    // 20. Adding the full value would count the earlier levels again.
    user.StaffRoom.StrengthenStaff(characterId, LikeabilityHelper::HealthOf(level()) - before); // no answer tells it
    co_return true;
}

Task<bool> CharacterRoomModel::RequestUseLikeabilityItems(std::vector<StaffLikeabilityItemDialogCellData> items) {
    List<Definition::Item> given;
    // The dialog's entries may have a count of zero; those are left out of the request.
    for (auto& item : items)
        if (item.UseCount > 0) given.push_back({.item_id = item.ItemId, .count = item.UseCount});
    const bool done = co_await onPlayer(giveItems(StaffData->StaffId, StaffData->CharacterId, given));
    if (done) SetStaff(StaffData->StaffId);
    co_return done;
}

// VoiceList keeps its old IsPlayed until the next UpdateData.
void CharacterRoomModel::PlayedVoice(const VoiceDialogCellData& data) {
    player().User.VoiceSave.AddPlayedVoiced(data.VoiceAsset);
}

static const StaffCostumesMaster* costumeOf(int itemId) {
    return findBy(DataManager::Master.StaffCostumes, &StaffCostumesMaster::item_id, itemId);
}

// Stable, so both groups keep their own order: open A, locked B, open C become A, C, B.
static void lockedLast(std::vector<CharacterRoomStaffCellData>& list) {
    std::ranges::stable_partition(list, std::logical_not<>(), &CharacterRoomStaffCellData::IsLocked);
}

std::pair<std::vector<CharacterRoomStaffCellData>, int> CharacterRoomModel::CreateStaffSelectData() const {
    auto& user = player();
    std::vector<CharacterRoomStaffCellData> list;
    for (auto& staff : user.StaffRoom.GetStaffCellList())
        if (auto* costume = costumeOf(staff->StaffCostumeItemId))
            list.push_back(
                {staff->CharacterId, staff->StaffId, staff->StaffName, staff->StaffAsset, staff->StaffDefaultStanding,
                 costume->item_id, Word::StaffCostumeName(costume->id), staff->StaffCountryType, !staff->IsJoined,
                 DataHelper::StaffHasUnreadScenarioOrUnplayedSerif(*staff, user.Scenario, user.User.VoiceSave)});
    lockedLast(list);
    // Searched after the sorting, which moves entries. If the staff member is not in the list, the
    // first entry is chosen.
    const auto own = std::ranges::find(list, StaffData->StaffId, &CharacterRoomStaffCellData::StaffId);
    return {list, own == list.end() ? 0 : int(own - list.begin())};
}

std::vector<CharacterRoomStaffCellData> CharacterRoomModel::CreateCostumeDataList() const {
    auto& staff = *StaffData;
    std::vector<CharacterRoomStaffCellData> list;
    for (auto& costume : DataManager::Master.StaffCostumes) {
        if (costume.staff_id != staff.StaffId) continue;
        // Null when no promotion gives this costume; the level is then 0.
        auto* promotion = findBy(DataManager::Master.PromotedStaffRewards,
                                 &PromotedStaffRewardsMaster::reward_item_id, costume.item_id);
        list.push_back({staff.CharacterId, staff.StaffId, staff.StaffName, costume.asset_id,
                        staff.StaffDefaultStanding, costume.item_id, Word::StaffCostumeName(costume.id),
                        staff.StaffCountryType, player().ItemInventory.GetStaffCostume(costume.item_id) <= 0, false,
                        promotion ? promotion->promoted_level : 0});
    }
    lockedLast(list);
    return list;
}

void CharacterRoomModel::SetAssistantStaff(int costumeItemId) {
    // A costume that is already worn is not sent again.
    if (costumeItemId != player().Restaurant.AssistantStaffCostumeItemId)
        mine.start(RequestAssistantStaffId(costumeItemId));
}

static Task<bool> wear(int costumeItemId) {
    const auto answer = co_await send<ApiName::ProfileUpdateCostume>({.staff_costume_id = costumeItemId});
    if (answer) player().UpdateAssistantStaff(costumeItemId);
    co_return bool(answer);
}

Task<> CharacterRoomModel::RequestAssistantStaffId(int costumeItemId) {
    // Without an answer, neither the message nor the refresh follows.
    if (!co_await onPlayer(wear(costumeItemId))) co_return;
    CreateMessage()->SetMessage(TextManager::Get("ui_staff_profile_dialog_assistant"));
    SetStaff(StaffData->StaffId);
}
