/*
 * Loads the places and their teams, filters them by tab and opens the team screen for a chosen
 * one. LoadExploreStatus rebuilds the list, the team count, the busy staff and the latest closing
 * time from one server answer, and runs again when the team screen reports a change. The tab has
 * no variable of its own: it is read from the filter in the sort setting. Skipping a journey by
 * movie replaces the cell concerned without a full reload.
 */
#include "explore_model.h"
#include "api/schema/exploration.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/areas.h"
#include "data/text_manager.h"
#include "engine/analytics.h"
#include "explore_deck.h"
#include "explore_unlock.h"
#include "player/send.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/shell/dialogs.h"

// Worked out for the server time of the call, so it is asked again after each change and not kept.
static RewardedMovieViewData movieState() {
    return player().GetRewardedMovieViewData(RewardedMovieType::ExploreSkip, DateUtil::ServerUnixTime());
}

// The setting has to be in place before loading, which applies it to the new list and reads the
// tab from it.
void ExploreModel::Init() {
    DataSource.SetSortSetting(player().User.Sort.GetSortSetting(SortSaveType::Explore)); // nothing to sort so far
    mine.start(LoadExploreStatus());
}

Task<> ExploreModel::LoadExploreStatus() {
    const auto answer = co_await send<ApiName::ExplorationGet>();
    // On failure the former list and counts stay as they are.
    if (!answer) co_return;
    player().UnlockedSlot.UpdateExplorer(answer->unlocked_condition_ids, answer->current_capacity);
    MaxTeamCount = answer->max_explorable_point_count;
    std::vector<Place> places;
    for (auto& status : answer->statuses)
        places.push_back(CreateExploreCellData(status, player().Restaurant.PlayDays));
    // These start over, because the function runs again after each change and would otherwise add
    // to the old values.
    _staffsInAllDeck.clear();
    _lastFinishedAt = DepartedTeamCount = 0;
    for (auto& place : places) {
        // Empty slots hold 0 and must not pass for busy staff.
        std::ranges::copy_if(place->ExploreStaffs, std::back_inserter(_staffsInAllDeck),
                             [](int id) { return id > 0; });
        // Adds 1 for each place whose team can no longer be edited: three places, two of them
        // taken, give 2.
        DepartedTeamCount += !place->EnableEdit();
        _lastFinishedAt = std::max(_lastFinishedAt, place->PointFinishedAt);
    }
    DataSource.SetDataSource(std::move(places));
    DataSource.ApplySortSetting();
    // Needs the new _lastFinishedAt, so it follows the loop above.
    rememberSeen();
    _onUpdateExploreStatus.push();
    _onChangeTab.push(GetTabName());
    // The list has been pushed by now and is not held up while the dialog is awaited.
    if (!answer->dissolved_exploration_ids.empty()) co_await DialogUtil::ShowExploreCancelledDialogAsync();
}

void ExploreModel::rememberSeen() { // new places of an event are announced until somebody has looked
    if (GetTabName() != "Normal") player().SaveLastExploreFinishedAt(_lastFinishedAt);
    // Runs after the save, so on the event tab the badge is compared with the time just stored. On
    // the normal tab the older stored time is used.
    player().Badge.UpdateNewExploreEvent(player().User.NotificationSave.LastExploreFinishedAt, _lastFinishedAt);
}

ExploreModel::Place ExploreModel::CreateExploreCellData(const Definition::ExplorationStatus& status, int today) {
    // Stands in for an id that the tables do not know, so the code below can read a row in either
    // case. It is static because row may refer to it.
    static const ExplorablePointsMaster none;
    auto* known = DataManager::GetExplorablePointsMaster(status.id);
    auto& row = known ? *known : none;
    // Days count from the player's current day: a journey that ends on day 12 has 3 left on day 9.
    // One that has not started shows 0.
    auto place = std::make_shared<ExploreCellData>(
        ExploreCellData{.ExploreId = status.id,
                        .ExploreName = Word::ExplorablePoint(status.id),
                        .RequiredMind = row.required_mind,
                        .RequiredTechnique = row.required_technique,
                        .RequiredPhysical = row.required_power,
                        .RequiredDays = row.required_day,
                        .RequiredHp = row.required_hp,
                        .RemainingDays = status.started ? status.finished_day - today : 0});
    std::vector<std::optional<int>> team;
    std::vector<ExploringStaffStatus> explorers;
    // The team keeps its empty slots, while explorers takes only real people. Ids 4, none and 7
    // give three team entries and two explorers.
    for (auto& explorer : status.explorers) {
        team.push_back(explorer.id);
        if (explorer.id.value_or(0) > 0)
            explorers.push_back({.StaffId = *explorer.id,
                                 .Hp = explorer.hp,
                                 .MaxHp = explorer.max_hp,
                                 .Mind = explorer.mind,
                                 .Technique = explorer.technique,
                                 .Power = explorer.power,
                                 .SkillIsActive = std::ranges::any_of(explorer.triggered_skill_ids,
                                                                      [](auto& id) { return id.has_value(); })});
    }
    // Fills ExploreStaffs, which the face icons on the next line are looked up from.
    place->UpdateStaffs(team, status.explorers_restarted);
    place->UpdateStaffFaceIcon(player().StaffRoom.GetStaffCellDataList(place->ExploreStaffs), true);
    place->SetExploringStaffs(std::move(explorers));
    const auto movie = movieState();
    place->SetMovieStock(movie.Available, movie.AllowBypass);
    const int64_t now = DateUtil::ServerUnixTime(), year = 365 * 24 * 60 * 60;
    place->SetOpenDate(row.started_at, row.finished_at, now);
    // A year is 31536000 seconds. A place that closes in 400 days has 34560000 left, so its
    // countdown is dropped.
    if (row.finished_at - now > year) place->PointRemainingDays.clear(); // nobody counts so many days
    place->RewardData = ExploreRewardData::Of(status.id);
    return place;
}

