import QtQuick
import Tarvik
import "../../../ui/widgets"

// A piece of gear and what it brings.
EquipmentSellCell {
    id: root
    property alias side: card.side
    _button: card; _price: price
    GearCard {
        id: card
        anchors.fill: parent; side: 132
        Column {
            anchors.centerIn: parent
            visible: card.side > 0
            spacing: 4
            Picture { name: "gold-coin"; size: 58; anchors.horizontalCenter: parent.horizontalCenter }
            Label { id: price; size: 36; fit: true; width: card.side - 10; horizontalAlignment: Text.AlignHCenter; font.weight: Font.Black }
        }
    }
}
