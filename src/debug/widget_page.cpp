/*
 * Fills a gallery of interface widgets with sample content, one page at a time. show() closes the
 * old page, builds the next from its template and lets fill() walk the item tree, where sample()
 * dresses each item by its type and by how many of its kind came before. Buttons get their action
 * from their object name, mostly through the table in openers(), which opens dialogs and overlays.
 * Moving widgets repeat their motion in endless tasks started on their own `mine`. created() has
 * to run before started(), since show() needs the view.
 */
#include "widget_page.h"
#include "api/app_environment.h"
#include "data/text_manager.h"
#include "engine/sprite_manager.h"
#include "engine/templates.h"
#include "player/user_manager.h"
#include "ui/controls/food_info.h"
#include "ui/controls/home_plates.h"
#include "ui/controls/labels.h"
#include "ui/motion/lights.h"
#include "ui/motion/motion.h"
#include "ui/pages/help.h"
#include "ui/pages/news_popup.h"
#include "ui/pages/web_view.h"
#include "ui/qml_game.h"
#include "ui/shell/app_notification.h"
#include "ui/shell/overlays.h"
#include "ui/staff/gear.h"
#include "ui/staff/staff_cell.h"
#include "ui/text.h"
#include "ui/ui_colors.h"

namespace {
Sprite picture(const char* name) { return {QmlGame::Instance().picture(name).toString(), {256, 256}, {128, 128}}; }
// Wraps around after five pictures, so goods(7) is the shortcake again, like goods(2). The index
// must not be negative, as the remainder would be negative too.
Sprite goods(int i) {
    static const char* const names[] = {"icon/rice-cake", "icon/strawberry", "icon/shortcake", "icon/hot-beverage",
                                        "icon/seaweed"};
    return picture(names[i % 5]);
}
// Season and weekday run round in their own cycles while the day goes on counting: day(11) has
// season 6, weekday 5 and day 12. The added 1 keeps the enum values off zero.
GameDay day(int i) {
    return {
        .CalenderId = 1, .SeasonType = SeasonType(1 + i % 6), .WeekDayType = WeekDayType(1 + i % 7), .Day = 1 + i};
}

std::string text(const char* key) { return TextManager::Get(key); }

// Makes a staff member out of an index alone, so the same index gives the same one each time.
// Names repeat after four and jobs after three: index 4 has id 5, the first name again and job 2.
StaffCell somebody(int i) {
    auto staff = std::make_shared<StaffCellData>();
    const char* names[] = {"widgets_mocha", "widgets_yuzu", "widgets_anzu", "widgets_chai"};
    staff->StaffId = i + 1;
    staff->StaffJobType = StaffJobType(1 + i % 3);
    staff->StaffCountryType = 1 + i;
    staff->StaffName = text(names[i % 4]);
    // The third argument falls with the index, 90, 65, 40, 15 for the first four, against the same
    // 90 beside it.
    staff->UpdateData(true, 2 + i, 90 - 25 * i, 90, 1, {18, 27, 9, 12, 22, 14, 8, 16, 25});
    staff->SetEmptyEquipment();
    // Only the second one cannot be selected, so that a page with several cells shows both states.
    staff->EnableSelect = i != 1;
    return staff;
}
// Uses the same cycle of four as somebody(), so face and name belong together for equal indices.
// Call it after the card has received its data, so that this picture is the one set last.
void portrait(StaffInfoNode* card, int i) {
    const char* faces[] = {"cast/mocha", "cast/yuzu", "cast/anzu", "cast/chai"};
    setSprite(card->_staffImage, picture(faces[i % 4]));
}

// Plays an overlay in, holds it for a moment, plays it out and closes it. `prepare` runs before
// the first animation, so the card already has its content when it appears. The type T must fit
// the root of the named template, or nothing is played.
template <class T> void cover(const char* name, std::function<void(T*)> prepare = {}) {
    auto* effect = qobject_cast<T*>(GlobalCanvas::AddOverlay(QString("ui/templates/%1.qml").arg(name)));
    if (!effect) return;
    if (prepare) prepare(effect);
    // The overlay is passed as a parameter and not captured: the lambda is gone at the end of this
    // statement, while parameters live on in the coroutine. The task belongs to the canvas, so
    // turning the page does not cut it short.
    GlobalCanvas::Instance()->mine.start([](T* e) -> Task<> {
        co_await e->PlayInEffectAsync(0.4);
        co_await delay(1);
        co_await e->PlayOutEffectAsync(0.4);
        close(e);
    }(effect));
}

Task<> connecting() {
    // Lives in the coroutine's frame, so it outlasts the wait and is destroyed when the task ends.
    ConnectingScope sign;
    co_await delay(2);
}

// The keys are object names of buttons in the page templates, so renaming one side alone leaves a
// button without its action. The table is built once, but the texts are looked up inside the
// lambdas, at each click, and so follow a change of language.
const std::map<std::string, std::function<void()>>& openers() {
    static const std::map<std::string, std::function<void()>> all = {
        {"MessageDialog", [] { CreateMessage()->SetMessage(text("ui_home_no_foods")); }},
        {"MessageWithTitleDialog",
         [] { CreateMessageWithTitle()->SetMessage(text("ui_news"), text("ui_event_challenge_finished")); }},
        {"MessageWithTitleDialogNoButton",
         [] {
             CreateMessageWithTitleNoButton()->SetMessage(text("def_maintenance_title"),
                                                          text("ui_notification_comeback"));
         }},
        {"ConfirmDialog", [] { CreateConfirm()->SetMessage(text("ui_quit_confirm")); }},
        {"ConfirmDialogLarge",
         [] {
             CreateConfirmLarge()->SetMessage(text("ui_restaurant_resume"), text("ui_restaurant_resume_ok"),
                                              text("ui_restaurant_resume_cancel"));
         }},
        {"ConfirmWithTitleDialog",
         [] { CreateConfirmWithTitleDialog()->SetMessage(text("ui_browser_confirm"), text("def_support")); }},
        {"ConfirmWithTitleDialogLarge",
         [] {
             CreateConfirmWithTitleDialogLarge()->SetMessage(
                 text("ui_account_delete_body"), text("ui_account_delete"), text("ui_account_delete_agree"));
         }},
        {"ConfirmDialogWithItem",
         [] { CreateConfirmWithItem()->SetMessage(text("ui_restaurant_item_speed"), goods(3), 3); }},
        {"AsyncMessageDialog",
         [] { GlobalCanvas::Instance()->mine.start(DialogUtil::ShowExploreCancelledDialogAsync()); }},
        {"AsyncConfirmDialog",
         [] {
             auto* dialog = GlobalCanvas::MainStack()->Push<AsyncConfirmDialog>(Prefab::AsyncConfirmDialog);
             dialog->SetMessage(text("ui_review_body"), text("ui_review_ok"), text("ui_review_no"));
             // Here too the dialog goes in as a parameter, because the closure does not live as
             // long as the wait. What the player answers is not used.
             GlobalCanvas::Instance()->mine.start(
                 [](AsyncConfirmDialog* d) -> Task<> { co_await d->WaitAsync(); }(dialog));
         }},
        {"UIWebView", [] { OpenWebView(AppEnvironment::LocalizedHelp(Language::Current), "def_help"); }},
        {"NewsPopup",
         [] {
             auto* popup = GlobalCanvas::MainStack()->Push<NewsPopup>(Prefab::NewsPopup);
             popup->SetImage(picture("bg/street_evening"));
             GlobalCanvas::Instance()->mine.start([](NewsPopup* d) -> Task<> { co_await d->WaitAsync(); }(popup));
         }},
        {"CurrencyShortage", [] { DialogUtil::CheckHasCurrency(CurrencyType::Pearl, 1'000'000'000); }},
        {"Loading", [] { cover<TransitionEffect>("Loading"); }},
        {"LoadingBlackout", [] { cover<TransitionEffect>("LoadingBlackout"); }},
        {"LoadingWhiteout", [] { cover<TransitionEffect>("LoadingWhiteout"); }},
        {"TransitionCircle", [] { cover<TransitionEffect>("TransitionCircle"); }},
        {"TransitionCurtain", [] { cover<TransitionEffect>("TransitionCurtain"); }},
        {"LoadingChangeDay",
         [] {
             cover<LoadingChangeDay>("LoadingChangeDay", [](LoadingChangeDay* card) {
                 card->SetCurrent(day(5), WeatherType::Rainy, FoodCategory::Japanese);
                 card->SetNext(day(6), WeatherType::Sunny, FoodCategory::Western);
             });
         }},
        {"Connecting", [] { GlobalCanvas::Instance()->mine.start(connecting()); }},
        {"AppNotification",
         [] {
             // The message is queued first, then observing is allowed, and only then does the
             // queue start, so there is already something to show.
             AppNotification::Instance()->AddNotification(AppNotificationType::Challenge, text("ui_title_ribbon"));
             AppNotification::Instance()->EnableObserve = true;
             AppNotification::Instance()->StartObserveQueue();
         }},
    };
    return all;
}

// Size and place are set before the light becomes visible, so it does not flash up around the
// previous target. The lit field is 40 wider and 40 higher than the target.
Task<> spotlight(UIHighlight* light, QQuickItem* target) {
    light->SetSize(target, target->size() + QSizeF(40, 40));
    light->setVisible(true);
    co_await light->FadeIn(0.3);
    co_await delay(2);
    light->setVisible(false);
}

// Acts at once and then after each wait. The loop has no end of its own, so start it on the `mine`
// of the widget it moves and not on something that outlives that widget. The function is taken by
// value because the coroutine needs it after the caller has returned.
Task<> again(std::function<void()> what) { // moving parts start anew now and then
    for (;;) {
        what();
        co_await delay(2);
    }
}
} // namespace

void WidgetPage::created() {
    _view = static_cast<WidgetPageView*>(Root);
    _view->_dots->setProperty("count", pages());
    // Adding the number of pages keeps the argument from going below zero: with 5 pages, going
    // back from page 0 asks for 4, which is the last one.
    _view->_previous->OnClickAsObservableSingle().subscribe(mine, [this] { show(_page - 1 + pages()); });
    _view->_next->OnClickAsObservableSingle().subscribe(mine, [this] { show(_page + 1); });
}

void WidgetPage::started() {
    TransitionParameter::Instance().IsSceneLoading = false; // there is nothing to wait for
    show(0);
}

// Brings a number past the end back to the start, so 5 of 5 pages becomes 0. The number must not
// be negative, and the view needs at least one page, since the remainder divides by their count.
void WidgetPage::show(int page) {
    _page = page % pages();
    _view->_dots->setProperty("current", _page);
    close(_shown);
    // Without this the first widget of the new page would go on counting where the old page
    // stopped, and would get a later sample.
    _seen.clear();
    // When no item comes back, the holder stays empty and there is nothing to fill.
    _shown = Templates::make(_view->_pages[_page], _view->_holder);
    if (_shown) fill(_shown);
}

void WidgetPage::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    // The cast is unchecked, so the lists in the page templates must use TextCell. Rows are
    // numbered from 1 for the reader, from 0 for the list.
    static_cast<TextCell*>(cell)->SetText(std::to_string(dataIndex + 1));
}

// Children come before their parent. So a composite widget has the last word on the parts it is
// made of, and items that sampling adds beneath a widget are not sampled themselves.
void WidgetPage::fill(QQuickItem* item) {
    for (auto* child : item->childItems()) fill(child);
    // Counts by the item's own class name, so a subclass has a count apart from its base. The
    // number passed is the one before the increment: the first of a kind gets 0. Widgets inside
    // other widgets count as well.
    sample(item, _seen[item->metaObject()->className()]++);
}

// Calls `what` when the item is a T.
template <class T, class F> static void with(QQuickItem* item, F what) {
    // The cast accepts subclasses too, so one item can pass through several of the blocks in
    // sample(), and the later block then overrides the earlier.
    if (auto* typed = qobject_cast<T*>(item)) what(*typed);
}

// Each widget gets something to show, and another thing the next time its kind comes up.
void WidgetPage::sample(QQuickItem* item, int i) {
    auto& sprites = SpriteManager::Instance();
    // Templates name a slider or digit "off" to show it in its disabled state.
    const bool off = item->objectName() == "off";

    with<UIButton>(item, [&](auto& button) {
        const auto name = button.objectName().toStdString();
        auto opener = openers().find(name);
        std::function<void()> action;
        // The table goes first, so a name listed there wins over the special names below.
        if (opener != openers().end()) action = opener->second;
        else if (name == "alert") action = [&button] { button.AlertAnimation(); };
        else if (name == "spot") action = [this, &button] { _light->mine.start(spotlight(_light, &button)); };
        else if (name == "Tips")
            action = [this, &button] { _tips->ShowTips("tips_2", button.mapToItem(_tips, {220, -90})); };
        // Buttons with other names, such as the page's own inner buttons, get no subscription from
        // here. The empty function must not be subscribed, as calling it would throw.
        if (action) button.OnClickAsObservableSingle().subscribe(button.mine, action);
    });
    with<UIHelpButton>(item, [&](auto& help) { // it is silent before the first login
        if (!UserManager::Instance().IsTutorialFinished)
            help.OnClickAsObservableSingle().subscribe(help.mine, [&help] { help.ShowHelp(); });
    });
    with<UICheckBox>(item, [&](auto& box) { box.SetValue(i % 2 == 0); });
    with<UISlider>(item, [&](auto& slider) {
        // The range is set before the value, so that the value is meant on the scale from 0 to 10.
        // The first three sliders stand at 4, 7 and 10, the last of them at the upper end.
        slider.SetRange(0, 10);
        slider.SetValue(4 + 3 * i);
        slider.SetInteractable(!off);
    });
    with<UIDigit>(item, [&](auto& digit) {
        // Gives 7, 0, 3, 6, 9 for the first five; the remainder keeps it to a single digit.
        digit.SetNumber((7 + 3 * i) % 10);
        digit.SetInteractable(!off);
    });
    with<UIButtonGroup>(item, [&](auto& tabs) { tabs.SetActiveButton("Cook"); });
    with<RewarededMovieButton>(item,
                               [&](auto& film) { film.SetViewData({.Available = true, .AllowBypass = i == 1}); });

    // The first three bars stand at 0.9, 0.55 and 0.2.
    with<UIProgressBar>(item, [&](auto& bar) { bar.SetProgress(0.9 - 0.35 * i); });
    with<UIProgressBarWithNumber>(item, [&](auto& bar) { bar.SetProgress(10 - 4 * i, 10); });
    with<UIDetailProgressBar>(item, [&](auto& bar) {
        bar.SetName(text("ui_shelf_popularity"));
        if (item->objectName() == "unknown") bar.HideNameAndProgress();
    });
    with<UIAnimationText>(item, [&](auto& number) {
        // Turns between 0 and 12,800, choosing by the present value, so the number is seen running
        // both up and down.
        number.mine.start(again([&number] { number.SetValue(number.value() ? 0 : 12'800, true); }));
    });
    with<UIBadge>(item, [&](auto& badge) { badge.UpdateState(true); });

    with<UIItemIcon>(item, [&](auto& icon) { icon.SetRewardItem(goods(i), 12 * (i + 1)); });
    with<UIItemList>(item, [&](auto& list) {
        for (int n = 0; n < 8; n++)
            list.AddItem({.ItemTypeInt = 1 + n % 3, .ItemCount = 5 * (n + 1)}); // coins, pearls, stamina
    });
    with<UIRarity>(item, [&](auto& stars) {
        // The remainder binds before the addition, so seven widgets in a row show 1, 3, 5, 7, 2,
        // 4, 6: each rarity from 1 to 7 once. The sixth has four stars, of which one is then
        // hidden.
        stars.SetRarity(1 + 2 * i % 7);
        if (i == 5) stars.HideStar(2);
    });
    with<UIEquipmentIcon>(item, [&](auto& icon) {
        icon.SetEquipment("", 2 * i + 1);
        setSprite(icon._mainIcon, picture("icon/ribbon"));
    });
    with<UITypeIcon>(item, [&](auto& icon) {
        // One kind of widget runs through three uses: indices 0 to 2 show food categories, 3 to 11
        // the nine values here, and later ones a cook book number. Index 7 takes types[4], which
        // is 22. Whoever changes the length of this table must change the limit of 12 with it.
        static constexpr int types[] = {11, 12, 13, 21, 22, 23, 31, 32, 33};
        if (i < 3) icon.SetFoodCategory(FoodCategory(i + 1));
        else if (i < 12) icon.SetEnhanceType(EnhanceType(types[i - 3]));
        else icon.SetCookBookNumber({.eventId = 1});
    });
    // Goes through the three condition types before moving to the next value: index 4 gives type 2
    // with value 2.
    with<UIFoodAttribute>(item, [&](auto& when) { when.SetData(FoodAttributeConditionsType(1 + i % 3), 1 + i / 3); });
    with<UIWeather>(item,
                    [&](auto& weather) { weather.Set({WeatherType(1 + i % 2), FoodCategory::Japanese, day(i)}); });
    with<UITextHighlight>(item, [&](auto& words) { words.Highlight(i == 0, UIConstant::FontOrange); });
    with<UIFaceIcon>(item, [&](auto& icon) {
        icon.SetData(picture("cast/momo-face"), sprites.GetStaffFrameImage(1 + i % 6));
        // The data is set first and then covered by the empty state, for items the template names
        // "empty".
        if (item->objectName() == "empty") icon.SetEmpty(true, sprites.GetStaffFrameEmptyImage());
    });

    with<StaffCommonDeck>(item, [&](auto& deck) {
        // One slot for each state: two open, one that can be unlocked for a price, and one that is
        // neither. Only the first gets somebody, so the second shows an open but unfilled place.
        const DataSlot places[] = {{.IsAvailable = true},
                                   {.IsAvailable = true},
                                   {.CanUnlock = true, .RequiredItem = {.ItemTypeInt = 1, .ItemCount = 12000}},
                                   {}};
        deck.SetSlotConditions(places);
        deck.SetStaff({somebody(0)});
        portrait(deck.GetSlot(0)->_staffInfoNode, 0);
    });
    with<StaffListCell>(item, [&](auto& cell) {
        cell.SetData(*somebody(i), i == 0);
        portrait(cell._staffInfoNode, i);
    });
    with<StaffEnhancedStatus>(item, [&](auto& line) { line.SetStatus(AbilityType::Western, 27, 31); });
    with<EffectText>(item, [&](auto& effect) {
        effect.SetData({.EnhanceType = EnhanceType::Japanese, .EnhanceTypeString = text("ui_japanese")});
    });
    with<EquipmentCount>(item, [&](auto& count) { count.SetEquipmentCount(42, 100); });

    with<FoodInfo>(item, [&](auto& info) {
        FoodCellData food;
        food.FoodName = text("widgets_mocha");
        food.FoodDescription = text("ui_home_no_foods");
        food.Category = FoodCategory::Western;
        food.Type = FoodType::Dessert;
        food.Price = 130, food.Cost = 18, food.Popularity = 120, food.CookTime = 36;
        food.Second = {.Id = 1,
                       .Name = text("ui_shelf_popularity"),
                       .Modifier = 30,
                       .ModifierType = FoodAttributeType::FoodPopularity,
                       .ConditionsType = FoodAttributeConditionsType::Weather,
                       .ShownCondition = 2};
        info.SetFood(food);
        // The changed popularity is worked out from the food just filled in, so set its numbers
        // above this call. The icon comes last, after the card has its data.
        info.SetActiveAttribute({}, food.Second.ModifierType, 36, food.ModifiedPopularity());
        setSprite(info._foodIcon, goods(2));
    });
    with<FoodOperationNode>(item, [&](auto& count) { count.SetData(24, 0, 110, 5); });
    with<CraftTreeButton>(item, [&](auto& button) {
        // The first button is the plain case, and the next three each change one argument: the
        // second the flag after the text, the third the flag beside the number, the fourth the
        // text itself. Only the first three get a picture.
        button.SetFood({FoodCategory::Japanese, 12 + i, i == 2}, i == 3 ? "" : "1", i != 1, 40, true);
        if (i < 3) setSprite(button._food, goods(i));
    });

    with<StatusHeader>(item,
                       [&](auto& header) { header.SetStatus(WeatherType::Sunny, FoodCategory::Western, day(11)); });
    with<CurrencyHeader>(item, [&](auto& header) {
        header.UpdateCoin(128'450);
        header.UpdatePearl(1'280);
        // The stamina is below its maximum and the time of full recovery lies ahead of now, so the
        // header has a recovery still to show. It is reckoned when the page is filled.
        header.UpdateStamina({.Current = 14, .Max = 20, .FullRecoverAt = int(outside.now()) + 272});
    });
    with<DayCard>(item, [&](auto& card) { card.Set(day(5), WeatherType::Rainy, FoodCategory::Japanese); });
    with<HomeMenuPlate>(item, [&](auto& plate) {
        plate.SetMenu("", "", 10 * (i + 1));
        setSprite(plate._foodIcon, goods(i));
        // The eighth plate alone is empty, and this is set after menu and icon so that it holds
        // for the finished plate.
        plate.SetIsEmpty(i == 7);
    });
    with<HomeTeamPlate>(item, [&](auto& plate) {
        // Every fourth plate is empty. The return below leaves only this lambda; the remaining
        // blocks of sample() still look at the item.
        plate.SetIsEmpty(i % 4 == 3);
        if (i % 4 == 3) return;
        // The last value sinks by 0.13 a plate: the third one has 0.74.
        plate.SetStaff("", 1 + i % 6, 1 - i * 0.13);
        setSprite(plate._staffIcon->_faceIcon, picture(i % 2 ? "cast/rusk-face" : "cast/goma-face"));
    });

    with<ScrollerCellContainer>(item, [&](auto& list) {
        // The delegate has to be in place before the reload, because it supplies the number of
        // rows and the content of the cells.
        list.Delegate = this;
        list.ReloadScroller(false);
    });
    with<ScrollerGridCellContainer>(item, [&](auto& list) {
        list.Delegate = this;
        list.ReloadScroller(false);
    });
    with<UIScroller>(item, [&](auto& pile) {
        // The template must give the scroller a property `thing` that holds a component; it serves
        // as the pattern for all nine objects.
        for (int n = 0; n < 9; n++) pile.AddObject(item->property("thing").value<QQmlComponent*>());
    });

    with<UIMove>(item, [&](auto& part) { part.mine.start(again([&part] { part.MoveAsync(1); })); });
    with<UIFadeImage>(item, [&](auto& part) { part.mine.start(again([&part] { part.SetSprite(goods(2)); })); });
    with<UIRectMaskCurtain>(item, [&](auto& part) { part.mine.start(again([&part] { part.ShowAsync(1); })); });
    with<ParticlePlayer>(item, [&](auto& part) { part.mine.start(again([&part] { part.Play(); })); });
    with<BackgroundMask>(item, [&](auto& mask) {
        // Ends the old touch before beginning one at the mirrored place, 60 lower. On a mask of
        // 400 by 600, a light at (100, 200) leads to a touch at (300, 460), and from there back to
        // (100, 200), so it swings between two points.
        mask.mine.start(again([&mask] {
            mask.EndTouch();
            mask.BeginTouch(
                {mask.width() - mask.light().center().x(), mask.height() - mask.light().center().y() + 60});
        }));
    });
    // Kept for the "spot" buttons, which read the pointer only when clicked; it does not matter
    // which of the two comes first in the tree. A page with such a button needs a highlight of its
    // own, and likewise a tips layer for "Tips".
    with<UIHighlight>(item, [&](auto& light) { _light = &light; });
    with<TipsLayer>(item, [&](auto& tips) { _tips = &tips; });
}

PREFAB(WidgetPage, "debug/WidgetPage.qml", WidgetPage)
#include "moc_widget_page.cpp"
