#pragma once
#include "screens/story/story_data.h"
#include "small_scenes.h"

class StoryStage;

class StoryTestView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(ScrollerGridCellContainer, _gridCellContainer)
    PART(QQuickItem, _info)
    PART(UIButton, _play)
public:
    using BaseView::BaseView;
};

// Plays any story, past every menu, lock and mark.
class StoryTestScene : public TestScene<StoryTestView>, ICellContainerDelegate {
public:
    int NumberOfData(Scroller*) override { return int(storyDataList.size()); }
    void CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) override;

protected:
    void Start() override;

private:
    Task<> load();
    Task<> PlayStory(StoryPtr story);
    void SelectCell(int index);
    AssetBundleLoader<StoryPtr> storyLoader;
    std::vector<StoryPtr> storyDataList; // by id
    int selectedCellIndex = 0;
};

// Room for a tool that writes stories: a stage, and a mark that it can move.
class StoryEditView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _canvas)
    PART(QQuickItem, _dummy)
public:
    using BaseView::BaseView;
};
class StoryEditScene : public TestScene<StoryEditView> {
public:
    QQuickItem* Canvas() const { return View->_canvas; }
    void SetDummyPosition(double y);
    StoryStage* FindStoryStage() const;

protected:
    void Start() override {}

private:
    QPointF _position;
};
