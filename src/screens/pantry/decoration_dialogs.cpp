/*
 * Fills and closes the four dialogs of the decoration screen: the question before crafting, the
 * celebration after it, the list of owned materials and the list of bonuses. Each one subscribes
 * its buttons in created() and gets its content through SetData, which the caller runs after
 * pushing it. The two list dialogs keep their own data and have the scroller read it back through
 * the delegate calls.
 */
#include "decoration_dialogs.h"
#include "engine/sprite_manager.h"
#include "player/word.h"
#include "ui/sounds.h"
#include "ui/text.h"

void DecorationCraftDialog::created() {
    DialogOf::created();
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] { hide(UIDialogResult::Ok); });
    View->_cancel->OnClickAsObservableSingle().subscribe(mine, [this] { hide(UIDialogResult::Cancel); });
}
void DecorationCraftDialog::hide(UIDialogResult result) {
    // The answer must be in place before closing begins, because the opener acts on it in
    // OnDialogClosed.
    Result = result;
    HideBase();
}
void DecorationCraftDialog::SetData(const DecorationData& part,
                                    const std::vector<DecorationMaterialData>& materials) {
    setSprite(View->_icon, SpriteManager::Instance().GetDecorationIcon(part.AssetId()));
    setText(View->_name, part.Name);
    setText(View->_cost, Word::FormatNumber(part.Cost));
    // Cells without a material are hidden: with 4 cells and 3 materials, the fourth goes.
    for (int i = 0; i < View->_materials.size(); i++) {
        const bool shown = size_t(i) < materials.size();
        View->_materials[i]->setVisible(shown);
        if (shown) View->_materials[i]->SetMaterial(materials[size_t(i)], i);
    }
}

void DecorationCraftConfirmDialog::created() {
    DialogOf::created();
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}
void DecorationCraftConfirmDialog::SetData(const DecorationData& part) {
    setSprite(View->_icon, SpriteManager::Instance().GetDecorationIcon(part.AssetId()));
    setText(View->_name, part.Name);
    setText(View->_note, Word::ItemDescription(part.ItemId));
    // Started last, when icon, name and note are already set, so the show does not run over empty
    // fields.
    mine.start(show());
}
void DecorationCraftConfirmDialog::OnBackKey() {
    // The view's "done" property decides: before it is true the key only takes the animation to
    // its end, afterwards it closes the dialog.
    View->property("done").toBool() ? HideBase() : View->_show->finish();
}
Task<> DecorationCraftConfirmDialog::show() {
    View->_maker->LoadStaff(View->makerAsset.toStdString(), "normal", "normal");
    View->_show->play("Show");
    // The figure keeps its normal pose until the view reports "done"; only then do the cheer and
    // the sound follow, also when the back key has cut the animation short.
    co_await until([this] { return View->property("done").toBool(); });
    View->_maker->UpdateBase("cheer");
    View->_maker->UpdateFace("smile");
    playSound("jingle_success");
}

void DecorationMaterialDialog::created() {
    DialogOf::created();
    View->_grid->Delegate = this;
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}
void DecorationMaterialDialog::SetData(std::vector<ItemViewData> materials) {
    _materials = std::move(materials);
    // The grid learns of the new number of entries only by reloading, so the list is stored first.
    View->_grid->ReloadScroller(false);
}

void DecorationBonusDialogCell::SetData(const DecorationBonusDialogCellData& data) {
    setText(_title, data.Title);
    setText(_description, data.Description);
    _progress->SetProgress(data.Count, data.TargetCount);
    // The bar and the clear label exclude each other, as do the two bases, so a cell reused for
    // another bonus shows nothing of the last one.
    _progress->setVisible(!data.Unlocked());
    _clearLabel->setVisible(data.Unlocked());
    _unlockedBase->setVisible(data.Unlocked());
    _lockedBase->setVisible(!data.Unlocked());
}

void DecorationBonusDialog::created() {
    DialogOf::created();
    View->_scroller->Delegate = this;
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    View->_tabGroup->OnClick().subscribe(mine, [this](const std::string& name) { ChangeTab(name); });
    View->_maker->LoadStaff(View->makerAsset.toStdString(), "cheer", "smile");
}
void DecorationBonusDialog::SetData(std::vector<DecorationBonusDialogCellData> list) {
    _all = std::move(list);
    QVariantList targets; // a star on the way for each
    for (auto& bonus : _all) targets << bonus.TargetCount;
    View->setProperty("targets", targets);
    // The owned count is read from the first bonus and stands for all of them; an empty list gives
    // 0.
    View->setProperty("owned", _all.empty() ? 0 : _all[0].Count);
    // Opens on the locked bonuses as long as one is left. An empty list counts as all unlocked and
    // opens the other tab.
    ChangeTab(std::ranges::all_of(_all, &DecorationBonusDialogCellData::Unlocked) ? "Unlocked" : "Locked");
}
void DecorationBonusDialog::ChangeTab(const std::string& tabName) {
    _shown.clear();
    for (auto& bonus : _all)
        if (bonus.Unlocked() == (tabName != "Locked")) _shown.push_back(bonus);
    View->_tabGroup->SetActiveButton(tabName);
    View->_scroller->ReloadScroller(true);
}

PREFAB(DecorationCraftDialog, "screens/pantry/DecorationCraft.qml", DecorationCraftDialog)
PREFAB(DecorationCraftConfirmDialog, "screens/pantry/DecorationCraftConfirm.qml", DecorationCraftConfirmDialog)
PREFAB(DecorationMaterialDialog, "screens/pantry/DecorationMaterial.qml", DecorationMaterialDialog)
PREFAB(DecorationBonusDialog, "screens/pantry/DecorationBonus.qml", DecorationBonusDialog)
#include "moc_decoration_dialogs.cpp"
