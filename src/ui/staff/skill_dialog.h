/*
 * Declares the dialog that explains a skill: a view with its text parts and close button, the
 * dialog that fills them, and two ways to open it for equipment.
 */
#pragma once
#include "player/views/equipment_cell_data.h"
#include "ui/shell/dialogs.h"

class SkillDialogView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _title)
    PART(QQuickItem, _header)
    PART(QQuickItem, _name)
    PART(QQuickItem, _description)
    PART(UIButton, _close)
public:
    using BaseView::BaseView;
};

// What a skill does.
class SkillDialog : public DialogOf<SkillDialogView, UIStackBase> {
public:
    void created() override;
    void SetData(bool equipmentSkill, const std::string& skillName, const std::string& skillDescription);
};
void CreateEquipmentSkillDialog(const std::string& skillName, const std::string& skillDescription);
// Goes through the overload above, so both open the dialog with the equipment titles.
inline void CreateEquipmentSkillDialog(const EquipmentCellData& gear) {
    CreateEquipmentSkillDialog(gear.SkillName, gear.SkillDescription);
}

PREFAB_KEYS(SkillDialog)
