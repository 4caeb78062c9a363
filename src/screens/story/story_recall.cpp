/*
 * Sorts the scenarios a user may see again into headings, events and staff members, and shows them
 * on three tabs. StoryRecallModel::Init() builds the three lists once; the controller then hands
 * entries to the cells by index, and a click brings the index back to look up the same entry. The
 * lists must therefore keep their order while cells show them. A click on a story plays it, while
 * an event or a staff member opens a dialog with its own copy of the stories.
 */
#include "story_recall.h"
#include "base/find.h"
#include "data/asset_bundles.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/scenarios.h"
#include "data/tables/staffs.h"
#include "data/text_manager.h"
#include "engine/sprite_manager.h"
#include "engine/templates.h"
#include "player/user_manager.h"
#include "ui/text.h"

void StoryRecallBlockCellData::CalcSizeData(const SizeParameters& size) {
    // Rounds up to whole rows: with 4 columns, 4 stories give 3 / 4 + 1 = 1 row and 5 stories give
    // 4 / 4 + 1 = 2.
    const int count = int(RecallList.size()), rows = (count - 1) / size.ColumnCount + 1;
    // The last row has no gap below it, hence one SpacingY less. With the view's default sizes two
    // rows take 20 + 348 * 2 - 28 = 688, and the title brings Height to 762.
    CellsHeight = 2 * size.VerticalPadding + (size.CellSizeY + size.SpacingY) * rows - size.SpacingY;
    Height = size.TitleHeight + CellsHeight;
    // The layout is calculated again whenever the width changes, so old places have to go first.
    CellPosition.clear();
    // Counts y upwards from the middle of the block. For 5 stories at the default sizes the first
    // lies at x 205, y 344 - 160 - 10 = 174, and the fifth, first in the second row, at x 205, y
    // -174.
    for (int i = 0; i < count; i++)
        CellPosition.emplace_back(size.CellSizeX / 2 + (size.CellSizeX + size.SpacingX) * (i % size.ColumnCount),
                                  CellsHeight / 2 - size.CellSizeY / 2 - size.VerticalPadding -
                                      (size.CellSizeY + size.SpacingY) * (i / size.ColumnCount));
}

void StoryRecallModel::Init() {
    for (auto* row : UserManager::Instance().GetOpeningRecallScenarios())
        _recallList.push_back({row, Word::ScenarioTitle(row->id)});
    CreateRecallData();
    CreateScenarioStaffs();
    SetTabType("Story");
}

void StoryRecallModel::CreateRecallData() {
    const int64_t now = DateUtil::ServerUnixTime();
    std::vector<std::pair<int, StoryRecallList>> groups; // by event
    // A vector and not a map, so the groups keep the order in which their events first turn up in
    // the list.
    for (auto& story : _recallList) {
        auto* group = findBy(groups, &std::pair<int, StoryRecallList>::first, story.Scenario->event_id);
        if (!group) group = &groups.emplace_back(story.Scenario->event_id, StoryRecallList());
        group->second.push_back(story);
    }
    for (auto& [eventId, stories] : groups) {
        // Event 0 stands for no event. Its stories, and those of an event that has no row or is
        // not open yet, go on to the headings by usage below.
        const auto* event = eventId == 0 ? nullptr : DataManager::GetChallengeEventsMaster(eventId);
        if (event && DateUtil::IsOpen(event->started_at, now)) {
            const std::string title = Word::EventTitle(eventId);
            // The stories of an open event are listed twice: under a heading of their own here and
            // on the events tab.
            RecallBlockList.push_back({.Title = title, .RecallList = stories, .EventId = eventId});
            RecallEventList.push_back({eventId, stories, event->asset, title});
            continue;
        }
        // The order of this list is the order of the headings. A story of another usage gets no
        // heading here, and a usage without stories is left out.
        for (auto [usage, header] : {std::pair(ScenarioUsageType::Challenge, "recall_header_challenge"),
                                     std::pair(ScenarioUsageType::Staff, "recall_header_staff_join"),
                                     std::pair(ScenarioUsageType::Restaurant, "recall_header_restaurant")}) {
            StoryRecallList some;
            for (auto& story : stories)
                if (ScenarioUsageType(story.Scenario->usage) == usage) some.push_back(story);
            if (!some.empty()) RecallBlockList.push_back({.Title = TextManager::Get(header), .RecallList = some});
        }
    }
}

