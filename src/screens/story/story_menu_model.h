/*
 * Holds the data behind the bookcase, with one cell type for each kind of shelf. The full sources
 * of characters and recipes are private; the public lists hold places in them, and Character and
 * Recipe translate a cell's index to the entry. Changes go through the Change and Update methods,
 * which push the stream that tells the controller what to redraw. Writing to the public fields
 * directly pushes nothing.
 */
#pragma once
#include "open.h"
#include "player/views/item_view_data.h"
#include "player/views/staff_cell_data.h"
#include "ui/shell/controllers.h"

struct ScenarioMainChaptersMaster;

inline const std::string StoryMainThumbnails = "story_main_thumbnail"; // the bundle with a picture for each chapter

struct StoryMenuMainChapterCellData {
    explicit StoryMenuMainChapterCellData(const ScenarioMainChaptersMaster& row);
    int Id, ChapterNumber; // 0: the prologue
    std::string ThumbnailName, StaffAssetId, Background;
    int StartedAt;
    std::vector<StoryMenuScenarioData> EpisodeCellDataList;
    bool StoryEmpty() const { return EpisodeCellDataList.empty(); }
    bool IsAllRead() const;
    void SetEpisodeIsNew(); // the one after the last that was read
    std::string Number() const;
};

// One character with all the joined staff that are this character, and their stories without
// duplicates.
struct StoryMenuCharacterCellData {
    int CharacterId, CountryType;
    std::string AssetId;
    std::vector<StaffCellData> Staffs;
    // Created with the cell, so it is never null at the start, and HasNew can read it unchecked.
    // Copies of the cell share the same list, so a flag changed through one is seen through the
    // others.
    StoryList Scenarios = std::make_shared<StoryList::element_type>();
    bool HasNew() const;
};

struct StoryMenuRecipeCellData {
    int ScenarioId;
    std::string AssetId, ScenarioTitle;
    ::FoodCategory FoodCategory;
    ItemViewData Food;
    // Fixed when the list is built; it does not follow the player's progress by itself.
    bool IsLocked;
};

struct StoryMenuEventCellData {
    int EventId;
    std::string EventTitle, Banner;
    // Shared in the same way, so a dialog can keep the list without copying it.
    StoryList Scenarios = std::make_shared<StoryList::element_type>();
};

// Every story that can be read again, by its shelf.
class StoryMenuModel : public BaseModel {
public:
    // The numbers go out as the tab property of the view, so the order matters to whoever reads
    // that property.
    enum class TabType { Main = 1, Character, Recipe, Tutorial, Event };
    using Chapters = std::vector<StoryMenuMainChapterCellData>;

    Chapters MainChapterSource;                                 // also those that are still locked
    std::vector<int> CharacterCellDataList, RecipeCellDataList; // what the filters show, by place in their sources
    std::vector<StoryMenuScenarioData> TutorialCellDataList;
    std::vector<StoryMenuEventCellData> EventCellDataList;
    TabType CurrentType = TabType::Main;
    int StaffCountryTab = 0; // 0: all
    FoodCategory RecipeCategoryTab{};

    void Init() override { CreateDataLists(); }
    void CreateDataLists();
    // A chapter opens when the one before it has been read.
    static Chapters CreateMainChapterCellDataList(const Chapters& source);
    Chapters MainChapterCellDataList() const { return CreateMainChapterCellDataList(MainChapterSource); }
    void UpdateMainChapterData(Chapters source);
    // Only announces that flags in the shared lists have changed; it does not rebuild or filter
    // anything.
    void UpdateCharacterData() { _onUpdateCharacter.push(); }
    void ChangeTab(TabType type);
    void ChangeCharacterTab(int countryType);
    void ChangeRecipeTab(FoodCategory category);

    // Goes through two lists: if the filter left places 2 and 5, index 1 gives the entry at 5.
    // Neither step checks its range. The reference holds until the characters are created again.
    StoryMenuCharacterCellData& Character(int dataIndex) {
        return _characterSource[size_t(CharacterCellDataList[size_t(dataIndex)])];
    }
    const StoryMenuRecipeCellData& Recipe(int dataIndex) const {
        return _recipeSource[size_t(RecipeCellDataList[size_t(dataIndex)])];
    }
    bool HasNewMainStory() const;
    bool HasNewCharacterStory() const;
    // Tells whether the hint for an empty event shelf is needed.
    bool HasAnyEventCell() const { return !EventCellDataList.empty(); }

    // Hands out the stream only, so that pushing remains with the model.
    Stream<TabType> OnChangeTab() const { return _onChangeTab; }
    Stream<> OnUpdate() const { return _onUpdate; }
    Stream<> OnUpdateMainChapter() const { return _onUpdateMainChapter; }
    Stream<> OnUpdateCharacter() const { return _onUpdateCharacter; }
    Stream<> OnUpdateRecipe() const { return _onUpdateRecipe; }

private:
    void createChapters(int64_t now);
    void createCharacters();
    void createRecipes();
    void createEvents(int64_t now);
    // Kept whole whatever the filters are. Anything that changes their order or size must rebuild
    // the lists of places too.
    std::vector<StoryMenuCharacterCellData> _characterSource;
    std::vector<StoryMenuRecipeCellData> _recipeSource;
    Subject<TabType> _onChangeTab;
    Subject<> _onUpdate, _onUpdateMainChapter, _onUpdateCharacter, _onUpdateRecipe;
};
