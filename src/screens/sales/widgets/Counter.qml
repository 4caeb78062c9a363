pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

// A counter: its front, the dishes that are ready on it, and what is ordered there. Closed, a fence stands in its place.
C.SalesCounterView {
    id: root
    property Item above                            // above all figures
    width: 380; height: 250
    _orders: [o0, o1, o2, o3]
    _lane: [d0, d1, d2, d3]
    _orderFrame: frame
    _counter: counter
    _fence: fence
    component Dish: Image { width: 72; height: 72; sourceSize: Qt.size(72, 72) }
    component Order: C.SalesOrder {                // the dish stays free: beside it how many, on the bar who cooks
        id: order
        width: 76; height: 77
        _food: food
        Image { id: food; width: root.wide ? 52 : 60; height: width; sourceSize: Qt.size(60, 60); x: root.wide ? -7 : 8; anchors { bottom: parent.bottom; bottomMargin: 17 } }
        Bar { value: order.progress; glide: 0; x: 4; y: 59; width: 68; height: 16 }
        Label { text: "×" + order.count; visible: order.count > 1; size: 24; font.weight: Font.Black; anchors { right: parent.right; rightMargin: -17; verticalCenter: food.verticalCenter; verticalCenterOffset: -5 } }
        Row { anchors { right: parent.right; rightMargin: -8 } y: 45; spacing: -12; Repeater { model: order.assigned; Picture { name: "cook"; size: 28 } } }
    }
    Item {
        id: counter
        DecorationObject { _decorationType: 1 }
        Row { x: 26; y: -18; spacing: -6; Dish { id: d0 } Dish { id: d1 } Dish { id: d2 } Dish { id: d3 } }
    }
    Image { id: fence; source: Theme.background("fence") }
    Item {
        id: frame
        parent: root.above
        readonly property real high: 105 + (root.orders - 1) * 77
        x: root.x + 270; y: root.y + 172 - high
        width: root.wide ? 114 : 104; height: high
        scale: visible ? 1 : .3
        transformOrigin: Item.BottomLeft
        Behavior on scale { NumberAnimation { duration: Theme.spring; easing { type: Easing.OutBack; overshoot: 1.6 } } }
        Skin { name: "bubble" }
        Column { x: 14; anchors { bottom: parent.bottom; bottomMargin: 13 } Order { id: o0 } Order { id: o1 } Order { id: o2 } Order { id: o3 } }
    }
}
