import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// What somebody has said to you. A tap, and it is said again.
VoiceDialogView {
    id: root
    anchors.fill: parent
    _close: close
    _title: panel
    _emptyMark: emptyMark
    _scroller: scroller
    _staffStanding: staffStanding
    _serif: serif
    component VoiceCell: VoiceDialogCell {
        id: cell
        readonly property bool locked: !button.interactable
        _button: button
        _title: titleText
        _newMark: newMark
        _lockedMark: lockedMark
        _level: level
        Pressable {
            id: button
            anchors.fill: parent; sound: ""
            Skin { name: cell.playing ? "card_on" : cell.locked ? "slot" : "card" }
            Item { visible: !cell.locked; width: 84; height: 84; x: 20; y: 22; Skin { name: cell.playing ? "round_main" : "round_love" } Picture { name: cell.playing ? "sprite/voiceIcon" : "mark-play"; size: 56; anchors { centerIn: parent; verticalCenterOffset: -3 } } }
            Label { id: titleText; size: 34; fit: true; x: 122; width: 256; height: parent.height - 4 }
            Row {
                id: lockedMark
                spacing: 12; anchors.centerIn: parent
                Picture { name: "locked"; size: 60; anchors.verticalCenter: parent.verticalCenter }
                Picture { name: "pink-heart"; size: 40; anchors.verticalCenter: parent.verticalCenter }
                Label { id: level; size: 36; color: Theme.inkSoft; anchors.verticalCenter: parent.verticalCenter }
            }
            Badge { id: newMark; count: -1; anchors { right: parent.right; top: parent.top; margins: -8 } }
        }
    }
    Lively { id: staffStanding; size: 1010; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: -590; bottom: parent.bottom; bottomMargin: -50 } }
    Panel {
        id: panel
        property string name
        width: 1000; height: 760; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: 340; verticalCenter: parent.verticalCenter; verticalCenterOffset: 20 }
        title: Game.text("ui_voice_title", { name: name })
        ScrollerGridCellContainer {
            id: scroller
            anchors { fill: parent; leftMargin: 26; topMargin: -8 }
            _scroller: rows
            _gridCount: 2
            _gridCellSize: Qt.size(400, 132)
            _cellMargin: 30
            _cellPrefab: Component { VoiceCell {} }
            Scroller { id: rows; anchors.fill: parent; padding: 14 }
        }
        Nothing { id: emptyMark; icon: "hot-beverage"; text: Game.text("ui_voice_empty"); width: 800; anchors.centerIn: parent }
    }
    Says { id: serif; width: 600; size: 36; tail: .3; anchors { horizontalCenter: staffStanding.horizontalCenter; horizontalCenterOffset: 60; top: parent.top; topMargin: parent.height - 1040 } }
    CloseButton { id: close; of: panel }
}
