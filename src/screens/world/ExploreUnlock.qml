pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// The tasks that open something; Anzu counts.
C.ExploreUnlockView {
    anchors.fill: parent
    _scroller: list
    _ok: ok
    _title: panel
    _note: note
    component Task: C.ChallengeInfoCell {
        id: task
        height: 184
        _itemIcon: itemIcon
        _itemButton: itemButton
        _challengeTitle: title
        _progressBar: bar
        _progressText: progressText
        _clear: clear
        Skin { name: "card" }
        Pressable { id: itemButton; x: 22; y: 20; width: 144; height: 144; UIItemIcon { id: itemIcon; anchors.fill: parent } }
        Label { id: title; size: 34; lineHeight: .85; wrapMode: Text.Wrap; maximumLineCount: 2; anchors { left: parent.left; leftMargin: 194; right: parent.right; rightMargin: clear.visible ? 200 : 40 } y: 14; height: 98 }
        UIProgressBar { id: bar; glide: 0; tints: [clear.visible ? "green" : "amber"]; height: 38; anchors { left: parent.left; leftMargin: 194; right: parent.right; rightMargin: clear.visible ? 200 : 40; bottom: parent.bottom; bottomMargin: 24 } }
        OutlineText { id: progressText; size: 32; anchors.centerIn: bar; anchors.verticalCenterOffset: -2 }
        Paw { id: clear; size: 140; anchors { right: parent.right; rightMargin: 40; verticalCenter: parent.verticalCenter } }
    }
    Panel {
        id: panel
        property alias text: panel.title
        width: 1180; height: Math.min(900, rows.contentHeight + 320) // as high as its rows
        anchors { centerIn: parent; horizontalCenterOffset: 190; verticalCenterOffset: 20 }
        C.ScrollerCellContainer {
            id: list
            anchors { fill: parent; bottomMargin: 196 }
            _scroller: rows
            _cellSize: 184
            _cellPrefab: Component { Task { width: rows.width } }
            Scroller { id: rows; spacing: 16; anchors { fill: parent; rightMargin: 30 } }
            ScrollMark { list: rows; height: rows.height; anchors.right: parent.right }
        }
        Label { id: note; text: C.Game.text("ui_tasks_note"); size: 32; color: Theme.inkSoft; anchors { horizontalCenter: parent.horizontalCenter; bottom: ok.top; bottomMargin: 16 } }
        PushButton { id: ok; text: C.Game.text("ui_ok"); width: 420; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -8 } }
    }
    Person { who: "anzu"; size: 760; anchors { right: panel.left; rightMargin: -110; bottom: parent.bottom; bottomMargin: -40 } }
}
