import QtQuick
import Tarvik as C

C.UITypeIcon {
    id: root
    implicitWidth: 48
    implicitHeight: 48
    Rectangle { anchors.fill: parent; radius: width * .3; color: root.colour; border { width: 3; color: "white" } }
    OutlineText { text: root.letter; size: root.height * .62; edge: root.outline; thick: 3; anchors.centerIn: parent }
}
