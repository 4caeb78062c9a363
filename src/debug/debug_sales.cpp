/*
 * Shows the inside of a running sales day and moves it on by single frames. Setup searches the
 * scene's controllers for the sales one and takes its model; without a model the two panels still
 * open and close, but nothing else is subscribed. Opening the menu or taking a step writes all
 * texts anew, and every refresh that has a model pauses the day, so the figures stand still while
 * they are read. Log lines come from the restaurant engine on their own and reload the list as
 * they arrive.
 */
#include "debug_sales.h"
#include "data/data_manager.h"
#include "data/tables/staffs.h"
#include "engine/sprite_manager.h"
#include "player/staff/abilities.h"
#include "player/word.h"
#include "ui/controls/labels.h"
#include "ui/text.h"
#include <iomanip>

void DebugStaffCell::SetData(const std::string& staffAsset, const std::string& staffName, const std::string& skill,
                             const std::string& equipmentSkill, const std::string& status) {
    // Needed when the cell was empty before: SetEmpty hides the icon, and the same cells are
    // filled again at each refresh.
    staffIcon->setVisible(true);
    setSprite(staffIcon, SpriteManager::Instance().GetStaffIcon(staffAsset));
    setText(staffNameText, staffName);
    setText(skillText, skill);
    setText(equipmentSkillText, equipmentSkill);
    setText(statusText, status);
}

void DebugStaffCell::SetEmpty() {
    staffIcon->setVisible(false);
    setText(staffNameText, "Empty");
    setText(skillText, "");
    setText(statusText, "");
}

void DebugSales::created() {
    for (auto& controller : SceneTransitionManager::Instance().Scene()->controllers())
        if ((_salesSceneController = dynamic_cast<SalesSceneController*>(controller.get())))
            _salesModel = _salesSceneController->Model.get();
    _menuContainer->setVisible(false);
    _logContainer->setVisible(false);
    _scrollerCellContainer->Delegate = this;
    _showLog->OnClick().subscribe(mine, [this] { _logContainer->setVisible(!_logContainer->isVisible()); });
    _showMenu->OnClick().subscribe(mine, [this] { ShowMenu(!_menuContainer->isVisible()); });
    // What follows uses the model at once or in its handlers, so it must stay behind this check.
    if (!_salesModel) return;
    _apocalypse->OnClick().subscribe(mine, [this] { _salesModel->ReduceStaffHealthDebug(10); });
    _playStep->OnClick().subscribe(mine, [this] { PlayStep(); });
    _salesModel->RestaurantEngine.OnUpdateLog().subscribe(mine, [this](const std::string& line) {
        _logList.push_back(line);
        _scrollerCellContainer->ReloadScroller(true);
    });
}

void DebugSales::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    // With 3 lines, row 0 shows index 2 and row 2 shows index 0. An index not below NumberOfData
    // would wrap round, since the sum is unsigned.
    static_cast<TextCell*>(cell)->SetText(_logList[_logList.size() - 1 - size_t(dataIndex)]);
}

void DebugSales::ShowMenu(bool show) {
    _menuContainer->setVisible(show);
    if (show) UpdateDebugInfo();
}

void DebugSales::PlayStep() {
    // The last refresh left the day paused, so the pause is lifted before the frame, one sixtieth
    // of a second, is handed on.
    _salesModel->Resume();
    _salesSceneController->Frame(1. / 60);
    UpdateDebugInfo();
    _salesModel->Pause();
}

