import QtQuick
import Tarvik
import "../../../ui/widgets"

// A tab with the badge of one ability; the chosen one also says its name.
UITab {
    id: root
    property string name
    width: lit ? 226 : 98
    Row {
        anchors { centerIn: parent; verticalCenterOffset: root.lit ? 2 : 7 }
        spacing: 10
        UITypeIcon { width: 54; height: 54 }
        Label { text: root.name; visible: root.lit; size: 30; fit: true; width: Math.min(implicitWidth, 150); anchors.verticalCenter: parent.verticalCenter }
    }
}
