import QtQuick
import Tarvik
import ".."
import "."

// Above a list: what it is sorted by, whether a filter is on, and which way round.
Row {
    id: root
    property alias sortText: sortText.text
    property bool filtered: false
    property bool descending: false
    spacing: 14
    height: 88
    Pressable {
        id: open
        width: line.width + 56; height: 80
        Skin { name: "small_plain" }
        Row {
            id: line
            spacing: 12; anchors { centerIn: parent; verticalCenterOffset: -4 }
            Picture { name: "mark-sort"; size: 50; anchors.verticalCenter: parent.verticalCenter }
            Label { id: sortText; size: 30; anchors.verticalCenter: parent.verticalCenter }
            Rectangle { width: filterText.width + 28; height: 40; radius: 20; color: root.filtered ? Theme.edge.good : Theme.inkOff; anchors.verticalCenter: parent.verticalCenter
                Label { id: filterText; text: Game.text("ui_filter") + (root.filtered ? " ON" : " OFF"); size: 24; color: "white"; anchors.centerIn: parent } }
        }
    }
    SortOrderViewButton { id: order; descending: root.descending }
}
