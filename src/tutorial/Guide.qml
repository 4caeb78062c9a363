pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../ui"
import "../ui/widgets"

// Everything grows dark but the one thing to touch, and a hand shows how. It comes from where there is room.
C.UIGuide {
    id: root
    anchors.fill: parent
    _uiHighlight: light
    _gate: gate
    _paddingSize: 30
    readonly property int fromLeft: place.x + place.width / 2 > width - 300 ? -1 : 1
    readonly property int fromAbove: place.y + place.height / 2 > 220 && place.height < 300 ? -1 : 1 // words stand below pictures
    component Hand: Item {                         // its fingertip is the place
        id: hand
        property real press: 0
        transform: Scale { xScale: root.fromLeft; yScale: root.fromAbove }
        Picture { name: "hand"; size: 250; x: -82; y: -46; transform: Scale { origin { x: 82; y: 46 } xScale: 1 - .1 * hand.press; yScale: xScale } }
    }
    UIHighlight { id: light; anchors.fill: parent }
    C.GuideGate { id: gate; anchors.fill: parent }
    Item {
        x: root.place.x + root.place.width / 2; y: root.place.y + root.place.height / 2
        Item {                                     // 1 tap
            visible: root.kind === 1
            y: .2 * root.place.height * root.fromAbove
            Rectangle {                            // where the finger meets the glass
                id: ring
                property real t: 0
                width: 60 + 130 * t; height: width; radius: width / 2; x: -width / 2; y: x
                color: "transparent"; border { width: 10 * (1 - t) + 2; color: "white" } opacity: t > 0 ? 1 - t : 0
            }
            Hand { id: finger; property real away: 1; x: 46 * away * root.fromLeft; y: 46 * away * root.fromAbove }
            SequentialAnimation {
                running: root.kind === 1; loops: Animation.Infinite
                NumberAnimation { target: finger; property: "away"; from: 1; to: 0; duration: 320; easing.type: Easing.InQuad }
                NumberAnimation { target: finger; property: "press"; to: 1; duration: 80 }
                ParallelAnimation {
                    NumberAnimation { target: ring; property: "t"; from: 0; to: 1; duration: 520; easing.type: Easing.OutCubic }
                    NumberAnimation { target: finger; property: "press"; to: 0; duration: 260; easing.type: Easing.OutBack }
                    NumberAnimation { target: finger; property: "away"; to: 1; duration: 520; easing.type: Easing.InOutSine }
                }
                PauseAnimation { duration: 180 }
            }
        }
        Item {                                     // 2 a long touch: the ring closes while the finger rests
            id: pressed
            property real round
            visible: root.kind === 2
            Repeater { model: 24; Rectangle { required property int index; width: 14; height: 14; radius: 7; x: 86 * Math.sin(index * Math.PI / 12) - 7; y: -86 * Math.cos(index * Math.PI / 12) - 7; color: index < pressed.round * 24 ? Theme.gold : "#80ffffff" } }
            Hand { press: pressed.round > 0 ? 1 : 0 }
            Tag { text: C.Game.text("ui_guide_hold"); size: 36; x: -width / 2; y: -170 }
            SequentialAnimation on round { loops: Animation.Infinite; running: pressed.visible; PauseAnimation { duration: 400 } NumberAnimation { from: 0; to: 1; duration: 1000 } PauseAnimation { duration: 300 } NumberAnimation { to: 0; duration: 1 } }
        }
        Item {                                     // 3 a swipe
            visible: root.kind === 3
            Repeater { model: 4; Picture { required property int index; name: "mark-right"; size: 64; x: -110 + index * 62; y: -32; opacity: .3 + .2 * index } }
            Hand { id: slider; press: 1 }
            SequentialAnimation { running: root.kind === 3; loops: Animation.Infinite; NumberAnimation { target: slider; property: "x"; from: -150; to: 150; duration: 900; easing.type: Easing.InOutQuad } PauseAnimation { duration: 300 } NumberAnimation { target: slider; property: "x"; to: -150; duration: 300 } }
        }
        Plate {                                    // 4 words
            id: bubble
            visible: root.kind === 4 && root.text
            look: "bubble"; width: words.implicitWidth + 100; height: 110; x: Math.min(-120, root.width - 30 - width - root.place.x - root.place.width / 2); y: root.place.height / 2 + 34
            Image { source: Theme.skin("tail"); x: -60 - bubble.x; y: -70; transform: Scale { yScale: -1; origin.y: 48 } }
            Label { id: words; text: root.text; size: 42; anchors.centerIn: parent }
        }
    }
}
