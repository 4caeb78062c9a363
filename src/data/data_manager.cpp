/*
 * Holds the master tables in memory, fills them from the local cache or from a server archive, and
 * answers lookups in them. MASTER_TABLES repeats a piece of code for each table, so loading,
 * updating, saving and the getters by id cover the same list. Apply checks the whole archive
 * first, then swaps the tables, then writes the caches. UpdatedAt ties this together: it is 0
 * whenever the cache may be incomplete, which makes the server send the content again.
 */
#include "data_manager.h"
#include "base/files.h"
#include "base/log.h"
#include "local_data.h"
#include "tables/all.h"
#include "text_manager.h"
#include "zip.h"
#include <algorithm>
#include <climits>

namespace {
struct MasterSave { // "ms.kvs"
    static constexpr bool plainLayout = true;
    RECORD_MEMBERS(MasterSave, (int32_t, UpdatedAt))
};

template <class Row> struct ListWrapper { // a table in the archive
    using Rows = std::vector<Row>;
    RECORD_MEMBERS(ListWrapper, (Rows, data))
};

std::string cacheOf(const std::string& table) { return LocalSavePath::DataTableName(table); }

bool cached(const std::string& table) {
    // Tells that the file is there, not that it can be read.
    return files::exists(LocalSavePath::PersistentSavePath(LocalSavePath::FolderMaster) + "/" + cacheOf(table));
}

template <class Row> bool load(Datatable<Row>& table, const std::string& name) {
    std::vector<Row> rows;
    const bool loaded = LocalData::LoadInto(rows, cacheOf(name), LocalSavePath::FolderMaster);
    // The table is set even when loading failed; the result only tells the caller that something
    // was missing.
    table = Datatable<Row>(std::move(rows));
    return loaded;
}

template <class Row> bool save(const Datatable<Row>& table, const std::string& name) {
    return LocalData::Save(table.RawData(), cacheOf(name), LocalSavePath::FolderMaster, false);
}

// No JSON means that the archive does not carry this table. That counts as success and gives an
// empty table, which Update then leaves unused. On damaged JSON the table is not touched.
template <class Row> bool read(Datatable<Row>& table, const std::string* json, const char* name) {
    ListWrapper<Row> file;
    if (json && !fromJson(*json, file)) {
        logError("master table ", name, " is damaged");
        return false;
    }
    table = Datatable<Row>(std::move(file.data));
    return true;
}

// The result points into data and is good only as long as data is neither changed nor destroyed.
// Null means that the archive lacks the table.
const std::string* find(const RemoteMasterData& data, const std::string& name) {
    const std::string* text = nullptr;
    for (auto& [table, json] : data.tables)
        if (table == name) text = &json; // a later file counts
    return text;
}
} // namespace

DataTableProperty DataManager::Master;
DataTableProperty::DataTableProperty() = default;
DataTableProperty::~DataTableProperty() = default;
DataTableProperty::DataTableProperty(DataTableProperty&&) noexcept = default;
DataTableProperty& DataTableProperty::operator=(DataTableProperty&&) noexcept = default;

void DataTableProperty::LoadFromLocal() {
    bool complete = true;
// load stands before the && so that the remaining tables are still loaded after one has failed.
#define X(Row, name, Member) complete = load(Member, name) && complete;
    MASTER_TABLES(X)
#undef X
    if (!complete) DataManager::UpdatedAt = 0;
}

// Goes over the tables twice. Only the first pass can return false, and it writes to next alone.
// The second moves over the tables that the archive carries and leaves the others as they are.
bool DataTableProperty::Update(const RemoteMasterData& data) {
    // All are read first: one that is damaged must not leave half of the content new and half of it old.
    DataTableProperty next;
#define X(Row, name, Member)                                                                                         \
    if (!read(next.Member, find(data, name), name)) return false;
    MASTER_TABLES(X)
#undef X
#define X(Row, name, Member)                                                                                         \
    if (find(data, name)) Member.replace(std::move(next.Member));
    MASTER_TABLES(X)
#undef X
    return true;
}

bool RemoteMasterData::read(const std::string& zip) {
    const auto entries = unzip(zip);
    if (!entries) return false;
    for (auto& [path, text] : *entries) {
        // Without a slash rfind gives npos, and npos + 1 wraps to 0, so the whole path is the file
        // name.
        const std::string file = path.substr(path.rfind('/') + 1);
        const std::string name = file.substr(0, file.rfind('.'));
        const size_t cut = name.rfind('_');
        // "text_" is five characters long, so cut > 5 asks for something between it and the last
        // underscore. text_food_ja.json has its cut at 9 and is a text; text_ja.json has it at 4
        // and goes to the tables.
        const bool texts =
            name.starts_with("text_") && cut > 5 && cut != std::string::npos && file.ends_with(".json");
        // An ending other than ja puts the text among the English ones.
        if (!texts) tables.emplace_back(name, text);
        else (name.substr(cut + 1) == "ja" ? japanese : english).push_back(text);
    }
    return true;
}

const GeneralMaster& DataManager::General() {
    static const GeneralMaster none;
    // Only the first row counts. The fallback lets callers use the reference without a check
    // before data has arrived.
    return Master.General.empty() ? none : Master.General.front();
}
const GeneralClientMaster& DataManager::GeneralClient() {
    static const GeneralClientMaster none;
    return Master.GeneralClient.empty() ? none : Master.GeneralClient.front();
}

void DataManager::LoadFromLocalCache() {
    // The stamp has to be read before the tables, because LoadFromLocal sets it back to 0 when one
    // of them fails to load.
    UpdatedAt = LocalData::Load<MasterSave>(LocalSavePath::Master, LocalSavePath::FolderMaster).UpdatedAt;
    Master.LoadFromLocal();
}

