/*
 * Runs the shortcuts of the test view: widening the shelves, meeting tasks that open places to
 * explore, and skipping days. Clicks start coroutines; those for shelves and tasks wait for the
 * server's answer before they touch the view again, while skipped days are merely waited out.
 * SetupShelf gathers the levels that the coins can pay for, and the slider, the cost and the
 * request all work from that list. Likewise RequestChallenge must have filled the task list before
 * RequestSkipChallenge has anything to put on the shelves. Every way of skipping ends in arrive().
 */
#include "debug_test_view.h"
#include "api/schema/progress.h"
#include "base/find.h"
#include "base/log.h"
#include "data/data_manager.h"
#include "data/tables/challenges.h"
#include "data/tables/general.h"
#include "data/tables/restaurant.h"
#include "player/goals/challenge_helper.h"
#include "player/holdings/item_views.h"
#include "player/pantry/pantry_requests.h"
#include "player/send.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/shell/dialogs.h"
#include "ui/shell/scenes.h"
#include "ui/text.h"
#include <algorithm>
#include <numeric>

void DebugTestView::created() {
    // Fits requests without arguments; RequestSkipSales needs its number of days and is subscribed
    // separately.
    const auto click = [this](UIButton* button, Task<> (DebugTestView::*what)()) {
        button->OnClick().subscribe(mine, [this, what] { mine.start((this->*what)()); });
    };
    click(_skipSales, &DebugTestView::RequestSkipSalesAllFood);
    for (auto [button, days] : {std::pair{_skip1Day, 1}, {_skip3Day, 3}})
        button->OnClick().subscribe(mine, [this, days = days] { mine.start(RequestSkipSales(days)); });
    _skipUntilBazaar->OnClick().subscribe(mine, [this] { skipUntilBazaar(); });
    click(_expandShelf, &DebugTestView::RequestExpandShelf);
    _shelfSlider->OnValueChanged().subscribe(mine, [this](int capacity) { UpdateShelfStatus(capacity); });
    _challengeScroller->Delegate = this;
    SetupShelf();
    click(_refreshChallenge, &DebugTestView::RequestChallenge);
    click(_skipChallenge, &DebugTestView::RequestSkipChallenge);
    // Stays off until RequestChallenge has found a task for which the player holds enough food.
    _skipChallenge->setInteractable(false);
}

void DebugTestView::tell(const std::string& message) {
    UIStack->Push<MessageDialog>(Prefab::MessageDialog)->SetMessage(message);
}

// Shelves

void DebugTestView::SetupShelf() {
    // Coins and shelf level are read below, so nothing is set up before the player's status is
    // there.
    if (!player().StatusInitialized) return;
    int coins = player().Currency.Coin().get();
    const ShelfLevelsMaster* current = nullptr;
    _shelfLevelMasters.clear();
    // Relies on rows in ascending order of level. The first row not below the player's level is
    // the present one and costs nothing; the later ones are paid in turn. With 1000 coins and
    // steps of 300, 500 and 400, the first two are kept and the third, with 200 left, ends the
    // loop, as no level can be jumped.
    for (auto& row : DataManager::Master.ShelfLevels) {
        if (row.id < player().FoodInventory.ShelfLevel) continue;
        if (!current) {
            current = &row;
            continue;
        }
        if (coins < row.required_coin) break;
        coins -= row.required_coin;
        _shelfLevelMasters.push_back(&row);
    }
    if (!current) return;
    // If no step can be paid, both ends of the slider are the present capacity.
    const auto* most = _shelfLevelMasters.empty() ? current : _shelfLevelMasters.back();
    _shelfSlider->SetRange(current->max_capacity, most->max_capacity);
    _shelfSlider->SetValue(current->max_capacity);
    // Called outright, so that the labels do not depend on SetValue reporting a change.
    UpdateShelfStatus(current->max_capacity);
}

const ShelfLevelsMaster* DebugTestView::chosenLevel() const {
    const ShelfLevelsMaster* chosen = nullptr;
    // The last row that fits wins, so capacity must grow with the level. With the slider at its
    // lower end no row fits, and the request does nothing.
    for (auto* row : _shelfLevelMasters)
        if (row->max_capacity <= _shelfSlider->Value()) chosen = row;
    return chosen;
}

void DebugTestView::UpdateShelfStatus(int capacity) {
    setText(_shelfCount, str(capacity, "個まで開放 (現在", _shelfSlider->_minValue, "個)"));
    // Adds up every step on the way: for capacities 30, 40 and 50 at 300, 500 and 400 coins, a
    // slider at 40 costs 800. A cost of 0 means that nothing new is chosen, which turns the button
    // off.
    int cost = 0;
    for (auto* row : _shelfLevelMasters)
        if (row->max_capacity <= capacity) cost += row->required_coin;
    setText(_shelfCost, str("必要G\n", cost, "G"));
    _expandShelf->setInteractable(cost > 0 && player().Currency.Coin().get() >= cost);
}

Task<> DebugTestView::RequestExpandShelf() {
    const auto* level = chosenLevel();
    // Only the highest chosen level is sent. After success the list is built again, because the
    // coins and the present level it started from no longer hold.
    if (level && co_await PantryRequests::ExpandShelf(level->id)) SetupShelf();
}

// Tasks that open a place to explore

int DebugTestView::DebugChallengeData::RequiredCount() const { return Master->challenge_value - Progress; }

