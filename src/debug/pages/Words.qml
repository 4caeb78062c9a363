import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

Item {
    anchors.fill: parent
    UIBack { x: 36; y: 28; title: Game.text("widgets_words") }
    Plate {
        look: "card"; x: 36; y: 170; width: 620; height: 470
        Column {
            x: 36; y: 26; spacing: 8
            Repeater {
                model: [["ink", 48], ["inkSoft", 38], ["inkGood", 32], ["inkBad", 32], ["inkInfo", 32], ["inkLove", 28], ["inkOff", 28]]
                Label { required property var modelData; text: Game.text("ui_title_ribbon"); color: Theme[modelData[0]]; size: modelData[1]; width: 550; fit: true }
            }
        }
    }
    Column {
        x: 700; y: 160; spacing: 22
        OutlineText { text: Game.text("ui_title_ribbon"); size: Theme.large; fit: true; width: 770; low: Theme.gold }
        OutlineText { text: Game.text("ui_open_restaurant"); size: Theme.huge; family: Theme.title; weight: Font.Normal; edge: Theme.edge.main; low: "#ffe9b0" }
        Row { spacing: 30; Repeater { model: 2; UITextHighlight { text: Game.text("ui_western") } } }
    }
    Plate {
        look: "bubble"; x: 1520; y: 170; width: 364; height: 300
        Message { text: Game.text("tips_4"); size: Theme.small; anchors { fill: parent; margins: 24 } }
    }
    Busy { x: 1464; y: 510 }
    Row {
        x: 36; y: 690; spacing: 26
        Repeater { model: ["plate", "well", "slot", "night"]; Plate { required property string modelData; look: modelData; width: 148; height: 280 } }
    }
}
