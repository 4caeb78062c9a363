/*
 * Leads from the wish to open the restaurant to the sales scene, with the dialogs on the way.
 * OpenRestaurant checks dishes, staff and stamina, offers a refill if stamina is short, and ends
 * in ShowStartConfirm, whose Ok starts the request to the server. The saved seed and story list
 * tie a begun day to a later ResumeRestaurant, so the order in which they are written matters. The
 * daily rewarded film at the end uses the same pattern of film first, server request second,
 * result last.
 */
#include "opening.h"
#include "api/schema/restaurant.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/foods.h"
#include "data/tables/general.h"
#include "data/text_manager.h"
#include "engine/analytics.h"
#include "home_model.h"
#include "player/holdings/item_views.h"
#include "player/holdings/movie_rewards.h"
#include "player/restaurant/sales_day.h"
#include "player/send.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/pages/films.h"
#include "ui/pages/rewards.h"
#include "ui/shell/app_notification.h"
#include "ui/shell/scenes.h"
#include "ui/text.h"

// Nothing in stock, and no dish to be had for the coins that are left.
static bool isPenniless() {
    // True only if every stock is used up and no dish is both unlocked and affordable. With 50
    // coins left, an unlocked dish at 50 still makes this false, and so does a single piece in
    // stock.
    const auto& foods = player().FoodInventory;
    return std::ranges::all_of(foods.Stocks(), [](auto& stock) { return stock.Count <= 0; }) &&
           std::ranges::none_of(DataManager::Master.Foods, [&](auto& food) {
               return food.cost <= player().Currency.Coin() &&
                      foods.IsFoodPurchaseUnlocked(food.id, foods.GetFoodSoldCount(food.item_id));
           });
}

void HomeOpenConfirm::created() {
    DialogOf::created();
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] { Hide(UIDialogResult::Ok); });
    View->_cancel->OnClickAsObservableSingle().subscribe(mine, [this] { Hide(UIDialogResult::Cancel); });
}

void HomeOpenConfirm::SetData(const std::vector<UIViewData>& cookStaffs, const std::vector<UIViewData>& sellerStaffs,
                              const std::vector<UIViewData>& foods) {
    View->_homeSalesMenu->UpdateMenu(foods);
    View->_homeSalesMenu->UpdateTeam(cookStaffs, sellerStaffs);
    QStringList warnings;
    int pieces = 0;
    for (auto& food : foods) pieces += food.Count;
    // Warns below a quarter of the shelf: with room for 40, nine pieces warn and ten do not. A
    // penniless player is spared the advice, being unable to buy more.
    if (pieces < player().FoodInventory.ShelfCapacity / 4 && !isPenniless()) // the morning prep alone, perhaps
        warnings << "ui_home_few_foods";
    // Empty places are skipped, as nobody stands there to be tired. A rate of exactly 0.2 does not
    // warn yet.
    const auto weary = [](const UIViewData& staff) { return !staff.IsEmpty && staff.Rate < 0.2f; };
    if (std::ranges::any_of(cookStaffs, weary) || std::ranges::any_of(sellerStaffs, weary))
        warnings << "ui_home_weary";
    // The view receives text keys, not finished texts. It is set even when the list is empty,
    // which clears warnings of an earlier call.
    View->setProperty("warnings", warnings);
}

void HomeOpenConfirm::Hide(UIDialogResult result) {
    // Stored before the dialog closes, so that whatever closing sets off finds the choice in
    // place.
    Result = result;
    HideBase();
}

void HomeStaminaRecover::created() {
    DialogOf::created();
    View->_cancel->OnClickAsObservableSingle().subscribe(mine, [this] { Hide(UIDialogResult::Cancel); });
    View->_recoverByPearl->OnClickAsObservableSingle().subscribe(mine, [this] { Hide(UIDialogResult::Ok); });
    // Other marks the film, which lets OpenRestaurant tell it from Ok for pearls.
    View->_recoverByMovie->OnClick().subscribe(mine, [this] { Hide(UIDialogResult::Other); });
}

void HomeStaminaRecover::SetData(int recoverCost, const RewardedMovieViewData& movieData) {
    auto& general = DataManager::General();
    setText(View->_recoverText,
            TextManager::ReplaceWithKey("ui_home_stamina_pearls", "count", std::to_string(recoverCost)));
    setText(View->_recoverCost, Word::CountCross(recoverCost));
    setText(View->_pearlHearts, "+" + std::to_string(general.stamina_recovery_value_for_pearl));
    setText(View->_movieHearts, "+" + std::to_string(general.stamina_recovery_value_for_movie));
    // The whole container goes, not just the button, when no film is on offer.
    View->_movieContainer->setVisible(movieData.Available);
    View->_recoverByMovie->SetViewData(movieData);
}

void HomeStaminaRecover::Hide(UIDialogResult result) {
    Result = result;
    HideBase();
}

// --- The way into the day ---------------------------------------------------------------------

