import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// Tired animals sleep, bathe and snack here.
C.BreakroomView {
    id: root
    anchors.fill: parent
    _uiBack: uiBack
    _staffCommonDeck: places
    _staffNodes: [n0, n1, n2, n3, n4]
    _movieButton: movieButton
    _autoPlacementButton: autoPlacement
    _bulkSuspendButton: bulkSuspend
    _boostText: boostText
    _diamondCount: diamondCount
    _coinCount: coinCount

    component Node: C.BreakroomStaffNode {         // who rests there, how long, and the two ways to end it
        id: node
        width: 356; height: 208
        _contents: contents
        _name: name
        _health: health
        _remainingDays: remainingDays
        _recoverText: recoverText
        _recoverByPearl: recoverByPearl
        _suspend: suspend
        Item {
            id: contents
            anchors.fill: parent
            visible: false
            Plate { anchors.fill: parent }
            Label { id: name; size: 34; fit: true; font.weight: Font.Black; x: 22; y: 14; width: days.x - 30; height: 44 }
            Row {
                id: days
                anchors { right: parent.right; rightMargin: 20 } y: 14; spacing: 6
                Picture { name: "bed"; size: 44; visible: name.implicitWidth < 180 } // makes room for a long name
                Label { id: remainingDays; size: 32; font.weight: Font.Black; color: node.boosted ? Theme.inkGood : Theme.ink; anchors.verticalCenter: parent.verticalCenter }
            }
            Picture { name: "green-heart"; size: 40; x: 16; y: 62; z: 1 }
            HealthBar { id: health; x: 36; y: 68; width: parent.width - 56; height: 28 }
            Pressable {
                id: recoverByPearl
                width: 190; height: 88; x: 12; anchors { bottom: parent.bottom; bottomMargin: 10 }
                Skin { name: recoverByPearl.interactable ? "small_good" : "small_off" }
                Row {                              // pearls for a full heart
                    anchors { centerIn: parent; verticalCenterOffset: -4 } spacing: 4
                    Picture { name: "pearl"; size: 54 }
                    OutlineText { id: recoverText; size: 42; edge: Theme.edge.good; anchors.verticalCenter: parent.verticalCenter }
                    Picture { name: "mark-right"; size: 32; anchors.verticalCenter: parent.verticalCenter }
                    Picture { name: "green-heart"; size: 50; anchors.verticalCenter: parent.verticalCenter }
                }
            }
            PushButton { id: suspend; compact: true; kind: "plain"; text: C.Game.text("ui_breakroom_wake"); size: 30; width: parent.width - 222; height: 88; anchors { right: parent.right; rightMargin: 12; bottom: parent.bottom; bottomMargin: 10 } }
        }
    }
    C.UIBlocker { anchors.fill: parent }
    Image { anchors.fill: parent; source: C.Game.picture("world/rest_room"); fillMode: Image.PreserveAspectCrop }
    Row {
        id: nodes
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 172 } spacing: 14
        Node { id: n0 }
        Node { id: n1 }
        Node { id: n2 }
        Node { id: n3 }
        Node { id: n4 }
    }
    C.RestPlaces {
        id: places
        _deckSlot: [p0, p1, p2, p3, p4]
        width: row.width; height: row.height
        anchors { horizontalCenter: parent.horizontalCenter; bottom: nodes.top; bottomMargin: 2 }
        Row {
            id: row
            spacing: 14
            RestPlace { id: p0; kind: 0 }
            RestPlace { id: p1; kind: 1 }
            RestPlace { id: p2; kind: 2 }
            RestPlace { id: p3; kind: 3 }
            RestPlace { id: p4; kind: 4 }
        }
    }
    UIBack { id: uiBack; x: 36; y: 28; title: C.Game.text("ui_break_room") }
    Row {
        anchors { right: parent.right; top: parent.top; margins: 36; topMargin: 38 } spacing: 44
        Purse { id: coinCount }
        Purse { id: diamondCount; icon: "pearl" }
    }
    Item {
        width: 470; height: 104; anchors { left: parent.left; bottom: parent.bottom; margins: 36 }
        RewarededMovieButton { id: movieButton; _defaultTitleKey: "ui_breakroom_movie"; anchors.fill: parent }
    }
    Row {
        id: boostText
        spacing: 12
        anchors { left: parent.left; leftMargin: 44; verticalCenter: autoPlacement.verticalCenter }
        Picture { name: "sparkles"; size: 64 }
        OutlineText { text: C.Game.text("ui_breakroom_boosted"); size: 38; edge: Theme.edge.good; anchors.verticalCenter: parent.verticalCenter }
    }
    PushButton { id: bulkSuspend; kind: "plain"; text: C.Game.text("ui_breakroom_wake_all"); width: 360; anchors { right: autoPlacement.left; rightMargin: 24; bottom: parent.bottom; bottomMargin: 36 } }
    PushButton { id: autoPlacement; icon: "bed"; text: C.Game.text("ui_auto_select"); width: 520; height: 120; anchors { right: parent.right; bottom: parent.bottom; margins: 36 } }
}
