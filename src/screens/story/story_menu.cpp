/*
 * Runs the bookcase screen, with its five tabs of stories. LoadAssets fetches the picture bundles
 * and then reloads the lists, which call back into NumberOfData and CellUpdated for their
 * contents. Taps on tabs and filters only change the model; the model announces the change on a
 * stream, and SubscribeEvent routes each stream to the method that redraws that part. Taps on
 * cells play a story or open a further list, and what was read there comes back through the model
 * too.
 */
#include "story_menu.h"
#include "data/asset_bundles.h"
#include "engine/sprite_manager.h"
#include "player/user_manager.h"
#include "screens/home/open.h"
#include "story_episodes.h"
#include "ui/text.h"

// The sprites belong to the controller, which must have loaded the thumbnail bundle before a cell
// is filled. A chapter keeps its badge until each of its episodes has been read.
void StoryMenuMainChapterCell::SetData(const StoryMenuMainChapterCellData& data,
                                       const AssetBundleLoader<Sprite>& sprites) {
    setSprite(_thumbnail, sprites.GetAsset(data.ThumbnailName));
    setText(_number, data.Number());
    setText(_title, Word::StoryMainChapterTitle(data.ChapterNumber));
    _badge->setVisible(!data.IsAllRead());
    setProperty("chapter", data.ChapterNumber);
}
void StoryMenuCharacterCell::SetData(const StoryMenuCharacterCellData& data) {
    auto& sprites = SpriteManager::Instance();
    setText(_staffName, Word::CharacterName(data.CharacterId));
    setSprite(_staffImage, sprites.GetStaffIcon(data.AssetId));
    setSprite(_countryBase, sprites.GetStaffCountryBase(data.CountryType));
    _badge->setVisible(data.HasNew());
    setProperty("country", data.CountryType);
}
// The parts shared with other story cells are filled by the inherited show; only the picture of
// the food is added here.
void StoryMenuRecipeCell::SetData(const StoryMenuRecipeCellData& data) {
    show(data.ScenarioId, data.ScenarioTitle, data.IsLocked);
    setSprite(_food, iconOf(data.Food));
}
void StoryMenuEventCell::SetData(const StoryMenuEventCellData& data, const Sprite& banner) {
    setSprite(_image, banner);
    setText(_title, data.EventTitle);
}

using TabType = StoryMenuModel::TabType;
// Read in both directions: valueOf turns the name of a tapped button into a tab, nameOf finds the
// button to light for a tab. The names must match those the button group uses. The first entry is
// also the fallback for anything not in the table.
static const std::pair<const char*, TabType> storyTabs[] = {{"Main", TabType::Main},
                                                            {"Character", TabType::Character},
                                                            {"Recipe", TabType::Recipe},
                                                            {"Tutorial", TabType::Tutorial},
                                                            {"Event", TabType::Event}};
static const std::pair<const char*, FoodCategory> categories[] = {{"All", FoodCategory::None},
                                                                  {"Japanese", FoodCategory::Japanese},
                                                                  {"Oriental", FoodCategory::Oriental},
                                                                  {"Western", FoodCategory::Western}};
// An unknown name gives the first value, so an unexpected button leads to the main tab or to all
// recipes instead of failing.
template <class T, size_t N> static T valueOf(const std::pair<const char*, T> (&list)[N], const std::string& name) {
    for (auto& [known, value] : list)
        if (known == name) return value;
    return list[0].second;
}
// The reverse of valueOf, with the same fallback: a value that is not in the table gives the first
// name.
template <class T, size_t N> static std::string nameOf(const std::pair<const char*, T> (&list)[N], T value) {
    for (auto& [name, known] : list)
        if (known == value) return name;
    return list[0].first;
}

// Shows one of the five areas and hides the other four. It does not touch the model, whose
// ChangeTab leads here through OnChangeTab.
void StoryMenuView::ShowTab(TabType type) {
    _buttonGroup->SetActiveButton(nameOf(storyTabs, type));
    _mainChapterScroller->setVisible(type == TabType::Main);
    _characterObject->setVisible(type == TabType::Character);
    _recipeObject->setVisible(type == TabType::Recipe);
    _tutorialScroller->setVisible(type == TabType::Tutorial);
    _eventScroller->setVisible(type == TabType::Event);
    // Stored before the signal, so that whoever reads the tab property on tabChanged gets the new
    // number.
    _tab = int(type);
    emit tabChanged();
}

// Both bundles are awaited before the first reload, because CellUpdated takes thumbnails and
// banners from _assetLoader. The lists are transparent from Init until ShowScrollers at the end,
// so they are not seen half filled.
Task<> StoryMenuViewController::LoadAssets() {
    co_await _assetLoader.LoadAllAssetAsync(StoryMainThumbnails);
    co_await _assetLoader.LoadAllAssetAsync(AssetBundleName::ChallengeEventBanner);
    UpdateData();
    // Changes to the tab it already has, just to push it once and make the view show it.
    Model->ChangeTab(Model->CurrentType);
    View->ShowScrollers();
}

