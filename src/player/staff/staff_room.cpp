/*
 * Keeps the player's staff roster and exploration teams, and builds the display records that cards
 * and lists show. The roster is plain data looked up by StaffId. A display record is made once for
 * an id from its master row, cached, and filled again from roster, likeability, equipment, weather
 * and list rules at each request. Since the cache hands out the same shared record, a later
 * request with other rules also changes what an earlier holder sees. The static makers bypass the
 * cache and give separate records.
 */
#include "staff_room.h"
#include "api/schema/definition.h"
#include "base/convert.h"
#include "base/find.h"
#include "base/log.h"
#include "data/data_manager.h"
#include "data/tables/staffs.h"
#include "player/user_manager.h"

void StaffRoom::AddNewStaff(const StaffData& staff) {
    if (!find(staff.StaffId)) _staffs.push_back(staff);
}

StaffData* StaffRoom::find(int staffId) { return findBy(_staffs, &StaffData::StaffId, staffId); }

// Gives a copy, so changing it does not change the roster. An unknown id gives an empty record,
// whose Rarity 0 reads as not joined.
StaffData StaffRoom::GetStaff(int staffId) const {
    auto* staff = findBy(_staffs, &StaffData::StaffId, staffId);
    return staff ? *staff : StaffData{};
}
// Also true for a member of whom the player holds only spirit; IsJoined is the stricter test.
bool StaffRoom::IsExist(int staffId) const { return staffId != 0 && findBy(_staffs, &StaffData::StaffId, staffId); }
bool StaffRoom::IsJoined(int staffId) const { return staffId != 0 && GetStaff(staffId).IsJoined(); }

// Nothing is filtered: a 0 that marks an empty place in a team comes out as 0 here too.
std::vector<int> StaffRoom::ExploringStaffs() const {
    std::vector<int> ids;
    for (auto& team : _explorations) ids.insert(ids.end(), team.Staffs.begin(), team.Staffs.end());
    return ids;
}

// The answer replaces all teams, so a point that it does not name loses its team. Explorers
// without an id are dropped, which means that a position in Staffs need not be the place in the
// team.
void StaffRoom::UpdateExploreStatus(const List<Definition::ExplorationStatus>& statuses) {
    _explorations.clear();
    for (auto& status : statuses) {
        auto& team =
            _explorations.emplace_back(StaffExploreStatus{.ExplorablePointId = status.id, .Started = status.started});
        for (auto& explorer : status.explorers)
            if (explorer.id) team.Staffs.push_back(*explorer.id);
    }
}

// Only the members of this one point are replaced; the other teams stay as they are.
void StaffRoom::UpdateExploreDeck(int explorablePointId, const std::vector<std::optional<int>>& explorers) {
    findOrAdd(_explorations, &StaffExploreStatus::ExplorablePointId, explorablePointId).Staffs =
        ConvertToInt(explorers);
}

void StaffRoom::StrengthenStaff(int characterId, int health) {
    for (auto& staff : _staffs)
        if (auto* row = DataManager::GetStaffsMaster(staff.StaffId);
            row && row->character_id == characterId && staff.IsJoined()) {
            // Both values rise by the same amount, so the damage taken stays the same: with health
            // 10, 30 of 50 becomes 40 of 60.
            staff.Health += health;
            staff.MaxHealth += health;
        }
}

// Sets the current health only, not the maximum. Whoever is not in the roster is skipped.
void StaffRoom::UpdateStaffHp(const std::vector<Definition::ExplorerStatus>& statuses) {
    for (auto& status : statuses)
        if (auto* staff = find(status.id.value_or(0))) staff->Health = status.hp;
}

// Records are shared and used again, so each use sets all that an earlier one may have left.
StaffCell StaffRoom::GetStaffCellData(int staffId, const StaffListConditions& rules) {
    auto* row = DataManager::GetStaffsMaster(staffId);
    if (!row) {
        // Id 0 stands for an empty place and is not worth a log entry. Either way the caller gets
        // a blank record instead of null, and it stays out of the cache.
        if (staffId != 0) logWarningOnce("no row for staff ", staffId);
        return std::make_shared<StaffCellData>();
    }
    // A new id gets a null pointer here, which the next line fills. The check of the row has to
    // come first, or null entries would stay in the cache.
    auto& cell = _cells[staffId];
    if (!cell) cell = CreateStaffCellData(*row);

    auto& user = UserManager::Instance();
    const StaffData& staff = GetStaff(staffId);
    if (staff.IsJoined()) {
        cell->UpdateData(true, staff.Rarity, staff.Health, staff.MaxHealth, staff.HealthRate(), staff.Abilities);
        auto& like = user.Likeabilities.GetStatus(row->character_id);
        cell->UpdateLikeability(like.LikeValue, like.Level, like.RequiredValue, like.MaxLevelRequiredValue);
    } else {
        // The roster rarity is 0 before joining, so the parameters are looked up by the initial
        // rarity of the master row.
        SetStaffParameters(*cell, row->initial_rarity);
    }
    if (staff.IsEquipped()) {
        const auto worn = user.EquipmentInventory.GetStaffEquipmentCellData(staffId);
        cell->SetEquipment(worn, SkillHelper::CreateSkillUnit(worn.SkillId, 0));
    } else cell->SetEmptyEquipment();
    cell->UpdateActiveSkill(user.Restaurant.Weather, user.Today().WeekDayType, rules.ExplorablePointId);
    cell->SetDeckConditions(rules);
    return cell;
}

std::vector<StaffCell> StaffRoom::GetStaffCellList(const StaffListConditions& rules) {
    std::vector<StaffCell> cells;
    // Checking the row here keeps blank records out of the list.
    for (auto& staff : _staffs)
        if (staff.IsJoined() && DataManager::GetStaffsMaster(staff.StaffId))
            cells.push_back(GetStaffCellData(staff.StaffId, rules));
    return cells;
}

// Keeps the order of the ids but skips those that are 0 or less, so the result can be shorter than
// staffIds and its indexes need not match.
std::vector<StaffCell> StaffRoom::GetStaffCellDataList(const std::vector<int>& staffIds) {
    std::vector<StaffCell> cells;
    for (int id : staffIds)
        if (id > 0) cells.push_back(GetStaffCellData(id));
    return cells;
}

StaffCell StaffRoom::CreateDefaultStaffData(int staffId) {
    auto* row = DataManager::GetStaffsMaster(staffId);
    if (!row) return std::make_shared<StaffCellData>();
    auto cell = CreateStaffCellData(*row);
    SetStaffParameters(*cell, row->initial_rarity);
    cell->SetEmptyEquipment();
    return cell;
}

StaffCell StaffRoom::CreateStaffCellData(const StaffsMaster& row) { return std::make_shared<StaffCellData>(row); }

// Who has not joined is shown at full health.
void StaffRoom::SetStaffParameters(StaffCellData& record, int rarity) {
    // Stands in when there are no parameters for this rarity, so that the record is still filled
    // and no null is read.
    static const StaffParametersMaster none;
    auto* row = DataManager::GetStaffParametersMaster(record.StaffId, rarity);
    if (!row) row = &none;
    record.UpdateData(false, rarity, row->max_hp, row->max_hp, 1, StaffAbilities::of(*row));
}
