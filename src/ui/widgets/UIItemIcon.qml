import QtQuick
import Tarvik as C
import ".."

// A thing with its count, as the game sets it.
C.UIItemIcon {
    id: root
    property bool asynchronous: false              // it shows only later
    implicitWidth: 132
    implicitHeight: 132
    _icon: icon
    _count: count
    Skin { name: "slot" }
    Image { id: icon; asynchronous: root.asynchronous; width: root.width * .74; height: width; sourceSize: Qt.size(width * 2, width * 2); anchors.centerIn: parent; anchors.verticalCenterOffset: -6; fillMode: Image.PreserveAspectFit }
    OutlineText { id: count; size: Theme.body; fit: true; least: 16; width: Math.min(implicitWidth, root.width + 16); edge: Theme.edge.wood; anchors { right: parent.right; rightMargin: Math.min(4, (root.width - width) / 2); bottom: parent.bottom; bottomMargin: -2 } }
}
