import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

ConfirmDialogView {
    anchors.fill: parent
    _title: panel
    _message: message
    _ok: ok
    _cancel: cancel
    Panel {
        id: panel
        property alias text: panel.title
        anchors.centerIn: parent
        ribbon: "ribbon_gold"
        width: 1000; height: 520
        Label { id: message; text: Game.text("ui_browser_confirm"); size: 38; anchors { fill: parent; bottomMargin: 130 } wrapMode: Text.Wrap; lineHeight: 1.2; horizontalAlignment: Text.AlignHCenter }
        Row {
            anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom }
            spacing: Theme.s4
            PushButton { id: cancel; text: Game.text("ui_cancel"); kind: "plain"; width: 360; sound: "hide" }
            PushButton { id: ok; text: Game.text("ui_ok"); width: 360 }
        }
    }
}
