import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

StoryTestView {
    anchors.fill: parent
    _gridCellContainer: grid
    _info: info
    _play: play
    Rectangle { anchors.fill: parent; color: Theme.sand }
    Label { id: info; x: 60; y: 40; height: 104; size: 44 }
    PushButton { id: play; text: "Play"; anchors { right: parent.right; rightMargin: 60 } y: 36 }
    ScrollerGridCellContainer {
        id: grid
        anchors { fill: parent; margins: 60; topMargin: 170 }
        _scroller: rows
        _gridCellSize: Qt.size(360, 130)
        _gridCount: 5
        _cellPrefab: Component {
            TextCell { width: 360; height: 130; _text: words; _touchArea: button; Pressable { id: button; anchors { fill: parent; margins: 6 } Rectangle { anchors.fill: parent; radius: 12; color: Theme.paper } Label { id: words; anchors.fill: parent; size: Theme.small; horizontalAlignment: Text.AlignHCenter } } }
        }
        Scroller { id: rows; anchors.fill: parent }
    }
}
