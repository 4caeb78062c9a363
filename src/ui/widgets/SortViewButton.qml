import QtQuick
import Tarvik as C
import ".."

// Above a list: what it is sorted by, whether a filter is on, and which way round.
C.SortViewButton {
    id: root
    implicitWidth: row.width
    implicitHeight: 88
    _open: open; _order: order; _sortText: sortText
    Row {
        id: row
        spacing: 14
        Pressable {
            id: open
            width: line.width + 56; height: 80
            Skin { name: "small_plain" }
            Row {
                id: line
                spacing: 12; anchors { centerIn: parent; verticalCenterOffset: -4 }
                Picture { name: "mark-sort"; size: 50; anchors.verticalCenter: parent.verticalCenter }
                Label { id: sortText; size: 30; anchors.verticalCenter: parent.verticalCenter }
                Rectangle {
                    width: filterText.width + 28; height: 40; radius: 20; color: root.filtered ? Theme.edge.good : Theme.inkOff; anchors.verticalCenter: parent.verticalCenter
                    Label { id: filterText; text: C.Game.text("ui_filter") + (root.filtered ? " ON" : " OFF"); size: 24; color: "white"; anchors.centerIn: parent }
                }
            }
        }
        SortOrderViewButton { id: order; by: root.by }
    }
}
