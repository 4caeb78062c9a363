import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// One task: what it gives, how far it is, the next tap.
ChallengeCell {
    id: root
    readonly property bool isTaken: status === 2
    readonly property int beside: receiveButton.visible || hintButton.visible || get.visible ? 350 : 34 // room for a button
    _itemIcon: itemIcon
    _itemButton: itemButton
    _beginner: beginner
    _beginnerTitle: beginnerTitle
    _challengeTitle: challengeTitle
    _progressBar: progressBar
    _progressText: progressText
    _clear: get
    _receiveButton: receiveButton
    _hintButton: hintButton
    _limitedTime: limitedTime
    _limitedText: limitedText
    Skin { name: root.status === 1 ? "card_on" : "card" }
    Item {
        anchors.fill: parent; opacity: root.isTaken ? .55 : 1
        Pressable { id: itemButton; x: 22; y: 20; width: 144; height: 144; UIItemIcon { id: itemIcon; anchors.fill: parent } }
        component Title: Label { size: 34; lineHeight: .85; wrapMode: Text.Wrap; elide: Text.ElideNone; height: Math.max(98, implicitHeight) }
        Item {
            id: beginner; anchors { fill: parent; leftMargin: 194; rightMargin: 350; topMargin: 14 }
            Picture { name: "seedling"; size: 48; y: 22 }
            Title { id: beginnerTitle; x: 60; width: parent.width - x }
        }
        Title { id: challengeTitle; y: 14; anchors { left: parent.left; leftMargin: 194; right: parent.right; rightMargin: 350 } }
        UIProgressBar { id: progressBar; glide: 0; thresholds: [0, 1]; tints: ["amber", "green"]; height: 38; anchors { left: parent.left; leftMargin: 194; right: parent.right; rightMargin: root.beside; bottom: parent.bottom; bottomMargin: 24 } }
        OutlineText { id: progressText; size: 32; anchors.centerIn: progressBar; anchors.verticalCenterOffset: -2 }
    }
    PushButton { id: receiveButton; kind: "good"; text: Game.text("ui_receive"); width: 290; height: 112; size: 44; anchors { right: parent.right; rightMargin: 28; verticalCenter: parent.verticalCenter; verticalCenterOffset: limitedTime.visible ? 14 : 0 } }
    PushButton { id: hintButton; kind: "plain"; icon: "light-bulb"; text: Game.text("ui_challenge_hint"); width: 240; height: 96; anchors { right: parent.right; rightMargin: 53; verticalCenter: parent.verticalCenter; verticalCenterOffset: limitedTime.visible ? 14 : 0 } }
    Paw { id: get; size: 150; anchors { right: parent.right; rightMargin: 98; verticalCenter: parent.verticalCenter } }
    Row {
        id: limitedTime; spacing: 6; opacity: root.isTaken ? 0 : 1
        anchors { right: parent.right; rightMargin: 34; top: parent.top; topMargin: 6 }
        Picture { name: "alarm-clock"; size: 34 }
        Label { id: limitedText; size: Theme.small; color: Theme.inkBad }
    }
}
