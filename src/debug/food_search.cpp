/*
 * Lists every dish as its number and name and narrows the list to the entries that contain the
 * typed text. The entries are composed once, when the dialog is created; each filtering starts
 * again from that full list, so a shorter text brings entries back.
 */
#include "food_search.h"
#include "base/log.h"
#include "data/data_manager.h"
#include "data/tables/foods.h"
#include "player/word.h"
#include "ui/controls/labels.h"

void DebugFilterTextDialog::created() {
    DialogOf::created();
    View->_scroller->Delegate = this;
    View->_inputField->OnEndEdit().subscribe(mine, [this](const std::string& text) { UpdateData(text); });
    View->_clearButton->OnClickAsObservableSingle().subscribe(mine, [this] {
        UpdateData("");
        View->_inputField->SetText("");
    });
    View->_closeButton->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    for (auto& row : DataManager::Master.Foods) _source.push_back(str(row.id, " ", Word::FoodName(row.id)));
    UpdateData("");
}

void DebugFilterTextDialog::UpdateData(const std::string& filterText) {
    _dataList.clear();
    for (auto& name : _source)
        if (name.find(filterText) != std::string::npos) _dataList.push_back(name);
    View->_scroller->ReloadScroller(true);
}

void DebugFilterTextDialog::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    static_cast<TextCell*>(cell)->SetText(_dataList[size_t(dataIndex)]);
}

PREFAB(DebugFilterTextDialog, "debug/DebugFilterText.qml", DebugFilterTextDialog)
#include "moc_food_search.cpp"
