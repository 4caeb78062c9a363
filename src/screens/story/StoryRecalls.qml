import QtQuick
import Tarvik as C
import "../../ui/widgets"
import "widgets"

// One page of the album.
C.StoryRecallsView {
    id: root
    anchors.fill: parent
    _close: close
    _title: panel
    _scrollerGridCellContainer: grid
    Panel {
        id: panel
        property alias text: panel.title
        width: 1420; height: Math.min(900, 146 + rows.contentHeight); anchors { centerIn: parent; verticalCenterOffset: 20 }
        C.ScrollerGridCellContainer {
            id: grid
            anchors.fill: parent
            _scroller: rows
            _gridCount: 3
            _gridCellSize: Qt.size(width / 3 - 20, 330)
            _cellMargin: 22
            _cellPrefab: Component { StoryRecallCell {} }
            Scroller { id: rows; anchors.fill: parent; padding: 8 }
        }
    }
    CloseButton { id: close; of: panel }
}