bool DataManager::Save() {
    // Writes the stamp alone; the tables are written in Apply.
    return LocalData::Save(MasterSave{UpdatedAt}, LocalSavePath::Master, LocalSavePath::FolderMaster, false);
}

void DataManager::ResetUpdateAt() {
    UpdatedAt = 0;
    // Saved at once, so the reset outlasts a restart. The tables in memory stay in use meanwhile.
    Save();
}

bool DataManager::Apply(const RemoteMasterData& data, int32_t updatedAt) {
    const auto japanese = TextManager::Read(data.japanese), english = TextManager::Read(data.english);
    // Master.Update comes last because it is the one step here that changes something: damaged
    // texts must stop the update before the tables are swapped.
    if (!japanese || !english || !Master.Update(data)) return false;
    // Until the files are written there is no stamp, so that a cut update is made again.
    UpdatedAt = 0;
    // The 0 goes to disk before the first table does. If even this fails, the tables and texts are
    // not written.
    bool saved = Save();
// A table without a cache file is written even if the archive leaves it out. Otherwise the next
// start would find it missing and drop the stamp again.
#define X(Row, name, Member)                                                                                         \
    if (find(data, name) || !cached(name)) saved = saved && save(Master.Member, name);
    MASTER_TABLES(X)
#undef X
    saved = saved && TextManager::SaveLocalFile(*japanese, "ja") && TextManager::SaveLocalFile(*english, "en");
    TextManager::Load(Language::Current);
    // The new stamp is set in memory; the file keeps its 0 until Save is called. When saving
    // failed, the new tables are in use all the same, with the stamp at 0.
    if (saved) UpdatedAt = updatedAt;
    return saved;
}

// Makes one getter by id per table, named after its row type. An unknown id gives null.
#define X(Row, name, Member)                                                                                         \
    const Row* DataManager::Get##Row(int id) { return Master.Member.ByID(id); }
MASTER_TABLES(X)
#undef X

const FoodsMaster* DataManager::GetFoodsMasterByItemId(int itemId) {
    return findBy(Master.Foods, &FoodsMaster::item_id, itemId);
}
int DataManager::GetFoodIdByItemId(int itemId) {
    auto* food = GetFoodsMasterByItemId(itemId);
    return food ? food->id : 0;
}
const EquipmentsMaster* DataManager::GetEquipmentMasterByItemId(int itemId) {
    return findBy(Master.Equipments, &EquipmentsMaster::item_id, itemId);
}
// Takes the smallest item id above the given one within the same pool, in whatever order the rows
// come. With items 10, 12 and 15 in a pool, 10 leads to 12, and 15 to null.
const EquipmentsMaster* DataManager::GetNextLevelEquipmentMaster(int skillPoolId, int itemId) {
    const EquipmentsMaster* next = nullptr;
    for (auto& row : Master.Equipments)
        if (row.skill_pool_id == skillPoolId && row.item_id > itemId && (!next || row.item_id < next->item_id))
            next = &row;
    return next;
}
bool DataManager::IsMaxRestaurantLevel(int level) {
    // Relies on the highest level being the last row. Without any levels the answer is true.
    return Master.ShopLevels.empty() || Master.ShopLevels.back().id == level;
}
int DataManager::GetItemIdByType(ItemType type) {
    auto* item = findBy(Master.Items, &ItemsMaster::type, int(type));
    return item ? item->id : 0;
}
// The pointers outlive an update, since a replaced table keeps its old rows.
std::vector<const UnlockedConditionsMaster*> DataManager::GetUnlockedConditions(UnlockedConditionType type) {
    std::vector<const UnlockedConditionsMaster*> rows;
    for (auto& row : Master.UnlockedConditions)
        if (row.condition_type == int(type)) rows.push_back(&row);
    return rows;
}
int DataManager::GetMaxRarity() {
    // Stays 0 without rows, and GetRequiredSpiritForNextRarity then answers 99999 for rarities
    // from 0 up.
    int most = 0;
    for (auto& row : Master.Rarities) most = std::max(most, row.id);
    return most;
}
int DataManager::GetRequiredSpiritForNextRarity(int staffId, int currentRarity) {
    constexpr int never = 99999;
    if (currentRarity >= GetMaxRarity()) return never;
    // At 0 or below, the price comes from the staff's initial rarity and its joined spirit. Above
    // that it is the promoted spirit of the next rarity: 3 reads row 4.
    if (currentRarity <= 0) {
        auto* staff = GetStaffsMaster(staffId);
        auto* rarity = staff ? GetRaritiesMaster(staff->initial_rarity) : nullptr;
        return rarity ? rarity->required_joined_spirit : never;
    }
    auto* next = GetRaritiesMaster(currentRarity + 1);
    return next ? next->required_promoted_spirit : 0;
}
const StaffParametersMaster* DataManager::GetStaffParametersMaster(int staffId, int rarity) {
    // Staff id and rarity are compared together, as neither alone picks out the row.
    const auto key = [](auto& row) { return std::pair(row.staff_id, row.rarity); };
    return findBy(Master.StaffParameters, key, std::pair(staffId, rarity));
}
FoodPopularityRankType DataManager::FoodPopularityToRankType(int popularity) {
    // Steps of 20 between the two limits: 40 gives 11 - 2 = 9, and 199 gives 11 - 9 = 2. The
    // limits keep the rank within 1 to 10, as the formula would give 11 for 0 and 0 for 220.
    return FoodPopularityRankType(popularity >= 200 ? 1 : popularity < 40 ? 10 : 11 - popularity / 20);
}
bool DataManager::IsUnlockChallenge(const ChallengesMaster& row) { return row.is_unlock_contents != 0; }
