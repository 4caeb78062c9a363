import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

Item {
    anchors.fill: parent
    UIBack { x: 36; y: 28; title: Game.text("widgets_things") }
    Row {
        x: 36; y: 180; spacing: 20
        Repeater { model: 3; UIEquipmentIcon {} }
        EquipmentCount {}
        EffectText {}
    }
    Row { x: 36; y: 370; spacing: 24; Repeater { model: 4; UIItemIcon {} } UIItemList { width: 500; size: 132 } UIItemList { width: 580; size: 84; gap: 10; columns: 6; y: -26 } }
    Row {
        x: 36; y: 550; spacing: 18
        Repeater { model: 13; UITypeIcon { implicitWidth: 72; implicitHeight: 72 } }
        Item { width: 20; height: 1 }
        Repeater { model: 6; UIFoodAttribute {} }
    }
    Row {
        x: 36; y: 680; spacing: 20
        Repeater { model: 7; UIWeather {} }
        Column {
            spacing: 16
            Repeater { model: 3; UIRarity { size: 44 } }
        }
        Column {
            spacing: 16
            UIIconLabel { icon: "gold-coin"; text: "12,800" }
            UIIconLabel { icon: "pearl"; text: "250"; color: Theme.inkInfo }
            UIIconLabel { icon: "green-heart"; text: "−12"; color: Theme.inkBad }
        }
    }
    Row {
        x: 36; y: 884; spacing: 16
        Tag { text: Game.text("ui_limited") }
        Tag { text: Game.text("ui_news"); kind: "main" }
        Tag { text: Game.text("ui_challenge_event"); kind: "good" }
        Tag { text: Game.text("ui_staff_equipment"); kind: "info" }
        Tag { text: Game.text("ui_select_low_health"); kind: "danger" }
        Tag { text: Game.text("ui_store"); kind: "wood" }
    }
    Row { x: 1240; y: 886; spacing: 44; Badge { count: 3 } Badge { count: -1 } Badge { count: 120 } }
}
