import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

// What people say about the house, on the way to its next star.
C.ResultGauge {
    id: root
    width: parent.width; height: 112
    opacity: on ? 1 : 0
    Behavior on opacity { NumberAnimation { duration: 120 } }
    Picture { name: "star"; size: 120; x: -4; y: -4 }
    OutlineText { text: root.level; size: 48; x: 6; y: 30; width: 100 }
    Label { text: C.Game.text("ui_reputation"); size: 32; x: 134; y: 2 }
    Label { text: root.gain; size: 36; font.weight: Font.Black; color: root.rises ? Theme.inkGood : Theme.inkBad; anchors.right: parent.right }
    Bar { value: root.fill; glide: 0; tint: "amber"; text: root.isMaxLevel ? C.Game.text("ui_result_most") : C.Game.text("ui_result_to_next", { count: root.remaining }); x: 134; y: 52; width: parent.width - 134; height: 44 }
}
