pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"
import "widgets"

// Somebody has come in. First the country shows in the open door, then, with three stars, a voice from the dark; then
// the person.
StaffJoinPortraitView {
    id: root
    readonly property bool rare: rarity > 2
    anchors.fill: parent
    _animator: clips
    _standing: standing
    _gachaNamePlate: gachaNamePlate
    _spiritIcon: spiritIcon
    _newMark: newMark
    _skipButton: skipButton
    _touchLayer: touchLayer
    _countryIcon: countryIcon
    _country: country
    _joinSerif: joinSerif

    UIAnimator {
        id: clips
        ParallelAnimation {
            objectName: "Country"
            NumberAnimation { target: countryIcon; property: "opacity"; from: 0; to: .8; duration: 1000 }
            NumberAnimation { target: countryIcon; property: "y"; from: 560; to: 300; duration: 1000; easing { type: Easing.OutBack; overshoot: 2 } }
        }
        NumberAnimation { objectName: "Curtain"; target: serifBlackCurtain; property: "opacity"; to: .78; duration: 1000 }
        NumberAnimation { objectName: "Line"; target: serif; property: "shown"; from: 0; to: 1; duration: 3000 }
        SequentialAnimation {
            objectName: "JoinShow"
            PropertyAction { target: characterObject; property: "visible"; value: true }
            PropertyAction { target: countryIcon; property: "visible"; value: false }
            PropertyAction { target: serif; property: "shown"; value: root.rare ? 1 : 0 }
            ParallelAnimation {
                NumberAnimation { target: serifBlackCurtain; property: "opacity"; to: 0; duration: 250 }
                NumberAnimation { target: standing; property: "scale"; from: .3; to: 1; duration: 520; easing { type: Easing.OutBack; overshoot: 1.6 } }
                NumberAnimation { target: plate; property: "x"; from: -700; to: 60; duration: 520; easing { type: Easing.OutBack; overshoot: 1 } }
                SequentialAnimation {
                    PauseAnimation { duration: 400 }
                    NumberAnimation { target: rarityParticle; property: "t"; from: 0; to: 1; duration: root.rare ? 1400 : 0 }
                }
            }
            PropertyAction { target: goOn; property: "visible"; value: true }
        }
    }

    Item { id: country; property url source }
    Entrance { country: country.source; knocks: root.rarity }
    Picture { id: countryIcon; asynchronous: true; size: 300; opacity: 0; anchors.horizontalCenter: parent.horizontalCenter }
    Rectangle { id: serifBlackCurtain; anchors.fill: parent; color: "#1d1030"; opacity: 0 }
    Item {
        id: characterObject
        visible: false
        anchors.fill: parent
        Rays { visible: root.rare; width: 1500; turn: 40000; anchors.centerIn: parent; opacity: .8 }
        StaffStandingImage { id: standing; size: 960; transformOrigin: Item.Center; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -6 } }
        Burst { id: rarityParticle; visible: root.rare; picture: "star"; count: 8 * root.rarity; reach: 760; size: 84; t: 1; x: parent.width / 2; y: 520 }
        Item {
            id: plate
            x: 60; width: 560; height: 196; anchors { bottom: parent.bottom; bottomMargin: 70 }
            GachaNamePlate { id: gachaNamePlate; asynchronous: true }
            Tag { id: newMark; text: Game.text("ui_gacha_new"); kind: "danger"; size: 34; x: 20; y: -34 }
        }
        UIItemIcon { id: spiritIcon; asynchronous: true; width: 180; height: 180; anchors { right: parent.right; rightMargin: 70; bottom: parent.bottom; bottomMargin: 70 } }
    }
    Plate {                                        // the voice comes first; it stays beside the speaker
        id: serif
        property real shown: 0
        look: "bubble"; visible: shown > 0; scale: Math.min(1, .7 + shown * 6)
        Image { source: Theme.skin("tail"); asynchronous: true; x: 40; y: parent.height - 30 }
        x: root.width / 2 + 290; y: 180; width: 640; height: joinSerif.implicitHeight + 84
        Item {
            id: serifCurtain                       // opens line by line, as one reads
            readonly property real read: serif.shown * joinSerif.lines
            readonly property int line: Math.min(Math.floor(read), joinSerif.lines - 1)
            readonly property real step: joinSerif.implicitHeight / joinSerif.lines
            x: 40; y: 40
            component Words: Message { size: 36; width: 560 }
            Words { id: joinSerif; visible: false }
            Repeater {
                model: root.rare ? joinSerif.lines : 0
                Item {
                    required property int index
                    y: index * serifCurtain.step; width: 560 * Math.max(0, Math.min(1, serifCurtain.read - index)); height: serifCurtain.step; clip: true
                    Words { text: joinSerif.text; y: -parent.y }
                }
            }
        }
        Picture { name: "sparkles"; asynchronous: true; size: 90; visible: serif.shown < 1; x: 560 * (serifCurtain.read - serifCurtain.line); y: 14 + serifCurtain.line * serifCurtain.step }
    }
    GoOnMark { id: goOn; visible: false; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 32 } }
    TouchBlocker { id: touchLayer; anchors.fill: parent; _oneShot: false }
    PushButton { id: skipButton; kind: "plain"; compact: true; icon: "mark-fast"; text: Game.text("ui_skip_all"); anchors { right: parent.right; top: parent.top; margins: Theme.edgeGap } }
}
