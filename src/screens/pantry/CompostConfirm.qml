pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui/widgets"

// Once more: what goes to the field.
C.CompostConfirmView {
    id: root
    anchors.fill: parent
    _scrollerCellContainer: foods
    _ok: ok
    _cancel: cancel
    _farmer: farmer
    farmerAsset: "0304004"
    Panel {
        id: panel
        title: C.Game.text("ui_compost_feed")
        width: 1080; height: 800; anchors { centerIn: parent; verticalCenterOffset: 20 }
        StaffStandingImage { id: farmer; size: 430; anchors { right: parent.right; rightMargin: -40; bottom: ok.top; bottomMargin: -30 } }
        C.ScrollerCellContainer {
            id: foods
            width: 640; anchors { top: parent.top; bottom: ok.top; bottomMargin: 24 }
            _scroller: rows
            _cellSize: 104
            _cellPrefab: Component { ReportRewardItemCell { width: rows.width } }
            Scroller { id: rows; anchors.fill: parent }
            ScrollMark { list: rows; height: parent.height; anchors.left: parent.right }
        }
        PushButton { id: cancel; text: C.Game.text("ui_cancel"); kind: "plain"; width: 400; height: 112; anchors { left: parent.left; leftMargin: 40; bottom: parent.bottom } }
        PushButton { id: ok; text: C.Game.text("ui_compost_feed_ok"); width: 460; height: 112; size: 48; anchors { right: parent.right; rightMargin: 40; bottom: parent.bottom } }
    }
}
