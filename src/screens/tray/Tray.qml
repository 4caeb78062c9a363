pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

TrayView {
    id: root
    anchors.fill: parent
    _close: close
    _history: history
    _receiveAll: all
    _scroller: list
    _emptyContainer: empty
    Panel {
        id: panel
        title: Game.text("ui_gifts")
        anchors.centerIn: parent
        width: 1400; height: 940
        ScrollerCellContainer {
            id: list
            anchors { fill: parent; bottomMargin: 124 }
            _scroller: rows
            _cellSize: 164
            _cellPrefab: Component { Present { width: rows.width } }
            Scroller { id: rows; anchors { fill: parent; rightMargin: 30 } }
            ScrollMark { list: rows; height: rows.height; anchors.right: parent.right }
        }
        Item {
            id: empty
            visible: false // until the server has said so
            anchors { fill: parent; bottomMargin: 124 }
            Picture { name: "wrapped-gift"; size: 220; anchors.centerIn: parent; anchors.verticalCenterOffset: -60; opacity: .6 }
            Label { text: Game.text("ui_gifts_empty"); color: Theme.inkSoft; anchors { horizontalCenter: parent.horizontalCenter; top: parent.verticalCenter; topMargin: 80 } }
        }
        PushButton { id: history; kind: "plain"; text: Game.text("ui_gifts_history"); width: 420; anchors { left: parent.left; bottom: parent.bottom } }
        PushButton { id: all; visible: false; text: Game.text("ui_receive_all"); width: 420; anchors { right: parent.right; bottom: parent.bottom } }
    }
    CloseButton { id: close; of: panel }
}
