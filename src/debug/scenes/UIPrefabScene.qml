import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

UIPrefabView {
    component Cell: TextCell { _text: words; Rectangle { anchors { fill: parent; margins: 6 } radius: 12; color: Theme.paper } Label { id: words; anchors.fill: parent; horizontalAlignment: Text.AlignHCenter } }
    anchors.fill: parent
    _vertical: vertical
    _horizontal: horizontal
    Rectangle { anchors.fill: parent; color: Theme.sand }
    ScrollerCellContainer { id: vertical; x: 60; y: 60; width: 300; height: parent.height - 120; _scroller: v; _cellSize: 120; _cellPrefab: Component { Cell { width: 300; height: 120 } } Scroller { id: v; anchors.fill: parent } }
    ScrollerCellContainer { id: horizontal; x: 460; y: 60; width: parent.width - 520; height: 160; _scroller: h; _cellSize: 160; _cellPrefab: Component { Cell { width: 160; height: 160 } } Scroller { id: h; anchors.fill: parent; horizontal: true } }
}
