/*
 * Lets the player pick one entry from a grid of staff or costumes. A click on a cell only previews
 * it; the set button hands the current entry to the caller's callback and closes the dialog. Both
 * dialogs share this flow and differ in the name they show and in the entry they start with. The
 * highlight follows _currentIndex, which CellUpdated compares when the grid reloads.
 */
#include "choices.h"
#include "base/find.h"
#include "engine/sprite_manager.h"
#include "player/word.h"
#include "ui/controls/icons.h"
#include "ui/text.h"

void CharacterRoomStaffCell::SetData(const CharacterRoomStaffCellData& data, bool isSelected) {
    auto& sprites = SpriteManager::Instance();
    setSprite(_staffIcon, sprites.GetStaffIcon(data.StaffAsset));
    // Not every cell has a figure, so the part may be null.
    if (_outfit) _outfit->LoadStaff(data.StaffAsset, data.StaffDefaultStanding, "smile");
    setSprite(_countryBase, sprites.GetStaffCountryBase(data.CountryType));
    _badge->setVisible(data.HasBadge);
    _button->setInteractable(!data.IsLocked);
    locked = data.IsLocked;
    chosen = isSelected;
    promotedLevel = data.PromotedLevel;
    // Sent after the three fields are set, so listeners never read a half-filled cell.
    emit changed();
}

void CharacterRoomChoice::created() {
    DialogOf::created();
    View->_scroller->Delegate = this;
    View->_scroller->gridCellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(mine, [this](int index) { select(index); });
    };
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    View->_setButton->OnClickAsObservableSingle().subscribe(mine, [this] {
        // The callback runs before the dialog hides, and the entry is looked up at the click, so
        // it is the one last selected.
        _onSetCharacter(_dataList[size_t(_currentIndex)]);
        HideBase();
    });
}

void CharacterRoomChoice::set(std::vector<CharacterRoomStaffCellData> dataList, int currentIndex,
                              OnSet onSetCharacter) {
    _dataList = std::move(dataList);
    _onSetCharacter = std::move(onSetCharacter);
    // False for an empty list as well, so the button is off when there is no entry to hand over.
    const bool any = std::ranges::any_of(_dataList, std::logical_not<>(), &CharacterRoomStaffCellData::IsLocked);
    View->_setButton->setInteractable(any);
    View->setProperty("count", int(_dataList.size()));
    // select() reads the entry at its index, which an empty list does not have.
    if (!_dataList.empty()) select(currentIndex);
}

void CharacterRoomChoice::select(int index) {
    _currentIndex = index;
    auto& one = _dataList[size_t(index)];
    View->_staffStanding->LoadStaff(one.StaffAsset, one.StaffDefaultStanding, "normal");
    setText(View->_name, nameOf(one));
    if (View->_note) View->_note->setProperty("name", qt(one.StaffName));
    // Reloads the grid so that the highlight leaves the old cell and reaches the new one.
    View->_scroller->ReloadScroller(true);
}

void CharacterRoomChoice::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    static_cast<CharacterRoomStaffCell*>(cell)->SetData(_dataList[size_t(dataIndex)], dataIndex == _currentIndex);
}

std::string CharacterRoomSelectStaffDialog::nameOf(const CharacterRoomStaffCellData& data) const {
    return Word::CharacterName(data.CharacterId);
}

void CharacterRoomHomeSetDialog::SetData(std::vector<CharacterRoomStaffCellData> dataList, OnSet onSetCharacter) {
    // Starts on the first costume that is not locked: after two locked ones that is index 2, and
    // with none owned it is 0. The index must be worked out before the list is moved away below.
    const auto owned = std::ranges::find(dataList, false, &CharacterRoomStaffCellData::IsLocked);
    const int first = owned == dataList.end() ? 0 : int(owned - dataList.begin());
    set(std::move(dataList), first, std::move(onSetCharacter));
}

PREFAB(CharacterRoomSelectStaffDialog, "screens/bonds/SelectStaff.qml", CharacterRoomSelectStaffDialog)
PREFAB(CharacterRoomHomeSetDialog, "screens/bonds/HomeSet.qml", CharacterRoomHomeSetDialog)
#include "moc_choices.cpp"
