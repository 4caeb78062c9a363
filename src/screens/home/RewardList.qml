pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui/widgets"

// What came in, one below the other.
C.ScrollerCellContainer {
    id: root
    readonly property real length: rows.contentHeight
    anchors.fill: parent
    _scroller: rows
    _cellSize: 92
    _cellPrefab: Component { ReportRewardItemCell { width: rows.width; height: 92 } }
    Scroller { id: rows; anchors.fill: parent }
    ScrollMark { list: rows; height: rows.height; anchors { right: parent.right; rightMargin: -20 } }
}
