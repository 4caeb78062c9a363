import QtQuick

// Gear in rows: two beside each other where there is room.
CardList {
    cardWidth: 560
    cardHeight: 176
    centered: false
    empty: ""                                      // its screens have more to say
    _cellPrefab: Component { EquipmentCell {} }
}
