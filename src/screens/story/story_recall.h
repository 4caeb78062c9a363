/*
 * Declares the recall screen in layers: plain records, the model that fills them, the cells that
 * draw them and the controllers that join both. Records travel from the model's lists to a cell's
 * SetData(), and clicks return as indexes into those lists. Controllers answer the scrollers
 * through ICellContainerDelegate, so a list has to be filled before its container is reloaded. The
 * records point into the master tables without owning the rows, which must outlive them.
 */
#pragma once
#include "data/tables.h"
#include "story_list.h"
#include "ui/shell/controllers.h"

struct StaffsMaster;

struct StoryRecallCellData {
    const ScenariosMaster* Scenario;
    std::string Title;
};
using StoryRecallList = std::vector<StoryRecallCellData>;

struct StoryRecallBlockCellData { // one heading and its stories
    // BlockSize() fills this by position, so a change in the order of the fields has to be made
    // there too.
    struct SizeParameters {
        double TitleHeight = 0, CellSizeX = 0, CellSizeY = 0;
        // Used as a divisor in CalcSizeData(), so it must not be 0.
        int ColumnCount = 1;
        double VerticalPadding = 0, SpacingX = 0, SpacingY = 0;
    };
    std::string Title;
    StoryRecallList RecallList;
    // Stays 0 for a heading by usage.
    int EventId = 0;
    // Both are 0 until CalcSizeData() has run; Height is the title plus CellsHeight.
    double Height = 0, CellsHeight = 0;
    std::vector<QPointF>
        CellPosition; // the middle of each, from the left edge and upwards from the middle of the block
    void CalcSizeData(const SizeParameters& size);
};

struct StoryRecallEventCellData {
    int EventId;
    StoryRecallList RecallList;
    // Asset leads to the bundle and is also the key under which its sprite is fetched.
    std::string Asset, Title;
};
// The model adds cards by giving the first two fields in this order and appends the stories
// afterwards.
struct StoryStaffCellData {
    const StaffsMaster* Staff;
    std::string StaffName;
    StoryRecallList RecallList;
};

// What happened by itself: at openings, when somebody joined, with tasks and events.
class StoryRecallModel : public BaseModel {
public:
    // One tab for each of the three lists below.
    enum class TabType { Story, Events, Staffs };
    std::vector<StoryRecallBlockCellData> RecallBlockList;
    std::vector<StoryRecallEventCellData> RecallEventList;
    std::vector<StoryStaffCellData> StaffList;

    void Init() override;
    void SetTabType(const std::string& tabName);
    std::string CurrentTabName() const;
    // Pushes at every SetTabType(), even if the tab stays the same.
    Stream<TabType> OnChangeTab() const { return _onChangeTab; }

private:
    void CreateRecallData();
    void CreateScenarioStaffs();
    TabType _currentTab = TabType::Story;
    // The flat source of the three public lists; Init() fills it before the lists are built from
    // copies of its entries.
    StoryRecallList _recallList;
    Subject<TabType> _onChangeTab;
};

class StoryRecallCell : public SelectableCell { // a photograph
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _text)
    PART(StoryPhoto, _photo)
public:
    using SelectableCell::SelectableCell;
    void SetData(const StoryRecallCellData& data);
};

class StoryRecallBlockCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _title)
    PART(QQuickItem, _cellsTrans)
    PART(QQmlComponent, _cellPrefab)
public:
    using SelectableCell::SelectableCell;
    // Set by the controller. If it is empty, a click on a photograph does nothing.
    std::function<void(int blockIndex, int cellIndex)> readStory;
    void SetData(const StoryRecallBlockCellData& data, const StoryRecallBlockCellData::SizeParameters& size);

private:
    // Children of _cellsTrans, closed and made anew by each SetData().
    std::vector<StoryRecallCell*> _cells;
};

class StoryRecallEventCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _image)
    PART(QQuickItem, _title)
    PART(UIButton, _button)
public:
    using SelectableCell::SelectableCell;
    void SetData(const StoryRecallEventCellData& data, const Sprite& sprite);
    // Turns a click into the dataIndex of that moment, so a reused cell reports the event it shows
    // now. The stream refers to the cell and must not be used after it.
    Stream<int> OnClick() const {
        return _button->OnClickAsObservableSingle().select([this](const Unit&) { return dataIndex; });
    }
};

class StoryStaffCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _staffImage)
    PART(QQuickItem, _jobIcon)
    PART(QQuickItem, _name)
public:
    using SelectableCell::SelectableCell;
    void SetData(const StoryStaffCellData& data);
};

class StoryRecallView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIBack, _uiBack)
    PART(UIButtonGroup, _buttonGroup)
    PART(ScrollerCellContainer, _blocks)
    PART(ScrollerCellContainer, _events)
    PART(QQuickItem, _empty)
    PART(ScrollerGridCellContainer, _staffs)
    SETTING(double, _titleHeight, 74)
    SETTING(double, _blockCellSizeX, 410)
    SETTING(double, _blockCellSizeY, 320)
    SETTING(int, _columnCount, 4)
    SETTING(double, _verticalPadding, 10)
    SETTING(double, _spacingX, 28)
    SETTING(double, _spacingY, 28)
public:
    using BaseView::BaseView;
    StoryRecallBlockCellData::SizeParameters BlockSize() const {
        // At least one column, whatever the setting says, since CalcSizeData() divides by the
        // number.
        return {_titleHeight,     _blockCellSizeX, _blockCellSizeY, std::max(1, _columnCount),
                _verticalPadding, _spacingX,       _spacingY};
    }
};

// The delegate is a private base: the class can hand itself to its containers, but others cannot
// use it as one.
class StoryRecallViewController : public ViewController<StoryRecallModel, StoryRecallView>, ICellContainerDelegate {
protected:
    void SubscribeEvent() override;
    void OnStart() override;

private:
    Task<> LoadEvents();
    int NumberOfData(Scroller* scroller) override;
    void CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) override;
    // Turns true once LoadEvents() has gone through the pictures; until then the events scroller
    // is told there are 0 cells.
    bool _eventsLoaded = false;
    AssetBundleLoader<Sprite> _assetLoader;
};

class StoryRecallsView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(QQuickItem, _title)
    PART(ScrollerGridCellContainer, _scrollerGridCellContainer)
public:
    using BaseView::BaseView;
};

class StoryRecallsDialog : public DialogOf<StoryRecallsView, UIStackBase>, ICellContainerDelegate {
public:
    void created() override;
    void SetData(const std::string& title, StoryRecallList storyData);

private:
    int NumberOfData(Scroller*) override { return int(stories.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override {
        static_cast<StoryRecallCell*>(cell)->SetData(stories[size_t(dataIndex)]);
    }
    // The dialog's own list, empty until SetData(); the scroller then shows no cells.
    StoryRecallList stories;
};

PREFAB_KEYS(StoryRecallViewController, StoryRecallsDialog)
