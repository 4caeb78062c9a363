/*
 * Plays the two evenings that close the guided sales days. Both fill the daily report from the
 * day's shelves and customer count, with gold and reputation given as constants, wait for it to
 * finish, tell a story and have the player tap it shut. The first evening then also presents a
 * recipe. The SalesModel comes by reference and has to outlive the task.
 */
#include "results.h"
#include "controller.h"
#include "data/asset_bundles.h"
#include "day/sales_model.h"
#include "screens/sales/result.h"
#include "screens/story/open.h"

static ResultDialog* report(SalesModel& day, const std::vector<std::string>& guests, int gold, int reputation) {
    auto* dialog = GlobalCanvas::MainStack()->Push<ResultDialog>(Prefab::ResultDialog);
    dialog->SetGold(gold, false);
    dialog->SetCustomer(day.CustomerModel.TotalSuccessCount, false);
    dialog->SetReturn(0, false);
    int sold = 0;
    for (const auto& shelf : day.Shelves) sold += shelf.SoldCountInSales;
    dialog->SetSell(sold, false);
    dialog->SetReputation(reputation, 6, day.ShopLevelsMaster());
    dialog->View->_host->setVisible(false); // Mochi will speak from there
    dialog->SetShelves(day.Shelves);
    dialog->SetGuests(guests);
    dialog->BlockAction = true;
    dialog->StartDailyReport();
    return dialog;
}
template <class Dialog> static Task<> closeBy(Dialog* dialog, UIButton* button) {
    co_await TutorialHelper::ShowTapGuide(button);
    dialog->HideExternal();
}

Task<> ShowFirstResult(SalesModel& day, std::vector<std::string> guests) {
    // At the prices of PriceOf the first day's orders come to this 40: four rice at 6 and two
    // seaweed at 8.
    auto* result = report(day, guests, 40, 6);
    co_await first(result->OnCompleteResult());
    co_await PlayTutorialStoryAsync("tutorial_scene16");
    co_await closeBy(result, result->View->_ok);
    co_await delay(0.2);
    using Master = TutorialMasterData;
    auto* unlock = GlobalCanvas::MainStack()->Push<SalesUnlockDialog>(Prefab::SalesUnlockDialog);
    unlock->SetRecipe(Master::FoodRiceCake, RecipeTextType::Default, {Master::FoodRice, Master::FoodSeaweed, 0});
    unlock->BlockAction = true;
    co_await delay(2);
    co_await PlayTutorialStoryAsync("tutorial_scene17");
    {
        const QPointer<QQuickItem> dark = GlobalCanvas::AddOverlay("ui/templates/LoadingBlackout.qml");
        // Closes the blackout if the block is left while it is still up, also when the task is
        // destroyed during the story. The QPointer turns null once the item is deleted, so no dead
        // item is closed.
        struct Leave {
            QPointer<QQuickItem> cover;
            ~Leave() {
                if (cover) close(cover);
            }
        } leave{dark};
        co_await PlayTutorialStoryAsync("tutorial_scene18", [=] {
            if (dark) close(dark);
        });
    }
    co_await closeBy(unlock, unlock->View->_ok);
}

Task<> ShowSecondResult(SalesModel& day, std::vector<std::string> guests) {
    // Two rice cakes at 8, two cheese at 6, one seaweed at 8 and one rice at 6 make 42.
    auto* result = report(day, guests, 42, 12);
    co_await first(result->OnCompleteResult());
    co_await PlayTutorialStoryAsync("tutorial_evening2");
    co_await closeBy(result, result->View->_ok);
    co_await delay(0.2);
}
