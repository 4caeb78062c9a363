import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// The cover is lifted: a new recipe, twist or morning prep.
C.SalesUnlockView {
    id: root
    property real lift: 0
    readonly property real more: height - 1080     // of a high window
    anchors.fill: parent
    _ok: ok
    _foodImage: foodImage
    _title: title
    _foodName: foodName
    _description: description
    _reserveCount: reserveCount
    _reserveDescription: reserveDescription
    _recipeLayout: recipeLayout
    _reserveLayout: reserveLayout
    Image { anchors.fill: parent; source: Theme.background("pantry"); fillMode: Image.PreserveAspectCrop }
    Rectangle { anchors.fill: parent; color: root.reserve ? "#1d3a5c" : Theme.night; opacity: .8 }
    Rays { width: 2600; anchors { centerIn: parent; verticalCenterOffset: -110 - .1 * root.more } opacity: .2 + .6 * root.lift }
    Item {
        width: 720; height: 560; anchors.horizontalCenter: parent.horizontalCenter; y: 118 + .4 * root.more
        Image { source: Theme.skin("glow"); anchors.centerIn: parent; width: 1000; height: 1000; opacity: root.lift }
        Image { source: C.Game.picture("sales/plate"); width: 760; height: 137; x: -20; y: 398 }
        Image { id: foodImage; width: 400; height: 400; sourceSize: Qt.size(800, 800); fillMode: Image.PreserveAspectFit; anchors.horizontalCenter: parent.horizontalCenter; y: 66; scale: .7 + .3 * Math.min(1, 2 * root.lift) }
        Burst { anchors.centerIn: parent; picture: "sparkles"; count: 14; reach: 620; size: 80; t: root.lift }
        Image {
            id: cover
            source: C.Game.picture("sales/cloche"); width: 600; height: 412; x: 60 + 500 * root.lift; y: 34 - 800 * root.lift; rotation: 50 * root.lift; opacity: 2 - 2 * root.lift
            SequentialAnimation on x { running: root.lift === 0; loops: 2; NumberAnimation { to: 52; duration: 50 } NumberAnimation { to: 68; duration: 90 } NumberAnimation { to: 60; duration: 50 } }
        }
    }
    Ribbon { id: title; look: root.reserve ? "ribbon_good" : "ribbon_gold"; size: 60; implicitHeight: 118; anchors.horizontalCenter: parent.horizontalCenter; y: 56 }
    Column {
        opacity: Math.max(0, 2 * root.lift - 1); width: 1300; anchors.horizontalCenter: parent.horizontalCenter; y: 640 + .4 * root.more; spacing: 10
        OutlineText { id: foodName; size: 72; thick: 8; anchors.horizontalCenter: parent.horizontalCenter }
        Plate {
            look: "card"; width: parent.width; height: 128
            Item { id: recipeLayout; anchors.fill: parent; Label { id: description; size: 34; anchors { fill: parent; margins: 12 } fit: true; horizontalAlignment: Text.AlignHCenter } }
            Column {
                id: reserveLayout
                anchors.centerIn: parent
                component Line: Label { size: 34; width: 1240; fit: true; horizontalAlignment: Text.AlignHCenter }
                Line { id: reserveCount }
                Line { id: reserveDescription }
            }
        }
    }
    PushButton { id: ok; text: C.Game.text("ui_ok"); width: 420; height: 108; size: 50; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 40 } }
    SequentialAnimation {
        running: true
        PauseAnimation { duration: 420 }
        ScriptAction { script: C.Game.sound("cloche") }
        NumberAnimation { target: root; property: "lift"; to: 1; duration: 620; easing.type: Easing.OutCubic }
        ScriptAction { script: C.Game.sound("jingle_success") }
    }
}
