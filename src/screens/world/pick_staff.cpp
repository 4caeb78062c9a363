#include "pick_staff.h"
#include "data/text_manager.h"
#include "player/word.h"
#include "screens/staff/staff_select.h"
#include "ui/shell/dialogs.h"

void pickStaff(SortSaveType save, std::optional<StaffJobType> job, const StaffListConditions& rules, Owner& mine,
               std::function<void(int staffId)> chosen) {
    auto* list = GlobalCanvas::MainStack()->Push<StaffSelectViewController>(Prefab::StaffSelectViewController);
    list->InitSaveType(save);
    job ? list->SetMode(*job, rules) : list->SetModeWithoutJobFilter(rules);
    list->OnSelectStaff().subscribe(mine, std::move(chosen));
}

void askToUnlock(const DataSlot& slot, const char* question, std::function<void()> pay) {
    if (!slot.CanUnlock || !DialogUtil::CheckHasCurrency(slot.RequiredItem)) return;
    auto* dialog = CreateConfirm();
    dialog->SetMessage(Word::UnlockText(question, slot.RequiredItem), TextManager::Get("ui_unlock_ok"));
    dialog->OnDialogClosed = [pay = std::move(pay)](UIDialogResult result) {
        if (result == UIDialogResult::Ok) pay();
    };
}
