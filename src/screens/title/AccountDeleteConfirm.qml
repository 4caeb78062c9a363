import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

AccountDeleteConfirmView {
    anchors.fill: parent
    _okButton: ok
    _cancelButton: cancel
    _userName: name.value
    _userId: openId.value
    _restaurantLevel: level.value
    _paidRuby: paid.value
    _freeRuby: free.value
    component Line: Plate {
        id: line
        property string caption
        readonly property alias value: number
        look: "slot"; width: 980; height: 76
        Label { text: line.caption; color: Theme.inkSoft; x: 28; anchors.verticalCenter: parent.verticalCenter }
        Label { id: number; size: 36; font.weight: Font.Black; anchors { right: parent.right; rightMargin: 28; verticalCenter: parent.verticalCenter } }
    }
    Panel {
        anchors.centerIn: parent
        title: Game.text("ui_account_delete_confirm"); ribbon: "ribbon"
        width: 1120; height: 800
        Column {
            anchors.horizontalCenter: parent.horizontalCenter
            spacing: 18
            Line { id: name; caption: Game.text("ui_profile_name") }
            Line { id: openId; caption: Game.text("ui_profile_id") }
            Line { id: level; caption: Game.text("ui_restaurant_level") }
            Line { id: paid; caption: Game.text("ui_paid_pearl") }
            Line { id: free; caption: Game.text("ui_pearl") }
        }
        Row {
            anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom }
            spacing: Theme.s4
            PushButton { id: cancel; text: Game.text("ui_cancel"); kind: "plain"; width: 360; sound: "hide" }
            PushButton { id: ok; text: Game.text("ui_account_delete"); kind: "danger"; width: 420 }
        }
    }
}
