#pragma once
#include "staff_info.h"

// A card in a list of staff. A mark on it says where somebody is, or why they cannot come.
class StaffListCell : public LongTouchCell {
    Q_OBJECT
    QML_ELEMENT
    PART(StaffInfoNode, _staffInfoNode)
    PART(QQuickItem, _restricted) // the mark
    PART(QQuickItem, _grayOut)
    PART(QQuickItem, _statusText)
public:
    using LongTouchCell::LongTouchCell;
    void SetSortType(SortType type) { _staffInfoNode->SetSortDisplay(type); }
    void SetData(const StaffCellData& staff, bool isPlacedInDeck);
    // With who stands there now: themselves in a gold frame, all others by what they do better and worse.
    void Compare(const StaffCellData& staff, const StaffCellData* other);

private:
    void SetRestrictedText(const char* textKey, bool isBaseGreen);
};