// Returns a new list of pointers to the same cells, so a change to a cell shows in both lists.
std::vector<ExploreModel::Place> ExploreModel::GetFilterSortList(const std::vector<Place>& places,
                                                                 const SortSetting& setting) {
    std::vector<Place> shown;
    std::ranges::copy_if(places, std::back_inserter(shown),
                         [&](auto& place) { return contains(setting.FilterTypes, place->FilterType); });
    // Descending order comes from negated ids: 3 and 8 become -3 and -8, which puts 8 first. For
    // another sort type the places keep their source order.
    if (setting.SortType == SortType::DataId)
        std::ranges::stable_sort(
            shown, {}, [&](auto& place) { return setting.IsDescending ? -place->ExploreId : place->ExploreId; });
    return shown;
}

std::string ExploreModel::GetTabName() const {
    return contains(DataSource.SortSetting().FilterTypes, FilterType::NormalExplorablePoint) ? "Normal" : "Event";
}

void ExploreModel::ChangeTab(const std::string& tabName) {
    auto setting = DataSource.SortSetting();
    // Replaces the whole filter with one type, so GetTabName has a clear answer. Any name other
    // than "Normal" selects the events.
    setting.FilterTypes = {tabName == "Normal" ? FilterType::NormalExplorablePoint
                                               : FilterType::EventExplorablePoint};
    DataSource.SetSortSetting(setting);
    player().User.Save();
    // Must follow SetSortSetting, because it asks for the tab that is now chosen.
    rememberSeen();
    _onUpdateExploreStatus.push();
    _onChangeTab.push(GetTabName());
}

void ExploreModel::ChangeOrder() {
    DataSource.ChangeSortOrder();
    player().User.Save();
    _onUpdateExploreStatus.push();
}

void ExploreModel::SelectCell(int dataIndex) {
    const auto place = DataSource[dataIndex];
    // The limit stops only new teams. With 2 of 2 teams out, a place with a team can still be
    // opened to look at it or call it back.
    if (DepartedTeamCount >= MaxTeamCount && place->EnableEdit())
        return CreateMessage()->SetMessage(TextManager::Get(
            AnotherToCome(ChallengeRewardType::UnlockExploreTeam) ? "ui_explore_team_limit" : "ui_explore_team_all"));
    if (!place->IsOpen(DateUtil::ServerUnixTime()))
        return CreateMessage()->SetMessage(TextManager::Get("ui_event_challenge_expired_exploration"));
    auto* editor = GlobalCanvas::MainStack()->Push<ExploreDeckViewController>(
        Prefab::ExploreDeckViewController, {.currencyHeader = true, .fullScreen = true});
    // The busy staff include this place's own team, which the deck model takes out again.
    editor->SetExploreData(place, _staffsInAllDeck);
    editor->OnChangeExploreStatus().subscribe(mine, [this](bool changed) {
        if (changed) mine.start(LoadExploreStatus());
    });
}

static Task<Answer<Response::ExplorationSkip>> skipJourney(int exploreId) {
    const auto answer = co_await send<ApiName::ExplorationSkip>({.exploration_id = exploreId});
    // Stored before the answer is returned, so that movieState in RequestSkipExplore already sees
    // the new count and cooldown.
    if (answer)
        player().RewardedMovie.UpdateStatus(RewardedMovieType::ExploreSkip, answer->watched_count,
                                            answer->movie_cooldown_finished_at);
    co_return answer;
}

Task<> ExploreModel::RequestSkipExplore(Place place) {
    const auto answer = co_await onPlayer(skipJourney(place->ExploreId));
    if (!answer) co_return;
    const auto movie = movieState();
    // Read before the loop, which may overwrite the movie stock in this same cell.
    const bool bypassed = place->AllowBypassMovie;
    auto places = DataSource.Source();
    // Taken by reference, so the skipped place is swapped for a new cell inside the list. The
    // others keep their cells and only get the new movie stock, which they share.
    for (auto& one : places)
        if (answer->status && one->ExploreId == answer->status->id)
            one = CreateExploreCellData(*answer->status, player().Restaurant.PlayDays);
        else one->SetMovieStock(movie.Available, movie.AllowBypass);
    DataSource.SetDataSource(std::move(places));
    DataSource.ApplySortSetting();
    _onUpdateExploreStatus.push();
    CreateMessage()->SetMessage(TextManager::Get("ui_explore_movie_message"));
    AnalyticsManager::AfRewardMovie(AnalyticsManager::AdMovieType::ExploreSkip, bypassed);
}

void ExploreModel::OpenUnlockChallengeDialog() {
    mine.start(ShowTasksThatOpen(ChallengeRewardType::UnlockExploreTeam));
}
