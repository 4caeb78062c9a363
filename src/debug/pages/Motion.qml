import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

Item {
    anchors.fill: parent
    UIBack { x: 36; y: 28; title: Game.text("widgets_motion") }
    component Stage: Plate {
        id: stage
        property string text
        look: "card"; width: 440; height: 330
        Label { text: stage.text; size: Theme.small; color: Theme.inkSoft; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 14 } }
    }
    Grid {
        x: 36; y: 170; columns: 4; spacing: 29
        Stage {
            text: "UIMove"
            Item { id: here; x: 40; y: 110 }
            Item { id: there; x: 290; y: 110 }
            UIMove { _start: here; _end: there; Picture { name: "shortcake"; size: 110 } }
        }
        Stage {
            text: "UIFadeImage"
            UIFadeImage { width: 180; height: 180; x: 130; y: 50; _image: cake; Image { id: cake; anchors.fill: parent; sourceSize: Qt.size(360, 360) } }
        }
        Stage {
            text: "UIRectMaskCurtain"
            UIRectMaskCurtain { x: 30; y: 110; width: 380; height: 80; OutlineText { text: Game.text("ui_open_restaurant"); size: 60; width: 380; fit: true } }
        }
        Stage {
            text: "ParticlePlayer"
            ParticlePlayer { x: 220; y: 140; _playTime: 1.2; _particlePrefab: Component { Burst { reach: 150; size: 52 } } }
        }
        Stage {
            text: "UIEffectFade, UIUpDown"
            Image { id: rays; source: Theme.skin("rays"); width: 300; height: 300; x: 70; y: -10; opacity: 0 }
            Image { id: glow; source: Theme.skin("glow"); width: 260; height: 260; x: 90; y: 10; opacity: 0 }
            UIEffectFade { first: rays; second: glow }
            UIUpDownAnimation { x: 145; y: 66; Picture { name: "trophy"; size: 150 } }
        }
        Stage {
            text: "UIOffsetAnimation"
            UIOffsetAnimation { x: 24; y: 90; width: 392; height: 96; speed: .5; source: Theme.icon("strawberry") }
        }
        Stage {
            id: shade
            text: "BackgroundMask"
            Grid { x: 36; y: 26; columns: 4; spacing: 8; Repeater { model: 8; Picture { required property int index; name: ["star", "strawberry", "shortcake"][index % 3]; size: 84 } } }
            BackgroundMask { x: 14; y: 14; width: 412; height: 250; _maskSize: 120 }
        }
        Stage {
            text: "UIHighlight"
            PushButton { objectName: "spot"; text: Game.text("ui_next"); anchors.centerIn: parent; anchors.verticalCenterOffset: -20 }
        }
    }
    UIHighlight { anchors.fill: parent; visible: false }
}
