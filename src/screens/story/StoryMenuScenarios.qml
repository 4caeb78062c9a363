import QtQuick
import Tarvik as C
import "../../ui/widgets"
import "widgets"

// The stories of one of them, or of one event.
C.StoryMenuScenariosView {
    id: root
    anchors.fill: parent
    _close: close
    _title: panel
    _scrollerGridCellContainer: grid
    Panel {
        id: panel
        property alias text: panel.title
        readonly property bool full: rows.contentHeight > 508
        width: 1420; height: full ? 930 : 690; anchors { centerIn: parent; verticalCenterOffset: 20 } // the next board looks in
        Bookcase {
            anchors.fill: parent
            list: rows; row: 508
            C.ScrollerGridCellContainer {
                id: grid
                anchors { fill: parent; leftMargin: 10; rightMargin: panel.full ? 26 : 10 }
                _scroller: rows
                _gridCount: 4
                _gridCellSize: Qt.size(width / 4, 508)
                _cellPrefab: Component { StoryMenuScenarioCell { book { width: 300; height: 420; letters: 32 } } }
                Scroller { id: rows; anchors.fill: parent }
                OutlineText { visible: rows.empty; text: C.Game.text("ui_story_menu_nothing"); size: 44; anchors.centerIn: parent }
                ScrollMark { list: rows; height: rows.height - 40; anchors { left: parent.right; leftMargin: 4; verticalCenter: parent.verticalCenter } }
            }
        }
    }
    CloseButton { id: close; of: panel }
}
