/*
 * Declares the bookcase screen: a cell type for each kind of shelf, the view with the parts of the
 * screen, and the controller between that view and StoryMenuModel. The cells only display what
 * SetData gives them and keep no link to the model. One controller acts as delegate for all the
 * lists, and reloading a list makes it ask the controller for everything again.
 */
#pragma once
#include "story_list.h"
#include "story_menu_model.h"

class StoryMenuMainChapterCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _thumbnail)
    PART(QQuickItem, _number)
    PART(QQuickItem, _title)
    PART(QQuickItem, _badge)
public:
    using SelectableCell::SelectableCell;
    void SetData(const StoryMenuMainChapterCellData& data, const AssetBundleLoader<Sprite>& sprites);
};

// Stands for a character, not for a single story; a tap opens the list of that character's
// stories.
class StoryMenuCharacterCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _countryBase)
    PART(QQuickItem, _staffImage)
    PART(QQuickItem, _staffName)
    PART(QQuickItem, _badge)
public:
    using SelectableCell::SelectableCell;
    void SetData(const StoryMenuCharacterCellData& data);
};

// Derives from the story cell to reuse its title, lock and button. Code that tells cells apart by
// type must therefore test for this one first.
class StoryMenuRecipeCell : public StoryMenuScenarioCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _food)
public:
    using StoryMenuScenarioCell::StoryMenuScenarioCell;
    void SetData(const StoryMenuRecipeCellData& data);
};

// The banner is passed in ready to show, because the controller owns the loader it comes from.
class StoryMenuEventCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _image)
    PART(QQuickItem, _title)
public:
    using SelectableCell::SelectableCell;
    void SetData(const StoryMenuEventCellData& data, const Sprite& banner);
};

// Holds the parts of the screen and switches between tabs, with no knowledge of the stories. The
// controller reaches the parts directly.
class StoryMenuView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButtonGroup, _buttonGroup)
    PART(UIBack, _backButton)
    PART(QQuickItem, _characterObject)
    PART(QQuickItem, _recipeObject)
    PART(UIButtonGroup, _characterTabs)
    PART(UIButtonGroup, _recipeTabs)
    PART(QQuickItem, _mainChapterBadge)
    PART(QQuickItem, _characterBadge)
    PART(QQuickItem, _scrollersCanvasGroup)
    PART(QQuickItem, _eventEmpty)
    PART(ScrollerCellContainer, _mainChapterScroller)
    PART(ScrollerGridCellContainer, _characterScroller)
    PART(ScrollerGridCellContainer, _recipeScroller)
    PART(ScrollerGridCellContainer, _tutorialScroller)
    PART(ScrollerGridCellContainer, _eventScroller)
    Q_PROPERTY(int tab MEMBER _tab NOTIFY tabChanged)
public:
    using BaseView::BaseView;
    // Uses opacity, not visibility, so it does not interfere with ShowTab, which decides which
    // list is visible.
    void Init() override { _scrollersCanvasGroup->setOpacity(0); }
    void ShowScrollers() { _scrollersCanvasGroup->setOpacity(1); }
    void ShowTab(StoryMenuModel::TabType type);

signals:
    void tabChanged();

private:
    // Equals TabType::Main, so the property holds a valid tab before the first ShowTab.
    int _tab = 1;
};

// The bookcase: all stories that can be read again.
class StoryMenuViewController : public ViewController<StoryMenuModel, StoryMenuView>, ICellContainerDelegate {
public:
    Task<> LoadAssets();

protected:
    void SubscribeEvent() override;
    // Loading goes on after this returns; until it is done the lists stay transparent.
    void OnStart() override { mine.start(LoadAssets()); }

private:
    void UpdateData();
    void UpdateMainChapterData();
    void UpdateCharacterData();
    void UpdateRecipeData();
    void OpenMainEpisode(int dataIndex);
    void OpenCharacterStoryList(int dataIndex);
    // Takes the story by reference because it changes its flags in the shared list.
    Task<> PlayScenario(StoryMenuScenarioData& scenarioData);
    int NumberOfData(Scroller* scroller) override;
    void CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) override;
    StoryMenuModel::Chapters _chapters; // that show
    // Holds both the chapter thumbnails and the event banners, and is lent to the chapter cells
    // when they are filled.
    AssetBundleLoader<Sprite> _assetLoader;
};

PREFAB_KEYS(StoryMenuViewController)