void StoryRecallModel::CreateScenarioStaffs() {
    const int64_t now = DateUtil::ServerUnixTime();
    for (auto& story : _recallList)
        for (int id : story.Scenario->staffs) {
            const auto* staff = DataManager::GetStaffsMaster(id);
            if (!staff || !DateUtil::IsOpen(*staff, now)) continue;
            // Compares row pointers, so it relies on GetStaffsMaster() giving the same row for the
            // same id.
            auto* card = findBy(StaffList, &StoryStaffCellData::Staff, staff);
            if (!card) card = &StaffList.emplace_back(staff, Word::StaffName(id));
            // One scenario may name a staff member twice. As scenarios are walked one after
            // another, a repeat can only be the last entry: for staffs 3, 5, 3 the second 3 finds
            // this scenario at the back of its card.
            if (card->RecallList.empty() || card->RecallList.back().Scenario != story.Scenario)
                card->RecallList.push_back(story);
        }
    // Sorted at the end, since cards are added in the order in which the scenarios name people.
    std::ranges::sort(StaffList, {}, [](auto& card) { return card.Staff->id; });
}

void StoryRecallModel::SetTabType(const std::string& tabName) {
    // The names must match those CurrentTabName() returns, which go to the button group. An
    // unknown name falls back to the story tab.
    _currentTab = tabName == "Event" ? TabType::Events : tabName == "Staff" ? TabType::Staffs : TabType::Story;
    _onChangeTab.push(_currentTab);
}
std::string StoryRecallModel::CurrentTabName() const {
    return _currentTab == TabType::Staffs ? "Staff" : _currentTab == TabType::Events ? "Event" : "Story";
}

void StoryRecallCell::SetData(const StoryRecallCellData& data) {
    setText(_text, data.Title);
    _photo->Show(data.Scenario->id);
}

void StoryRecallBlockCell::SetData(const StoryRecallBlockCellData& data,
                                   const StoryRecallBlockCellData::SizeParameters& size) {
    setText(_title, data.Title);
    _cellsTrans->setHeight(data.CellsHeight);
    // The block cell can be filled again for another heading, so its former children are closed
    // first. The exchange empties the member before the first close, and no closed cell stays in
    // it.
    for (auto* cell : std::exchange(_cells, {})) close(cell);
    // Needs CalcSizeData() to have run for this block, as CellPosition is read at the index of
    // each story.
    for (size_t i = 0; i < data.RecallList.size(); i++) {
        auto* cell = _cells.emplace_back(Templates::make<StoryRecallCell>(_cellPrefab, _cellsTrans));
        cell->setSize({size.CellSizeX, size.CellSizeY});
        // Turns the upward y from the middle into Qt's downward y from the top: 344 - 174 = 170 is
        // the middle of the first row, and half a cell less gives 10, the vertical padding.
        const QPointF middle(data.CellPosition[i].x(), data.CellsHeight / 2 - data.CellPosition[i].y());
        cell->setPosition(middle - QPointF(size.CellSizeX, size.CellSizeY) / 2);
        cell->dataIndex = int(i);
        cell->SetData(data.RecallList[i]);
        cell->OnSelectCell().subscribe(cell->mine, [this](int index) {
            // The block's dataIndex is read at the click, so it fits the heading shown at that
            // time.
            if (readStory) readStory(dataIndex, index);
        });
    }
}

void StoryRecallEventCell::SetData(const StoryRecallEventCellData& data, const Sprite& sprite) {
    setSprite(_image, sprite);
    setText(_title, data.Title);
    // An event whose picture could not be loaded has an empty sprite and so cannot be opened.
    _button->setVisible(!data.RecallList.empty() && !sprite.empty());
}

void StoryStaffCell::SetData(const StoryStaffCellData& data) {
    auto& sprites = SpriteManager::Instance();
    setSprite(_staffImage, sprites.GetStaffStand(data.Staff->asset_id));
    setSprite(_jobIcon, sprites.GetStaffTypeIcon(StaffJobType(data.Staff->job_type)));
    setText(_name, data.StaffName);
    setProperty("job", data.Staff->job_type);
}

static void openStories(const std::string& title, const StoryRecallList& stories) {
    GlobalCanvas::MainStack()->Push<StoryRecallsDialog>(Prefab::StoryRecallsDialog)->SetData(title, stories);
}

