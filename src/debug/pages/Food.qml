import QtQuick
import Tarvik
import "../../ui/widgets"

Item {
    anchors.fill: parent
    UIBack { x: 36; y: 28; title: Game.text("ui_store") }
    Plate { x: 36; y: 170; width: 800; height: 760; FoodInfo { x: 40; y: 40; width: 720; withCost: true } }
    Column {
        x: 900; y: 200; spacing: 40
        FoodOperationNode { width: 900 }
        Row { spacing: 30; Repeater { model: 4; CraftTreeButton {} } }
        Row { spacing: 60; Repeater { model: 3; Wanted { required property int index; count: index; size: 80 } } }
    }
}
