/*
 * Declares the model, view and controller of the team screen. The current job picks which team and
 * slots the model's accessors return, so a tab change redirects the edits as well as the display.
 * Changes leave the model through four streams, and the working copy is sent only when it is
 * marked dirty.
 */
#pragma once
#include "ui/controls/icons.h"
#include "ui/shell/controllers.h"
#include "ui/staff/staff_info.h"

// The restaurant's two teams, edited on a copy that is sent as one when the screen closes. A new place opens at once.
class StaffDeckModel : public BaseModel {
public:
    void Init() override;
    void SetStaffType(StaffJobType type);
    // Hands out the working copy itself. Who writes through it must also set IsDirty, or
    // RequestDeckChange will skip the sending.
    std::vector<int>& GetDeck() { return isCook() ? _staffDeck.CookStaffs : _staffDeck.SellerStaffs; }
    std::span<const DataSlot> GetDeckSlot() const { return isCook() ? _deckSlotsCook : _deckSlotsSeller; }
    StaffDeckData GetStaffDeckData() const;
    void SelectSlot(int slotIndex);
    void LongTouchSlot(int slotIndex);
    void SetStaff(int slotIndex, int staffId);
    Task<> RequestUnlockSlot(int conditionsId, StaffJobType jobType);
    // True means the screen may close: the team was sent, or there was nothing to send.
    Task<bool> RequestDeckChange();
    WeatherViewData GetWeatherData() const;
    Stream<std::span<const DataSlot>> OnUpdateSlot() const { return _onUpdateSlot; }
    Stream<StaffDeckData> OnUpdateDeck() const { return _onUpdateDeck; }
    Stream<StaffJobType> OnChangeTab() const { return _onChangeTab; }
    Stream<StaffCell> OnSetStaff() const { return _onSetStaff; }

private:
    bool isCook() const { return _staffJobType == StaffJobType::Cook; }
    void readSlots();
    // Set by readSlots and not owned here, so the slots they point at must outlive them.
    std::span<const DataSlot> _deckSlotsCook, _deckSlotsSeller;
    StaffDeck _staffDeck;
    // Init sets it again through SetStaffType, so the screen opens with the cooks.
    StaffJobType _staffJobType = StaffJobType::Cook;
    Subject<std::span<const DataSlot>> _onUpdateSlot;
    Subject<StaffDeckData> _onUpdateDeck;
    Subject<StaffJobType> _onChangeTab;
    Subject<StaffCell> _onSetStaff;
};

// SetTags fills badge, tag and mark; SetAbilities fills the number.
class AbilityTotal : public LivingItem { // of the whole team
    Q_OBJECT
    QML_ELEMENT
    PART(UITypeIcon, _badge)
    PART(QQuickItem, _tag)
    PART(QQuickItem, _value)
    PART(QQuickItem, _wanted) // people want it today
public:
    using LivingItem::LivingItem;
};

class StaffDeckView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(StaffCommonDeck, _staffCommonDeck)
    PART(UIButtonGroup, _tabGroup)
    PART(UIBack, _uiBack)
    PART(AbilityTotal, _abilityA)
    PART(AbilityTotal, _abilityB)
    PART(AbilityTotal, _abilityC)
    PART(StatusHeader, _statusHeader)
    PART(CurrencyHeader, _noStaminaCurrencyHeader)
public:
    using BaseView::BaseView;
    void SetAbilities(int abilityA, int abilityB, int abilityC);
    void SetTags(StaffJobType job, FoodCategory trend);
    void SetCurrency(int coin, int pearl);
    // In the order of abilityOf's places 0, 1 and 2, on which SetTags relies.
    std::array<AbilityTotal*, 3> totals() const { return {_abilityA, _abilityB, _abilityC}; }
};

class StaffDeckViewController : public ViewController<StaffDeckModel, StaffDeckView> {
public:
    void OnBackKey() override { mine.start(Hide()); }

protected:
    void SubscribeEvent() override;

private:
    Task<> Hide();
};

PREFAB_KEYS(StaffDeckViewController)