void DebugSales::UpdateDebugInfo() {
    // The menu button works without a model too, so this can be reached with none.
    if (!_salesModel) return;
    auto& day = *_salesModel;
    day.Pause();
    auto& guests = day.CustomerModel;
    std::ostringstream info;
    info << std::fixed << std::setprecision(4) << day.Property.TimeString << " Ticks: " << day.ElapsedTick
         << "\n 店舗レベル " << guests.StorePopularity << "\n スタッフ人気合計:" << guests.StaffAbility
         << " 係数:" << guests.StaffAttraction << "\n 料理需要合計:" << guests.GoodsValue
         << " 係数:" << guests.GoodsPopularity << "\n スキル " << guests.SkillModifier;
    // Ticks become seconds at the day's speed, then minutes: 90 seconds give 1.5. The probability
    // is a fraction, so 0.25 is shown as 25%.
    setText(_infoCustomer,
            str(info.str(), "\n 合計 約", GameTick::TickToSec(guests.IntervalTick, day.GameSpeed) / 60.,
                "分毎に判定  確率 ", guests.VisitProbability * 100, "%\n"));
    std::string bonuses;
    for (int id : day.DecorationBonusIds) bonuses += (bonuses.empty() ? "" : ", ") + std::to_string(id);
    setText(_infoBonusSkill, "内装ボーナスID: " + bonuses);
    SetStaff(day.KitchenTeam.StaffList, _cookStaffCells);
    SetStaff(day.FloorTeam.StaffList, _sellerStaffCells);
}

std::string DebugSales::skillText(int skillId, int staffId, const AvailableSkillList& skills) const {
    // An id without a row gives an empty text instead of a half-filled one.
    auto* row = DataManager::GetSkillsMaster(skillId);
    if (!row) return "";
    const bool active = skills.IsSkillActive(skillId, staffId);
    std::string text = str(Word::SkillText(skillId).Name, "(", skillId, ")\n ",
                           active ? "<color=#8CCA41>(発動中)</color>" : "<color=#EC4D4B>(未発動)</color>", "(",
                           row->skill_type, ")");
    if (auto* condition = DataManager::GetSkillConditionsMaster(row->skill_condition_id)) {
        text += str("\n (", condition->id, ")条件:", condition->condition_type, ", ");
        // The values are joined by "&": 10 and 20 read "10&20".
        for (size_t i = 0; i < condition->values.size(); ++i) text += str(i ? "&" : "", condition->values[i]);
    }
    return text;
}

static std::string statusText(const TeamStaff& staff, AbilityType type, const AvailableSkillList& skills) {
    // Two additions are shown apart: the boost from the skill list, then, after the E, what the
    // staff member's own enhancement gives.
    return str("\n", Word::EnhanceTypeLetter(enhancing(type)), ":", staff.GetAbility(type, skills, false), "(+",
               skills.GetAbilityBoost(type), ")E(+", staff.GetEnhanceValue(type), ")");
}

void DebugSales::SetStaff(std::vector<TeamStaff>& staffs, const QList<DebugStaffCell*>& cells) {
    // Goes by cells, not by staff: with 5 cells and 3 staff the last two are emptied, and staff
    // beyond the last cell are not shown.
    for (int i = 0; i < cells.size(); ++i) {
        if (i >= int(staffs.size())) {
            cells[i]->SetEmpty();
            continue;
        }
        auto& staff = staffs[size_t(i)];
        const int id = staff.StaffId(), equipmentSkill = staff.EquipmentCellData.SkillId;
        const auto& skills = _salesModel->GetStaffAvailableSkillList(id);
        std::string status = str("HP:", staff.Health, "/", staff.MaxHealth);
        // Cooks show ability types 1 to 3, everybody else 4 to 6. The numbers are cast to
        // AbilityType, so reordering that enum changes what appears here.
        for (int type = staff.JobType == StaffJobType::Cook ? 1 : 4, last = type + 3; type < last; ++type)
            status += statusText(staff, AbilityType(type), skills);
        // An equipment skill id of 0 or less counts as no skill.
        cells[i]->SetData(staff.StaffAsset(), str(Word::StaffName(id), "(", id, ")"),
                          skillText(staff.StaffsMaster->skill_id, id, skills),
                          "(E)" + (equipmentSkill > 0 ? skillText(equipmentSkill, id, skills) : "スキルなし"),
                          status);
    }
}

#include "moc_debug_sales.cpp"
