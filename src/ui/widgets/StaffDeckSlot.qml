import QtQuick
import Tarvik as C
import ".."

// One of the places of a team: somebody, free, or still closed.
C.StaffDeckSlot {
    id: root
    implicitWidth: 402
    implicitHeight: 690
    _touchScale: 1.03
    _staffInfoNode: staffInfoNode; _statusText: statusText; _plusMark: plusMark
    _lockNode: lockNode; _lockText: lockText; _cover: cover
    StaffInfoNode { id: staffInfoNode; anchors.fill: parent; foot: 50 }
    SkillLine { id: statusText; most: root.width - 50; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 16 } }
    Column {
        id: plusMark
        anchors.centerIn: parent; spacing: 26
        Item { width: 150; height: 150; anchors.horizontalCenter: parent.horizontalCenter; Skin { name: "round_main" } Picture { name: "mark-plus"; size: 96; anchors.centerIn: parent; anchors.verticalCenterOffset: -6 } }
        Label { text: C.Game.text("ui_choose_staff"); size: 34; color: Theme.inkSoft }
    }
    Item {
        id: lockNode
        anchors.fill: parent
        Skin { name: "card_off" }
        Picture { name: "locked"; size: 160; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.verticalCenter; bottomMargin: 10 } }
        Item {
            width: parent.width - 60; height: 96
            anchors { horizontalCenter: parent.horizontalCenter; top: parent.verticalCenter; topMargin: 40 }
            Skin { name: "btn_good" }
            OutlineText { id: lockText; size: 34; fit: true; width: Math.min(implicitWidth, parent.width - 40); edge: Theme.edge.good; anchors { centerIn: parent; verticalCenterOffset: -5 } }
        }
    }
    Skin { id: cover; name: "night"; opacity: .2 }
}