static bool allEmpty(const std::vector<UIViewData>& places) {
    // Also true for a list without any places, so that case is refused as well.
    return std::ranges::all_of(places, &UIViewData::IsEmpty);
}

// The checks run in the order in which the player can mend things: dishes, cooks, sellers, then
// stamina. Each refusal shows one message and ends the attempt; nothing has been saved or sent by
// then.
void HomeModel::OpenRestaurant() {
    const HomeViewData& home = GetViewData();
    const auto refuse = [](const char* key) { CreateMessage()->SetMessage(TextManager::Get(key)); };
    if (allEmpty(home.MenuList)) return refuse(isPenniless() ? "ui_home_penniless" : "ui_home_no_foods");
    if (allEmpty(home.CookStaffList)) return refuse("ui_home_no_cooks");
    if (allEmpty(home.SellerStaffList)) return refuse("ui_home_no_sellers");
    auto& general = DataManager::General();
    // Works out the stamina anew at each call instead of keeping a result, because it is asked a
    // second time when the dialog closes. Only the needed amount is copied in.
    const auto rested = [needed = general.required_restaurant_stamina] {
        return player().Stamina.CalcCurrentStamina() >= needed;
    };
    if (rested()) return ShowStartConfirm();

    const int cost = general.required_pearl_for_stamina_recovery;
    const auto movie =
        player().GetRewardedMovieViewData(RewardedMovieType::StaminaRecover, DateUtil::ServerUnixTime());
    auto* dialog = GlobalCanvas::MainStack()->Push<HomeStaminaRecover>(Prefab::HomeStaminaRecover);
    dialog->SetData(cost, movie);
    // Outlives this function, so it takes copies of the cost and of the bypass flag and not a
    // reference to movie.
    dialog->OnDialogClosed = [this, rested, cost, bypass = movie.AllowBypass](UIDialogResult result) {
        // Checked before either way of paying: if stamina has refilled while the dialog was open,
        // no pearls are spent and no film is shown.
        if (result != UIDialogResult::Cancel && rested()) return ShowStartConfirm(); // the heart came meanwhile
        if (result == UIDialogResult::Other) mine.start(RequestRecoverStaminaByMovie(bypass));
        else if (result == UIDialogResult::Ok && DialogUtil::CheckHasCurrency(CurrencyType::Pearl, cost))
            mine.start(RequestRecoverStamina());
    };
}

// Reached with enough stamina, or after a refill. Nothing goes to the server until the player says
// Ok here.
void HomeModel::ShowStartConfirm() {
    const HomeViewData& home = GetViewData();
    auto* dialog = GlobalCanvas::MainStack()->Push<HomeOpenConfirm>(Prefab::HomeOpenConfirm);
    dialog->SetData(home.CookStaffList, home.SellerStaffList, home.MenuList);
    dialog->OnDialogClosed = [this](UIDialogResult result) {
        if (result == UIDialogResult::Ok) mine.start(CheckScenarioAndStartSales());
    };
}

Task<> HomeModel::CheckScenarioAndStartSales() {
    // Lives to the end of the coroutine, so it covers the waits for the server too.
    const AppNotification::Prevent noBanners;
    auto& user = player();
    auto& save = user.User.Restaurant;
    // Stories count as read before the day begins. If it does not begin, they are still to be played: a day without a
    // seed is one that never began.
    std::vector<int> stories;
    // A seed of 0 means the stories saved last time were not played, so they are carried over.
    // With 7 saved and 7 and 9 due, the list becomes 7, 9; with any other seed it starts empty and
    // holds what is due now.
    if (save.RestaurantSeed == 0) stories = save.RestaurantScenarios;
    const auto due = user.CheckRestaurantOpeningScenarios();
    for (int id : due) addOnce(stories, id);
    save.SetRestaurantScenarios(stories);
    // Back to 0 until the server has agreed. If the start request fails below, the next attempt
    // finds this 0 and takes the saved stories along.
    save.RestaurantSeed = 0;
    user.AddReadScenarioFlags(due);
    co_await user.RequestReadScenario();

    // Taken after the stories are dealt with; the token, stories and seed are added once the
    // answer is there.
    TransitionSales day = GetSaleParameter();
    const ConnectingScope connecting;
    const auto answer = co_await send<ApiName::RestaurantStart>({.deck_id = 1});
    if (!answer) co_return;
    day.RestaurantToken = answer->token;
    day.ScenarioIds.insert(day.ScenarioIds.end(), stories.begin(), stories.end());
    // The same seed goes to the day and into the save, so that ResumeRestaurant can hand the day
    // the value it began with.
    day.StateSeed = save.RestaurantSeed = uint32_t(outside.now());
    // Has to come before the change of scene, or a day cut short would find no seed of its own.
    user.User.Save();
    for (auto& exploration : answer->started_explorations) AnalyticsManager::AfExploration(exploration.id);
    SceneTransitionManager::Instance().TransitionToSales(std::move(day));
}

// --- A day that was cut short -----------------------------------------------------------------

