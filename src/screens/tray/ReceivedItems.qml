pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui/widgets"

C.ReceivedItemsView {
    anchors.fill: parent
    _title: title
    _ok: ok
    _scrollerCellContainer: list
    _equipmentCellPrefab: Component { ReportRewardEquipmentCell { width: rows.width } }
    Panel {
        id: panel
        anchors.centerIn: parent
        width: 1000; height: Math.min(800, Math.max(440, rows.contentHeight + 300))
        C.ScrollerCellContainer {
            id: list
            anchors { fill: parent; topMargin: 44; bottomMargin: 134 }
            _scroller: rows
            _cellPrefab: Component { ReportRewardItemCell { width: rows.width } }
            Scroller { id: rows; anchors { fill: parent; rightMargin: 30 } }
            ScrollMark { list: rows; height: rows.height; anchors.right: parent.right }
        }
        PushButton { id: ok; text: C.Game.text("ui_ok"); width: 360; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
        Ribbon { id: title; look: "ribbon_gold"; anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: -84 } }
    }
}
