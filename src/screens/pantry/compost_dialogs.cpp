/*
 * Runs the question before composting and the show after a gained level. The question lists the
 * chosen dishes and answers with Ok or Cancel. The level-up dialog fills its labels and icons in
 * SetData and starts the show, whose end is told by the view's "grown" property; the back key
 * looks at the same property.
 */
#include "compost_dialogs.h"
#include "ui/instances.h"
#include "ui/sounds.h"
#include "ui/text.h"

void CompostConfirmDialog::created() {
    DialogOf::created();
    View->_scrollerCellContainer->Delegate = this;
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] { hide(UIDialogResult::Ok); });
    View->_cancel->OnClickAsObservableSingle().subscribe(mine, [this] { hide(UIDialogResult::Cancel); });
    View->_farmer->LoadStaff(View->farmerAsset.toStdString(), "normal", "delicious");
}

// Both buttons and the back key end here, so Result is set on each way out before the dialog
// closes.
void CompostConfirmDialog::hide(UIDialogResult result) {
    Result = result;
    HideBase();
}

void CompostConfirmDialog::SetItems(std::vector<ItemViewData> items) {
    _items = std::move(items);
    View->_scrollerCellContainer->ReloadScroller(false);
}

void CompostConfirmDialog::CellUpdated(Scroller*, CellView* view, int dataIndex) {
    auto* cell = static_cast<ReportRewardItemCell*>(view);
    cell->SetItem(_items[size_t(dataIndex)]);
    // Rows 0, 2, 4 and so on get true, the ones between false.
    cell->SetAlternatingColor(dataIndex % 2 == 0);
}

void CompostLevelUpDialog::created() {
    DialogOf::created();
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}

void CompostLevelUpDialog::SetData(int beforeLevel, int afterLevel, const std::vector<ItemViewData>& candidateItems) {
    setText(View->_beforeLevel, std::to_string(beforeLevel));
    setText(View->_afterLevel, std::to_string(afterLevel));
    for (auto& item : candidateItems)
        if (auto* icon = Templates::make<UIItemIcon>(View->_itemPrefab, View->_itemContainer)) icon->SetItem(item);
    // SetData returns while the show is still waiting for its end.
    mine.start(show());
}

// Before the view has grown, the key only finishes the animation and the dialog stays; pressed
// after that, it closes.
void CompostLevelUpDialog::OnBackKey() { View->property("grown").toBool() ? HideBase() : View->_show->finish(); }

Task<> CompostLevelUpDialog::show() {
    const auto momo = View->farmerAsset.toStdString();
    View->_farmer->LoadStaff(momo, "cheer", "surprise");
    View->_show->play("Show");
    // The smile and both sounds wait for the property and not for a fixed time, so they also fit a
    // show that was cut short.
    co_await until([this] { return View->property("grown").toBool(); });
    View->_farmer->UpdateFace("smile");
    playSound("grow");
    playSound("jingle_success");
}

PREFAB(CompostConfirmDialog, "screens/pantry/CompostConfirm.qml", CompostConfirmDialog)
PREFAB(CompostLevelUpDialog, "screens/pantry/CompostLevelUp.qml", CompostLevelUpDialog)
#include "moc_compost_dialogs.cpp"
