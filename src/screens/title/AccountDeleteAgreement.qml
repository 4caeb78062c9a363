import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

AccountDeleteAgreementView {
    anchors.fill: parent
    _okButton: ok
    _closeButton: cancel
    _toggle: check
    Panel {
        anchors.centerIn: parent
        title: Game.text("ui_account_delete"); ribbon: "ribbon"
        width: 1160; height: 720
        Message { text: Game.text("ui_account_delete_body"); size: 36; width: parent.width; height: 340 }
        UICheckBox { id: check; text: Game.text("ui_account_delete_agree"); y: 360; anchors.horizontalCenter: parent.horizontalCenter }
        Row {
            anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom }
            spacing: Theme.s4
            PushButton { id: cancel; text: Game.text("ui_cancel"); kind: "plain"; width: 360; sound: "hide" }
            PushButton { id: ok; text: Game.text("ui_next"); kind: "danger"; width: 360 }
        }
    }
}
