/*
 * Runs the scene of a sales day. load() prepares the stage, plays the stories and the opening
 * show, then starts the model and run(), which feeds each drawn frame to Frame() until the
 * restaurant is no longer open. When the model reports the end of the sale, ShowResult() shuts the
 * controls, has the day booked and leads over to the results. Info cards lie on top of this: a
 * food card pauses the day, a staff card lets it run.
 */
#include "sales.h"
#include "base/find.h"
#include "base/log.h"
#include "data/data_manager.h"
#include "data/tables/staffs.h"
#include "data/text_manager.h"
#include "engine/templates.h"
#include "open.h"
#include "player/staff/skill_unit.h"
#include "player/user_manager.h"
#include "ui/shell/dialogs.h"
#include "ui/sounds.h"

void SalesFoodInfo::SetFood(const FoodCellData& food, const SalesShelf& shelf) {
    _foodInfo->SetFood(food);
    const FoodAttributeType first{shelf.Attribute1Type}, second{shelf.Attribute2Type};
    // With both types 0 the shelf has no attribute to mark, and the card keeps what SetFood gave
    // it.
    if (shelf.Attribute1Type != 0 || shelf.Attribute2Type != 0)
        _foodInfo->SetActiveAttribute(first, second, shelf.CookTime, shelf.FoodPopularity);
}

void SalesStaffInfo::SetStaff(const TeamStaff& staff, const AvailableSkillList& activeSkills) {
    auto cell =
        StaffRoom::CreateStaffCellData(*staff.StaffsMaster); // as they are today, not as the staff room knows them
    cell->UpdateData(true, staff.Rarity, staff.Health, staff.MaxHealth, staff.HealthRate(), staff.Abilities);
    auto& equipment = staff.EquipmentCellData;
    if (equipment.EquipmentId > 0) cell->SetEquipment(equipment, SkillHelper::CreateSkillUnit(equipment.SkillId, 0));
    else cell->SetEmptyEquipment();
    _profileNode->SetStaffCellData(*cell);
    setSprite(_face, SpriteManager::Instance().GetStaffIcon(staff.StaffAsset()));
    setSprite(_profileNode->_equipmentIcon, SpriteManager::Instance().GetEquipmentIcon(equipment.Asset));
    // Has to follow SetStaffCellData: it writes over the plain values, and only for those of the
    // three abilities that an active skill boosts.
    for (int number : {1, 2, 3}) {
        const AbilityType type = cell->GetAbilityType(number);
        if (activeSkills.GetAbilityBoost(type) > 0)
            _profileNode->SetAbility(type, staff.GetAbility(type, activeSkills, false), true);
    }
}

void SalesView::ShowStaffInfo(const TeamStaff& staff, const AvailableSkillList& activeSkills) {
    // Both cards are put away first, so that they are not open together.
    HideInfo();
    _staffInfo->SetStaff(staff, activeSkills);
    _staffInfo->setVisible(true);
}

void SalesView::ShowFoodInfo(const FoodCellData& food, const SalesShelf& shelf) {
    HideInfo();
    _foodInfo->SetFood(food, shelf);
    _foodInfo->setVisible(true);
}

Task<> SalesShow::Play() {
    _animator->play("Show");
    return _animator->untilDefault(3);
}

void SalesShow::onClick() {
    // Further touches while "Leave" plays are ignored and do not start it over.
    if (_animator->current() == "Show") _animator->play("Leave");
}

Task<> SalesView::show(bool opening, std::string staffAsset) {
    auto* show = Templates::make<SalesShow>(opening ? _openingShow : _endingShow, _showNode);
    show->_staff->LoadStaff(staffAsset, "cheer", "smile");
    const auto guests = _gameController->GuestFigures();
    const size_t places = size_t(show->_guests.size());
    for (size_t i = 0; i < std::min(places, guests.size()); i++) {
        // Spreads the places evenly over the guests: ten guests on four places gives 0, 2, 5 and
        // 7. Two guests on four places gives 0 and 1, and the other places get no figure. Without
        // guests the loop does not run, so nothing is divided by zero.
        show->_guests[i]->LoadSkeleton(guests[i * guests.size() / std::min(places, guests.size())]);
        show->_guests[i]->PlayWelcome();
    }
    playSound("whoosh");
    playSound(opening ? "jingle_open" : "jingle_close");
    // Started beside the show, since awaiting it would hold the animation back for the two seconds
    // before the voice.
    mine.start(speak(opening, staffAsset));
    co_await show->Play();
    close(show);
}

