/*
 * Declares the model behind the list of places: it loads them, holds the tab and order through
 * DataSource, and tells listeners when either changes.
 */
#pragma once
#include "player/sortable_data_source.h"
#include "player/views/world_view_data.h"
#include "ui/shell/controllers.h"

namespace Definition {
struct ExplorationStatus;
}

// The places that teams can explore, and the teams that are there.
class ExploreModel : public BaseModel {
public:
    using Place = std::shared_ptr<ExploreCellData>;
    SortableDataSource<Place> DataSource{SortGroupType::Explore, GetFilterSortList, SortSaveType::Explore};
    int MaxTeamCount = 0;
    int DepartedTeamCount = 0; // those that wait to depart, too

    Stream<> OnUpdateExploreStatus() const { return _onUpdateExploreStatus; }
    Stream<std::string> OnChangeTab() const { return _onChangeTab; } // "Normal" or "Event"

    void Init() override;
    void SelectCell(int dataIndex);
    void SkipExploreByMovie(int dataIndex) { mine.start(RequestSkipExplore(DataSource[dataIndex])); }
    std::string GetTabName() const;
    void ChangeTab(const std::string& tabName);
    void ChangeOrder();
    void OpenUnlockChallengeDialog();

    // Turns one server status into a cell; today is the player's day count, from which the
    // remaining days are worked out. Used both for a full load and for a single skipped place.
    static Place CreateExploreCellData(const Definition::ExplorationStatus& status, int today);
    static std::vector<Place> GetFilterSortList(const std::vector<Place>& places, const SortSetting& setting);

private:
    Task<> LoadExploreStatus();
    Task<> RequestSkipExplore(Place place);
    // Call it after the tab or the latest closing time has changed, as it reads both.
    void rememberSeen();

    Subject<> _onUpdateExploreStatus;
    Subject<std::string> _onChangeTab;
    // Staff ids from the teams of all loaded places, without empty slots, handed to the team
    // screen.
    std::vector<int> _staffsInAllDeck;
    int _lastFinishedAt = 0; // of all places that close
};
