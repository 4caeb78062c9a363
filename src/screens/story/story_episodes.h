/*
 * Declares the chapter screen of the main story: its model, the two kinds of cells, the confirm
 * dialog and the controller that ties them together. The model holds two levels of indices, from a
 * tab to a chapter and from a list entry to an episode, and both end in its own copy of the
 * chapters. The controller feeds the scrollers from those lists and redraws when the model's
 * stream fires. CopyData has to run before Init, which looks up the current chapter at once.
 */
#pragma once
#include "story_menu_model.h"
#include "ui/controls/controls.h"
#include "ui/controls/list.h"
#include "ui/restaurant/staff_standing.h"
#include "ui/shell/dialogs.h"

// One chapter of the main story: what was read, and the next part.
class StoryMenuMainEpisodeModel : public BaseModel {
public:
    using Chapters = StoryMenuModel::Chapters;
    Chapters MainChapterSource;               // a copy: the menu gets it back at the end
    std::vector<int> MainChapterCellDataList; // the open chapters, the newest first, by place in the source
    int CurrentChapterIndex = 0;              // in that list
    std::vector<int> CurrentScenarioDataList; // its parts, the newest first

    // currentChapterIndex counts among the open chapters with the oldest first, the reverse of
    // CurrentChapterIndex.
    void CopyData(const Chapters& source, int currentChapterIndex); // as the menu shows them
    // Needs at least one open chapter, because the index is used without a check.
    void Init() override { SetCurrentChapterIndex(CurrentChapterIndex); }
    void SetCurrentChapterIndex(int index);
    void ReadScenario(StoryMenuScenarioData& scenarioData);
    // The index is a tab's place, not a place in the source: with the list 2, 1, 0, Chapter(0) is
    // MainChapterSource[2]. Writing through the reference changes what OnClose gets.
    StoryMenuMainChapterCellData& Chapter(int index) {
        return MainChapterSource[size_t(MainChapterCellDataList[size_t(index)])];
    }
    // Goes through both lists and depends on the current chapter: with the parts 3, 2, 1, 0,
    // Episode(0) is the fourth episode of that chapter. An index from before a change of chapter
    // may mean another episode or none.
    StoryMenuScenarioData& Episode(int index) {
        return Chapter(CurrentChapterIndex).EpisodeCellDataList[size_t(CurrentScenarioDataList[size_t(index)])];
    }
    Stream<> OnUpdate() const { return _onUpdate; }

private:
    void findOpenChapters();
    Subject<> _onUpdate;
};

class StoryMenuMainEpisodeTabCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _button)
    PART(QQuickItem, _number)
    PART(QQuickItem, _title)
public:
    using SelectableCell::SelectableCell;
    void SetData(const StoryMenuMainChapterCellData& data, bool isSelected);
    // dataIndex is read at the click, not at the subscription, so a reused cell reports the entry
    // it shows now.
    Stream<int> OnClick() const {
        return _button->OnClickAsObservableSingle().select([this](const Unit&) { return dataIndex; });
    }
};

class StoryMenuMainEpisodeCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _number)
    PART(QQuickItem, _title)
    PART(QQuickItem, _newMark)
public:
    using SelectableCell::SelectableCell;
    void SetData(const StoryMenuScenarioData& data);
};

class StoryMenuReadConfirmView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _number)
    PART(QQuickItem, _title)
    PART(UIButton, _read)
    PART(UIButton, _cancel)
    PART(QQuickItem, _thumbnail)
    Q_PROPERTY(QStringList who MEMBER _who NOTIFY changed)
public:
    using BaseView::BaseView;
    void Show(const StoryMenuScenarioData& data, const Sprite& thumbnail);

signals:
    void changed();

private:
    // Written only in Show, which then emits changed.
    QStringList _who;
};

class StoryMenuReadConfirmDialog : public DialogOf<StoryMenuReadConfirmView, AsyncDialogBase> {
public:
    void created() override;
    // The back key must also give a result, or ReadStory would go on waiting.
    void OnBackKey() override { SetResult(UIDialogResult::Cancel); }
};

class StoryMenuMainEpisodeView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(ScrollerCellContainer, _tabScroller)
    PART(ScrollerCellContainer, _episodeScroller)
    PART(UIBack, _backButton)
    PART(QQuickItem, _background)
    PART(StaffStandingImage, _staffStandingImage)
public:
    using BaseView::BaseView;
    void Init() override;
    void SetBackground(const Sprite& sprite);
    void ShowStaff() { _staffStandingImage->setOpacity(1); }
};

class StoryMenuMainEpisodeViewController : public ViewController<StoryMenuMainEpisodeModel, StoryMenuMainEpisodeView>,
                                           ICellContainerDelegate {
public:
    // May be left empty. It gets a reference to the model's own chapters, so a receiver that wants
    // to keep them has to copy them.
    std::function<void(const StoryMenuModel::Chapters&)> OnClose;
    // Takes the same way as the back button, so OnClose runs here too.
    void OnBackKey() override { Hide(); }

protected:
    void SubscribeEvent() override;

private:
    void Hide();
    Task<> UpdateData();
    Task<> ReadStory(int dataIndex);
    int NumberOfData(Scroller* scroller) override;
    void CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) override;
    AssetBundleLoader<Sprite> _assetBundleLoader;
    // Renewed by each UpdateData; the token of an earlier run then tells it to stop.
    CancelSource _update;
};

PREFAB_KEYS(StoryMenuReadConfirmDialog, StoryMenuMainEpisodeViewController)
