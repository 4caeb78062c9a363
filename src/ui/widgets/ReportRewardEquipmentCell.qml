import QtQuick
import Tarvik as C
import ".."

// A piece of gear: stars, and its skill with a way to read more.
C.ReportRewardEquipmentCell {
    id: root
    width: parent ? parent.width : 0; height: 156
    _itemIcon: itemIcon
    _itemName: itemName
    _itemCount: itemCount
    _rarity: rarity
    _skillName: skillName
    _skillButton: skillButton
    _emptySkill: emptySkill
    _base: base
    Appear {
        anchors.fill: parent; implicitWidth: 0; implicitHeight: 0; order: root.parent ? root.parent.children.length - 1 : 0
        Skin { id: base; name: "well" }
        Item {
            width: 132; height: 132; x: 14; anchors.verticalCenter: parent.verticalCenter
            Skin { name: "rarity_" + Math.max(1, rarity.count) }
            Image { id: itemIcon; width: 100; height: 100; anchors.horizontalCenter: parent.horizontalCenter; y: 8; sourceSize: Qt.size(200, 200); fillMode: Image.PreserveAspectFit }
            UIRarity { id: rarity; size: 26; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 4 } }
        }
        Label { id: itemName; size: 36; fit: true; font.weight: Font.Black; x: 168; y: 18; width: parent.width - 330 }
        Label { id: skillName; size: 30; fit: true; color: Theme.inkSoft; x: 168; y: 66; width: parent.width - 400; height: 72 }
        Label { id: emptySkill; text: C.Game.text("ui_no_skill"); size: 30; color: Theme.inkOff; x: 168; y: 66; height: 72 }
        Label { id: itemCount; size: 46; font.weight: Font.Black; anchors { right: parent.right; rightMargin: skillButton.visible ? 138 : 30; verticalCenter: parent.verticalCenter } }
        RoundIcon { id: skillButton; icon: "mark-help"; kind: "info"; width: 92; height: 92; iconSize: 72; anchors { right: parent.right; rightMargin: 24; verticalCenter: parent.verticalCenter } }
    }
}
