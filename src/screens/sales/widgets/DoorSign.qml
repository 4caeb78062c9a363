pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

// The sign on its ropes: falls, turns round, flies up again.
C.SalesShow {
    id: root
    property string before
    property string after
    property string line
    property color tone: Theme.night
    property color face: "white"
    property color low: "#ffe27a"
    property string edge: "main"
    property bool turned: false
    property real up: 1                            // 1: out of sight, for all that comes and goes
    default property alias company: company.data
    anchors.fill: parent
    _animator: animator
    Rectangle { anchors.fill: parent; color: root.tone; opacity: .62 * (1 - root.up) }
    Image {
        source: Theme.skin("rays"); width: 2300; height: 2300; anchors { centerIn: parent; verticalCenterOffset: -110 }
        opacity: root.turned ? .5 * (1 - root.up) : 0
        Behavior on opacity { NumberAnimation { duration: 150 } }
        RotationAnimation on rotation { from: 0; to: 20; duration: 2500 }
    }
    Item {
        width: 900; height: 400; anchors.horizontalCenter: parent.horizontalCenter; y: 200 - 760 * root.up
        transform: Rotation { id: swing; origin { x: 450; y: -500 } }
        component Rope: Rectangle { y: -700; width: 14; height: 730; radius: 7; color: "#c98a52"; border { width: 3; color: Theme.edge.wood } antialiasing: true }
        Rope { x: 170 }
        Rope { x: 716 }
        Item {
            anchors.fill: parent
            transform: Scale { id: turn; origin.x: 450 }
            Skin { name: "window" }
            Rectangle { visible: root.turned; anchors { fill: parent; margins: 20 } radius: 32; gradient: Gradient { GradientStop { position: 0; color: "#fff6dc" } GradientStop { position: 1; color: "#ffdf9a" } } }
            OutlineText { visible: !root.turned; text: root.before; size: 92; color: Theme.inkSoft; thick: 0; family: Theme.title; weight: Font.Normal; anchors.centerIn: parent }
            Column {
                visible: root.turned; anchors.centerIn: parent
                OutlineText { text: root.after; size: 150; fit: true; width: 800; family: Theme.title; weight: Font.Normal; color: root.face; low: root.low; edge: Theme.edge[root.edge]; thick: 12 }
                Label { text: root.line; size: 38; color: Theme.inkSoft; anchors.horizontalCenter: parent.horizontalCenter }
            }
        }
        Burst { id: stars; anchors.centerIn: parent; picture: "star"; count: 14; reach: 620; size: 76; t: 1 }
    }
    Item { id: company; anchors.fill: parent }
    C.AnimatorAudioListener { id: sounds; _audioClipList: ["sign", "whoosh_back"] }
    component Leaving: SequentialAnimation {
        ScriptAction { script: sounds.Play(1) }
        NumberAnimation { target: root; property: "up"; to: 1; duration: 380; easing { type: Easing.InBack; overshoot: 1.1 } }
    }
    C.UIAnimator {
        id: animator
        SequentialAnimation {
            objectName: "Show"
            ParallelAnimation {
                NumberAnimation { target: root; property: "up"; from: 1; to: 0; duration: 380; easing { type: Easing.OutBack; overshoot: 1.1 } }
                NumberAnimation { target: swing; property: "angle"; from: -7; to: 2.5; duration: 420; easing.type: Easing.OutQuad }
            }
            PauseAnimation { duration: 140 }
            ScriptAction { script: sounds.Play(0) }
            NumberAnimation { target: turn; property: "xScale"; to: .02; duration: 90; easing.type: Easing.InQuad }
            PropertyAction { target: root; property: "turned"; value: true }
            ParallelAnimation {
                NumberAnimation { target: turn; property: "xScale"; to: 1; duration: 300; easing { type: Easing.OutBack; overshoot: 3 } }
                NumberAnimation { target: swing; property: "angle"; to: 0; duration: 800; easing { type: Easing.OutElastic } }
                NumberAnimation { target: stars; property: "t"; from: 0; to: 1; duration: 800 }
            }
            PauseAnimation { duration: 70 }
            Leaving {}
        }
        Leaving { objectName: "Leave" }
    }
}
