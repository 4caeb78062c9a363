/*
 * Shows stories as a grid of cells in a dialog, each with its title, faces, a place and, when
 * locked, a hint on how to open it. OpenStoryList pushes the dialog and gives it the list and a
 * play callback; the dialog scrolls to the first new story and calls back when a cell is clicked.
 * The photo of a cell loads in two steps, first the story and then its first background, and drops
 * a result that comes too late.
 */
#include "story_list.h"
#include "data/asset_bundles.h"
#include "data/data_manager.h"
#include "data/tables/bonds.h"
#include "data/tables/foods.h"
#include "data/tables/scenarios.h"
#include "data/tables/staffs.h"
#include "data/text_manager.h"
#include "engine/sprite_manager.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/text.h"

// An unknown scenario gives an empty list, and staff without a row are skipped, so there may be
// fewer faces than ids.
QStringList facesOf(int scenarioId) {
    QStringList faces;
    if (const auto* row = DataManager::GetScenariosMaster(scenarioId))
        for (int id : row->staffs)
            if (const auto* staff = DataManager::GetStaffsMaster(id))
                faces << SpriteManager::Instance().GetStaffIcon(staff->asset_id).source;
    return faces;
}

void StoryPhoto::Show(int scenarioId) {
    const auto* row = DataManager::GetScenariosMaster(scenarioId);
    _who = facesOf(scenarioId);
    emit changed();
    // The old picture is cleared only when the story differs. Showing the same story again, as a
    // redraw of the grid does, keeps the picture while it is loaded anew.
    if (std::exchange(_scenarioId, scenarioId) != scenarioId) setSprite(_place, {}); // the place of another story
    // Each call takes a new number, which makes earlier loads of this cell outdated.
    mine.start(load(row ? row->asset_id : "", ++_request));
}
// The name is taken by value because the coroutine goes on after the string made in Show is gone.
Task<> StoryPhoto::load(std::string asset, int request) {
    const StoryPtr story = co_await _stories.LoadAssetAsync(AssetBundleName::Scenario, asset);
    const auto places = story ? story->GatherBackgroundAssets() : std::vector<std::string>();
    // Without a story or a background the place stays as Show left it.
    if (places.empty()) co_return;
    const Sprite sprite = co_await _loader.LoadAssetAsync(AssetBundleName::BackgroundName(places[0]), places[0]);
    if (request == _request) setSprite(_place, sprite); // a list may have given the cell to another story
}

// What opens a locked story, once nothing else stands in its way.
static std::string wayTo(int scenarioId) {
    const auto& player = UserManager::Instance();
    const auto* row = DataManager::GetScenariosMaster(scenarioId);
    if (!row) return TextManager::Get("ui_story_menu_locked");
    // A story tied to a bond is explained by its level alone; its triggers are not looked at.
    if (auto* bond = DataManager::GetLikeabilitiesMaster(row->likeability_id))
        return TextManager::Get("ui_likeability_level") + " " + std::to_string(bond->likeability_level);
    int dish = 0;
    for (int id : row->scenario_trigger_ids) {
        auto* trigger = DataManager::GetScenarioTriggersMaster(id);
        if (!trigger) continue;
        const auto type = ScenarioTriggerType(trigger->trigger_type);
        // Triggers already met are passed over, except those for food, which are looked at in
        // every case because they supply the hint below.
        if (type != ScenarioTriggerType::FoodItem && player.CheckScenarioTrigger(*trigger)) continue;
        auto* before =
            type == ScenarioTriggerType::Scenario ? DataManager::GetScenariosMaster(trigger->trigger_value) : nullptr;
        // An unmet main story is named at once and ends the search, even if a dish was found
        // before it.
        if (before && before->main_chapter_id > 0)
            return TextManager::ReplaceWithKey("ui_story_menu_after", "story", Word::ScenarioTitle(before->id));
        auto* food = DataManager::GetFoodsMasterByItemId(trigger->trigger_value);
        // Any other unmet trigger, or a dish the player has not discovered, gives the plain locked
        // text. So a known dish followed by an unmet story outside the main chapters does not name
        // the dish.
        if (type != ScenarioTriggerType::FoodItem || !food || !player.FoodInventory.IsDiscovered(food->id))
            return TextManager::Get("ui_story_menu_locked");
        // This is the item id, not food->id, as ItemName below expects. With several known dishes
        // the last one is named, and 0 means that none was found.
        dish = trigger->trigger_value;
    }
    return dish ? TextManager::ReplaceWithKey("ui_story_menu_serve", "item", Word::ItemName(dish))
                : TextManager::Get("ui_story_menu_locked");
}

