import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

// A head before its country: whose room. Or an outfit from head to toe, on its hanger.
C.CharacterRoomStaffCell {
    id: root
    property bool whole: false
    _touchArea: button
    _button: button
    _countryBase: countryBase
    _staffIcon: staffIcon
    _outfit: whole ? outfit : null
    _badge: badge
    Rectangle { visible: root.whole; width: 12; height: 84; radius: 6; color: Theme.gold; border { width: 2; color: Theme.edge.main } x: (parent.width - width) / 2; y: 28 }
    Pressable {
        id: button
        anchors { fill: parent; margins: root.whole ? 16 : 0; topMargin: root.whole ? 106 : 0 }
        Skin { name: root.locked ? "slot" : root.chosen ? "card_on" : "card" }
        Item {
            clip: true; anchors { fill: parent; margins: 12 } opacity: root.locked ? .3 : 1
            Picture { id: countryBase; size: Math.max(parent.width, parent.height); anchors.centerIn: parent }
            Picture { id: staffIcon; visible: !root.whole; size: parent.width + 6; anchors.centerIn: parent }
            StaffStandingImage { id: outfit; visible: root.whole; size: button.height * 1.06; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -size * .05 } }
        }
        Column {
            visible: root.locked; spacing: 6; anchors.centerIn: parent
            Picture { name: "locked"; size: 76; anchors.horizontalCenter: parent.horizontalCenter }
            Label { visible: root.promotedLevel; text: C.Game.text("ui_promote_reward"); size: 30; anchors.horizontalCenter: parent.horizontalCenter }
            Stars { visible: root.promotedLevel; count: root.promotedLevel; size: 44; anchors.horizontalCenter: parent.horizontalCenter }
        }
        Item { visible: root.chosen && !root.locked; width: 60; height: 60; anchors { right: parent.right; bottom: parent.bottom; margins: -8 } Skin { name: "round_main" } Picture { name: "mark-check"; size: 46; anchors.centerIn: parent; anchors.verticalCenterOffset: -2 } }
        Badge { id: badge; count: -1; anchors { right: parent.right; top: parent.top; margins: -8 } }
    }
}
