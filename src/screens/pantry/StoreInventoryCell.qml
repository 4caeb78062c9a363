pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// One dish in stock, and the way to buy more of it.
C.StoreInventoryCell {
    id: root
    height: 118
    _touchScale: 1.02
    _selectBase: chosen
    _food: food
    _foodType: foodType
    _wanted: wanted
    _name: name
    _soldCount: soldCount
    _count: count
    _price: price
    _popularity: popularity
    _cookTime: cookTime
    _eventLabel: eventLabel
    _firstAttributeIcon: first
    _secondAttributeIcon: second
    _favoriteIcon: favorite
    _purchaseButton: purchase
    _cost: cost
    component Value: Label {
        property bool marked: false
        property color ink: Theme.inkLove
        size: 34; font.weight: Font.Black; height: root.height; horizontalAlignment: Text.AlignHCenter; color: marked ? ink : Theme.ink
    }
    Plate { look: "card"; anchors.fill: parent }
    Plate { id: chosen; look: "card_on"; visible: false; anchors.fill: parent }
    Picture { id: food; size: 100; x: 16; anchors.verticalCenter: parent.verticalCenter }
    UITypeIcon { id: foodType; width: 38; height: 38; x: 10; y: 8 }
    Label { id: name; property bool marked: false; size: 32; fit: true; y: 12; anchors { left: parent.left; leftMargin: 130; right: columns.left; rightMargin: 4 } height: 46; color: marked ? Theme.inkLove : Theme.ink }
    Row {
        x: 130; y: 60; spacing: 8; height: 46
        Wanted { id: wanted; size: 46; visible: count }
        UIFoodAttribute { id: first; width: 46; height: 46 }
        UIFoodAttribute { id: second; width: 46; height: 46 }
    }
    Row {
        y: 68; height: 36; spacing: 4; anchors { right: columns.right }
        Picture { name: "fork-and-knife-with-plate"; size: 30; anchors.verticalCenter: parent.verticalCenter }
        Label { id: soldCount; size: 24; color: Theme.inkSoft; height: 36 }
    }
    Tag { id: eventLabel; text: C.Game.text("ui_event"); size: 24; anchors { bottom: parent.bottom; bottomMargin: 6 } }
    Picture { id: favorite; name: "pink-heart"; size: 42; x: 84; y: 6 }
    Row {
        id: columns
        height: parent.height; anchors { right: parent.right; rightMargin: 112 }
        Value { id: price; width: 124 }
        Value { id: popularity; size: 40; width: 150 }
        Value { id: cookTime; ink: Theme.inkGood; width: 90 }
        Label { id: count; size: 40; fit: true; font.weight: Font.Black; width: 128; height: 82; horizontalAlignment: Text.AlignRight }
    }
    RoundIcon {
        id: purchase
        icon: "shopping-bags"; width: 92; height: 92; anchors { right: parent.right; rightMargin: 14; verticalCenter: parent.verticalCenter; verticalCenterOffset: -6 }
        OutlineText { id: cost; size: 26; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -12 } }
    }
}
