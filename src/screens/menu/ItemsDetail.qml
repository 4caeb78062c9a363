pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui/widgets"

// Several things with what they are for.
ItemListView {
    anchors.fill: parent
    _title: title
    _close: close
    _scrollerCellContainer: list
    Panel {
        id: panel
        width: 1240; height: 860; anchors { centerIn: parent; verticalCenterOffset: 20 }
        ScrollerCellContainer {
            id: list
            anchors { fill: parent; topMargin: 36 }
            _scroller: rows
            _cellSize: 156
            _cellPrefab: Component { ItemRow { width: rows.width } }
            Scroller { id: rows; anchors { fill: parent; rightMargin: 30 } spacing: 14 }
            ScrollMark { list: rows; height: rows.height; anchors.right: parent.right }
        }
        Ribbon { id: title; look: "ribbon_gold"; anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: -84 } }
    }
    CloseButton { id: close; of: panel }
}
