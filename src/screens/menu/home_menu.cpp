/*
 * Runs the home menu: each button's click becomes a HomeMenuType, the clicks merge into one
 * stream, and OpenMenu turns each value into a dialog, a screen or a change of scene. The
 * controller opens things and passes on what the dialogs report, while the model talks to the
 * player data and the server. Two entries come back to the model: a new name from the profile, and
 * a request for a migration code.
 */
#include "home_menu.h"
#include "api/schema/account.h"
#include "migration.h"
#include "option.h"
#include "player/send.h"
#include "player/user_manager.h"
#include "profile.h"
#include "screens/title/pages.h"

void HomeMenuModel::ChangeNickName(const std::string& newName) {
    // An unchanged name is dropped here, so confirming the profile without an edit costs no
    // request.
    if (newName != player().Restaurant.UserName) player().RequestChangeNickName(newName);
}

// The server keeps one code until it is used; a new one is asked for only when there is none.
Task<> HomeMenuModel::RequestIssueMigrationCode() {
    // A failed request ends the task, and no code dialog opens.
    const auto known = co_await send<ApiName::MigrationGet>();
    if (!known) co_return;
    std::string code = known->migration_code.value_or("");
    // A missing code and an empty one are treated alike, because value_or turns the first into the
    // second.
    if (code.empty()) {
        const auto issued = co_await send<ApiName::MigrationUpdate>();
        if (!issued) co_return;
        code = issued->migration_code.value_or("");
    }
    // Reached with the code the server already had or with the one just issued, so both cases show
    // the same dialog.
    GlobalCanvas::MainStack()
        ->Push<MigrationCodeDialog>(Prefab::MigrationCodeDialog)
        ->SetCode(player().Account.Id, code);
}

// The one table that pairs buttons with menu entries. A new entry needs a line here and a case in
// OpenMenu.
std::vector<std::pair<UIButton*, HomeMenuType>> HomeMenuView::buttons() const {
    using enum HomeMenuType;
    return {{_profile, Profile},
            {_calendar, Calendar},
            {_items, Items},
            {_cookBook, CookBook},
            {_option, Option},
            {_help, Help},
            {_privacyPolicy, PrivacyPolicy},
            {_migration, Migration},
            {_goToTitle, Title},
            {_virtualCurrency, VirtualCurrency},
            {_story, Story}};
}
Stream<HomeMenuType> HomeMenuView::OnClickButton() const {
    std::vector<Stream<HomeMenuType>> clicks;
    // The type is copied into the lambda because the loop variable is gone by the time of a click.
    for (auto [button, type] : buttons())
        clicks.push_back(button->OnClickAsObservableSingle().select([type = type](const Unit&) { return type; }));
    return merge(std::move(clicks));
}

void HomeMenuViewController::SubscribeEvent() {
    View->OnClickButton().subscribe(mine, [this](HomeMenuType type) { OpenMenu(type); });
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}

PREFAB_KEYS(CalendarViewController, CookBookViewController, StoryRecallViewController)

void HomeMenuViewController::OpenMenu(HomeMenuType menuType) {
    auto* stack = GlobalCanvas::MainStack();
    // There is no default, so a value without a case does nothing. The casts to void discard the
    // pushed screen, which lets a case return from a void function.
    switch (menuType) {
    case HomeMenuType::Profile: return openProfile();
    case HomeMenuType::Calendar: return void(stack->Push(Prefab::CalendarViewController));
    case HomeMenuType::Items: return void(stack->Push(Prefab::ItemsDialog));
    case HomeMenuType::CookBook:
        return void(stack->Push(Prefab::CookBookViewController, {.currencyHeader = true, .fullScreen = true}));
    case HomeMenuType::Option: return void(stack->Push(Prefab::OptionDialog));
    case HomeMenuType::Help: return OpenHelp();
    case HomeMenuType::PrivacyPolicy: return OpenPrivacyPolicy();
    case HomeMenuType::Migration: return openMigration();
    // The save comes before the transition, so the player's state is written while the home is
    // still up.
    case HomeMenuType::Title: player().User.Save(); return SceneTransitionManager::Instance().TransitionToTitle();
    case HomeMenuType::VirtualCurrency:
        return stack->Push<VirtualCurrencyDialog>(Prefab::VirtualCurrencyDialog)
            ->SetVirtualCurrency(player().Currency.PaidDiamond(), player().Currency.FreeDiamond());
    case HomeMenuType::Story: return void(stack->Push(Prefab::StoryRecallViewController, {.fullScreen = true}));
    }
}

void HomeMenuViewController::openProfile() {
    auto& restaurant = player().Restaurant;
    auto* profile = GlobalCanvas::MainStack()->Push<ProfileDialog>(Prefab::ProfileDialog);
    profile->SetProfile(restaurant.UserName, player().Account.Id, restaurant.GetRestaurantLevel(),
                        restaurant.FarmLevel, player().FoodInventory.ShelfCapacity, restaurant.MostRevenue,
                        restaurant.MonthlyMostRevenue);
    // The dialog only reports the name. The model compares it with the current one and sends it.
    profile->OnChangeUserName().subscribe(mine, [this](const std::string& name) { Model->ChangeNickName(name); });
}

void HomeMenuViewController::openMigration() {
    // The handler is attached right after the push. Ok means that the player asked for a code, and
    // any other result leaves things as they are.
    GlobalCanvas::MainStack()->Push<MigrationDialog>(Prefab::MigrationDialog)->OnDialogClosed =
        [this](UIDialogResult result) {
            if (result == UIDialogResult::Ok) Model->IssueMigrationCode();
        };
}

PREFAB(HomeMenuViewController, "screens/menu/HomeMenu.qml", HomeMenuViewController)
#include "moc_home_menu.cpp"
