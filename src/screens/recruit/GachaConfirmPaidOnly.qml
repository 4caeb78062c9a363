import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"
import "widgets"

// Before a draw that takes blue pearls only.
GachaConfirmView {
    id: root
    anchors.fill: parent
    _currentPaidPearl: currentPearl.before
    _afterPaidPearl: currentPearl.after
    _buttonPrice: ok
    _shortageText: shortageText
    _noticeText: noticeText
    _cancel: cancel
    _ok: ok
    Image { source: Game.picture("recruit/traveller_3"); width: 210; height: 448; anchors { left: panel.left; leftMargin: 90; top: panel.top; topMargin: -176 } }
    Panel {
        id: panel
        title: Game.text("ui_gacha_confirm")
        width: 1060; height: shortageText.visible || noticeText.text ? 540 : 440
        anchors { centerIn: parent; verticalCenterOffset: 70 }
        Column {
            width: parent.width; y: 20; spacing: 30
            PearlChange { id: currentPearl; name: Game.text("ui_paid_pearl"); paid: true; width: parent.width }
            Message { id: shortageText; text: Game.text("ui_paid_pearl_shortage"); color: Theme.inkBad; size: Theme.body; width: parent.width }
            Message { id: noticeText; size: Theme.small; color: Theme.inkSoft; width: parent.width }
        }
        PushButton { id: cancel; kind: "plain"; text: Game.text("ui_cancel"); width: 360; anchors { left: parent.left; bottom: parent.bottom } }
        PushButton { id: ok; property int value: 0; icon: "blue-pearl"; text: Game.text("ui_gacha_confirm_ok", { count: value }); width: 480; anchors { right: parent.right; bottom: parent.bottom } }
    }
}
