#pragma once
#include "datatable.h"
#include "enums.h"
#include "tables.h"
#include <string>

struct RemoteMasterData;
struct DataTableProperty { // all master tables, by name
    // Made in one place only: sixty-six tables take a compiler its time.
    DataTableProperty();
    ~DataTableProperty();
    DataTableProperty(DataTableProperty&&) noexcept;
    DataTableProperty& operator=(DataTableProperty&&) noexcept;
#define X(Row, name, Member) Datatable<Row> Member;
    MASTER_TABLES(X)
#undef X
    bool Update(const RemoteMasterData& data); // what it carries; false: it is damaged, and nothing has changed
    void LoadFromLocal(); // a table without a readable file comes up empty, and the next login fetches it again
};

// One archive as the server sends it: the JSON text of each table, and of each file of texts by language.
struct RemoteMasterData {
    std::vector<std::pair<std::string, std::string>> tables;
    std::vector<std::string> japanese, english;
    bool read(const std::string& zip); // false: damaged
};

// The content of the game.
class DataManager {
public:
    static constexpr float RateToFloat = 0.0001f; // basis points to a fraction
    static constexpr int MaxBp = 10000, PercentageToBp = 100, MaxPpm = 1000000, PercentageToPpm = 10000;
    static constexpr int BreakRoomRecoverCost = 5;

    static DataTableProperty Master;
    static inline int32_t UpdatedAt = 0; // of the archive in use; 0 makes the server send a new one

    static const GeneralMaster& General(); // the constants; all zero before there is any data
    static const GeneralClientMaster& GeneralClient();
    static bool HasData() { return !Master.GeneralClient.empty(); }

    static void LoadFromLocalCache();
    static bool Save();
    static void ResetUpdateAt();
    // Replaces what the archive carries, here and in the caches. False: the next login gets it again.
    static bool Apply(const RemoteMasterData& data, int32_t updatedAt);

#define X(Row, name, Member) static const Row* Get##Row(int id);
    MASTER_TABLES(X)
#undef X

    static const FoodsMaster* GetFoodsMasterByItemId(int itemId);
    static int GetFoodIdByItemId(int itemId); // 0: none
    static const EquipmentsMaster* GetEquipmentMasterByItemId(int itemId);
    static const EquipmentsMaster* GetNextLevelEquipmentMaster(int skillPoolId, int itemId);
    static bool IsMaxRestaurantLevel(int level);
    static int GetItemIdByType(ItemType type);
    static std::vector<const UnlockedConditionsMaster*> GetUnlockedConditions(UnlockedConditionType type);
    static int GetMaxRarity();
    static int GetRequiredSpiritForNextRarity(int staffId, int currentRarity);
    static const StaffParametersMaster* GetStaffParametersMaster(int staffId, int rarity);
    static FoodPopularityRankType FoodPopularityToRankType(int popularity);
    static bool IsUnlockChallenge(const ChallengesMaster& row);
};
