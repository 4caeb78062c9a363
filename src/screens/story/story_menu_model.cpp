/*
 * Builds the shelves of the bookcase from the master tables and the player's record.
 * CreateDataLists fills the full sources first and then derives the filtered lists, which hold
 * places in those sources, not copies. Later changes store their result and then push a stream, so
 * listeners always read the finished state. Which chapters are open is not stored but worked out
 * from the read flags each time.
 */
#include "story_menu_model.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/foods.h"
#include "data/tables/items.h"
#include "data/tables/scenarios.h"
#include "data/text_manager.h"
#include "player/data_helper.h"
#include "player/holdings/item_views.h"
#include "player/user_manager.h"

// Takes over the row only; the episodes are added by createChapters.
StoryMenuMainChapterCellData::StoryMenuMainChapterCellData(const ScenarioMainChaptersMaster& row)
    : Id(row.id), ChapterNumber(row.chapter_number), ThumbnailName(row.thumbnail), StaffAssetId(row.staff_asset_id),
      Background(row.background), StartedAt(row.started_at) {}

// Without the first test a chapter with no episodes would count as read, as all_of is true for an
// empty list, and would open the next one.
bool StoryMenuMainChapterCellData::IsAllRead() const {
    return !StoryEmpty() && std::ranges::all_of(EpisodeCellDataList, &StoryMenuScenarioData::IsRead);
}
// Searches from the back for the last episode read; base() of that reverse iterator is the one
// after it. With read, read, unread, unread the third is marked. If none was read it is the first,
// and if the last was read there is nothing to mark.
void StoryMenuMainChapterCellData::SetEpisodeIsNew() {
    auto last =
        std::find_if(EpisodeCellDataList.rbegin(), EpisodeCellDataList.rend(), [](auto& e) { return e.IsRead; });
    if (auto next = last.base(); next != EpisodeCellDataList.end()) next->IsNew = true;
}
std::string StoryMenuMainChapterCellData::Number() const {
    return ChapterNumber == 0 ? TextManager::Get("ui_story_menu_main_prologue")
                              : TextManager::ReplaceWithKey("ui_story_menu_main_chapter", "number", ChapterNumber);
}

bool StoryMenuCharacterCellData::HasNew() const {
    return std::ranges::any_of(*Scenarios, &StoryMenuScenarioData::IsNew);
}

static bool isRead(int scenarioId) { return UserManager::Instance().Scenario.IsPlayedScenario(scenarioId); }

// Takes the chapters in table order, so the order of the rows decides which chapter unlocks which.
void StoryMenuModel::createChapters(int64_t now) {
    MainChapterSource.clear();
    for (auto& row : DataManager::Master.ScenarioMainChapters) {
        // A chapter that is not open at this time is skipped, and the loop goes on; an empty one,
        // further down, ends it.
        if (!DateUtil::IsOpen(row.started_at, now)) continue;
        StoryMenuMainChapterCellData chapter(row);
        for (auto& story : DataManager::Master.Scenarios)
            if (story.main_chapter_id == row.id)
                chapter.EpisodeCellDataList.emplace_back(story.id, story.asset_id, isRead(story.id),
                                                         int(chapter.EpisodeCellDataList.size()) + 1, false);
        chapter.SetEpisodeIsNew();
        if (chapter.StoryEmpty()) break; // neither it nor what would follow
        MainChapterSource.push_back(chapter);
    }
}

// Gathers staff by character, since one character may appear as several staff. The stories are
// collected in a second pass, when the groups are complete.
void StoryMenuModel::createCharacters() {
    auto& user = UserManager::Instance();
    _characterSource.clear();
    for (auto& staff : user.StaffRoom.GetStaffCellList()) {
        if (!staff->IsJoined) continue;
        // Looked up anew for each staff member, because adding to the vector may move its elements
        // and leave an older pointer dangling.
        auto* character = findBy(_characterSource, &StoryMenuCharacterCellData::CharacterId, staff->CharacterId);
        if (!character)
            character =
                &_characterSource.emplace_back(staff->CharacterId, staff->StaffCountryType, staff->StaffAsset);
        character->Staffs.push_back(*staff);
    }
    for (auto& character : _characterSource)
        for (auto& staff : character.Staffs)
            for (auto& story : DataHelper::GetStaffScenarioDataList(staff.StaffId, staff.CharacterId, staff.LikeLevel,
                                                                    user.Scenario, false))
                if (!findBy(*character.Scenarios, &StoryMenuScenarioData::ScenarioId, story.ScenarioId))
                    character.Scenarios->push_back(story);
}

