/*
 * Runs the screen on which both teams are put together. A click on a place goes through SelectSlot
 * to the staff list or to the unlock question; the answer comes back through SetStaff or
 * RequestUnlockSlot, which change the model and push the slots or the team, and the controller's
 * subscribers draw them. Totals are counted anew at each push of the team. Leaving goes through
 * Hide, which first sends a changed team.
 */
#include "staff_deck.h"
#include "player/data_helper.h"
#include "player/staff/abilities.h"
#include "player/staff/team_requests.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "screens/bonds/open.h"
#include "staff_select.h"
#include "ui/shell/dialogs.h"
#include "ui/text.h"

// The spans own no slots and are fetched again after an unlock. Both teams are filled up to
// SlotCount with 0, which LongTouchSlot treats as nobody; SelectSlot and LongTouchSlot index the
// team by place and rely on that length.
void StaffDeckModel::readSlots() {
    _deckSlotsCook = player().UnlockedSlot.CookDeckSlot();
    _deckSlotsSeller = player().UnlockedSlot.SellerDeckSlot();
    // Places opened since the team was last sent have none yet.
    for (auto* places : {&_staffDeck.CookStaffs, &_staffDeck.SellerStaffs})
        if (places->size() < UnlockedSlot::SlotCount) places->resize(UnlockedSlot::SlotCount);
}

// The clone must come first: readSlots widens its teams, and SetStaffType already reads both.
void StaffDeckModel::Init() {
    _staffDeck = player().StaffRoom.GetDeck().Clone();
    readSlots();
    SetStaffType(StaffJobType::Cook);
}

void StaffDeckModel::SetStaffType(StaffJobType type) {
    _staffJobType = type;
    _onChangeTab.push(type);
    _onUpdateSlot.push(GetDeckSlot());
    _onUpdateDeck.push(GetStaffDeckData());
}

// Whoever stands in a closed place counts nowhere.
static std::vector<StaffCell> standing(const std::vector<int>& ids, std::span<const DataSlot> places) {
    // The number of open places is used as a prefix, so open places must come before closed ones:
    // with two open of five, positions 0 and 1 are read and the rest ignored.
    const auto open = size_t(std::ranges::count_if(places, &DataSlot::IsAvailable));
    std::vector<StaffCell> staffs;
    for (size_t i = 0; i < std::min(open, ids.size()); i++)
        staffs.push_back(player().StaffRoom.GetStaffCellData(ids[i]));
    return staffs;
}

StaffDeckData StaffDeckModel::GetStaffDeckData() const {
    auto sellers = standing(_staffDeck.SellerStaffs, _deckSlotsSeller);
    auto cooks = standing(_staffDeck.CookStaffs, _deckSlotsCook);
    const auto boost = [&](int place) { // both teams help each other
        int sum = 0;
        for (auto* team : {&sellers, &cooks})
            for (auto& staff : *team) sum += staff->GetPartyAbilityBoost(abilityOf(_staffJobType, place));
        return sum;
    };
    // The boosts must be summed before the move below, which takes the staff out of one of the two
    // teams they read.
    StaffDeckData deck{.BoostAbilityA = boost(0), .BoostAbilityB = boost(1), .BoostAbilityC = boost(2)};
    deck.Staffs = std::move(isCook() ? cooks : sellers);
    return deck;
}

void StaffDeckModel::SelectSlot(int slotIndex) {
    const DataSlot slot = GetDeckSlot()[size_t(slotIndex)];
    if (slot.IsAvailable) {
        auto* select = GlobalCanvas::MainStack()->Push<StaffSelectViewController>(Prefab::StaffSelectViewController);
        select->InitSaveType(SortSaveType::StaffSelectDeck);
        select->SetMode(_staffJobType, StaffListConditionsFactory::CreateForStaffDeck(_staffJobType, GetDeck()));
        select->CompareWith(GetDeck()[size_t(slotIndex)]);
        select->OnSelectStaff().subscribe(mine, [this, slotIndex](int id) { SetStaff(slotIndex, id); });
        return;
    }
    // Id and job are captured now, so the request goes to the team that was asked about.
    DialogUtil::AskToUnlock(
        slot, isCook() ? "ui_unlock_message_cook" : "ui_unlock_message_seller",
        [this, id = slot.ConditionsId, job = _staffJobType] { mine.start(RequestUnlockSlot(id, job)); },
        !DataHelper::IsAnybodyLeft(_staffJobType, GetDeckSlot()));
}

void StaffDeckModel::LongTouchSlot(int slotIndex) {
    const int id = GetDeck()[size_t(slotIndex)];
    if (GetDeckSlot()[size_t(slotIndex)].IsAvailable && id > 0)
        openStaffProfile(player().StaffRoom.GetStaffCellData(id));
}

// SelectStaff edits the team in place. The team counts as changed whatever it returns, but only a
// true result sets off the voice, through OnSetStaff.
void StaffDeckModel::SetStaff(int slotIndex, int staffId) {
    const bool entered = DataHelper::SelectStaff(GetDeck(), slotIndex, staffId);
    _staffDeck.IsDirty = true;
    if (entered) _onSetStaff.push(player().StaffRoom.GetStaffCellData(staffId));
    _onUpdateDeck.push(GetStaffDeckData());
}

