pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// The team jumps into the picture of its way, and is ready.
C.ExploreSendOff {
    id: root
    anchors.fill: parent
    _picture: picture
    _team: [a, b, c, d]
    _animator: clips
    _skip: skip
    component Member: Traveller {
        id: one
        property real into: 0
        property real hop: 0
        size: 470
        opacity: Math.min(1, into * 4)
        transform: Translate { x: -900 * (1 - one.into); y: -260 * Math.sin(Math.PI * one.into) - one.hop }
    }
    component Entry: SequentialAnimation {         // the first one leads; when the last is there, all hop together
        id: entry
        property Item who
        property int place: 0
        readonly property int before: 110 * Math.max(0, root.count - 1 - place)
        PauseAnimation { duration: 200 + entry.before }
        NumberAnimation { target: entry.who; property: "into"; from: .01; to: 1; duration: 380 }
        PauseAnimation { duration: 60 + 110 * entry.place }
        NumberAnimation { target: entry.who; property: "hop"; to: 130; duration: 170; easing.type: Easing.OutQuad }
        NumberAnimation { target: entry.who; property: "hop"; to: 0; duration: 190; easing.type: Easing.InQuad }
    }
    Rectangle { id: veil; anchors.fill: parent; color: Theme.night; opacity: 0 }
    Item {
        id: photo
        width: 1500; height: 844; anchors { centerIn: parent; verticalCenterOffset: -20 }
        scale: .8; opacity: 0
        Skin { name: "window" }
        Image { id: picture; anchors { fill: parent; margins: 30 } smooth: true; fillMode: Image.PreserveAspectCrop }
        Item {
            anchors { fill: parent; margins: 32 } clip: true
            Row {
                anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 40 } spacing: 40
                Member { id: a }
                Member { id: b }
                Member { id: c }
                Member { id: d }
            }
        }
    }
    Burst { id: burst; anchors.centerIn: parent; count: 16; reach: 640; size: 90; visible: t > 0 && t < 1 }
    Ribbon { id: words; text: C.Game.text("ui_explore_send_off"); look: "ribbon_gold"; size: Theme.large; width: 760; height: 120; scale: 0; anchors { horizontalCenter: parent.horizontalCenter; top: photo.top; topMargin: -30 } }
    Tag { id: when; text: C.Game.text("ui_explore_preparing"); kind: "good"; size: 38; opacity: 0; anchors { horizontalCenter: parent.horizontalCenter; bottom: photo.bottom; bottomMargin: -20 } }
    C.UIAnimator {
        id: clips
        ParallelAnimation {
            objectName: "Show"
            NumberAnimation { target: veil; property: "opacity"; to: .6; duration: Theme.fade }
            NumberAnimation { target: photo; property: "opacity"; to: 1; duration: Theme.fade / 2 }
            NumberAnimation { target: photo; property: "scale"; to: 1; duration: Theme.appear; easing.type: Easing.OutBack }
            Entry { who: a; place: 0 }
            Entry { who: b; place: 1 }
            Entry { who: c; place: 2 }
            Entry { who: d; place: 3 }
            SequentialAnimation {
                PauseAnimation { duration: 640 + 110 * Math.max(0, root.count - 1) }
                ScriptAction { script: root.there = true }
                ParallelAnimation {
                    NumberAnimation { target: burst; property: "t"; from: .01; to: 1; duration: 900 }
                    NumberAnimation { target: words; property: "scale"; to: 1; duration: Theme.spring; easing.type: Easing.OutBack }
                    NumberAnimation { target: when; property: "opacity"; to: 1; duration: Theme.fade }
                }
            }
        }
    }
    C.UIButton { id: skip; anchors.fill: parent; sound: "" }
}
