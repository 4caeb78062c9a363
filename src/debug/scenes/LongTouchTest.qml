import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

LongTouchTestView {
    component Cell: LongTouchCell { width: 400; height: 300; Rectangle { anchors { fill: parent; margins: 10 } radius: 24; color: Theme.paper } Label { text: "Tap or hold"; anchors.centerIn: parent } }
    anchors.fill: parent
    _cell1: one
    _cell2: two
    _scroller: list
    Rectangle { anchors.fill: parent; color: Theme.sand }
    Label { text: "The log tells what was felt."; x: 110; y: 440 }
    Cell { id: one; x: 100; y: 100 }
    Cell { id: two; x: 560; y: 100 }
    ScrollerCellContainer { id: list; x: 1100; y: 100; width: 400; height: 700; _scroller: rows; _cellSize: 300; _cellPrefab: Component { Cell {} } Scroller { id: rows; anchors.fill: parent } }
}