void HomeModel::ResumeRestaurant() {
    // No token means that there is no open day to go back to.
    if (RestaurantToken.empty()) return;
    auto& save = player().User.Restaurant;
    if (save.RestaurantSeed == 0) { // it was opened, but the answer got lost
        save.RestaurantSeed = uint32_t(outside.now());
        // Saved at once, so that a second resume uses this seed and does not draw another.
        player().User.Save();
    }
    TransitionSales day = GetSaleParameter();
    day.RestaurantToken = RestaurantToken;
    day.StateSeed = save.RestaurantSeed;
    // The stories come from the save, as CheckScenarioAndStartSales wrote them before the day
    // began.
    day.ScenarioIds.insert(day.ScenarioIds.end(), save.RestaurantScenarios.begin(), save.RestaurantScenarios.end());
    SceneTransitionManager::Instance().TransitionToSales(std::move(day));
}

void HomeModel::DiscardRestaurantToken() {
    // The exchange empties the token and passes its old value on to be ignored. ResumeRestaurant
    // then returns at once.
    player().User.Restaurant.SetIgnoreRestaurantToken(std::exchange(RestaurantToken, {}));
    player().User.Save();
}

// --- Stamina, and a film a day ----------------------------------------------------------------

Task<> HomeModel::RequestRecoverStamina() {
    // The leading :: picks the free function; without it the name would mean this very method and
    // call itself.
    if (!co_await ::RequestRecoverStamina()) co_return;
    showRecovered("ui_stamina_recovered");
    AnalyticsManager::AfRecoverStamina();
}

Task<> HomeModel::RequestRecoverStaminaByMovie(bool allowBypass) {
    // The film comes first and the server is asked only after it. If either fails, no message
    // appears and nothing is counted.
    if (!co_await RewardedAdManager::Instance().ShowRewardedAdAsync(allowBypass)) co_return;
    if (!co_await ::RequestRecoverStaminaByMovie()) co_return;
    showRecovered("ui_stamina_recovered_by_movie");
    AnalyticsManager::AfRewardMovie(AnalyticsManager::AdMovieType::StaminaRecover, allowBypass);
}

void HomeModel::showRecovered(const char* key) {
    auto* message = CreateMessage();
    message->SetMessage(TextManager::Get(key));
    // Closing the message goes on to the start dialog, so the player need not press the open
    // button again.
    message->OnDialogClosed = [this](UIDialogResult) { ShowStartConfirm(); };
}

Task<> HomeModel::WatchRewardedMovie() {
    const bool bypass = GetViewData().RewardedMovieViewData.AllowBypass;
    // The question is left out for players who may bypass the film.
    if (!bypass) {
        auto* question = GlobalCanvas::MainStack()->Push<AsyncConfirmDialog>(Prefab::AsyncConfirmDialog);
        question->SetMessage(
            TextManager::ReplaceWithKey("ui_home_video_confirm", "count",
                                        std::to_string(DataManager::General().movie_home_reward_count)),
            TextManager::Get("ui_ok"), TextManager::Get("ui_cancel"));
        if (co_await question->WaitAsync() != UIDialogResult::Ok) co_return;
    }
    if (!co_await RewardedAdManager::Instance().ShowRewardedAdAsync(bypass)) co_return;
    const ServerRewardData reward = co_await RequestRewardForMovie();
    // A failed request comes back as an empty reward and is recognised by its id of 0; no thanks
    // are shown then.
    if (reward.RewardId == 0) co_return;
    auto* thanks = GlobalCanvas::MainStack()->Push<ChallengeRewardDialog>(Prefab::HomeRewardDialog);
    thanks->SetReward(reward);
    co_await thanks->WaitAsync();
}

Task<ServerRewardData> HomeModel::RequestRewardForMovie() {
    // Read before the request is sent, so the report uses the state from before the answer.
    const bool bypass = GetViewData().RewardedMovieViewData.AllowBypass;
    if (!co_await ::RequestRewardForMovie()) co_return {};
    AnalyticsManager::AfRewardMovie(AnalyticsManager::AdMovieType::HomeReward, bypass);
    auto& general = DataManager::General();
    // The reward shown is put together from the general table; the request itself only tells
    // whether it succeeded.
    co_return {.RewardTypeInt = general.movie_home_reward_type,
               .RewardId = general.movie_home_reward_id,
               .RewardCount = general.movie_home_reward_count,
               .ItemViewData = itemView(general.movie_home_reward_id, general.movie_home_reward_count)};
}

// Ties each key to its QML file and class. HomeRewardDialog has no class of its own and borrows
// ChallengeRewardDialog.
PREFAB(HomeOpenConfirm, "screens/home/HomeOpenConfirm.qml", HomeOpenConfirm)
PREFAB(HomeRewardDialog, "screens/home/HomeReward.qml", ChallengeRewardDialog)
PREFAB(HomeStaminaRecover, "screens/home/HomeStaminaRecover.qml", HomeStaminaRecover)
#include "moc_opening.cpp"
