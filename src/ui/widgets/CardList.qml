import QtQuick
import Tarvik
import "."

// Large cards in rows, as many as the width holds: staff, unless another cell is given.
ScrollerGridCellContainer {
    id: root
    property real cardWidth: 404                   // at least
    property real cardHeight: 700
    property bool filtered: false
    property string empty: Game.text(filtered ? "ui_filter_empty" : "ui_staff_nobody") // in place of the cards
    property bool centered: true                   // a few stand in the middle
    readonly property real room: height - 20
    readonly property int columns: Math.max(1, Math.floor((width - 16) / (cardWidth + 20)))
    _scroller: rows
    _cellMargin: 20
    _centered: centered
    _gridCount: columns
    _gridCellSize: Qt.size((width - 16) / columns - 20, room > 1.15 * cardHeight && room < 2 * cardHeight ? Math.min(room, 1.3 * cardHeight) : cardHeight) // in a high window larger pictures
    _cellPrefab: Component { StaffListCell {} }
    Scroller { id: rows; x: 4; width: parent.width - 28; height: root.centered ? Math.min(parent.height, contentHeight) : parent.height; anchors.verticalCenter: parent.verticalCenter; padding: 10 }
    ScrollMark { list: rows; anchors { right: parent.right; rightMargin: 6; top: parent.top; bottom: parent.bottom; topMargin: 12; bottomMargin: 12 } }
    Nothing { visible: root.empty && rows.empty; icon: "hot-beverage"; text: root.empty; anchors.centerIn: parent }
}
