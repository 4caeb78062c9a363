/*
 * Runs the screen for the chapters of the main story, with tabs for the open chapters and a list
 * of the current one's episodes. The model keeps index lists into its own copy of the chapters and
 * pushes an update whenever a chapter is set; the controller answers by reloading both scrollers
 * and loading the pictures. Choosing an episode opens a confirm dialog, then plays the story.
 * After a first reading the model marks the episode and rebuilds its lists, and closing the screen
 * passes the changed chapters to OnClose.
 */
#include "story_episodes.h"
#include "base/find.h"
#include "data/asset_bundles.h"
#include "data/data_manager.h"
#include "data/text_manager.h"
#include "engine/sprite_manager.h"
#include "player/user_manager.h"
#include "story_list.h"
#include "ui/text.h"

void StoryMenuMainEpisodeModel::findOpenChapters() {
    MainChapterCellDataList.clear();
    // The list holds places in MainChapterSource, not the cells made here, so that Chapter can
    // return the entry that is to be changed. Every Id must therefore be found in the source, as
    // the subtraction needs a pointer into it.
    for (auto& chapter : StoryMenuModel::CreateMainChapterCellDataList(MainChapterSource)) {
        const auto* source = findBy(MainChapterSource, &StoryMenuMainChapterCellData::Id, chapter.Id);
        MainChapterCellDataList.push_back(int(source - MainChapterSource.data()));
    }
    std::ranges::reverse(MainChapterCellDataList);
}
void StoryMenuMainEpisodeModel::CopyData(const Chapters& source, int currentChapterIndex) {
    MainChapterSource = source;
    findOpenChapters();
    // The incoming index counts from the other end, since the list was just reversed: with five
    // open chapters, 4 becomes 0 and 0 becomes 4. The size is right only after findOpenChapters.
    CurrentChapterIndex = int(MainChapterCellDataList.size()) - 1 - currentChapterIndex;
}
void StoryMenuMainEpisodeModel::SetCurrentChapterIndex(int index) {
    CurrentChapterIndex = index;
    CurrentScenarioDataList.clear();
    auto& episodes = Chapter(index).EpisodeCellDataList;
    // Counting down puts the last episode first: three episodes are visited as 2, 1, 0. Those
    // neither read nor new are left out.
    for (int i = int(episodes.size()); i-- > 0;)
        if (episodes[size_t(i)].IsRead || episodes[size_t(i)].IsNew) CurrentScenarioDataList.push_back(i);
    // Pushed even when the index is the same as before, which ReadScenario needs to show the new
    // state of the same chapter.
    _onUpdate.push();
}
// The argument must be an entry of MainChapterSource, as Episode returns it; changes to a copy
// would not reach the lists rebuilt here.
void StoryMenuMainEpisodeModel::ReadScenario(StoryMenuScenarioData& scenarioData) {
    scenarioData.IsNew = false;
    scenarioData.IsRead = true;
    // Has to come before findOpenChapters, while CurrentChapterIndex still fits the old list.
    Chapter(CurrentChapterIndex).SetEpisodeIsNew();
    const auto before = MainChapterCellDataList.size();
    findOpenChapters();
    // Chapters that open are put in front and push the current one back. Reading in chapter 0 of
    // three while a fourth opens gives 0 + (4 - 3) = 1, which is the same chapter as before.
    SetCurrentChapterIndex(CurrentChapterIndex +
                           int(MainChapterCellDataList.size() - before)); // a new one comes first
}

static std::string episodeNumber(const StoryMenuScenarioData& data) {
    return TextManager::ReplaceWithKey("ui_story_menu_main_chapter_episode", "number", data.EpisodeNumber);
}

void StoryMenuMainEpisodeTabCell::SetData(const StoryMenuMainChapterCellData& data, bool isSelected) {
    setText(_number, data.Number());
    setText(_title, Word::StoryMainChapterTitle(data.ChapterNumber));
    // The tab of the shown chapter cannot be pressed again. This is set when a cell is filled, so
    // the tabs must be reloaded after each change of chapter, as UpdateData does.
    _button->setInteractable(!isSelected);
}
void StoryMenuMainEpisodeCell::SetData(const StoryMenuScenarioData& data) {
    setText(_number, episodeNumber(data));
    setText(_title, data.ScenarioTitle);
    _newMark->setVisible(data.IsNew);
}

void StoryMenuReadConfirmView::Show(const StoryMenuScenarioData& data, const Sprite& thumbnail) {
    setText(_number, episodeNumber(data));
    setText(_title, data.ScenarioTitle);
    setSprite(_thumbnail, thumbnail);
    _who = facesOf(data.ScenarioId);
    // Comes after _who is set, because QML reads the property again on this signal.
    emit changed();
}
void StoryMenuReadConfirmDialog::created() {
    DialogOf::created();
    // The result set here is what ReadStory waits for.
    View->_read->OnClickAsObservableSingle().subscribe(mine, [this] { SetResult(UIDialogResult::Ok); });
    View->_cancel->OnClickAsObservableSingle().subscribe(mine, [this] { SetResult(UIDialogResult::Cancel); });
}

