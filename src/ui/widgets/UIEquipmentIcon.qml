import QtQuick
import Tarvik as C

// A piece of equipment with its stars.
C.UIEquipmentIcon {
    id: root
    implicitWidth: 148
    implicitHeight: 148
    _mainIcon: icon
    _rarity: rarity
    Skin { name: "rarity_" + Math.max(1, Math.min(6, rarity.count)) }
    Image { id: icon; width: root.width * .68; height: width; sourceSize: Qt.size(width * 2, width * 2); anchors.centerIn: parent; anchors.verticalCenterOffset: -12; fillMode: Image.PreserveAspectFit }
    UIRarity { id: rarity; size: 32; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 8 } }
}
