import QtQuick
import Tarvik
import "."

// Large cards in rows, as many as the width holds: staff, unless another cell is given.
ScrollerGridCellContainer {
    id: root
    property real cardWidth: 404                   // at least
    property real cardHeight: 700
    property string empty: Game.text("ui_staff_nobody") // in place of the cards
    readonly property int columns: Math.max(1, Math.floor((width - 16) / (cardWidth + 20)))
    _scroller: rows
    _cellMargin: 20
    _gridCount: columns
    _gridCellSize: Qt.size((width - 16) / columns - 20, cardHeight)
    _cellPrefab: Component { StaffListCell {} }
    Scroller { id: rows; x: 4; width: parent.width - 28; height: parent.height; padding: 10; clip: true }
    ScrollMark { list: rows; anchors { right: parent.right; top: parent.top; bottom: parent.bottom; topMargin: 12; bottomMargin: 12 } }
    Nothing { visible: root.empty && rows.empty; icon: "hot-beverage"; text: root.empty; anchors.centerIn: parent }
}