void StoryMenuScenarioCell::show(int scenarioId, const std::string& title, bool isLocked) {
    // The hint needs several table lookups, so it is worked out for locked stories only.
    if (isLocked) _button->setProperty("secret", qt(wayTo(scenarioId)));
    _button->setInteractable(!isLocked);
    _base->setVisible(!isLocked);
    _locked->setVisible(isLocked);
    setText(_title, title);
}
void StoryMenuScenarioCell::SetData(const StoryMenuScenarioData& data) {
    show(data.ScenarioId, data.ScenarioTitle, data.IsLocked);
    _newMark->setVisible(data.IsNew);
    // The photo is optional; a cell without one shows just the title and marks.
    if (_photo) _photo->Show(data.ScenarioId);
    setProperty("index", dataIndex);
}

void StoryMenuScenariosDialog::created() {
    DialogOf::created();
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    View->_scrollerGridCellContainer->Delegate = this;
    View->_scrollerGridCellContainer->gridCellInstantiated = [this](SelectableCell* cell) {
        static_cast<StoryMenuScenarioCell*>(cell)->OnClick().subscribe(
            mine, [this](int index) { mine.start(select(index)); });
    };
}
void StoryMenuScenariosDialog::SetData(const std::string& title, StoryList scenarios, PlayStory onSelectScenario) {
    setText(View->_title, title);
    _scenarios = std::move(scenarios);
    _onSelectScenario = std::move(onSelectScenario);
    UpdateView();
    const auto fresh = std::ranges::find_if(*_scenarios, &StoryMenuScenarioData::IsNew);
    if (fresh == _scenarios->end()) return;
    auto* grid = View->_scrollerGridCellContainer;
    // Whole division gives the row: with three columns, entry 7 is in row 2, and at a cell height
    // of 200 the grid scrolls to 400. Without a new story the position is left alone.
    const auto row = (fresh - _scenarios->begin()) / grid->_gridCount;
    grid->_scroller->SetScrollPosition(double(row) * grid->_gridCellSize.height());
}
Task<> StoryMenuScenariosDialog::select(int dataIndex) {
    // A reference, so that the mark is cleared in the list itself. The list must not be replaced
    // while the callback below is awaited.
    auto& story = (*_scenarios)[size_t(dataIndex)];
    // The redraw takes the mark away before the story starts, and is skipped if there was none.
    if (std::exchange(story.IsNew, false)) UpdateView();
    if (_onSelectScenario) co_await _onSelectScenario(story);
    // Drawn again because the callback gets the entry itself and may have changed it.
    UpdateView();
}

// The closed callback is tied to the dialog's onPostHide, so it belongs to the closing of the list
// and not to the end of a story.
void OpenStoryList(const std::string& title, StoryList stories, PlayStory play, std::function<void()> closed) {
    GlobalCanvas::MainStack()
        ->Push<StoryMenuScenariosDialog>(Prefab::StoryMenuScenariosDialog, {.onPostHide = std::move(closed)})
        ->SetData(title, std::move(stories), std::move(play));
}

PREFAB(StoryMenuScenariosDialog, "screens/story/StoryMenuScenarios.qml", StoryMenuScenariosDialog)
#include "moc_story_list.cpp"
