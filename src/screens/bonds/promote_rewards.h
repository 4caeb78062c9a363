#pragma once
#include "player/views/staff_cell_data.h"
#include "ui/restaurant/staff_standing.h"
#include "ui/shell/dialogs.h"

struct StaffProfilePromoteRewardDialogModel { // what the ranks of somebody will bring
    bool HasCostumeReward = false, GotCostumeReward = false;
    int CostumeRewardRequiredRarity = 0;
    std::string CostumeName, CostumeAsset;
    bool HasEquipmentReward = false, GotEquipmentReward = false;
    int EquipmentRewardRequiredRarity = 0;
    std::string EquipmentName, EquipmentSkillName, EquipmentSkillDescription, EquipmentAsset;
    bool HasItemReward = false, GotAllItemRewards = false;
    int ItemRewardRarity1 = 0, ItemRewardRarity2 = 0; // 1 only where two ranks bring something
    int ItemRewardCount = 0;
    void SetData(const StaffCellData& staff);
    std::pair<int, int> ranksOfReward() const; // of outfit and thing together; the first is 0 where one says it all
};

class StaffProfilePromoteRewardView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(StaffStandingImage, _staffStanding)
    PART(QQuickItem, _rewardItem)
    PART(QQuickItem, _rewardCount)
    PART(QQuickItem, _costumeName)
    PART(QQuickItem, _rewardName)
    PART(QQuickItem, _rewardGet)
    PART(QQuickItem, _rewardRarity) // the stars it takes: `first` where there are two, and `value`
    PART(QQuickItem, _reward)
    PART(QQuickItem, _equipment)
    PART(QQuickItem, _equipmentIcon)
    PART(QQuickItem, _equipmentName)
    PART(QQuickItem, _equipmentSkill)
    PART(QQuickItem, _equipmentDescription)
    PART(QQuickItem, _getEquipmentRarity)
    PART(QQuickItem, _equipmentGet)
    PART(QQuickItem, _nothing)
public:
    using BaseView::BaseView;
};

class StaffProfilePromoteRewardDialog : public DialogOf<StaffProfilePromoteRewardView, UIStackBase> {
public:
    void created() override;
    void SetData(const StaffCellData& staff);
};

PREFAB_KEYS(StaffProfilePromoteRewardDialog)
