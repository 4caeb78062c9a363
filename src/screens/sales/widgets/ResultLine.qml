import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

// One line of a result: it pops in, counts up, and a record is stamped on it.
C.ResultScoreCompare {
    id: root
    property string icon
    property string text
    property bool compared: false                  // the month, with the one before
    property bool hero: false                      // the one that matters
    readonly property bool best: record && counted.done
    readonly property string note: compared ? difference || "―" : ""
    width: parent.width; height: hero ? 132 : 84
    duration: .75
    onAtOnceChanged: if (atOnce) counted.complete()
    function written(value) { return Number(Math.round(value)).toLocaleString(Qt.locale("en"), "f", 0) }
    TextMetrics { id: whole; font { family: number.family; weight: number.weight; pixelSize: number.full } text: root.written(root.score) }
    Skin { name: "well"; opacity: .6 }             // its place waits from the start
    Item {
        anchors.fill: parent
        opacity: root.on ? 1 : 0; scale: root.on ? 1 : .9
        Behavior on opacity { NumberAnimation { duration: 100 } }
        Behavior on scale { NumberAnimation { duration: Theme.appear; easing { type: Easing.OutBack; overshoot: 3 } } }
        Skin { name: root.hero ? "card_on" : "well" }
        Picture { name: root.icon; size: root.hero ? 112 : 66; x: root.hero ? 14 : 22; anchors.verticalCenter: parent.verticalCenter }
        Label { id: name; text: root.text; size: root.hero ? 42 : 34; x: root.hero ? 146 : 110; anchors.verticalCenter: parent.verticalCenter }
        Label { text: root.note; size: 34; font.weight: Font.Black; color: !root.difference ? Theme.inkSoft : root.sign > 0 ? Theme.inkGood : root.sign < 0 ? Theme.inkBad : Theme.ink; anchors { right: parent.right; rightMargin: 28; verticalCenter: parent.verticalCenter } }
        Loader { id: stamp; active: root.record; visible: root.best; sourceComponent: Stamp {} anchors { right: number.left; rightMargin: 22; verticalCenter: parent.verticalCenter } }
        OutlineText {
            id: number
            property real shown: 0
            readonly property int full: root.hero ? 84 : 50
            readonly property real room: root.width - anchors.rightMargin - name.x - name.implicitWidth - (stamp.active ? stamp.width + 64 : 32)
            text: root.written(shown)
            size: full * Math.min(1, room / Math.max(1, whole.advanceWidth)); weight: Font.Black // a long one leaves its name and the stamp in sight
            color: root.hero ? "#ffe566" : Theme.ink; low: root.hero ? "#ffab2e" : Theme.ink; edge: "#8a4310"; thick: root.hero ? .095 * size : 0
            anchors { right: parent.right; rightMargin: root.compared ? 250 : 28; verticalCenter: parent.verticalCenter }
        }
    }
    SequentialAnimation {
        id: counted
        property bool done: false
        running: root.on
        NumberAnimation { target: number; property: "shown"; from: 0; to: root.score; duration: root.atOnce ? 1 : 650; easing.type: Easing.OutCubic }
        ScriptAction { script: counted.done = true }
        NumberAnimation { target: number; property: "scale"; from: 1.18; to: 1; duration: 260; easing.type: Easing.OutBack }
    }
}
