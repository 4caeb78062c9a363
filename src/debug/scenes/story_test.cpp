/*
 * Loads the stories, lists them in a grid and plays the chosen one; a second scene offers a
 * movable mark and a search for the stage on its canvas. Loading sorts the list before the grid
 * shows it, because cells, selection and playback all address a story by its position there.
 */
#include "story_test.h"
#include "base/log.h"
#include "data/asset_bundles.h"
#include "screens/story/open.h"
#include "screens/story/story_player.h"
#include "ui/controls/labels.h"
#include "ui/text.h"

void StoryTestScene::Start() {
    View->_gridCellContainer->Delegate = this;
    View->_gridCellContainer->gridCellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(mine, [this](int index) { SelectCell(index); });
    };
    View->_play->OnClick().subscribe(mine, [this] {
        // The index is valid only when the list has entries, and a click could otherwise come
        // before loading is done.
        if (!storyDataList.empty()) mine.start(PlayStory(storyDataList[size_t(selectedCellIndex)]));
    });
    mine.start(load());
}

Task<> StoryTestScene::load() {
    setText(View->_info, "Data Loading...");
    View->_play->setVisible(false);
    co_await SpriteManager::Instance().LoadIcon();
    co_await storyLoader.LoadAllAssetAsync(AssetBundleName::Scenario);
    storyDataList = storyLoader.GetAllAssets();
    // Must precede the reload and the first selection, since a later sort would make their indexes
    // point to other stories.
    std::ranges::stable_sort(storyDataList, {}, [](const StoryPtr& story) { return story->ScenarioId; });
    View->_gridCellContainer->ReloadScroller(true);
    View->_play->setVisible(!storyDataList.empty());
    if (storyDataList.empty()) setText(View->_info, "No stories yet: they come with the first login");
    else SelectCell(0);
}

void StoryTestScene::SelectCell(int index) {
    selectedCellIndex = index;
    setText(View->_info, storyDataList[size_t(index)]->Name);
}

void StoryTestScene::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    auto& story = *storyDataList[size_t(dataIndex)];
    static_cast<TextCell*>(cell)->SetText(str(story.Name, "\n(", story.ScenarioId, ")"));
}

// The player belongs to the coroutine's frame and so lives until the story has ended. The story is
// taken by value to stay valid across the waits.
Task<> StoryTestScene::PlayStory(StoryPtr story) {
    StoryPlaying playing;
    co_await playing.player->Init(story, "Tester");
    co_await playing.player->LoadStoryAsync(false);
}

// Only the height changes; x keeps its initial 0.
void StoryEditScene::SetDummyPosition(double y) {
    _position.setY(y);
    View->_dummy->setVisible(true);
    View->_dummy->setPosition(_position);
}

// Searches depth first, starting with the item itself. A hidden item ends the search of its whole
// branch, so a stage inside a hidden parent is not found.
static StoryStage* stageIn(QQuickItem* item) {
    if (!item->isVisible()) return nullptr;
    if (auto* stage = qobject_cast<StoryStage*>(item)) return stage;
    for (auto* child : item->childItems())
        if (auto* stage = stageIn(child)) return stage;
    return nullptr;
}
StoryStage* StoryEditScene::FindStoryStage() const { return stageIn(View->_canvas); }

PREFAB(StoryTestScene, "debug/scenes/StoryTest.qml", StoryTestScene)
PREFAB(StoryEditScene, "debug/scenes/StoryEdit.qml", StoryEditScene)
#include "moc_story_test.cpp"
