pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// The star of the house turns round and shows the next number.
C.RestaurantLevelupView {
    id: root
    property bool turned: false
    property var team: []                          // up to six
    anchors.fill: parent
    _close: close
    _levelBefore: levelBefore
    _levelAfter: levelAfter
    Rectangle { anchors.fill: parent; color: "#68462f" } // warm, and no numbers shine through
    Rays { width: 2600; anchors { centerIn: parent; verticalCenterOffset: -90 } opacity: root.turned ? .75 : .2; Behavior on opacity { NumberAnimation { duration: 200 } } }
    component Member: C.SmallPerson {             // everybody jumps when the star has turned
        id: member
        property int place
        size: 2.2 - .15 * (place % 2); clip: root.turned ? "WelCome" : "IdleFront"
        x: root.width / 2 + (place < 3 ? -1 : 1) * (400 + 205 * (place % 3)); y: root.height - 20
        SequentialAnimation on y { running: root.turned; NumberAnimation { to: root.height - 160; duration: 170 + 20 * member.place; easing.type: Easing.OutQuad } NumberAnimation { to: root.height - 20; duration: 260; easing.type: Easing.OutBounce } }
    }
    Repeater { model: root.team; Member { required property int index; required property string modelData; who: modelData; place: index } }
    Item {
        id: star
        width: 560; height: 560; anchors.horizontalCenter: parent.horizontalCenter; y: 190 + .4 * (root.height - 1080)
        Image { source: Theme.skin("glow"); anchors.centerIn: parent; width: 1000; height: 1000 }
        Item {
            anchors.fill: parent
            transform: Scale { id: turn; origin.x: 280 }
            Image { source: C.Game.picture("sales/star_large"); width: 560; height: 560; mipmap: true }
            OutlineText { id: levelBefore; visible: !root.turned; size: 190; weight: Font.Black; edge: Theme.edge.main; thick: 16; anchors.centerIn: parent; anchors.verticalCenterOffset: 22 }
            OutlineText { id: levelAfter; visible: root.turned; size: 220; weight: Font.Black; edge: Theme.edge.main; thick: 18; anchors.centerIn: parent; anchors.verticalCenterOffset: 22 }
        }
        Burst { id: sparks; anchors.centerIn: parent; picture: "sparkles"; count: 16; reach: 760; size: 90; t: 1 }
    }
    Ribbon { text: C.Game.text("ui_restaurant_level_up"); look: "ribbon_gold"; size: 60; implicitHeight: 118; anchors.horizontalCenter: parent.horizontalCenter; y: 70 }
    PushButton { id: close; visible: root.turned; text: C.Game.text("ui_ok"); width: 420; height: 112; size: 50; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 60 } }
    SequentialAnimation {
        running: true
        ScriptAction { script: C.Game.sound("jingle_level") }
        NumberAnimation { target: star; property: "scale"; from: .2; to: 1; duration: 380; easing { type: Easing.OutBack; overshoot: 2 } }
        PauseAnimation { duration: 250 }
        NumberAnimation { target: turn; property: "xScale"; to: 0; duration: 110; easing.type: Easing.InQuad }
        PropertyAction { target: root; property: "turned"; value: true }
        ParallelAnimation {
            NumberAnimation { target: turn; property: "xScale"; to: 1; duration: 420; easing { type: Easing.OutBack; overshoot: 3 } }
            NumberAnimation { target: sparks; property: "t"; from: 0; to: 1; duration: 1100 }
        }
    }
}