Task<> SalesView::speak(bool opening, std::string staffAsset) {
    co_await delay(2);
    auto& audio = AudioManager::Instance();
    opening ? audio.PlaySalesBeginVoice(staffAsset) : audio.PlaySalesReportVoice(staffAsset);
}

// ---- the day

void SalesSceneController::OnAwake(TransitionParameter& parameter) {
    Model->Init(parameter.Sales, NaviController::QueueSize, DataManager::Master);
    // Stays true until load() has the stage ready.
    parameter.IsSceneLoading = true;
}

void SalesSceneController::SetInteractable(bool on) {
    View->_gameController->SetInteractable(on);
    View->SetBlocker(!on);
}

// What steers the day hangs on _controls and falls silent when the day ends. The end of the sale
// and the closing of cards hang on mine, because ShowResult itself ends _controls.
void SalesSceneController::SubscribeEvent() {
    auto* display = View->_gameController->_gameView;
    const auto control = [this](Stream<> clicks, std::function<void()> act) {
        clicks.subscribe(_controls, [this, act] {
            hideFoodInfo();
            act();
            // The player has now chosen a speed or a pause, so a card closed later must not change
            // it.
            _resumeOnCloseInfo = false;
        });
    };
    control(display->OnClickSpeedUp(), [this] { Model->PlaySpeedUp(); });
    control(display->OnClickPause(), [this] { Model->Pause(); });
    control(display->OnClickPlay(), [this] { Model->PlaySpeedNormal(); });
    control(display->OnUseBoosterSpeed(), [this] { mine.start(useBooster(ItemType::CookingSpeedBooster)); });
    control(display->OnUseBoosterRecovery(), [this] { mine.start(useBooster(ItemType::StaffRecovery)); });
    display->OnSelectFood().subscribe(_controls, [this](int foodId) { showFoodInfo(foodId); });
    View->_gameController->OnSelectStaff().subscribe(_controls, [this](int staffId) { showStaffInfo(staffId); });
    Model->OnFinishSale().subscribe(mine, [this] { mine.start(ShowResult()); });
    View->OnClickCloseFoodInfo().subscribe(mine, [this] {
        hideFoodInfo();
        resume();
    });
    View->OnClickCloseStaffInfo().subscribe(mine, [this] {
        View->HideStaffInfo();
        resume();
    });
    // Touches stay blocked until the opening show is over.
    SetInteractable(false);
}

void SalesSceneController::showFoodInfo(int foodId) {
    auto* shelf = Model->GetShelf(foodId);
    if (!shelf) return;
    View->_gameController->_gameView->SelectFoodMenu(foodId);
    View->ShowFoodInfo(Model->GetFoodCellData(*shelf), *shelf);
    // Must be read before Pause() changes the state. The |= keeps an earlier true: choosing a
    // second dish while the first card holds the day paused would otherwise forget to resume. If
    // the player had paused before, it stays false and closing the card leaves the day paused.
    _resumeOnCloseInfo |= Model->GameState != SalesGameState::Pause;
    Model->Pause();
}

// Does not pause by itself. If a food card had paused the day, the flag is left alone and closing
// the staff card resumes it.
void SalesSceneController::showStaffInfo(int staffId) {
    auto* staff = Model->GetStaff(staffId);
    if (!staff) return;
    hideFoodInfo();
    View->ShowStaffInfo(*staff, Model->GetStaffAvailableSkillList(staffId));
    _shownStaff = staffId;
}

