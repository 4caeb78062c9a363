/*
 * Shows staff on cards, in the places of a team and as values before and after. The ways to fill a
 * card all end in SetStaffData, which hands each ability to an AbilityRow and then tells QML once
 * that job and filled state changed. A deck passes its staff to its slots, and each slot switches
 * between free, locked and taken before its card is filled. SetSlotConditions must run before
 * staff are set, because it counts the open places and empties them.
 */
#include "staff_info.h"
#include "engine/sprite_manager.h"
#include "player/staff/abilities.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/text.h"

// Bars are as long as a value compares with the best one of the house.
static int bestOfTheHouse() {
    // Counts from 1, so that the division in AbilityRow::Set has no zero below it, even in a house
    // without staff.
    auto& player = UserManager::Instance();
    int best = 1;
    for (auto& staff : player.StaffRoom.StaffList()) {
        const auto worn = player.EquipmentInventory.GetStaffEquipmentCellData(staff.StaffId);
        for (int i = int(AbilityType::Japanese); i <= int(AbilityType::Power); i++) {
            const auto ability = AbilityType(i);
            // Gear adds to one ability only, the one its EnhanceType names: with 50 in that
            // ability and gear worth 10, the candidate is 60.
            const bool helped = worn.EquipmentId && worn.EnhanceType == enhancing(ability);
            best = std::max(best, staff.Abilities[ability] + (helped ? worn.EquipmentEnhancedValue() : 0));
        }
    }
    return best;
}

// Looks through the whole house on each call, so the length fits the staff and gear of that
// moment; rows already shown keep theirs until they are set again.
void AbilityRow::Set(AbilityType type, int value, bool raised) {
    _badge->SetEnhanceType(enhancing(type));
    setText(_tag, Word::AbilityName(type));
    setText(_value, std::to_string(value));
    _number = value;
    _raised = raised;
    // A new value drops the old comparison, so Compare has to come after Set.
    _change = 0;
    // Team boosts are not part of the best value and may exceed it, hence the cap: 60 against 120
    // gives 0.5, while 130 against 120 gives 1.
    _length = std::min(1., double(value) / bestOfTheHouse());
    emit changed();
}

// Positive when this one is better: 80 against 65 gives 15.
void AbilityRow::Compare(int other) {
    _change = _number - other;
    emit changed();
}

void StaffInfoNode::SetData(const StaffCellData& s) {
    SetStaffData(s,
                 {{{s.EnhancedAbilityA(), s.IsAbilityAEnhanced()},
                   {s.EnhancedAbilityB(), s.IsAbilityBEnhanced()},
                   {s.EnhancedAbilityC(), s.IsAbilityCEnhanced()}}},
                 s.Health, s.HealthMax);
}

void StaffInfoNode::SetData(const StaffCellData& s, const StaffDeckData& deck) {
    // A boost above 0 marks the value as raised even if gear did not: 40 with a boost of 5 becomes
    // 45, raised. A boost of 0 leaves the mark as it was.
    const auto with = [](int value, bool raised, int boost) { return Ability{value + boost, raised || boost > 0}; };
    SetStaffData(s,
                 {with(s.EnhancedAbilityA(), s.IsAbilityAEnhanced(), deck.BoostAbilityA),
                  with(s.EnhancedAbilityB(), s.IsAbilityBEnhanced(), deck.BoostAbilityB),
                  with(s.EnhancedAbilityC(), s.IsAbilityCEnhanced(), deck.BoostAbilityC)},
                 s.Health, s.HealthMax);
}

// Abilities and health are those of the explorer, and only the rest comes from StaffCellData,
// which must not be null.
void StaffInfoNode::SetExploreData(const ExploreStaffCellData& e) {
    SetStaffData(*e.StaffCellData,
                 {{{e.Mind, e.IsMindBoosted}, {e.Technique, e.IsTechniqueBoosted}, {e.Power, e.IsPowerBoosted}}},
                 e.CurrentHp, e.MaxHp);
}

