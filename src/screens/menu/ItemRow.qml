import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// A thing and what it is for.
ItemDetailCell {
    property alias buyButton: buy
    _itemIcon: itemIcon
    _itemName: itemName
    _itemDescription: itemDescription
    Plate { look: "card"; anchors.fill: parent }
    UIItemIcon { id: itemIcon; x: 18; y: 16; width: 124; height: 124 }
    Label { id: itemName; size: 38; x: 168; y: 24 }
    Label { id: itemDescription; size: 32; color: Theme.inkSoft; x: 168; y: 80; width: parent.width - x - (buy.visible ? 290 : 30); height: 50; fit: true }
    PushButton { id: buy; visible: false; text: Game.text("ui_buy"); icon: "shopping-bags"; kind: "good"; width: 240; height: 96; anchors { right: parent.right; rightMargin: 24; verticalCenter: parent.verticalCenter } }
}