void StoryRecallViewController::SubscribeEvent() {
    // One delegate serves three containers: NumberOfData() tells them apart by scroller and
    // CellUpdated() by the type of the cell.
    View->_blocks->Delegate = View->_events->Delegate = View->_staffs->Delegate = this;
    View->_blocks->getCellViewSize = [this](int index) { return Model->RecallBlockList[size_t(index)].Height; };
    View->_blocks->cellInstantiated = [this](SelectableCell* cell) {
        static_cast<StoryRecallBlockCell*>(cell)->readStory = [this](int block, int story) {
            mine.start(
                PlayStoryAsync(Model->RecallBlockList[size_t(block)].RecallList[size_t(story)].Scenario->asset_id));
        };
    };
    View->_events->cellInstantiated = [this](SelectableCell* cell) {
        // Subscribed once when the cell is made; the index comes with the click, so a cell filled
        // with another event opens that one.
        static_cast<StoryRecallEventCell*>(cell)->OnClick().subscribe(mine, [this](int index) {
            auto& event = Model->RecallEventList[size_t(index)];
            openStories(event.Title, event.RecallList);
        });
    };
    View->_staffs->gridCellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(mine, [this](int index) {
            auto& staff = Model->StaffList[size_t(index)];
            openStories(staff.StaffName, staff.RecallList);
        });
    };
    View->_uiBack->OnClickBack().subscribe(mine, [this] { HideBase(); });
    View->_buttonGroup->OnClick().subscribe(mine, [this](const std::string& name) {
        View->_buttonGroup->SetActiveButton(name);
        Model->SetTabType(name);
    });
    Model->OnChangeTab().subscribe(mine, [this](StoryRecallModel::TabType tab) {
        View->_blocks->setVisible(tab == StoryRecallModel::TabType::Story);
        View->_events->setVisible(tab == StoryRecallModel::TabType::Events);
        View->_staffs->setVisible(tab == StoryRecallModel::TabType::Staffs);
    });
}

void StoryRecallViewController::OnStart() {
    // Heights come before the reload, because the container asks getCellViewSize for them.
    const auto layOut = [this] {
        for (auto& block : Model->RecallBlockList) block.CalcSizeData(View->BlockSize());
        View->_blocks->ReloadScroller(true);
    };
    layOut();
    QObject::connect(View->_blocks, &QQuickItem::widthChanged, View, layOut);
    View->_staffs->ReloadScroller(true);
    View->_buttonGroup->SetActiveButton(Model->CurrentTabName());
    // Whether there are events to show is settled at the end of LoadEvents(), so the notice stays
    // hidden until then.
    View->_empty->setVisible(false);
    mine.start(LoadEvents());
}
Task<> StoryRecallViewController::LoadEvents() {
    for (auto& event : Model->RecallEventList)
        co_await _assetLoader.LoadAssetAsync(AssetBundleName::ChallengeEventName(event.Asset), event.Asset);
    // Has to precede the reload: until it is set NumberOfData() reports no events, which keeps
    // cells from asking for pictures still being loaded.
    _eventsLoaded = true;
    View->_empty->setVisible(Model->RecallEventList.empty());
    View->_events->ReloadScroller(true);
}

int StoryRecallViewController::NumberOfData(Scroller* scroller) {
    if (scroller == View->_blocks->_scroller) return int(Model->RecallBlockList.size());
    if (scroller == View->_staffs->_scroller) return int(Model->StaffList.size());
    return _eventsLoaded ? int(Model->RecallEventList.size()) : 0;
}
void StoryRecallViewController::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    const auto at = size_t(dataIndex);
    if (auto* block = dynamic_cast<StoryRecallBlockCell*>(cell))
        block->SetData(Model->RecallBlockList[at], View->BlockSize());
    else if (auto* staff = dynamic_cast<StoryStaffCell*>(cell)) staff->SetData(Model->StaffList[at]);
    else {
        // What is neither a block nor a staff cell is taken for an event cell without a check, so
        // a new kind of cell needs a branch before this one.
        auto& event = Model->RecallEventList[at];
        static_cast<StoryRecallEventCell*>(cell)->SetData(event, _assetLoader.GetAsset(event.Asset));
    }
}

void StoryRecallsDialog::created() {
    DialogOf::created();
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    View->_scrollerGridCellContainer->Delegate = this;
    View->_scrollerGridCellContainer->gridCellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(
            mine, [this](int index) { mine.start(PlayStoryAsync(stories[size_t(index)].Scenario->asset_id)); });
    };
}
void StoryRecallsDialog::SetData(const std::string& title, StoryRecallList storyData) {
    setText(View->_title, title);
    // Stored before the reload, which reads the count and the cells' data from it.
    stories = std::move(storyData);
    View->_scrollerGridCellContainer->ReloadScroller(true);
}

PREFAB(StoryRecallViewController, "screens/story/StoryRecall.qml", StoryRecallViewController)
PREFAB(StoryRecallsDialog, "screens/story/StoryRecalls.qml", StoryRecallsDialog)
#include "moc_story_recall.cpp"
