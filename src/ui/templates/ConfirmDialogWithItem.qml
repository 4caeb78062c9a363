import QtQuick
import ".."
import "../widgets"

ConfirmPanel {
    _item: item
    _count: count
    Item {
        width: parent.width; height: 190
        Plate {
            look: "slot"; width: 170; height: 170; anchors.horizontalCenter: parent.horizontalCenter
            Image { id: item; width: 120; height: 120; sourceSize: Qt.size(240, 240); anchors.centerIn: parent; anchors.verticalCenterOffset: -6 }
            OutlineText { id: count; size: Theme.label; edge: Theme.edge.wood; anchors { right: parent.right; rightMargin: 6; bottom: parent.bottom } }
        }
    }
}
