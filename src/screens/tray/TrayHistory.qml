pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

TrayHistoryView {
    anchors.fill: parent
    _close: close
    _scroller: list
    _emptyContainer: empty
    Panel {
        id: panel
        title: Game.text("ui_gifts_history")
        anchors.centerIn: parent
        width: 1300; height: 860
        ScrollerCellContainer {
            id: list
            anchors.fill: parent
            _scroller: rows
            _cellSize: 164
            _cellPrefab: Component { Present { received: true; width: rows.width } }
            Scroller { id: rows; anchors { fill: parent; rightMargin: 30 } }
            ScrollMark { list: rows; height: rows.height; anchors.right: parent.right }
        }
        Label { id: empty; text: Game.text("ui_gifts_none_taken"); color: Theme.inkSoft; anchors.centerIn: parent }
    }
    CloseButton { id: close; of: panel }
}