Task<> DebugTestView::RequestChallenge() {
    const auto answer = co_await send<ApiName::ChallengeGet>();
    if (!answer) co_return;
    _challengeDataList.clear(); // not before: the list still shows it
    for (auto& row : DataManager::Master.Challenges) {
        const auto reward = ChallengeHelper::GetPrimaryRewardData(row);
        // Kept are tasks whose primary reward opens a place to explore and that are neither
        // received nor achieved.
        if (reward.RewardTypeInt != int(ChallengeRewardType::UnlockExplore)) continue;
        if (::contains(answer->received_challenge_ids, row.id)) continue;
        auto* progress = findBy(answer->challenge_progresses, &Definition::ChallengeProgress::id, row.id);
        if (progress && progress->achieved) continue;
        // A task without a progress entry counts as not begun, with progress 0.
        DebugChallengeData data{&row, {}, progress ? progress->progress : 0, reward, {}};
        // Only tasks that count sold food get a target, and the first target stands for all of
        // them. Other tasks keep item 0, which the cell and the skipping take as "no food".
        if (ChallengeType(row.challenge_type) == ChallengeType::FoodSellCountSum && !row.challenge_targets.empty()) {
            const int item = row.challenge_targets.front();
            data.TargetFood =
                itemView(item, player().FoodInventory.GetTotalFoodCount(DataManager::GetFoodIdByItemId(item)));
            data.RewardText = Word::ExplorablePoint(reward.RewardId);
        }
        _challengeDataList.push_back(std::move(data));
    }
    _challengeScroller->ReloadScroller(true);
    // A goal of 50 with progress 20 still needs 30, so holding 30 of the food is enough.
    _skipChallenge->setInteractable(std::ranges::any_of(_challengeDataList, &DebugChallengeData::HasEnoughCount));
}

void DebugTestView::CellUpdated(Scroller*, CellView* view, int dataIndex) {
    auto& cell = *static_cast<DebugChallengeCell*>(view);
    auto& data = _challengeDataList[size_t(dataIndex)];
    cell._rewardIcon->SetRewardItem(data.PrimaryReward);
    const int item = data.TargetFood.ItemMasterId;
    setText(cell._progress, str(item ? str(item, ":", Word::FoodNameByItemID(item)) : Word::Challenge(*data.Master),
                                " ", data.Progress, "/", data.Master->challenge_value));
    setText(cell._rewardText, data.RewardText);
    cell._targetIcon->SetItem(data.TargetFood);
    // Set in both directions, since a cell may have shown another task before.
    cell._targetIcon->setVisible(item != 0);
}

Task<> DebugTestView::RequestSkipChallenge() {
    ConnectingScope sign;
    auto& foods = player().FoodInventory;
    const int places = foods.AvailableShelfSlot, capacity = foods.ShelfCapacity;
    List<Definition::ShelfFood> changes;
    // Taking off each shelf's full count empties them all in one request, which makes room for the
    // food of the tasks.
    for (auto& shelf : foods.Shelves())
        if (!shelf.IsEmpty()) changes.push_back({.item_id = shelf.ItemId, .diff = -shelf.Count});
    if (!co_await PantryRequests::UpdateShelf(std::move(changes), places)) co_return;

    // The list was moved from, so it is assigned anew before it is filled again.
    changes = {};
    int sum = 0;
    // Takes tasks in list order and passes over those that do not fit: with capacity 100 and needs
    // of 60, 50 and 30, the first and third go in, 90 in all. It stops when every place is used.
    for (auto& data : _challengeDataList) {
        if (!data.HasEnoughCount() || data.TargetFood.ItemMasterId == 0 || sum + data.RequiredCount() > capacity)
            continue;
        sum += data.RequiredCount();
        changes.push_back({.item_id = data.TargetFood.ItemMasterId, .diff = data.RequiredCount()});
        if (int(changes.size()) >= places) break;
    }
    if (co_await PantryRequests::UpdateShelf(std::move(changes), places)) co_await RequestSkipSalesAllFood();
}

// Days. Nobody has said yet what a skipped day brings: it brings nothing, and the game goes home.

void DebugTestView::skipUntilBazaar() {
    // 0 days means that the bazaar is open now, so there is nothing to skip.
    const int days = player().Calendar.GetBazaarData(player().Restaurant.PlayDays).DaysUntilOpen;
    if (days != 0) mine.start(RequestSkipSales(days));
    else tell("特別市は開催中です");
}

bool DebugTestView::CheckStatus(int count) {
    // A side is idle only if all its ids are 0; one person on each side is enough. An empty side
    // counts as idle too.
    const auto idle = [](const auto& side) { return std::ranges::all_of(side, [](int id) { return id == 0; }); };
    const auto& deck = player().StaffRoom.GetDeck();
    // Stamina must last for all the days: 3 days at 10 each need 30. Only the first problem found
    // is told.
    const int stamina = count * DataManager::General().required_restaurant_stamina;
    std::string problem;
    if (std::ranges::all_of(player().FoodInventory.Shelves(), &Shelf::IsEmpty)) problem = "料理が設定されていません";
    else if (idle(deck.CookStaffs) || idle(deck.SellerStaffs)) problem = "スタッフが配置されていません";
    else if (player().Stamina.GetStamina().Current < stamina)
        problem = str("スタミナが不足しています (必要スタミナ ", stamina, ")");
    if (!problem.empty()) tell(problem);
    return problem.empty();
}

Task<> DebugTestView::RequestSkipSales(int dayCount) {
    if (!CheckStatus(dayCount)) co_return;
    // Three days take about 0.6 seconds; the conditions were checked once for all of them.
    for (int day = 0; day < dayCount; ++day) co_await delay(0.2);
    arrive();
}

Task<> DebugTestView::RequestSkipSalesAllFood() {
    if (CheckStatus(1)) arrive();
    // Nothing is awaited here; this makes the function a coroutine, so that it can be started and
    // awaited like the others.
    co_return;
}

void DebugTestView::arrive() {
    SceneTransitionManager::Instance().TransitionToScene(Prefab::Home);
    _onFinishTest.push();
}

#include "moc_debug_test_view.cpp"