// Lists the restaurant stories that are triggered by a food. Locked ones are included and marked,
// not left out.
void StoryMenuModel::createRecipes() {
    _recipeSource.clear();
    for (auto& row : DataManager::Master.Scenarios) {
        if (ScenarioUsageType(row.usage) != ScenarioUsageType::Restaurant) continue;
        for (int id : row.scenario_trigger_ids) {
            const auto* trigger = DataManager::GetScenarioTriggersMaster(id);
            if (!trigger || ScenarioTriggerType(trigger->trigger_type) != ScenarioTriggerType::FoodItem) continue;
            // The value of such a trigger is the item id of the food. If the food or its item is
            // not found, the story gets no cell.
            const auto* food = findBy(DataManager::Master.Foods, &FoodsMaster::item_id, trigger->trigger_value);
            const auto* item = food ? DataManager::GetItemsMaster(food->item_id) : nullptr;
            if (item)
                _recipeSource.emplace_back(row.id, row.asset_id, Word::ScenarioTitle(row.id),
                                           FoodCategory(food->category), ToItemData(*item, 1),
                                           !UserManager::Instance().Scenario.IsOpen(row));
            // Reached at the first food trigger, with or without a cell, so a story with several
            // foods appears only once.
            break;
        }
    }
}

// Groups open stories by event and makes a shelf only when the first story for it turns up, so no
// shelf is empty.
void StoryMenuModel::createEvents(int64_t now) {
    EventCellDataList.clear();
    for (auto& row : DataManager::Master.Scenarios) {
        if (row.event_id == 0 || !UserManager::Instance().Scenario.IsOpen(row)) continue;
        auto* shelf = findBy(EventCellDataList, &StoryMenuEventCellData::EventId, row.event_id);
        if (!shelf) {
            const auto* event = DataManager::GetChallengeEventsMaster(row.event_id);
            // Only events whose received_finished_at has been reached are shown: with 1000 there,
            // the shelf is missing at 999 and present at 1000.
            if (!event || event->received_finished_at > now) continue;
            shelf = &EventCellDataList.emplace_back(event->id, Word::EventTitle(event->id), event->banner);
        }
        shelf->Scenarios->emplace_back(row.id, row.asset_id, isRead(row.id), 0, false);
    }
    // Done after all rows are in, as the table need not be ordered by id.
    for (auto& shelf : EventCellDataList)
        std::ranges::stable_sort(*shelf.Scenarios, {}, &StoryMenuScenarioData::ScenarioId);
}

void StoryMenuModel::CreateDataLists() {
    // Taken once, so that chapters and events are judged by the same moment.
    const int64_t now = DateUtil::ServerUnixTime();
    createChapters(now);
    createCharacters();
    createRecipes();
    // Resets both filters and rebuilds their places. This has to follow the sources, because
    // places from before a rebuild could point at other entries or past the end.
    ChangeCharacterTab(0);
    ChangeRecipeTab({});
    std::vector<const ScenariosMaster*> first;
    for (auto& row : DataManager::Master.Scenarios)
        if (ScenarioUsageType(row.usage) == ScenarioUsageType::Tutorial) first.push_back(&row);
    // Highest priority first; stories of equal priority keep their order in the table.
    std::ranges::stable_sort(first, std::greater{}, &ScenariosMaster::priority);
    TutorialCellDataList.clear();
    for (auto* row : first) TutorialCellDataList.emplace_back(row->id, row->asset_id, true, 0, !isRead(row->id));
    createEvents(now);
    // Pushed last, when all lists are complete.
    _onUpdate.push();
}

// The first chapter is always open, and each other one needs its predecessor read. With read,
// read, unread, unread the first three are returned.
StoryMenuModel::Chapters StoryMenuModel::CreateMainChapterCellDataList(const Chapters& source) {
    Chapters open;
    for (size_t i = 0; i < source.size(); i++)
        if (i == 0 || source[i - 1].IsAllRead()) open.push_back(source[i]);
    return open;
}
void StoryMenuModel::UpdateMainChapterData(Chapters source) {
    MainChapterSource = std::move(source);
    _onUpdateMainChapter.push();
}

void StoryMenuModel::ChangeTab(TabType type) {
    CurrentType = type;
    _onChangeTab.push(type);
}
// Returns the places of the entries that pass the test: if only the second and fourth match, the
// result is 1 and 3. The places hold only until the list is rebuilt.
template <class List, class Test> static std::vector<int> placesOf(const List& list, Test test) {
    std::vector<int> places;
    for (size_t i = 0; i < list.size(); i++)
        if (test(list[i])) places.push_back(int(i));
    return places;
}
// Filters by country, where 0 lets everyone through. The source stays whole, so filters can be
// changed back and forth.
void StoryMenuModel::ChangeCharacterTab(int countryType) {
    StaffCountryTab = countryType;
    CharacterCellDataList =
        placesOf(_characterSource, [=](auto& c) { return countryType == 0 || c.CountryType == countryType; });
    _onUpdateCharacter.push();
}
void StoryMenuModel::ChangeRecipeTab(FoodCategory category) {
    RecipeCategoryTab = category;
    RecipeCellDataList =
        placesOf(_recipeSource, [=](auto& r) { return category == FoodCategory{} || r.FoodCategory == category; });
    _onUpdateRecipe.push();
}

// Looks only at open chapters, so a locked one does not raise the badge.
bool StoryMenuModel::HasNewMainStory() const {
    return std::ranges::any_of(MainChapterCellDataList(), [](auto& chapter) { return !chapter.IsAllRead(); });
}
// Checks the full source, so the badge does not depend on the country being shown.
bool StoryMenuModel::HasNewCharacterStory() const {
    return std::ranges::any_of(_characterSource, &StoryMenuCharacterCellData::HasNew);
}
