import QtQuick
import Tarvik as C
import ".."

// One value before and after: for promotions.
C.StaffEnhancedStatus {
    implicitWidth: 720
    implicitHeight: 76
    _badge: badge; _tag: tag; _current: current; _enhanced: enhanced; _diff: diff
    Skin { name: "slot" }
    UITypeIcon { id: badge; visible: letter; x: 14; width: 50; height: 50; anchors.verticalCenter: parent.verticalCenter }
    Picture { name: "green-heart"; visible: !badge.letter; x: 10; size: 58; anchors.verticalCenter: parent.verticalCenter }
    Label { id: tag; size: 32; anchors { left: badge.right; leftMargin: 14; verticalCenter: parent.verticalCenter } }
    Row {
        spacing: 18; anchors { right: parent.right; rightMargin: 20 } height: parent.height
        Label { id: current; size: 44; font.weight: Font.Black; anchors.verticalCenter: parent.verticalCenter }
        Label { text: "▶"; size: 30; color: Theme.main; anchors.verticalCenter: parent.verticalCenter }
        Label { id: enhanced; size: 54; font.weight: Font.Black; color: Theme.inkGood; anchors.verticalCenter: parent.verticalCenter }
        Label { id: diff; size: 32; font.weight: Font.Black; color: Theme.inkGood; width: 70; anchors.verticalCenter: parent.verticalCenter }
    }
}
