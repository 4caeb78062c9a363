import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"
import "widgets"

// One piece changes hands.
EquipmentSellConfirmView {
    anchors.fill: parent
    _cell: cell; _totalPrice: totalPrice; _confirm: confirm; _cancel: cancel
    Person { who: "pepper"; size: 480; anchors { right: panel.right; rightMargin: -30; bottom: panel.top; bottomMargin: -206 } }
    Panel {
        id: panel
        title: Game.text("ui_equipment_sell_single"); ribbon: "ribbon"
        width: 1020; height: 560; anchors.centerIn: parent
        EquipmentSellCard { id: cell; width: parent.width; height: 176; side: 0 }
        SellTotal { id: totalPrice; y: 206; anchors.horizontalCenter: parent.horizontalCenter }
        Row {
            spacing: Theme.s4; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom }
            PushButton { id: cancel; kind: "plain"; text: Game.text("ui_cancel"); width: 360 }
            PushButton { id: confirm; kind: "danger"; text: Game.text("ui_sell"); width: 360 }
        }
    }
}
