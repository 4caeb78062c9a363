/*
 * Lets the player pick a staff member or an outfit from a grid while the current pick stands
 * beside it. A derived dialog passes its rows and a callback through the protected set of
 * CharacterRoomChoice, which keeps them, acts as the scroller's delegate and tracks the current
 * index. What differs between the dialogs is the text from nameOf and the arguments of SetData.
 * One row type serves both, so it carries staff fields and costume fields side by side.
 */
#pragma once
#include "ui/controls/list.h"
#include "ui/shell/dialogs.h"
#include "ui/staff/lively.h"

struct CharacterRoomStaffCellData { // somebody, or one of their outfits
    int CharacterId = 0, StaffId = 0;
    std::string StaffName, StaffAsset, StaffDefaultStanding;
    int CostumeItemId = 0;
    std::string CostumeName;
    int CountryType = 0;
    bool IsLocked = false, HasBadge = false;
    int PromotedLevel = 0; // that brings this outfit
};

class CharacterRoomStaffCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _button)
    PART(QQuickItem, _countryBase)
    OPTIONAL_PART(QQuickItem, _staffIcon)
    OPTIONAL_PART(StaffStandingImage, _outfit) // from head to toe
    PART(QQuickItem, _badge)
    Q_PROPERTY(bool locked MEMBER locked NOTIFY changed)
    Q_PROPERTY(bool chosen MEMBER chosen NOTIFY changed)
    Q_PROPERTY(int promotedLevel MEMBER promotedLevel NOTIFY changed)
public:
    using SelectableCell::SelectableCell;
    // These back the Q_PROPERTY members. A plain assignment from C++ does not emit changed(), so
    // code that writes them has to emit it itself or QML bindings keep the old value.
    bool locked = false, chosen = false;
    int promotedLevel = 0;
    void SetData(const CharacterRoomStaffCellData& data, bool isSelected);

signals:
    void changed();
};

class CharacterRoomChoiceView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(UIButton, _setButton)
    PART(ScrollerGridCellContainer, _scroller)
    PART(Lively, _staffStanding)
    PART(QQuickItem, _name)
    OPTIONAL_PART(QQuickItem, _note) // whose outfit
public:
    using BaseView::BaseView;
};

// Both choices of the character room: the chosen one stands beside the list.
class CharacterRoomChoice : public DialogOf<CharacterRoomChoiceView, UIStackBase>, ICellContainerDelegate {
public:
    using OnSet = std::function<void(const CharacterRoomStaffCellData&)>;
    void created() override;
    int NumberOfData(Scroller*) override { return int(_dataList.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

protected:
    // Takes the list and the callback by value, so a caller can move them in and the dialog owns
    // its rows for as long as it is open.
    void set(std::vector<CharacterRoomStaffCellData> dataList, int currentIndex, OnSet onSetCharacter);
    virtual std::string nameOf(const CharacterRoomStaffCellData& data) const = 0;

private:
    void select(int index);
    std::vector<CharacterRoomStaffCellData> _dataList;
    // Position in _dataList, not a staff or costume id.
    int _currentIndex = 0;
    OnSet _onSetCharacter;
};

class CharacterRoomSelectStaffDialog : public CharacterRoomChoice { // whose room
public:
    void SetData(std::vector<CharacterRoomStaffCellData> dataList, int currentIndex, OnSet onSetCharacter) {
        set(std::move(dataList), currentIndex, std::move(onSetCharacter));
    }

protected:
    std::string nameOf(const CharacterRoomStaffCellData& data) const override;
};

class CharacterRoomHomeSetDialog : public CharacterRoomChoice { // who is the host at home, in which outfit
public:
    // Unlike the staff choice, the caller passes no starting index here.
    void SetData(std::vector<CharacterRoomStaffCellData> dataList, OnSet onSetCharacter);

protected:
    std::string nameOf(const CharacterRoomStaffCellData& data) const override { return data.CostumeName; }
};

PREFAB_KEYS(CharacterRoomSelectStaffDialog, CharacterRoomHomeSetDialog)
