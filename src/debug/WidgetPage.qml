import QtQuick
import Tarvik
import "../ui"
import "../ui/widgets"

// Every widget in its states, for `playtest`.
BaseView {
    anchors.fill: parent
    Image { anchors.fill: parent; source: Theme.background("pantry"); fillMode: Image.PreserveAspectCrop }
    UIBack { x: 36; y: 20; title: "Widgets" }
    CurrencyHeader { anchors { right: parent.right; rightMargin: 36 } y: 38 }
    Column {
        x: 60; y: 160; spacing: 24
        Row {
            spacing: 20
            Repeater { model: ["main", "good", "plain", "danger", "info", "love", "wood"]; PushButton { text: modelData; kind: modelData; width: 235 } }
        }
        Row {
            spacing: 20
            Repeater { model: ["main", "good", "plain", "danger", "info", "love"]; PushButton { text: modelData; kind: modelData; compact: true } }
            PushButton { text: "off"; interactable: false }
            PushButton { text: "held"; held: true }
        }
        Row {
            spacing: 40
            UICheckBox { text: "Check" }
            UIToggle {}
            UISlider { _maxValue: 10; width: 300 }
            UIDigit {}
            UIProgressBar { }
        }
    }
}