// Connects the lists, buttons and model streams. The subscriptions are tied to mine, as the
// handlers capture this.
void StoryMenuViewController::SubscribeEvent() {
    // Sets up one list: this controller supplies its data, and onClick gets the index of the
    // tapped cell. It is generic because the two kinds of container have different names for their
    // hook.
    const auto list = [this](auto* container, auto onClick) {
        container->Delegate = this;
        // Runs when a cell is created, not each time it is filled, so a reused cell does not
        // gather further subscriptions.
        const auto listen = [this, onClick](SelectableCell* cell) {
            // The cast also matches recipe cells, which derive from the story cell. Other cells
            // are tapped anywhere on their surface.
            auto* story = dynamic_cast<StoryMenuScenarioCell*>(cell); // these are tapped on their book
            (story ? story->OnClick() : cell->OnSelectCell()).subscribe(mine, onClick);
        };
        // Decided at compile time: grid containers have gridCellInstantiated, while the plain
        // container of the main chapters has cellInstantiated.
        if constexpr (requires { container->gridCellInstantiated; }) container->gridCellInstantiated = listen;
        else container->cellInstantiated = listen;
    };
    list(View->_mainChapterScroller, [this](int index) { OpenMainEpisode(index); });
    list(View->_characterScroller, [this](int index) { OpenCharacterStoryList(index); });
    // The index counts the recipes that pass the filter. Recipe translates it to a place in the
    // full list, so it must not be used on the source directly.
    list(View->_recipeScroller, [this](int index) { mine.start(PlayStoryAsync(Model->Recipe(index).AssetId)); });
    list(View->_tutorialScroller,
         [this](int index) { mine.start(PlayStoryAsync(Model->TutorialCellDataList[size_t(index)].AssetId)); });
    // The stories of an event are played directly, without the played check and the flag updates
    // that PlayScenario makes for characters.
    list(View->_eventScroller, [this](int index) {
        auto& event = Model->EventCellDataList[size_t(index)];
        OpenStoryList(event.EventTitle, event.Scenarios,
                      [](StoryMenuScenarioData& story) { return PlayStoryAsync(story.AssetId); });
    });
    View->_backButton->OnClickBack().subscribe(mine, [this] { HideBase(); });
    View->_buttonGroup->OnClick().subscribe(
        mine, [this](const std::string& name) { Model->ChangeTab(valueOf(storyTabs, name)); });
    // The number follows the seven letters of "Country": "Country3" gives 3. Other names, such as
    // "All", give 0, which stands for no filter. UpdateCharacterData builds the same names, so the
    // two must change together.
    View->_characterTabs->OnClick().subscribe(mine, [this](const std::string& name) {
        Model->ChangeCharacterTab(name.starts_with("Country") ? std::atoi(name.c_str() + 7) : 0);
    });
    View->_recipeTabs->OnClick().subscribe(
        mine, [this](const std::string& name) { Model->ChangeRecipeTab(valueOf(categories, name)); });

    // From here on the model drives the view. Handlers redraw from the model's current state, so
    // the model has to store a change before it pushes.
    Model->OnChangeTab().subscribe(mine, [this](TabType type) { View->ShowTab(type); });
    Model->OnUpdate().subscribe(mine, [this] { UpdateData(); });
    Model->OnUpdateMainChapter().subscribe(mine, [this] {
        UpdateMainChapterData();
        UpdateRecipeData(); // some wait for a chapter
    });
    Model->OnUpdateCharacter().subscribe(mine, [this] { UpdateCharacterData(); });
    Model->OnUpdateRecipe().subscribe(mine, [this] { UpdateRecipeData(); });
}

// Redraws all five shelves. The tutorial and event lists have no stream of their own and are
// reloaded only here.
void StoryMenuViewController::UpdateData() {
    UpdateMainChapterData();
    UpdateCharacterData();
    UpdateRecipeData();
    View->_tutorialScroller->ReloadScroller(true);
    View->_eventScroller->ReloadScroller(true);
    View->_eventEmpty->setVisible(!Model->HasAnyEventCell());
}
void StoryMenuViewController::UpdateMainChapterData() {
    // A copy of the open chapters is kept, so that the count given by NumberOfData and the cells
    // filled by CellUpdated come from the same list. It must be renewed before the reload below.
    _chapters = Model->MainChapterCellDataList();
    // With five chapters in the source and three open, 3 < 5 sets locked; once all five are open
    // it is cleared.
    View->setProperty("locked", _chapters.size() < Model->MainChapterSource.size());
    View->_mainChapterScroller->ReloadScroller(true);
    View->_mainChapterBadge->setVisible(Model->HasNewMainStory());
}
void StoryMenuViewController::UpdateCharacterData() {
    View->_characterScroller->ReloadScroller(true);
    // Sets the lit button from the model, so it is right even when the filter was changed by code
    // and not by a tap, as CreateDataLists does.
    View->_characterTabs->SetActiveButton(
        Model->StaffCountryTab == 0 ? "All" : "Country" + std::to_string(Model->StaffCountryTab));
    View->_characterBadge->setVisible(Model->HasNewCharacterStory());
}
void StoryMenuViewController::UpdateRecipeData() {
    View->_recipeScroller->ReloadScroller(true);
    View->_recipeTabs->SetActiveButton(nameOf(categories, Model->RecipeCategoryTab));
}

