import QtQuick
import Tarvik as C
import ".."

// The large ways out of the restaurant: market and exploration.
C.HomeMainButton {
    id: root
    property string icon                           // shown until the game sets its own
    property string text
    property string kind: "good"
    property bool locked: false
    implicitWidth: 270
    implicitHeight: 168
    _text: caption
    _icon: picture
    _daysUntilOpen: days
    _limitedLabel: limited
    SpringBody {
        button: root
        Skin { name: "tile_" + (root.locked ? "off" : root.kind) }
        Image {
            id: picture
            source: root.icon ? Theme.icon(root.icon) : ""
            width: 104; height: 104; sourceSize: Qt.size(208, 208)
            opacity: root.interactable ? 1 : .5
            anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: 10 }
        }
        OutlineText { id: caption; text: root.text; size: Theme.body; fit: true; width: parent.width - 20; edge: Theme.edge[root.locked ? "off" : root.kind]; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 14 } }
        Tag { id: days; property int count: 0; visible: count > 0; text: C.Game.text("ui_opens_in", { count: count }); anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: 56 } }
        Tag { id: limited; text: C.Game.text("ui_limited"); visible: false; anchors { left: parent.left; top: parent.top; margins: -12 } }
        Picture { name: "locked"; size: 52; visible: root.locked; anchors { right: parent.right; top: parent.top; margins: 8 } }
    }
}
