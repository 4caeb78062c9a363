pragma ComponentBehavior: Bound
import QtQuick

// Those who appear in a story, side by side, looking over the edge below. One is large, three overlap.
Item {
    id: root
    property var who: []                           // their pictures
    anchors { fill: parent; topMargin: -18 }       // ears and hats may look over the frame
    clip: true
    Row {
        id: row
        readonly property real side: Math.min(root.height * 1.04, root.width / (1 + .62 * (root.who.length - 1)))
        spacing: -side * .38; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -side * .04 }
        Repeater { model: root.who; Image { required property var modelData; source: modelData; width: row.side; height: width; sourceSize: Qt.size(width, height) } }
    }
}