// The index counts in _chapters but is handed over with the full source. The two must agree up to
// that place, which they do as long as the open chapters are the first ones of the source.
void StoryMenuViewController::OpenMainEpisode(int dataIndex) {
    auto* episodes = GlobalCanvas::MainStack()->Push<StoryMenuMainEpisodeViewController>(
        Prefab::StoryMenuMainEpisodeViewController, {.fullScreen = true});
    episodes->Model->CopyData(Model->MainChapterSource, dataIndex);
    // The chapters that come back replace the model's source, and the push that follows redraws
    // the list, where a finished chapter can open the next one.
    episodes->OnClose = [this](const StoryMenuModel::Chapters& chapters) { Model->UpdateMainChapterData(chapters); };
}

// Hands over the character's shared story list, not a copy, so the flags that PlayScenario sets
// are also seen by HasNew.
void StoryMenuViewController::OpenCharacterStoryList(int dataIndex) {
    auto& character = Model->Character(dataIndex);
    OpenStoryList(Word::CharacterName(character.CharacterId), character.Scenarios,
                  [this](StoryMenuScenarioData& story) { return PlayScenario(story); });
}
// Plays a story and marks it as read. The reference is used again after the wait, so the list that
// holds the story must live, and must not be rebuilt, until playing has ended.
Task<> StoryMenuViewController::PlayScenario(StoryMenuScenarioData& scenarioData) {
    auto& player = UserManager::Instance(); // who may have read it in another list just now
    // Asks the player's record, not scenarioData.IsRead, which may be out of date. A story already
    // played is just shown again; a first reading goes through the player's own request.
    if (player.Scenario.IsPlayedScenario(scenarioData.ScenarioId)) co_await PlayStoryAsync(scenarioData.AssetId);
    else co_await player.PlayAndRequestScenario(scenarioData.ScenarioId);
    // Set after the wait, so a playing that ends in an exception leaves the story marked as it
    // was.
    scenarioData.IsNew = false;
    scenarioData.IsRead = true;
    // Must follow the flags: the badges it redraws are worked out from IsNew.
    Model->UpdateCharacterData();
}

// All five lists share this delegate and are told apart by their scroller; whichever is not one of
// the first four is taken for the event list. Characters and recipes are counted after filtering.
int StoryMenuViewController::NumberOfData(Scroller* scroller) {
    if (scroller == View->_mainChapterScroller->_scroller) return int(_chapters.size());
    if (scroller == View->_characterScroller->_scroller) return int(Model->CharacterCellDataList.size());
    if (scroller == View->_recipeScroller->_scroller) return int(Model->RecipeCellDataList.size());
    if (scroller == View->_tutorialScroller->_scroller) return int(Model->TutorialCellDataList.size());
    return int(Model->EventCellDataList.size());
}
// The type of the cell tells which list it belongs to. Recipe cells must be tested before story
// cells, since they are story cells too and would otherwise be filled from the tutorial list.
void StoryMenuViewController::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    const auto at = size_t(dataIndex);
    if (auto* chapter = dynamic_cast<StoryMenuMainChapterCell*>(cell)) chapter->SetData(_chapters[at], _assetLoader);
    else if (auto* character = dynamic_cast<StoryMenuCharacterCell*>(cell))
        character->SetData(Model->Character(dataIndex));
    else if (auto* recipe = dynamic_cast<StoryMenuRecipeCell*>(cell)) recipe->SetData(Model->Recipe(dataIndex));
    else if (auto* first = dynamic_cast<StoryMenuScenarioCell*>(cell))
        first->SetData(Model->TutorialCellDataList[at]);
    else {
        auto& event = Model->EventCellDataList[at];
        static_cast<StoryMenuEventCell*>(cell)->SetData(event, _assetLoader.GetAsset(event.Banner));
    }
}

// Ends as soon as the screen is pushed and does not wait for it to close. The callback keeps a
// reference to home, which therefore has to outlive the screen.
static Task<> openStories(HomeHost& home) {
    GlobalCanvas::MainStack()->Push(Prefab::StoryMenuViewController,
                                    {.onPostHide = [&home] { home.CheckOpenReview(); }, .fullScreen = true});
    co_return;
}

PREFAB(StoryMenuViewController, "screens/story/StoryMenu.qml", StoryMenuViewController)
HOME_OPENER(StoryMenuViewController, openStories)
#include "moc_story_menu.cpp"
