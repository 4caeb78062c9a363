import QtQuick
import Tarvik
import "../../ui/widgets"

Item {
    anchors.fill: parent
    UIBack { x: 36; y: 28; title: Game.text("widgets_values") }
    Plate {
        look: "card"; x: 36; y: 170; width: 900; height: 380
        Column {
            x: 40; y: 36; spacing: 20
            UISlider { width: 520 }
            Item { width: 1; height: 1 }
            UISlider { steps: true; width: 520; x: 110; tint: "green" }
            UISlider { objectName: "off"; steps: true; width: 520; x: 110 }
        }
    }
    Plate {
        look: "card"; x: 980; y: 170; width: 904; height: 380
        Row { anchors.centerIn: parent; spacing: 40; UIDigit {} UIDigit {} UIDigit {} UIDigit { objectName: "off" } }
    }
    Plate {
        look: "card"; x: 36; y: 590; width: 900; height: 380
        Grid {
            anchors.centerIn: parent; columns: 2; columnSpacing: 50; rowSpacing: 34; verticalItemAlignment: Grid.AlignVCenter
            HealthBar { width: 380 }
            HealthBar { width: 380 }
            HealthBar { width: 380 }
            UIProgressBar { width: 380; tints: ["blue"] }
            UIProgressBarWithNumber { width: 380; height: 44 }
            UIProgressBarWithNumber { width: 380; height: 44; tint: "pink" }
            UIDetailProgressBar { width: 380 }
            UIDetailProgressBar { width: 380; objectName: "unknown" }
        }
    }
    Plate {
        look: "card"; x: 980; y: 590; width: 904; height: 380
        Label { text: Game.text("ui_profile_name"); size: 34; x: 40; y: 24 }
        Field { x: 40; y: 84; width: 560; text: Game.text("def_username") }
        Field { x: 40; y: 200; width: 560; hint: Game.text("ui_profile_name") }
        UIAnimationText { x: 640; y: 86; width: 220; height: 90; size: 60 }
        UIBadge { objectName: "on"; x: 726; y: 224 }
        Dots { x: 40; y: 326; current: 1 }
        Busy { x: 1000; y: 2000; visible: false }
    }
}