void StoryMenuMainEpisodeView::Init() {
    // Both pictures stay invisible until they are loaded; SetBackground and ShowStaff bring them
    // back.
    _background->setOpacity(0);
    _staffStandingImage->setOpacity(0);
}
void StoryMenuMainEpisodeView::SetBackground(const Sprite& sprite) {
    setSprite(_background, sprite);
    _background->setOpacity(1);
}

void StoryMenuMainEpisodeViewController::SubscribeEvent() {
    View->_tabScroller->Delegate = View->_episodeScroller->Delegate = this;
    // Subscribed once when a cell is made, not when it is filled. The cell passes on its index at
    // the time of the click, so it may be filled with other data later.
    View->_tabScroller->cellInstantiated = [this](SelectableCell* cell) {
        static_cast<StoryMenuMainEpisodeTabCell*>(cell)->OnClick().subscribe(
            mine, [this](int index) { Model->SetCurrentChapterIndex(index); });
    };
    View->_episodeScroller->cellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(mine, [this](int index) { mine.start(ReadStory(index)); });
    };
    View->_backButton->OnClickBack().subscribe(mine, [this] { Hide(); });
    Model->OnUpdate().subscribe(mine, [this] { mine.start(UpdateData()); });
}

void StoryMenuMainEpisodeViewController::Hide() {
    // The chapters are handed over first, with what was read on this screen already marked.
    if (OnClose) OnClose(Model->MainChapterSource);
    HideBase();
}

Task<> StoryMenuMainEpisodeViewController::UpdateData() {
    _update.renew(); // the chapter chosen last is shown
    const CancelToken newer = _update.token();
    // Copied, not referenced, because the current chapter may change while the loads below are
    // awaited.
    const std::string background = Model->Chapter(Model->CurrentChapterIndex).Background,
                      staff = Model->Chapter(Model->CurrentChapterIndex).StaffAssetId;
    View->_tabScroller->ReloadScroller(true);
    View->_tabScroller->ReloadScrollerWithIndex(Model->CurrentChapterIndex);
    View->_episodeScroller->ReloadScroller(false);
    const Sprite sprite =
        co_await _assetBundleLoader.LoadAssetAsync(AssetBundleName::BackgroundName(background), background);
    // A slow load for an earlier chapter would otherwise put its background over the one chosen
    // since.
    if (*newer) co_return;
    View->SetBackground(sprite);
    co_await View->_staffStandingImage->LoadStaff(staff);
    if (!*newer) View->ShowStaff();
}

Task<> StoryMenuMainEpisodeViewController::ReadStory(int dataIndex) {
    // The reference is held over several waits. It stays good because ReadScenario rebuilds the
    // index lists but leaves the chapters and their episodes where they are.
    auto& episode = Model->Episode(dataIndex);
    auto* dialog = GlobalCanvas::MainStack()->Push<StoryMenuReadConfirmDialog>(Prefab::StoryMenuReadConfirmDialog);
    co_await _assetBundleLoader.LoadAllAssetAsync(StoryMainThumbnails);
    dialog->View->Show(episode,
                       _assetBundleLoader.GetAsset(Model->Chapter(Model->CurrentChapterIndex).ThumbnailName));
    if (co_await dialog->WaitAsync() != UIDialogResult::Ok) co_return;
    // An episode already read is just played again. Only a first reading goes through UserManager
    // and then changes the model.
    if (episode.IsRead) co_return co_await PlayStoryAsync(episode.AssetId);
    co_await UserManager::Instance().PlayAndRequestScenario(episode.ScenarioId);
    Model->ReadScenario(episode);
}

int StoryMenuMainEpisodeViewController::NumberOfData(Scroller* scroller) {
    // Both scrollers share this delegate, so the pointer decides which list is meant.
    return int(scroller == View->_tabScroller->_scroller ? Model->MainChapterCellDataList.size()
                                                         : Model->CurrentScenarioDataList.size());
}
void StoryMenuMainEpisodeViewController::CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) {
    if (scroller == View->_tabScroller->_scroller)
        static_cast<StoryMenuMainEpisodeTabCell*>(cell)->SetData(Model->Chapter(dataIndex),
                                                                 dataIndex == Model->CurrentChapterIndex);
    else static_cast<StoryMenuMainEpisodeCell*>(cell)->SetData(Model->Episode(dataIndex));
}

PREFAB(StoryMenuReadConfirmDialog, "screens/story/StoryMenuReadConfirm.qml", StoryMenuReadConfirmDialog)
PREFAB(StoryMenuMainEpisodeViewController, "screens/story/StoryMenuMainEpisode.qml",
       StoryMenuMainEpisodeViewController)
#include "moc_story_episodes.cpp"
