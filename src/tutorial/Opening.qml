pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../ui"
import "../ui/widgets"

// Before the first visit: three lines at the closed door, then it opens.
C.OpeningView {
    id: root
    property real light: 0
    readonly property point door: Qt.point(width / 2 - 395, 690)
    anchors.fill: parent
    _background: background
    _heroine: heroine
    _openingAnimator: show
    _textContainer: lines
    _text: words
    _touchBlocker: finger
    Item {
        id: whole
        anchors.fill: parent
        transform: Scale { id: near; origin { x: root.door.x; y: root.door.y } yScale: xScale }
        Image { id: background; anchors.fill: parent; fillMode: Image.PreserveAspectCrop }
        Rain { anchors.fill: parent }
        StaffStandingImage { id: heroine; size: 780; x: root.width / 2 + 250; y: 250 }
    }
    Rectangle {
        id: lines
        width: parent.width; height: 330; anchors.bottom: parent.bottom
        gradient: Gradient { GradientStop { position: 0; color: "#003a1a0c" } GradientStop { position: .35; color: "#d83a1a0c" } GradientStop { position: 1; color: "#f03a1a0c" } }
        Message { id: words; visible: false; size: 44; color: "white"; width: 1500; height: 170; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 72 } }
        UIUpDownAnimation { width: 64; height: 64; interval: 900; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 8 } Picture { name: "mark-down"; size: 64 } }
    }
    C.TouchBlocker { id: finger; anchors.fill: parent; _oneShot: false }
    C.UIAnimator {
        id: show
        visible: false
        anchors.fill: parent
        SequentialAnimation {
            objectName: "Summon"
            PauseAnimation { duration: 1160 }
            ParallelAnimation {
                NumberAnimation { target: root; property: "light"; from: 0; to: 1; duration: 1100; easing.type: Easing.InQuad }
                NumberAnimation { target: near; property: "xScale"; from: 1; to: 1.5; duration: 1300; easing.type: Easing.InOutQuad }
                SequentialAnimation { PauseAnimation { duration: 800 } NumberAnimation { target: greeting; property: "opacity"; to: 1; duration: 300 } }
            }
            PauseAnimation { duration: 340 }
            ParallelAnimation { NumberAnimation { target: rays; property: "opacity"; to: 0; duration: 1000 } NumberAnimation { target: dusk; property: "opacity"; to: 1; duration: 1000 } }
        }
    }
    Item {
        id: rays
        visible: show.visible
        anchors.fill: parent
        Image { source: Theme.skin("rays"); width: 3200; height: 3200; x: root.door.x - 1600; y: root.door.y - 1600; opacity: Math.min(1, root.light); scale: .2 + .8 * root.light }
        Repeater { model: 3; Image { source: Theme.skin("glow"); width: 900 + 3400 * root.light; height: width; x: root.door.x - width / 2; y: root.door.y - height / 2; opacity: Math.min(1, 1.5 * root.light) } }
    }
    Rectangle { id: dusk; anchors.fill: parent; color: Theme.night; opacity: 0 }
    OutlineText { id: greeting; text: C.Game.text("opening_greeting"); size: 92; family: Theme.title; weight: Font.Normal; thick: 10; anchors.centerIn: parent; opacity: 0 }
}
