import QtQuick
import Tarvik
import "../../ui/widgets"

DecorationTestView {
    component Go: PushButton { compact: true; kind: "plain"; width: 214; height: 88 }
    anchors.fill: parent
    _room: room
    _restaurantBackground: background
    _decorationObjectList: decorations
    _dialogCanvas: canvas
    _outside: buttons
    _spring: spring; _summer: summer; _autumn: autumn; _winter: winter; _sunny: sunny; _rainy: rainy
    Item {
        id: room
        width: parent ? parent.width : 0; height: parent ? parent.height : 0
        RestaurantBackground { id: background; anchors.fill: parent }
        RestaurantDecorations { id: decorations; anchors.fill: parent }
    }
    Item { id: canvas; anchors.fill: parent }
    Column { id: buttons; anchors { right: parent.right; rightMargin: 36 } y: 110; spacing: 14; Go { id: spring; text: "Spring" } Go { id: summer; text: "Summer" } Go { id: autumn; text: "Autumn" } Go { id: winter; text: "Winter" } Go { id: sunny; text: "Sun" } Go { id: rainy; text: "Rain" } }
}
