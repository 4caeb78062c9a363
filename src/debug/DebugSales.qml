import QtQuick
import Tarvik
import "../ui"
import "../ui/widgets"

// Over a sales day: its numbers, its log, and a step at a time.
DebugSales {
    id: root
    component Go: PushButton { compact: true; kind: "info"; height: 88; width: 170; size: Theme.small }
    component Words: Text { color: "white"; font { family: Theme.text; weight: Font.Medium; pixelSize: Theme.tiny } wrapMode: Text.Wrap }
    anchors.fill: parent
    _showMenu: showMenu
    _showLog: showLog
    _menuContainer: menu
    _logContainer: log
    _scrollerCellContainer: lines
    _infoCustomer: infoCustomer
    _infoBonusSkill: infoBonusSkill
    _apocalypse: apocalypse
    _playStep: playStep
    _cookStaffCells: [cook1, cook2, cook3, cook4]
    _sellerStaffCells: [seller1, seller2, seller3, seller4]
    Rectangle {
        id: menu
        color: Theme.night; opacity: .9; radius: 24; anchors { fill: parent; margins: 36; bottomMargin: 136 }
        Words { id: infoCustomer; x: 30; y: 24; width: 590 }
        Words { id: infoBonusSkill; x: 30; y: 300; width: 590 }
        Row { x: 640; y: 24; spacing: 8; StaffAtWork { id: cook1 } StaffAtWork { id: cook2 } StaffAtWork { id: cook3 } StaffAtWork { id: cook4 } }
        Row { x: 640; y: 440; spacing: 8; StaffAtWork { id: seller1 } StaffAtWork { id: seller2 } StaffAtWork { id: seller3 } StaffAtWork { id: seller4 } }
    }
    Rectangle {
        id: log
        color: Theme.night; opacity: .9; radius: 24; width: 860; anchors { right: parent.right; top: parent.top; bottom: parent.bottom; margins: 36; bottomMargin: 136 }
        ScrollerCellContainer {
            id: lines
            anchors { fill: parent; margins: 24 }
            _scroller: rows
            _cellSize: 44
            _cellPrefab: Component { TextCell { _text: words; width: rows.width; Words { id: words; width: parent.width; elide: Text.ElideRight; wrapMode: Text.NoWrap } } }
            Scroller { id: rows; anchors.fill: parent; clip: true }
        }
    }
    Row {
        spacing: 12; anchors { left: parent.left; leftMargin: 36; bottom: parent.bottom; bottomMargin: 24 }
        Go { id: showMenu; text: "Info" }
        Go { id: showLog; text: "Log" }
        Go { id: playStep; text: "Step"; kind: "main" }
        Go { id: apocalypse; text: "−10 HP"; kind: "danger" }
    }
}