// A refused request leaves the model as it was. After success the pushes show the team now on
// screen, which need not be that of jobType.
Task<> StaffDeckModel::RequestUnlockSlot(int conditionsId, StaffJobType jobType) {
    if (!co_await RequestDeckUnlock(jobType, conditionsId)) co_return;
    readSlots();
    _onUpdateSlot.push(GetDeckSlot());
    _onUpdateDeck.push(GetStaffDeckData());
}

Task<bool> StaffDeckModel::RequestDeckChange() {
    // Nothing changed means nothing to send, and true lets Hide close the screen.
    if (!_staffDeck.IsDirty) co_return true;
    co_return co_await RequestDeckBuild(_staffDeck);
}

WeatherViewData StaffDeckModel::GetWeatherData() const { return player().GetWeatherViewData(); }

void StaffDeckView::SetAbilities(int abilityA, int abilityB, int abilityC) {
    setText(_abilityA->_value, std::to_string(abilityA));
    setText(_abilityB->_value, std::to_string(abilityB));
    setText(_abilityC->_value, std::to_string(abilityC));
}

// Place i in cuisines matches place i of abilityOf and totals(). With Cook and a Western trend
// only _abilityB shows its _wanted mark; for sellers none does.
void StaffDeckView::SetTags(StaffJobType job, FoodCategory trend) {
    static constexpr FoodCategory cuisines[] = {FoodCategory::Japanese, FoodCategory::Western,
                                                FoodCategory::Oriental};
    for (int i = 0; i < 3; i++) {
        const auto ability = abilityOf(job, i);
        auto* total = totals()[size_t(i)];
        total->_badge->SetEnhanceType(enhancing(ability));
        setText(total->_tag, Word::AbilityName(ability));
        total->_wanted->setVisible(job == StaffJobType::Cook && trend == cuisines[i]);
    }
}

void StaffDeckView::SetCurrency(int coin, int pearl) {
    _noStaminaCurrencyHeader->UpdateCoin(coin);
    _noStaminaCurrencyHeader->UpdatePearl(pearl);
}

void StaffDeckViewController::SubscribeEvent() {
    auto* deck = View->_staffCommonDeck;
    deck->SetEnableLongTouch(true);
    deck->OnClickSlot().subscribe(mine, [this](int slot) { Model->SelectSlot(slot); });
    deck->OnLongTouchSlot().subscribe(mine, [this](int slot) { Model->LongTouchSlot(slot); });
    // The button takes the same way out as the back key, so a changed team is sent in both cases.
    View->_uiBack->OnClickBack().subscribe(mine, [this] { OnBackKey(); });
    View->_tabGroup->OnClick().subscribe(
        mine, [this](const std::string& tab) { Model->SetStaffType(UIButtonGroup::NameToStaffType(tab)); });

    // Weather is read at each tab change, because the trend decides the marks in SetTags.
    Model->OnChangeTab().subscribe(mine, [this](StaffJobType job) {
        const auto weather = Model->GetWeatherData();
        View->_tabGroup->SetActiveButton(UIButtonGroup::StaffTypeToName(job));
        View->SetTags(job, weather.Trend);
        View->_statusHeader->SetStatus(weather.WeatherType, weather.Trend, weather.GameDay);
    });
    Model->OnUpdateSlot().subscribe(mine, [deck](auto& places) { deck->SetSlotConditions(places); });
    Model->OnUpdateDeck().subscribe(mine, [this, deck](const StaffDeckData& data) {
        deck->SetStaff(data);
        // The boost counts once per staff member, on top of their own values: with StaffCount 3,
        // BoostAbilityA 5 and own values 40, 50 and 60, the total is 15 + 150 = 165.
        int a = data.StaffCount() * data.BoostAbilityA, b = data.StaffCount() * data.BoostAbilityB,
            c = data.StaffCount() * data.BoostAbilityC;
        for (auto& staff : data.Staffs) {
            a += staff->EnhancedAbilityA();
            b += staff->EnhancedAbilityB();
            c += staff->EnhancedAbilityC();
        }
        View->SetAbilities(a, b, c);
    });
    Model->OnSetStaff().subscribe(
        mine, [](const StaffCell& staff) { AudioManager::Instance().PlayDeckVoice(staff->StaffAsset); });

    auto* header = View->_noStaminaCurrencyHeader;
    player().Currency.Coin().stream().subscribe(mine, [header](int coin) { header->UpdateCoin(coin); });
    player().Currency.Diamond().stream().subscribe(mine, [header](int pearl) { header->UpdatePearl(pearl); });
    header->OnClickPearl().subscribe(mine, [] { OpenShop(ShopType::Diamond); });
}

// The screen stays when the team could not be sent.
Task<> StaffDeckViewController::Hide() {
    if (co_await Model->RequestDeckChange()) HideBase();
}

PREFAB(StaffDeckViewController, "screens/staff/StaffDeck.qml", StaffDeckViewController)
#include "moc_staff_deck.cpp"
