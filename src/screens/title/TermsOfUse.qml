import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

TermsOfUseView {
    anchors.fill: parent
    _agree: agree
    _disAgree: disagree
    _termsOfUse: terms
    Panel {
        anchors.centerIn: parent
        title: Game.text("def_tos"); ribbon: "ribbon_gold"
        width: 1100; height: 680
        Message { text: Game.text("ui_tos_body"); size: 38; width: parent.width; height: 230 }
        PushButton { id: terms; text: Game.text("ui_tos_read"); icon: "open-book"; kind: "info"; width: 560; y: 250; anchors.horizontalCenter: parent.horizontalCenter }
        Row {
            anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom }
            spacing: Theme.s4
            PushButton { id: disagree; text: Game.text("ui_tos_disagree"); kind: "plain"; width: 380; sound: "hide" }
            PushButton { id: agree; text: Game.text("ui_tos_agree"); width: 380 }
        }
    }
}
