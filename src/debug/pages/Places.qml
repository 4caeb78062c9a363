import QtQuick
import Tarvik
import "../../ui/widgets"

Item {
    anchors.fill: parent
    StatusHeader { x: 36; y: 30 }
    CurrencyHeader { anchors { right: parent.right; rightMargin: 36 } y: 38 }
    HomeSalesMenu { x: 36; y: 160 }
    Column {
        x: 640; y: 160; spacing: 30
        HomeMainButton { icon: "circus-tent"; text: Game.text("ui_market") }
        HomeMainButton { icon: "compass"; text: Game.text("ui_explore"); kind: "info" }
        HomeMainButton { icon: "world-map"; text: Game.text("ui_branches"); locked: true; interactable: false }
    }
    DayCard { x: 980; y: 160 }
    Ribbon { text: Game.text("ui_reward_received_title"); x: 990; y: 760; width: 420 }
    Ribbon { text: Game.text("ui_challenge"); look: "ribbon_gold"; x: 1450; y: 760; width: 420 }
    Ribbon { text: Game.text("ui_staff_promotion"); look: "ribbon_good"; x: 1225; y: 880; width: 420 }
    Person { who: "kurumi"; size: 430; x: 1530; y: 300 }
}
