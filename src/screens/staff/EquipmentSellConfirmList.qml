import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"
import "widgets"

// Everything that the filter found, and what it brings together.
EquipmentSellConfirmView {
    anchors.fill: parent
    _scroller: scroller; _totalPrice: totalPrice; _confirm: confirm; _cancel: cancel
    Panel {
        title: Game.text("ui_equipment_sell_list"); ribbon: "ribbon"
        width: 1480; height: 940; anchors { horizontalCenter: parent.horizontalCenter; verticalCenter: parent.verticalCenter; verticalCenterOffset: 20 }
        GearList { id: scroller; anchors { fill: parent; leftMargin: -12; rightMargin: -28; bottomMargin: 150 } _cellPrefab: Component { EquipmentSellCard {} } }
        SellTotal { id: totalPrice; anchors { left: parent.left; leftMargin: 10; bottom: parent.bottom; bottomMargin: 4 } }
        Row {
            spacing: Theme.s3; anchors { right: parent.right; bottom: parent.bottom }
            PushButton { id: cancel; kind: "plain"; text: Game.text("ui_cancel"); width: 320 }
            PushButton { id: confirm; kind: "danger"; text: Game.text("ui_sell_all"); width: 400 }
        }
    }
}
