import QtQuick
import Tarvik
import "../../ui/widgets"
import "widgets"

// Which piece shall be tuned up? A touch on a piece opens its table.
EquipmentEnhanceView {
    anchors.fill: parent
    _tabs: shelf.tabs; _scroller: shelf.scroller; _uiBack: shelf.uiBack; _empty: shelf.empty; _equipmentCount: shelf.equipmentCount
    _hasSkillToggle: shelf.hasSkillToggle; _noSkillToggle: shelf.noSkillToggle; _orderButton: shelf.orderButton
    GearShelf {
        id: shelf
        title: Game.text("ui_equipment_enhance"); who: "mocha"
        says: Game.text("ui_equipment_enhance_says")
        cell: Component {
            EquipmentEnhanceCell {
                id: cell
                _selectButton: card; _favoriteButton: favorite; _staffIcon: staffIcon
                GearCard {
                    id: card
                    anchors.fill: parent; side: 92
                    RoundIcon { id: favorite; kind: cell.favorite ? "love" : "plain"; icon: "pink-heart"; iconSize: 42; width: 72; height: 72; x: 16; y: cell.worn ? 6 : 50; opacity: cell.favorite ? 1 : .55 }
                    UIFaceIcon { id: staffIcon; visible: cell.worn; width: 68; height: 68; x: 18; y: 97 }
                }
                Tag { visible: cell.away || cell.complete; text: cell.away ? Game.text("ui_select_placed_explore") : Game.text("ui_equipment_enhance_full"); kind: cell.away ? "good" : "main"; x: 8; y: -10 }
            }
        }
    }
}
