/*
 * Shows the name and description of one skill in a dialog, under a title and header that depend on
 * whether the skill belongs to equipment.
 */
#include "skill_dialog.h"
#include "data/text_manager.h"
#include "ui/text.h"

void SkillDialog::created() {
    DialogOf::created();
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}

// Only the title and header are looked up by key; name and description must come ready to show.
void SkillDialog::SetData(bool equipmentSkill, const std::string& skillName, const std::string& skillDescription) {
    setText(View->_title,
            TextManager::Get(equipmentSkill ? "ui_equipment_skill_description" : "ui_skill_description"));
    setText(View->_header, TextManager::Get(equipmentSkill ? "ui_equipment_skill" : "ui_skill"));
    setText(View->_name, skillName);
    setText(View->_description, skillDescription);
}

void CreateEquipmentSkillDialog(const std::string& skillName, const std::string& skillDescription) {
    // Push hands back the new dialog, which is filled at once.
    GlobalCanvas::MainStack()->Push<SkillDialog>(Prefab::SkillDialog)->SetData(true, skillName, skillDescription);
}

PREFAB(SkillDialog, "ui/templates/SkillDialog.qml", SkillDialog)
#include "moc_skill_dialog.cpp"
