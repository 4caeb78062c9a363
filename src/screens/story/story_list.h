/*
 * Declares a dialog that lists stories, the cell for one story and a picture of where a story
 * happens. The dialog is the delegate of its own scroller: NumberOfData gives the length of the
 * list, and CellUpdated fills a cell from the entry at its index. A cell reports a click as that
 * index, so it needs no knowledge of the list behind it.
 */
#pragma once
#include "open.h"
#include "story_data.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"
#include "ui/shell/dialogs.h"

QStringList facesOf(int scenarioId); // of those who are in it

// Where a story happens, and who is there.
class StoryPhoto : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _place)
    Q_PROPERTY(QStringList who MEMBER _who NOTIFY changed) // their faces
public:
    using LivingItem::LivingItem;
    void Show(int scenarioId);

signals:
    void changed();

private:
    Task<> load(std::string asset, int request);
    AssetBundleLoader<Sprite> _loader;
    AssetBundleLoader<StoryPtr> _stories;
    QStringList _who;
    int _request = 0, _scenarioId = 0;
};

// A story on a shelf.
class StoryMenuScenarioCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _button)
    PART(QQuickItem, _base)
    PART(QQuickItem, _title)
    PART(QQuickItem, _newMark)
    PART(QQuickItem, _locked)
    OPTIONAL_PART(StoryPhoto, _photo)
public:
    using SelectableCell::SelectableCell;
    void SetData(const StoryMenuScenarioData& data);
    // The index is read at the time of the click, not when the stream is made, so a cell that is
    // given other data later reports its new place. The lambda holds this, so the stream must not
    // be used after the cell is gone.
    Stream<int> OnClick() const {
        return _button->OnClickAsObservableSingle().select([this](const Unit&) { return dataIndex; });
    }

protected:
    // Open to derived cells that have no StoryMenuScenarioData to give; StoryMenuRecipeCell passes
    // its own title and lock through here.
    void show(int scenarioId, const std::string& title, bool isLocked);
};

class StoryMenuScenariosView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(QQuickItem, _title)
    PART(ScrollerGridCellContainer, _scrollerGridCellContainer)
public:
    using BaseView::BaseView;
};

// The stories of somebody, or of an event.
class StoryMenuScenariosDialog : public DialogOf<StoryMenuScenariosView, UIStackBase>, ICellContainerDelegate {
public:
    void created() override;
    void SetData(const std::string& title, StoryList scenarios, PlayStory onSelectScenario);
    void UpdateView() { View->_scrollerGridCellContainer->ReloadScroller(true); }

private:
    Task<> select(int dataIndex);
    // A null list counts as empty. CellUpdated has no such check, so it relies on being called
    // only for indexes below this count.
    int NumberOfData(Scroller*) override { return _scenarios ? int(_scenarios->size()) : 0; }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override {
        static_cast<StoryMenuScenarioCell*>(cell)->SetData((*_scenarios)[size_t(dataIndex)]);
    }
    StoryList _scenarios;
    PlayStory _onSelectScenario;
};

PREFAB_KEYS(StoryMenuScenariosDialog)
