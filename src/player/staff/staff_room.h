#pragma once
#include "base/numbers.h"
#include "base/record.h"
#include "player/views/staff_cell_data.h"
#include "staff_deck.h"
#include "staff_list_conditions.h"
#include <memory>
#include <unordered_map>
#include <vector>

namespace Definition {
struct ExplorationStatus;
struct ExplorerStatus;
} // namespace Definition

struct StaffData { // one owned staff member, as the server last sent it
    int StaffId = 0;
    int Rarity = 0; // 0: the player holds spirit, but the staff member has not joined yet
    int Health = 0, MaxHealth = 0;
    int EquipmentId = 0;
    int Spirit = 0;
    int JoinedAt = 0;         // Unix seconds
    StaffAbilities Abilities; // of the rarity; bonds do not change them

    float HealthRate() const { return fraction(Health, MaxHealth); }
    bool IsEquipped() const { return EquipmentId > 0; }
    bool IsEmpty() const { return StaffId == 0; }
    bool IsJoined() const { return Rarity > 0; }
    int CompareTo(const StaffData& other) const { return other.StaffId - StaffId; } // highest id first
};

struct StaffExploreStatus { // who explores one point; 0 is an empty place
    int ExplorablePointId = 0;
    std::vector<int> Staffs;
    bool Started = false;
};

using StaffCell = std::shared_ptr<StaffCellData>; // one record per staff member and login, shared by all screens

class StaffRoom {
public:
    // The roster.
    const std::vector<StaffData>& StaffList() const { return _staffs; }
    void Clear() { _staffs.clear(); }
    void AddNewStaff(const StaffData& staff); // the first of an id stays
    StaffData GetStaff(int staffId) const;
    bool IsExist(int staffId) const;
    bool IsJoined(int staffId) const;

    StaffDeck& GetDeck() { return _deck; }
    const StaffDeck& GetDeck() const { return _deck; }

    // Exploration.
    std::vector<int> ExploringStaffs() const;
    void UpdateExploreStatus(const List<Definition::ExplorationStatus>& statuses);
    void UpdateExploreDeck(int explorablePointId, const std::vector<std::optional<int>>& explorers);
    void StrengthenStaff(int characterId, int health); // as a bond does, in every outfit of that character
    void UpdateStaffHp(const std::vector<Definition::ExplorerStatus>& statuses);

    // What cards and lists show, by the rules of the list, with the skills that hold today.
    StaffCell GetStaffCellData(int staffId, const StaffListConditions& rules = {});
    std::vector<StaffCell> GetStaffCellList(const StaffListConditions& rules = {});
    std::vector<StaffCell> GetStaffCellDataList(const std::vector<int>& staffIds);
    void ClearStaffCellDataCache() { _cells.clear(); }

    static StaffCell CreateDefaultStaffData(int staffId); // somebody the player does not own
    static StaffCell CreateStaffCellData(const StaffsMaster& row);
    static void SetStaffParameters(StaffCellData& record, int rarity);

private:
    std::unordered_map<int, StaffCell> _cells;
    std::vector<StaffExploreStatus> _explorations;
    StaffDeck _deck;
    std::vector<StaffData> _staffs;

    StaffData* find(int staffId);
};
