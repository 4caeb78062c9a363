pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../ui/widgets"

// A list of the workshop.
ScrollerCellContainer {
    id: root
    _scroller: rows
    _cellSize: 94
    _cellPrefab: Component { TextRow { width: rows.width } }
    Scroller { id: rows; anchors { fill: parent; rightMargin: 26 } }
    ScrollMark { list: rows; height: rows.height; anchors.right: parent.right }
}
