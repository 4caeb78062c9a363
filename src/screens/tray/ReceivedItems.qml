import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

ReceivedItemsView {
    anchors.fill: parent
    _title: panel
    _ok: ok
    _scrollerCellContainer: list
    Panel {
        id: panel
        property alias text: panel.title
        ribbon: "ribbon_gold"
        anchors.centerIn: parent
        width: 1000; height: 800
        ScrollerCellContainer {
            id: list
            anchors { fill: parent; bottomMargin: 124 }
            _scroller: rows
            _cellSize: 152
            _cellPrefab: Component {
                ReceivedItemCell {
                    width: rows.width
                    _name: name
                    _note: note
                    _itemIcon: icon
                    Plate { look: "card"; anchors { fill: parent; bottomMargin: 14 } }
                    UIItemIcon { id: icon; x: 20; y: 10; width: 116; height: 116 }
                    Label { id: name; size: 36; font.weight: Font.Black; x: 164; width: parent.width - 190; height: note.text ? 84 : 138 }
                    Label { id: note; size: Theme.small; color: Theme.inkInfo; x: 164; y: 80 }
                }
            }
            Scroller { id: rows; anchors { fill: parent; rightMargin: 30 } clip: true }
            ScrollMark { list: rows; height: rows.height; anchors.right: parent.right }
        }
        PushButton { id: ok; text: Game.text("ui_ok"); width: 360; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    }
}
