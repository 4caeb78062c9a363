import QtQuick
import Tarvik
import "../../../ui"
import "../../../ui/widgets"

// A product of the shop on its card.
ShopCell {
    id: cell
    _purchaseButton: purchaseButton
    _infoButton: infoButton
    _purchasePriceLabel: purchaseButton
    _name: name
    _itemCount: itemCount
    _extraText: extraText
    _itemImage: itemImage
    _limitedInfo: limitedInfo
    _soldOut: soldOut
    _items: items
    Item {
        y: 30; width: 400; height: 700
        Plate { look: cell.white ? "card" : "card_on"; anchors.fill: parent }
        Rectangle { x: 14; y: 14; width: 372; height: 330; radius: 18; gradient: Gradient { GradientStop { position: 0; color: cell.white ? "#e2f5fc" : "#fff3cf" } GradientStop { position: 1; color: cell.white ? "#a6d9f2" : "#ffd68a" } } }
        Image { id: itemImage; width: 340; height: 340; sourceSize: Qt.size(512, 512); fillMode: Image.PreserveAspectFit; anchors.horizontalCenter: parent.horizontalCenter; y: 4; opacity: soldOut.visible ? .45 : 1 }
        OutlineText { id: itemCount; size: 56; edge: Theme.edge.wood; anchors { right: parent.right; rightMargin: 26 } y: 264 }
        Tag { id: limitedInfo; property string value; text: Game.text("ui_time_left", { time: value }); kind: "danger"; x: -8; y: -14 }
        RoundIcon { id: infoButton; icon: "mark-help"; kind: "info"; width: 88; height: 88; anchors { right: parent.right; top: parent.top; margins: 8 } }
        Label { id: name; size: 38; fit: true; font.weight: Font.Black; horizontalAlignment: Text.AlignHCenter; x: 20; y: 356; width: 360; height: 56 }
        Message { id: extraText; size: Theme.small; color: Theme.inkSoft; x: 28; y: items.visible ? 404 : 412; width: 344; height: items.visible ? 44 : implicitHeight }
        UIItemList { id: items; size: 104; gap: 18; width: 372; x: 14; y: 450 }
        PushButton { id: purchaseButton; kind: "good"; icon: "pearl"; size: 46; width: 340; height: 112; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 26 } }
        Tag { id: soldOut; text: Game.text("ui_sold_out"); kind: "wood"; size: 48; anchors.horizontalCenter: parent.horizontalCenter; y: 150 }
    }
}
