import QtQuick
import Tarvik
import "../../ui/widgets"
import "widgets"

// Pepper buys what nobody needs.
EquipmentSellView {
    anchors.fill: parent
    _tabs: shelf.tabs; _scroller: shelf.scroller; _uiBack: shelf.uiBack; _empty: shelf.empty; _equipmentCount: shelf.equipmentCount
    _hasSkillToggle: shelf.hasSkillToggle; _noSkillToggle: shelf.noSkillToggle; _orderButton: shelf.orderButton
    _autoSell: autoSell; _says: speech
    Item { id: speech; property string text }
    GearShelf {
        id: shelf
        title: Game.text("ui_equipment_sell"); who: "pepper"; treasured: false
        says: speech.text
        cell: Component { EquipmentSellCard {} }
        PushButton { id: autoSell; y: 12; text: Game.text("ui_equipment_sell_many"); icon: "gold-coin"; width: parent.width; height: 108 }
    }
}
