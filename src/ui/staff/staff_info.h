#pragma once
#include "player/staff/unlocked_slot.h"
#include "player/views/staff_view_data.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"

// Who somebody is and what they can do, on every screen that shows staff.

// One ability: its badge, name and number.
class AbilityRow : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool raised MEMBER _raised NOTIFY changed)   // by gear, a skill or the team
    Q_PROPERTY(int change MEMBER _change NOTIFY changed)    // against somebody else
    Q_PROPERTY(double length MEMBER _length NOTIFY changed) // against the best of the house, 0 to 1
    PART(UITypeIcon, _badge)
    PART(QQuickItem, _tag)
    PART(QQuickItem, _value)
public:
    using LivingItem::LivingItem;
    void Set(AbilityType type, int value, bool raised);
    void Compare(int other);

signals:
    void changed();

private:
    bool _raised = false;
    int _number = 0, _change = 0;
    double _length = 0;
};

// A card: portrait, three abilities, health, and name, rank or bond, whatever the list is sorted by.
class StaffInfoNode : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString job MEMBER _job NOTIFY changed) // cook, seller, explorer: its colours
    Q_PROPERTY(bool filled MEMBER _filled NOTIFY changed)
    PART(QQuickItem, _jobIcon)
    PART(QQuickItem, _countryIcon)
    PART(QQuickItem, _countryBase)
    PART(QQuickItem, _staffImage)
    PART(AbilityRow, _abilityA)
    PART(AbilityRow, _abilityB)
    PART(AbilityRow, _abilityC)
    PART(QQuickItem, _contents)
    PART(QQuickItem, _frame)
    PART(UIProgressBar, _healthBar)
    PART(QQuickItem, _healthText)
    PART(UIRarity, _rarity)      // in place of the name
    PART(UIRarity, _smallRarity) // on the portrait otherwise
    PART(QQuickItem, _name)
    PART(QQuickItem, _like)
    PART(QQuickItem, _likeLevel)
    PART(QQuickItem, _likeValue)
public:
    using LivingItem::LivingItem;
    void SetData(const StaffCellData& staff);
    void SetData(const StaffCellData& staff, const StaffDeckData& deck); // with what the team's skills add
    void SetExploreData(const ExploreStaffCellData& explorer);
    void Compare(const StaffCellData& other); // after the data
    void SetSortDisplay(SortType sortType);
    void HideContents(bool keepFrame);

signals:
    void changed();

protected:
    void created() override { SetSortDisplay(SortType::Name); }

private:
    struct Ability {
        int value;
        bool raised;
    };
    void SetStaffData(const StaffCellData& staff, std::array<Ability, 3> abilities, int health, int healthMax);
    std::array<AbilityRow*, 3> rows() const { return {_abilityA, _abilityB, _abilityC}; }
    QString _job = "cook";
    bool _filled = false;
};

void showSkill(QQuickItem* line, const StaffCellData& staff, bool active); // on a SkillLine

// One place of a team: somebody, free, or still closed.
class StaffDeckSlot : public LongTouchCell {
    Q_OBJECT
    QML_ELEMENT
    PART(StaffInfoNode, _staffInfoNode)
    PART(QQuickItem, _lockNode)
    PART(QQuickItem, _lockText)
    PART(QQuickItem, _plusMark)
    PART(QQuickItem, _statusText)
    PART(QQuickItem, _cover)
public:
    using LongTouchCell::LongTouchCell;
    Stream<int> OnClickSlot() const { return OnSelectCell(); }
    Stream<int> OnLongTouchSlot() const { return OnLongTouch(); }
    void SetEmpty();
    void SetLock(const std::string& lockText, bool canUnlock);
    void SetStaff(const StaffCellData& staff);
    void SetStaff(const StaffCellData& staff, const StaffDeckData& deck);
    void SetExploreStaff(const ExploreStaffCellData& explorer);
    void SetCover(bool show) { _cover->setVisible(show); }

protected:
    void created() override;

private:
    void show(const StaffCellData& staff, bool isSkillActive);
};

class StaffCommonDeck : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PARTS(StaffDeckSlot, _deckSlot)
public:
    using LivingItem::LivingItem;
    int AvailableSlotCount = 0;
    // The conditions first: only open places take somebody.
    void SetSlotConditions(std::span<const DataSlot> places);
    void SetStaff(const std::vector<StaffCell>& staffs);
    void SetStaff(const StaffDeckData& deck);
    void SetExploreStaff(const std::vector<ExploreStaffCellData>& staffs);
    void SetCover(bool show);
    void SetEnableLongTouch(bool enable);
    StaffDeckSlot* GetSlot(int index) const { return _deckSlot.value(index); }
    Stream<int> OnClickSlot() const;
    Stream<int> OnLongTouchSlot() const;

protected:
    void created() override;

private:
    template <class Staffs, class Show> void fill(const Staffs& staffs, Show show);
};

// One value before and after.
class StaffEnhancedStatus : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _current)
    PART(QQuickItem, _enhanced)
    PART(QQuickItem, _diff)
    PART(QQuickItem, _tag)
    PART(UITypeIcon, _badge)
public:
    using LivingItem::LivingItem;
    void SetStatus(const std::string& statusTag, int current, int enhanced);
    void SetStatus(AbilityType ability, int current, int enhanced); // with its badge and name
};
