pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../ui"
import "../ui/widgets"

// Over a sales day: its numbers, its log, and a step at a time.
DebugSales {
    id: root
    component Go: PushButton { compact: true; kind: "info"; width: 150; size: Theme.small }
    component Pane: Rectangle { color: Theme.night; opacity: .94; radius: 24; anchors { fill: parent; margins: 36; topMargin: 130; rightMargin: 210 } UIBlocker { anchors.fill: parent } }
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
    Pane {                                         // clock, pause and boosters stay in reach
        id: menu
        Column {
            x: 30; y: 24; spacing: 12
            Words { id: infoCustomer; width: 460 }
            Words { id: infoBonusSkill; width: 460 }
        }
        Grid {
            x: 500; y: 24; columns: 4; spacing: 8
            StaffAtWork { id: cook1 } StaffAtWork { id: cook2 } StaffAtWork { id: cook3 } StaffAtWork { id: cook4 }
            StaffAtWork { id: seller1 } StaffAtWork { id: seller2 } StaffAtWork { id: seller3 } StaffAtWork { id: seller4 }
        }
    }
    Pane {
        id: log
        anchors.leftMargin: parent.width - 1070
        ScrollerCellContainer {
            id: lines
            anchors { fill: parent; margins: 24 }
            _scroller: rows
            _cellSize: 44
            _cellPrefab: Component { TextCell { _text: words; width: rows.width; Words { id: words; width: parent.width; elide: Text.ElideRight; wrapMode: Text.NoWrap } } }
            Scroller { id: rows; anchors.fill: parent }
        }
    }
    Column {                                       // over the floor, where little happens
        spacing: 8; y: 490; anchors { right: parent.right; rightMargin: 36 }
        Go { id: showMenu; text: "Info" }
        Go { id: showLog; text: "Log" }
        Go { id: playStep; text: "Step"; kind: "main" }
        Go { id: apocalypse; text: "−10 HP"; kind: "danger" }
    }
}
