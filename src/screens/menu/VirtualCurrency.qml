import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// The pearls in the purse, by where they came from.
VirtualCurrencyView {
    anchors.fill: parent
    _close: close
    _paidCount: paidCount
    _freeCount: freeCount
    component Amount: Plate {
        id: amount
        property string icon
        property string name
        property string note
        property alias text: number.text
        look: "slot"; width: parent.width; height: 170
        Picture { name: amount.icon; size: 120; x: 26; anchors.verticalCenter: parent.verticalCenter }
        Label { text: amount.name; size: Theme.label; x: 176; y: 34 }
        Label { text: amount.note; size: Theme.small; fit: true; color: Theme.inkSoft; x: 176; y: 90; width: number.x - x - 20 }
        Label { id: number; size: 64; font.weight: Font.Black; anchors { right: parent.right; rightMargin: 40; verticalCenter: parent.verticalCenter } }
    }
    Panel {
        id: panel
        title: Game.text("ui_pearl")
        width: 1140; height: 520; anchors.centerIn: parent
        Column {
            width: parent.width; y: 10; spacing: 24
            Amount { id: freeCount; icon: "pearl"; name: Game.text("ui_pearl"); note: Game.text("ui_free_pearl_note") }
            Amount { id: paidCount; icon: "blue-pearl"; name: Game.text("ui_paid_pearl"); note: Game.text("ui_paid_pearl_note") }
        }
    }
    CloseButton { id: close; of: panel }
}