void StaffInfoNode::SetStaffData(const StaffCellData& staff, std::array<Ability, 3> abilities, int health,
                                 int healthMax) {
    auto& sprites = SpriteManager::Instance();
    // Brings back what HideContents hid, since a slot uses the same card for one person after
    // another.
    for (auto* part : {_contents, _jobIcon, _countryIcon, _countryBase, _frame}) part->setVisible(true);
    setSprite(_jobIcon, sprites.GetStaffTypeIcon(staff.StaffJobType));
    setSprite(_countryIcon, sprites.CountryIcon(staff.StaffCountryType));
    setSprite(_countryBase, sprites.GetStaffCountryBase(staff.StaffCountryType));
    setSprite(_staffImage, sprites.GetStaffStand(staff.StaffAsset));
    // GetAbilityType counts from 1, the rows and the array from 0.
    for (int i = 0; i < 3; i++)
        rows()[size_t(i)]->Set(staff.GetAbilityType(i + 1), abilities[size_t(i)].value, abilities[size_t(i)].raised);
    _healthBar->SetProgress(fraction(health, healthMax));
    setText(_healthText, std::to_string(health) + "/" + std::to_string(healthMax));
    _rarity->SetRarity(staff.Rarity);
    _smallRarity->SetRarity(staff.Rarity);
    setText(_name, staff.StaffName);
    setText(_likeLevel, std::to_string(staff.LikeLevel));
    setText(_likeValue, staff.LikeValueText());
    _job = qt(UIButtonGroup::StaffTypeToName(staff.StaffJobType)).toLower();
    _filled = true;
    // One signal serves both properties, so it comes after both are set.
    emit changed();
}

// Pairs the rows by position, not by ability, which is why StaffListCell asks for it only between
// two of the same job. Team boosts of the other are not counted.
void StaffInfoNode::Compare(const StaffCellData& other) {
    const int values[] = {other.EnhancedAbilityA(), other.EnhancedAbilityB(), other.EnhancedAbilityC()};
    for (size_t i = 0; i < 3; i++) rows()[i]->Compare(values[i]);
}

// Rank, bond and name take turns: exactly one of them is visible for any sort type.
void StaffInfoNode::SetSortDisplay(SortType type) {
    _rarity->setVisible(type == SortType::Rarity);
    _smallRarity->setVisible(type != SortType::Rarity);
    _like->setVisible(type == SortType::Likeability);
    _name->setVisible(type != SortType::Rarity && type != SortType::Likeability);
}

// A free place keeps its frame, a locked one loses it too.
void StaffInfoNode::HideContents(bool keepFrame) {
    for (auto* part : {_contents, _jobIcon, _countryIcon}) part->setVisible(false);
    _frame->setVisible(keepFrame);
    _filled = false;
    emit changed();
}

void showSkill(QQuickItem* line, const StaffCellData& staff, bool active) {
    line->setProperty("on", active);
    setText(line, staff.SkillName);
}

// A slot starts uncovered and free until the deck says otherwise.
void StaffDeckSlot::created() {
    LongTouchCell::created();
    SetCover(false);
    SetEmpty();
}

void StaffDeckSlot::SetEmpty() {
    _staffInfoNode->HideContents(true);
    _lockNode->setVisible(false);
    _plusMark->setVisible(true);
    _statusText->setVisible(false);
}

// Without canUnlock neither lock nor plus shows; SetSlotConditions hides such a slot altogether.
void StaffDeckSlot::SetLock(const std::string& lockText, bool canUnlock) {
    _staffInfoNode->HideContents(false);
    _lockNode->setVisible(canUnlock);
    setText(_lockText, lockText);
    _plusMark->setVisible(false);
    _statusText->setVisible(false);
}

// Undoes SetEmpty and SetLock, whichever came before.
void StaffDeckSlot::show(const StaffCellData& staff, bool isSkillActive) {
    _plusMark->setVisible(false);
    _lockNode->setVisible(false);
    _statusText->setVisible(true);
    showSkill(_statusText, staff, isSkillActive);
}
void StaffDeckSlot::SetStaff(const StaffCellData& staff) {
    show(staff, staff.IsSkillActive);
    _staffInfoNode->SetData(staff);
}
void StaffDeckSlot::SetStaff(const StaffCellData& staff, const StaffDeckData& deck) {
    show(staff, staff.IsSkillActive);
    _staffInfoNode->SetData(staff, deck);
}
// Whether the skill is active is asked of the explorer, not of the StaffCellData inside.
void StaffDeckSlot::SetExploreStaff(const ExploreStaffCellData& explorer) {
    show(*explorer.StaffCellData, explorer.IsSkillActive);
    _staffInfoNode->SetExploreData(explorer);
}

