pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// A promotion is a feast. A star rises from the apron pocket, where the spirit of good days was left, and clicks
// into its place; the lights go up, the table fills, everybody jumps. The higher the rank, the more friends and dishes.
StaffPromoteView {
    id: root
    anchors.fill: parent
    _close: close
    _staffName: staffName
    _jobType: jobType
    _jobName: jobName
    _staffImage: staffImage
    _hpStatus: hpStatus
    _statusA: statusA
    _statusB: statusB
    _statusC: statusC
    _rarity: rarity
    _promoteEffect: clips
    readonly property int stars: rarity.count
    property string job: "Cook"                    // those of other jobs come to the feast
    readonly property var friends: ({ Cook: ["0104001", "0104002", "0304004", "0304001"], Seller: ["00101", "00301", "0304004", "0304002"], Explorer: ["00101", "0104001", "0104002", "0404001"] })[job].slice(0, stars)
    readonly property var dishes: ["curry-rice", "pancakes", "spaghetti", "sushi", "pot-of-food", "shortcake", "hamburger", "dango", "cooked-rice", "pizza", "shaved-ice", "pie"]
    property real lit: rarity.hidden ? 0 : 1       // the lights of the room
    property bool landed: !rarity.hidden

    UIAnimator {
        id: clips
        SequentialAnimation {
            objectName: "Promote"
            ParallelAnimation {
                NumberAnimation { target: star; property: "t"; from: 0; to: 1; duration: 800; easing.type: Easing.InOutQuad }
                RotationAnimation { target: star; property: "rotation"; from: -360; to: 0; duration: 800 }
            }
            ScriptAction { script: root.landed = true }
            ParallelAnimation {
                NumberAnimation { target: root; property: "lit"; to: 1; duration: 160 }
                NumberAnimation { target: flash; property: "opacity"; from: .4; to: 0; duration: 300 }
                NumberAnimation { target: ring; property: "t"; from: 0; to: 1; duration: 900 }
                NumberAnimation { target: slide; property: "x"; to: 0; duration: 460; easing { type: Easing.OutBack; overshoot: 1 } }
                NumberAnimation { target: confetti; property: "t"; from: 0; to: 1; duration: 1900 }
                SequentialAnimation {
                    NumberAnimation { target: star; property: "scale"; from: 1.9; to: .9; duration: 140 }
                    NumberAnimation { target: star; property: "scale"; to: 1; duration: 260; easing { type: Easing.OutBack; overshoot: 5 } }
                }
            }
        }
    }

    PlacePicture { anchors.fill: parent; place: "restaurant_evening" }
    Rays { width: 2000; turn: 40000; opacity: .8 * root.lit; anchors.horizontalCenter: hero.horizontalCenter; y: root.height - 1540 }
    Repeater {                                     // friends behind the table
        model: root.friends
        Item {
            id: friend
            required property int index
            required property string modelData
            readonly property real ground: root.height - 610
            x: hero.x + [-400, 330, -240, 460][index] - 180; y: ground; width: 360; height: 400
            SmallPerson { who: friend.modelData; clip: root.landed ? "WelCome" : "IdleFront"; size: 2.3; x: 180; y: 380 }
            SequentialAnimation on y {
                running: root.landed; loops: 5
                PauseAnimation { duration: 70 * friend.index }
                NumberAnimation { to: friend.ground - 70; duration: 190; easing.type: Easing.OutQuad }
                NumberAnimation { to: friend.ground; duration: 210; easing.type: Easing.InQuad }
            }
        }
    }
    Lively { id: staffImage; size: 900; anchors { horizontalCenter: hero.horizontalCenter; bottom: parent.bottom; bottomMargin: 60 } }
    Item { id: hero; width: 2; height: 2; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: -460 } }
    Item {                                         // the long table
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom } height: 250
        Rectangle { anchors.fill: parent; gradient: Gradient { GradientStop { position: 0; color: "#fffaf0" } GradientStop { position: .34; color: "#f7e4cc" } GradientStop { position: 1; color: "#dcb894" } } }
        Rectangle { width: parent.width; height: 84; color: "#fffdf8"; Rectangle { width: parent.width; height: 6; y: 80; color: Theme.love; opacity: .5 } }
        Repeater {                                 // from the cake outwards
            model: root.landed ? 2 * root.stars : 0
            Appear { id: one; required property int index; order: 1.6 * index; from: .2; rise: -160; width: 150; height: 150; x: hero.x - 75 + (index % 2 ? 1 : -1) * (160 + Math.floor(index / 2) * Math.min(120, 310 / Math.max(1, root.stars - 1))); y: -60 + index % 3 * 16; Picture { name: root.dishes[one.index % 12]; size: 150 } }
        }
        Appear { visible: root.landed; from: .2; rise: -300; width: 250; height: 250; x: hero.x - 125; y: -110; Picture { name: "birthday-cake"; size: 250 } }
    }
    Rectangle { anchors.fill: parent; color: "#2c1030"; opacity: .66 * (1 - root.lit) }
    Burst { id: confetti; picture: "sparkles"; count: 6 * root.stars; reach: 900; size: 70; x: hero.x; y: root.height - 660; t: 1 }

    Rectangle {                                    // as above the door, when somebody comes in
        id: lamps
        width: rarity.width + 100; height: 132; radius: 50; anchors.horizontalCenter: hero.horizontalCenter; y: 26
        color: "#5d3218"; border { width: 6; color: "#8a5230" }
        UIRarity { id: rarity; size: 112; anchors.centerIn: parent }
    }
    Panel {
        title: Game.text("ui_promoted")
        width: 860; height: 740; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: 470; verticalCenter: parent.verticalCenter; verticalCenterOffset: 10 }
        transform: Translate { id: slide; x: rarity.hidden ? 1300 : 0 }
        Row {
            anchors.horizontalCenter: parent.horizontalCenter; height: 96; spacing: 14
            Picture { id: jobType; size: 64; anchors.verticalCenter: parent.verticalCenter }
            Label { id: staffName; size: 60; font.weight: Font.Black; anchors.verticalCenter: parent.verticalCenter }
            Label { id: jobName; size: 32; color: Theme.inkSoft; anchors.verticalCenter: parent.verticalCenter }
        }
        Column {
            y: 108; spacing: 10
            StaffEnhancedStatus { id: hpStatus; width: 772 }
            StaffEnhancedStatus { id: statusA; width: 772 }
            StaffEnhancedStatus { id: statusB; width: 772 }
            StaffEnhancedStatus { id: statusC; width: 772 }
        }
        PushButton { id: close; text: Game.text("ui_promoted_ok"); width: 440; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    }
    Picture {                                      // flies in front of everything
        id: star
        property real t: 0
        readonly property real from: root.height - 310
        readonly property point to: Qt.point(hero.x + (rarity.hidden - (root.stars + 1) / 2) * 94, lamps.y + 66)
        name: "star"; size: 112; visible: rarity.hidden && t > 0
        x: hero.x + (to.x - hero.x) * t + 190 * Math.sin(Math.PI * 2 * t) * (1 - t) - 56; y: from + (to.y - from) * t - 56
        scale: .4 + .6 * t + 1.9 * Math.sin(Math.PI * t)
    }
    Burst { id: ring; picture: "star"; count: 12; reach: 300; size: 50; x: star.to.x; y: star.to.y; t: 1 }
    Rectangle { id: flash; anchors.fill: parent; color: "#fff6dc"; opacity: 0 }
}
