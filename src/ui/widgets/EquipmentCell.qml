import QtQuick
import Tarvik as C

// A row of gear to choose from.
C.EquipmentListCell {
    _button: card
    GearCard { id: card; anchors.fill: parent }
}
