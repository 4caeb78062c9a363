#pragma once
#include "customer.h"
#include "data/tables/staffs.h"
#include "player/staff/staff_room.h"
#include "skill_pool.h"

// A staff member at work: a copy of what they can do today, and what they are doing.
class TeamStaff {
public:
    struct Work {              // common to a team
        int Interval;          // progress that makes one action
        int Speed;             // progress in a tick
        int MultipleBonusRate; // for orders of several dishes, in basis points
    };

    TeamStaff(const ::StaffsMaster& master, int index, const StaffData& staff, const ::EquipmentCellData& equipment,
              Work work)
        : StaffsMaster(&master), JobType(StaffJobType(master.job_type)), Index(index), Health(staff.Health),
          MaxHealth(staff.MaxHealth), Rarity(staff.Rarity), Abilities(staff.Abilities), EquipmentCellData(equipment),
          _work(work) {}

    const ::StaffsMaster* StaffsMaster;
    StaffJobType JobType;
    int Index; // in the team; a seller's counter
    int Health, MaxHealth;
    int Rarity;
    StaffAbilities Abilities;
    ::EquipmentCellData EquipmentCellData; // with an id of 0 when they wear nothing
    CustomerOrder* TargetOrder = nullptr;

    int StaffId() const { return StaffsMaster->id; }
    const std::string& StaffAsset() const { return StaffsMaster->asset_id; }
    float HealthRate() const { return fraction(Health, MaxHealth); }
    bool IsResting() const { return Health <= 0; }

    // With the equipment. Whoever rests has no ability, when health is asked for.
    int GetAbility(AbilityType type, bool checkHealth) const;
    int GetAbility(AbilityType type, const AvailableSkillList& skills, bool checkHealth) const;
    int GetEnhanceValue(AbilityType type) const;

    void AssignTarget(CustomerOrder& order);
    void ReleaseTarget();
    bool Update(int elapsedTick, const AvailableSkillList& skills);                  // true: an action is made now
    int CalculateCookDamage(const AvailableSkillList& skills, int boostValue) const; // the work of one action
    float CoefficientForOrderCount(int count) const;

    void AddDamage(int damage) { Health -= std::min(damage, Health); }
    void RecoveryHealth() { Health = MaxHealth; }

private:
    Work _work;
    int _progress = 0;
};

class Team {
public:
    StaffJobType TeamJobType;
    std::vector<TeamStaff> StaffList; // in the order of the deck

    int MemberCount() const { return int(StaffList.size()); }
    TeamStaff* GetStaff(int staffId);
};
