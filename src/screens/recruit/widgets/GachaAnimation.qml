pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

// The show of a draw: a snowy evening. The player lights the lamps, somebody comes up the road and knocks.
// One knock, two, or three: that is how good the draw is, to be heard and seen before the door opens.
C.GachaAnimation {
    id: root
    property alias host: host.who
    anchors.fill: parent
    _startAnimation: clips
    _skipButton: skipButton
    _touchSkipAnimation: touchSkipAnimation
    _touchPlay: touchPlay

    C.AnimatorAudioListener { id: sounds; _audioClipList: ["lamp", "snow_steps", "knock_1", "knock_2", "knock_3", "star", "jingle_rare_1", "jingle_rare_2", "jingle_rare_3", "door"] }
    component Sound: ScriptAction { property int clip; script: sounds.Play(clip) }
    component Knock: SequentialAnimation {         // runs only if the draw is good enough for it
        id: one
        property int number: 1
        readonly property bool comes: root.type >= number
        PauseAnimation { duration: !one.comes ? 0 : [0, 200, 420, 1100][one.number] } // the third keeps us waiting
        ScriptAction { script: if (one.comes) { entrance.knocks = one.number; hop.restart(); sounds.Play(1 + one.number); sounds.Play(5) } }
        NumberAnimation { target: entrance; property: "open"; from: one.comes ? .05 : 0; to: 0; duration: one.comes ? 300 : 0; easing.type: Easing.OutBounce }
    }
    C.UIAnimator {
        id: clips
        SequentialAnimation {
            objectName: "Show"
            Sound { clip: 0 }
            NumberAnimation { target: entrance; property: "lit"; to: 1; duration: 450; easing.type: Easing.OutBounce }
            Sound { clip: 1 }
            NumberAnimation { target: entrance; property: "way"; to: 1; duration: 1200; easing.type: Easing.InOutSine }
            Knock { number: 1 }
            Knock { number: 2 }
            Knock { number: 3 }
            Sound { clip: 5 + root.type }
            NumberAnimation { target: entrance; property: "shine"; to: .2 * root.type; duration: 250 }
            ScriptAction { script: host.clip = "WelCome" }
            Sound { clip: 9 }
            ParallelAnimation {
                NumberAnimation { target: entrance; property: "open"; to: 1; duration: 700; easing { type: Easing.OutBack; overshoot: .8 } }
                NumberAnimation { target: entrance; property: "shine"; to: 1.5; duration: 1100; easing.type: Easing.OutCubic }
                SequentialAnimation { PauseAnimation { duration: 650 } NumberAnimation { target: white; property: "opacity"; to: 1; duration: 450 } }
            }
        }
    }

    Entrance {
        id: entrance
        property real way: 0
        country: C.Game.picture("recruit/outside")
        evening: true; open: 0; light: root.type
        Repeater {
            model: root.people > 1 ? 3 : 1
            Image {                                // past the window, then up to the glass
                required property int index
                readonly property real part: Math.max(0, Math.min(1, entrance.way * 1.3 - index * .15))
                source: C.Game.picture("recruit/traveller_" + (index + 1)); asynchronous: true
                width: index ? 200 : 240; height: width * 2.13; z: index
                x: 40 + (920 + [0, -80, 80][index]) * part - width / 2
                y: 850 - height - (index ? 30 : 60) - (part < 1 ? 30 * Math.abs(Math.sin(part * 16)) : 0)
            }
        }
    }
    C.SmallPerson {                                // Kurumi is always first at the door
        id: host
        who: "00101"; clip: "IdleBack"; size: 2.4
        x: root.width / 2 - 530; y: root.height - 46 - leap
        property real leap: 0
        SequentialAnimation {
            id: hop
            NumberAnimation { target: host; property: "leap"; to: 60; duration: 110; easing.type: Easing.OutQuad }
            NumberAnimation { target: host; property: "leap"; to: 0; duration: 220; easing.type: Easing.OutBounce }
        }
    }
    Repeater {
        model: 3
        OutlineText {
            id: word
            required property int index
            Connections { target: entrance; function onKnocksChanged() { if (entrance.knocks === word.index + 1) popping.start() } }
            text: C.Game.text("ui_knock"); size: 120 + 16 * index; family: Theme.title; low: index === 2 ? Theme.gold : "white"; edge: Theme.edge[["wood", "info", "main"][index]]
            x: root.width / 2 + [250, -250, 230][index] - (index === 1 ? width : 0); y: [300, 250, 430][index]; opacity: 0; visible: opacity > 0
            SequentialAnimation {
                id: popping
                PropertyAction { target: word; property: "opacity"; value: 1 }
                NumberAnimation { target: word; property: "scale"; from: .4; to: 1; duration: 260; easing { type: Easing.OutBack; overshoot: 4 } }
                PauseAnimation { duration: 200 }
                NumberAnimation { target: word; property: "opacity"; to: 0; duration: 150 }
            }
        }
    }
    Rectangle { id: white; anchors.fill: parent; color: "white"; opacity: 0 }
    C.TouchBlocker { id: touchSkipAnimation; anchors.fill: parent }
    C.UIButton {
        id: touchPlay
        anchors.fill: parent; sound: ""
        UIUpDownAnimation {
            width: hint.implicitWidth + 120; height: 100; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 60 }
            Plate { look: "night"; anchors.fill: parent }
            OutlineText { id: hint; text: C.Game.text("ui_gacha_start"); size: 44; anchors.centerIn: parent; anchors.verticalCenterOffset: -3 }
        }
    }
    PushButton { id: skipButton; kind: "plain"; compact: true; icon: "mark-fast"; text: C.Game.text("ui_skip_all"); anchors { right: parent.right; top: parent.top; margins: Theme.edgeGap } }
}