void SalesSceneController::updateStaffInfo() { // the day goes on beside the card
    // Refreshes on every tenth tick, and only while the card is visible, since _shownStaff means
    // nothing before the first card.
    if (Model->ElapsedTick % 10 != 0 || !View->_staffInfo->isVisible()) return;
    View->_staffInfo->SetStaff(*Model->GetStaff(_shownStaff), Model->GetStaffAvailableSkillList(_shownStaff));
}

void SalesSceneController::hideFoodInfo() {
    View->_gameController->_gameView->DeSelectFoodMenu();
    View->HideFoodInfo();
}

void SalesSceneController::resume() {
    // The flag is cleared as it is read, so one pause is answered by one resume.
    if (std::exchange(_resumeOnCloseInfo, false)) Model->Resume();
}

Task<> SalesSceneController::useBooster(ItemType type) {
    // The model gets the question as a function and decides when to ask it. Any answer but Ok
    // counts as no.
    return Model->UseBooster(type, [type]() -> Task<bool> {
        const char* key =
            type == ItemType::StaffRecovery ? "ui_restaurant_item_recovery" : "ui_restaurant_item_speed";
        auto* question = CreateConfirmWithItem();
        question->SetMessage(TextManager::Get(key), BoosterIcon(type), 1);
        Completion<UIDialogResult> answer;
        question->OnDialogClosed = [&](UIDialogResult result) { answer.set(result); };
        co_return co_await answer.wait() == UIDialogResult::Ok;
    });
}

Task<> SalesSceneController::load() {
    co_await View->_gameController->Load(*Model);
    TransitionParameter::Instance().IsSceneLoading = false;
    co_await delay(0.5);
    for (auto& story : Model->BeforeScenarios) {
        // The try stands inside the loop, so one story that fails does not take the following ones
        // with it.
        try {
            co_await outside.playStory(story, false);
        } catch (const std::exception& failure) { // no reason to keep the restaurant closed
            logWarning("The story ", story, " cannot be played: ", failure.what());
        }
        co_await delay(0.5);
    }
    co_await View->ShowOpening(Model->RandomGetStaffAsset());
    SetInteractable(true);
    Model->StartGame();
    // Started on its own, so that load() can finish while the day goes on.
    mine.start(run());
}

Task<> SalesSceneController::run() {
    for (double last = tasks::seconds; Model->RestaurantState == SalesState::Open;) {
        co_await nextFrame();
        const double passed = tasks::seconds - std::exchange(last, tasks::seconds);
        // Every round gets the whole passed time, so Haste 3 with frames of 0.016 seconds moves
        // the day by 0.048.
        for (int i = 0; i < Haste; i++) Frame(passed);
    }
}

void SalesSceneController::Frame(double seconds) {
    // Asked again here because the day can close in the middle of the rounds that run() makes for
    // one drawn frame.
    if (Model->RestaurantState != SalesState::Open) return;
    auto* stage = View->_gameController;
    if (Model->GameState == SalesGameState::Pause) return stage->UpdatePaused();
    // Double speed means two full ticks of the same length, not one long tick; the stage is
    // updated after each.
    const int ticks = Model->GameState == SalesGameState::DoubleSpeed ? 2 : 1;
    for (int i = 0; i < ticks; i++) {
        stage->UpdateGameStage(Model->ProcessGame(float(seconds)), seconds);
        updateStaffInfo();
    }
}

// The order matters: the controls end first so that no button reaches the model any more, the
// stage is cleaned up, and the day is booked before the ending show and the results.
Task<> SalesSceneController::ShowResult() {
    _controls.end();
    View->HideInfo();
    auto* stage = View->_gameController;
    stage->CleanUp();
    SetInteractable(false);
    co_await Model->RequestFinishGame(); // failed: the player was told, and the title comes
    co_await View->ShowEnding(Model->RandomGetStaffAsset());
    co_await ShowResultDialog(*Model, stage->_naviController->Served,
                              [stage](bool shown) { stage->_gameView->ShowMenuBoard(shown); });
}

PREFAB(Sales, "screens/sales/Sales.qml", SalesSceneController)
#include "moc_sales.cpp"
