import QtQuick
import Tarvik
import ".."

// One tab of a UIButtonGroup, standing on the upper edge of a plate or window. The chosen one cannot be pressed.
UIButton {
    id: root
    property string text
    property string icon
    property int badge: 0
    readonly property bool lit: !interactable
    sound: "tab"
    implicitWidth: 220
    implicitHeight: 92
    BorderImage {
        source: Theme.skin(root.lit ? "tab_on" : "tab_off")
        anchors { fill: parent; margins: -Theme.shadePad; topMargin: -Theme.shadePad + (root.lit ? 0 : 10) }
        border { left: 62; right: 62; top: 62; bottom: 26 }
    }
    Row {
        anchors.centerIn: parent
        anchors.verticalCenterOffset: root.lit ? 2 : 7
        spacing: 8
        Picture { name: root.icon; size: 50; visible: name; anchors.verticalCenter: parent.verticalCenter }
        OutlineText {
            text: root.text; size: Theme.body; fit: true
            width: Math.min(implicitWidth, root.width - (root.icon ? 84 : 28))
            color: root.lit ? Theme.ink : "white"; thick: root.lit ? 0 : 3; edge: Theme.edge.wood
            anchors.verticalCenter: parent.verticalCenter
        }
    }
    Badge { count: root.badge; anchors { right: parent.right; top: parent.top; margins: -6 } }
}
