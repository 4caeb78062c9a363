pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import ".."

// Everything about one dish; the sales day shows the same block.
C.FoodInfo {
    id: root
    property bool withCost: false                  // what it costs to buy, too
    implicitHeight: all.height
    _foodIcon: foodIcon
    _foodCategory: foodCategory
    _typeIcon: typeIcon
    _foodName: foodName
    _description: description
    _categoryName: categoryName
    _typeName: typeName
    _wanted: wanted
    _soldCount: soldCount
    _price: price
    _cost: cost
    _popularity: popularity
    _cookTime: cookTime
    _firstAttribute: first
    _secondAttribute: second
    component Value: Plate {
        id: value
        property string icon
        property string name
        property string text
        property bool marked: false
        property color ink: Theme.inkLove
        look: "slot"; width: (root.width - 12) / 2; height: 80
        Picture { name: value.icon; size: 50; x: 14; anchors.verticalCenter: parent.verticalCenter }
        Label { text: value.name; size: 26; fit: true; color: Theme.inkSoft; x: 76; width: parent.width - number.width - 100; height: parent.height }
        Label { id: number; text: value.text; size: text.length > 8 ? 28 : 40; font.weight: Font.Black; color: value.marked ? value.ink : Theme.ink; anchors { right: parent.right; rightMargin: 18; verticalCenter: parent.verticalCenter } }
    }
    component Attribute: C.FoodAttributeLine {
        width: root.width; height: 56
        _icon: icon
        _text: words
        UIFoodAttribute { id: icon; width: 64; height: 56 }
        Label { id: words; property bool marked: false; property bool quick: false; size: 30; fit: true; color: marked ? Theme.inkLove : quick ? Theme.inkGood : Theme.ink; x: 80; width: parent.width - x; height: parent.height }
    }
    Column {
        id: all
        width: parent.width; spacing: 14
        Row {
            spacing: 24
            Plate { look: "well"; width: 208; height: 208
                Picture { id: foodIcon; size: 184; anchors.centerIn: parent }
                Wanted { id: wanted; size: 64; anchors { right: parent.right; top: parent.top; margins: -12 } } }
            Column {
                spacing: 6; width: root.width - 232
                Label { id: foodName; size: 46; fit: true; width: parent.width - 108; height: 72; font.weight: Font.Black }
                Row { spacing: 12; UITypeIcon { id: foodCategory } Label { id: categoryName; size: 30; color: Theme.inkSoft; height: 48 } }
                Row { spacing: 12; Picture { id: typeIcon; size: 48 } Label { id: typeName; size: 30; color: Theme.inkSoft; height: 48 } }
            }
        }
        Label { id: description; size: 30; color: Theme.inkSoft; width: parent.width; wrapMode: Text.Wrap; verticalAlignment: Text.AlignTop; height: 88; lineHeight: 1.1; elide: Text.ElideNone }
        Flow {
            width: parent.width; spacing: 12
            Value { id: price; icon: "gold-coin"; name: C.Game.text("ui_shelf_sell_price") }
            Value { id: soldCount; icon: "fork-and-knife-with-plate"; name: C.Game.text("ui_shelf_sell_count") }
            Value { id: cost; visible: root.withCost; icon: "shopping-bags"; name: C.Game.text("ui_food_cost") }
            Value { id: popularity; icon: "thumbs-up"; name: C.Game.text("ui_shelf_popularity") }
            Value { id: cookTime; width: root.withCost ? root.width : (root.width - 12) / 2; icon: "stopwatch"; name: C.Game.text("ui_shelf_cook_time"); ink: Theme.inkGood }
        }
        Attribute { id: first }
        Attribute { id: second }
    }
}