// Numbers the slots from 0, the same index that GetSlot takes.
void StaffCommonDeck::created() {
    for (int i = 0; i < _deckSlot.size(); i++) _deckSlot[i]->dataIndex = i;
}

// Empties each open slot, so staff have to be set again afterwards. Of two open places and one
// that can be unlocked, the count becomes 2 and the third shows its lock. Slots beyond the given
// places stay as they are.
void StaffCommonDeck::SetSlotConditions(std::span<const DataSlot> places) {
    AvailableSlotCount = 0;
    for (int i = 0; i < std::min(int(places.size()), int(_deckSlot.size())); i++) {
        auto& slot = places[size_t(i)];
        _deckSlot[i]->setVisible(slot.IsAvailable || slot.CanUnlock); // what opens later takes no room yet
        if (slot.IsAvailable) _deckSlot[i]->SetEmpty(), ++AvailableSlotCount;
        else _deckSlot[i]->SetLock(slot.GetLockText(), slot.CanUnlock);
    }
}

// Open places come first, and each takes whoever stands there in the list.
template <class Staffs, class Show> void StaffCommonDeck::fill(const Staffs& staffs, Show show) {
    // With five staff and three open places the first three are shown. With fewer staff than
    // places, the slots left over keep what they had.
    for (int i = 0; i < std::min(int(staffs.size()), AvailableSlotCount); i++) show(_deckSlot[i], staffs[size_t(i)]);
}
void StaffCommonDeck::SetStaff(const std::vector<StaffCell>& staffs) {
    // An empty entry frees its slot instead of being skipped, so those after it keep their places.
    fill(staffs, [](auto* slot, auto& staff) { staff->IsEmpty() ? slot->SetEmpty() : slot->SetStaff(*staff); });
}
void StaffCommonDeck::SetStaff(const StaffDeckData& deck) {
    fill(deck.Staffs,
         [&](auto* slot, auto& staff) { staff->IsEmpty() ? slot->SetEmpty() : slot->SetStaff(*staff, deck); });
}
void StaffCommonDeck::SetExploreStaff(const std::vector<ExploreStaffCellData>& staffs) {
    fill(staffs,
         [](auto* slot, auto& one) { one.StaffCellData->IsEmpty() ? slot->SetEmpty() : slot->SetExploreStaff(one); });
}

// Takes in the slots that exist at the time of the call.
static Stream<int> ofAll(const QList<StaffDeckSlot*>& places, Stream<int> (StaffDeckSlot::*stream)() const) {
    std::vector<Stream<int>> all;
    for (auto* slot : places) all.push_back((slot->*stream)());
    return merge(all);
}
Stream<int> StaffCommonDeck::OnClickSlot() const { return ofAll(_deckSlot, &StaffDeckSlot::OnClickSlot); }
Stream<int> StaffCommonDeck::OnLongTouchSlot() const { return ofAll(_deckSlot, &StaffDeckSlot::OnLongTouchSlot); }

void StaffCommonDeck::SetCover(bool show) {
    for (auto* slot : _deckSlot) slot->SetCover(show);
}
void StaffCommonDeck::SetEnableLongTouch(bool enable) {
    for (auto* slot : _deckSlot) slot->EnableLongTouch(enable);
}

void StaffEnhancedStatus::SetStatus(const std::string& statusTag, int current, int enhanced) {
    setText(_tag, statusTag);
    setText(_current, std::to_string(current));
    setText(_enhanced, std::to_string(enhanced));
    // The plus sign is fixed, so enhanced must not be below current: 40 and 55 give "+15", equal
    // values "+0".
    setText(_diff, "+" + std::to_string(enhanced - current));
}
void StaffEnhancedStatus::SetStatus(AbilityType ability, int current, int enhanced) {
    _badge->SetEnhanceType(enhancing(ability));
    SetStatus(Word::AbilityName(ability), current, enhanced);
}

#include "moc_staff_info.cpp"
