import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// One row of the box of presents.
TrayCell {
    id: root
    property bool received: false
    _title: title
    _message: message
    _time: time
    _itemIcon: icon
    _receiveButton: received ? null : take
    Plate { look: "card"; anchors { fill: parent; bottomMargin: 16 } }
    UIItemIcon { id: icon; x: 20; y: 14; width: 120; height: 120 }
    Label { id: title; size: 36; font.weight: Font.Black; x: 164; y: 16; width: root.width - (root.received ? 200 : 480) }
    Label { id: message; size: Theme.small; color: Theme.inkSoft; x: 164; y: 62; width: root.width - (root.received ? 200 : 480) }
    Label { id: time; size: Theme.small; color: root.received ? Theme.inkSoft : Theme.inkBad; x: 164; y: 100 }
    PushButton { id: take; visible: !root.received; text: Game.text("ui_receive"); kind: "good"; compact: true; width: 240; anchors { right: parent.right; rightMargin: 28 } y: 38 }
}
