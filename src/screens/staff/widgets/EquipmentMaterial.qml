import QtQuick
import Tarvik
import "../../../ui"
import "../../../ui/widgets"

// One thing that will be used up for a tune-up, and the chance it adds.
EquipmentMaterialCell {
    id: root
    property bool removable: true
    property bool named: true
    implicitWidth: 132
    implicitHeight: named ? 196 : width
    _itemIcon: itemIcon; _nameText: nameText; _percentageText: percentageText; _touchArea: touch
    Pressable {
        id: touch
        width: Math.min(parent.width, parent.height); height: width; anchors.horizontalCenter: parent.horizontalCenter; enabled: root.removable
        Skin { name: root.rarity ? "rarity_" + root.rarity : "slot" }
        Picture { name: "mark-plus"; size: 56; opacity: .45; visible: !root.rarity; anchors.centerIn: parent }
        Image { id: itemIcon; visible: root.rarity; width: parent.width * .68; height: width; sourceSize: Qt.size(width * 2, width * 2); fillMode: Image.PreserveAspectFit; anchors { centerIn: parent; verticalCenterOffset: -4 } }
        Picture { name: "pink-heart"; size: 40; visible: root.favorite; x: 4; y: 4 }
        Picture { name: "mark-close"; size: 40; visible: root.rarity && root.removable; anchors { right: parent.right; top: parent.top; margins: -4 } }
    }
    OutlineText { id: percentageText; visible: root.rarity; size: touch.width * .28; fit: true; width: root.width; edge: Theme.edge.good; anchors.horizontalCenter: parent.horizontalCenter; y: touch.height - 1.25 * size }
    Label { id: nameText; visible: root.named; size: 24; color: Theme.inkSoft; width: parent.width + 40; wrapMode: Text.Wrap; maximumLineCount: 2; lineHeight: .86; horizontalAlignment: Text.AlignHCenter; anchors.horizontalCenter: parent.horizontalCenter; y: touch.height + 14 }
}
