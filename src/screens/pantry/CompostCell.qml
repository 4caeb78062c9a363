import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// What is left of a dish, and how much of it the farm gets.
C.CompostCell {
    id: root
    height: 132
    _foodIcon: foodIcon
    _category: category
    _foodName: foodName
    _stock: stock
    _extra: extra
    _operation: operation
    Plate { look: "card"; anchors.fill: parent }
    Picture { id: foodIcon; size: 108; x: 18; anchors.verticalCenter: parent.verticalCenter }
    UITypeIcon { id: category; width: 38; height: 38; x: 12; y: 10 }
    Label { id: foodName; size: 32; fit: true; x: 140; y: 18; width: 280; height: 48 }
    Row {
        x: 140; y: 70; height: 42; spacing: 8; scale: Math.min(1, 270 / width); transformOrigin: Item.Left
        Picture { name: "basket"; size: 40 }
        Label { id: stock; size: 30; width: Math.max(74, implicitWidth); height: 42 }
        Picture { name: "mark-sort"; size: 34; opacity: .6; anchors.verticalCenter: parent.verticalCenter }
        Label { id: extra; size: 30; color: Theme.inkSoft; height: 42 }
    }
    FoodOperationNode { id: operation; anchors { left: parent.left; leftMargin: 430; right: parent.right; rightMargin: 24; verticalCenter: parent.verticalCenter } }
}
