pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui/widgets"

// What lies in the basket.
ItemListView {
    anchors.fill: parent
    _close: close
    _scrollerCellContainer: list
    Panel {
        id: panel
        title: Game.text("ui_items")
        width: 1360; height: 900; anchors { centerIn: parent; verticalCenterOffset: 24 }
        ScrollerCellContainer {
            id: list
            anchors.fill: parent
            _scroller: rows
            _cellSize: 156
            _cellPrefab: Component { ItemRow { width: rows.width; _buyButton: buyButton } }
            Scroller { id: rows; anchors { fill: parent; rightMargin: 30 } spacing: 14 }
            ScrollMark { list: rows; height: rows.height; anchors.right: parent.right }
        }
    }
    CloseButton { id: close; of: panel }
}
