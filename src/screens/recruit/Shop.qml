import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"
import "widgets"

// The shop. Pepper keeps it: he finds the price of everything.
ShopView {
    id: root
    anchors.fill: parent
    _closeButton: closeButton
    _legalButton: legalButton
    _staminaRecoverButton: staminaRecoverButton
    _scroller: scroller
    _tabGroup: tabGroup
    _emptyView: emptyView
    _staminaView: staminaView
    _diamondMessage: diamondMessage
    _staminaMessage: staminaMessage
    _currencyHeader: currencyHeader

    PlacePicture { anchors.fill: parent; place: "country_5" }
    UIBlocker { anchors.fill: parent }
    Person { who: "pepper"; size: 780; x: -46; anchors { bottom: parent.bottom; bottomMargin: -20 } }
    Says { text: Game.text("ui_shop_says"); size: 34; width: 470; x: 60; y: root.height - 732 - height }
    Plate {
        id: paper
        anchors { fill: parent; leftMargin: 580; rightMargin: Theme.edgeGap; topMargin: 220; bottomMargin: 30 }
        ScrollerCellContainer {
            id: scroller
            width: Math.min(goods.contentWidth, parent.width - 16); height: Math.min(parent.height - 16, 830); anchors.centerIn: parent
            _scroller: goods
            _cellSize: 400
            _cellPrefab: Component { Goods {} }
            Scroller { id: goods; horizontal: true; spacing: 28; padding: 26; anchors { fill: parent; topMargin: 24 } }
        }
        Nothing { id: emptyView; anchors.centerIn: parent }
        Item {
            id: staminaView
            anchors.fill: parent
            Image { source: Theme.skin("rays"); width: 760; height: 760; anchors.horizontalCenter: parent.horizontalCenter; y: -60 }
            UIUpDownAnimation { width: 330; height: 330; anchors.horizontalCenter: parent.horizontalCenter; y: 120; Picture { name: "red-heart"; size: 330 } }
            OutlineText { id: staminaMessage; property int value: 0; text: "+" + value; size: 120; edge: Theme.edge.love; anchors.horizontalCenter: parent.horizontalCenter; anchors.horizontalCenterOffset: 150; y: 330 }
            Label { id: diamondMessage; property int value: 0; text: Game.text("ui_shop_stamina_message", { count: value }); size: Theme.label; anchors.horizontalCenter: parent.horizontalCenter; y: 510 }
            PushButton { id: staminaRecoverButton; icon: "pearl"; text: Game.text("ui_shop_stamina_ok"); width: 520; height: 120; size: 44; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 50 } }
        }
    }
    UIButtonGroup {
        id: tabGroup
        width: 990; height: 92
        anchors { left: paper.left; leftMargin: 40; bottom: paper.top; bottomMargin: -10 }
        Row {
            UITab { objectName: "Limited"; text: Game.text("ui_shop_packages"); icon: "wrapped-gift"; width: 330 }
            UITab { objectName: "ShopItem"; text: Game.text("ui_shop_items"); icon: "basket"; width: 330 }
            UITab { objectName: "Stamina"; text: Game.text("ui_stamina"); icon: "red-heart"; width: 330 }
        }
    }
    UIBack { id: closeButton; x: 36; y: 28; title: Game.text("ui_shop") }
    PushButton { id: legalButton; kind: "wood"; compact: true; text: Game.text("ui_shop_legal"); size: Theme.tiny; width: 300; anchors { left: parent.left; leftMargin: Theme.edgeGap; bottom: parent.bottom; bottomMargin: 30 } }
    CurrencyHeader { id: currencyHeader; anchors { right: parent.right; top: parent.top; margins: 36; topMargin: 38 } }
}
