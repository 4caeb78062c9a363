import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"
import "widgets"

// One place on today's shelves: the dish, how many, and its price on the board. The next place is still closed.
C.StoreShelfCell {
    id: root
    width: 184; height: 264
    _selectBase: chosen
    _shelfNode: shelfNode
    _emptyContainer: emptyContainer
    _unlockCell: unlockCell
    _food: food
    _foodType: foodType
    _wanted: wanted
    _name: name
    _info: info
    _count: count
    _eventLabel: eventLabel
    ShelfBoard {}
    Plate { id: chosen; look: "card_on"; visible: false; anchors { fill: parent; bottomMargin: 2 } }
    Item {
        id: emptyContainer
        anchors { fill: parent; margins: 8; bottomMargin: 52 }
        Plate { look: "slot"; anchors.fill: parent; opacity: .8 }
        Picture { name: "mark-plus"; size: 72; anchors.centerIn: parent }
    }
    Item {
        id: shelfNode
        anchors.fill: parent
        Label { id: name; property bool marked: false; size: 24; width: parent.width - 16; x: 8; y: 2; height: 68; wrapMode: Text.Wrap; maximumLineCount: 2; lineHeight: .95; horizontalAlignment: Text.AlignHCenter; color: marked ? Theme.inkLove : Theme.ink }
        Picture { id: food; size: 144; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 38 } }
        UITypeIcon { id: foodType; x: 8; y: 66; width: 40; height: 40 }
        Wanted { id: wanted; size: 42; anchors { right: parent.right; top: parent.top; topMargin: 62; rightMargin: 6 } }
        Tag { id: eventLabel; text: C.Game.text("ui_event"); size: 24; x: 6; y: 110 }
        OutlineText { id: count; size: 42; anchors { right: parent.right; rightMargin: 4; bottom: parent.bottom; bottomMargin: 50 } onTextChanged: hop.restart() }
        NumberAnimation { id: hop; target: count; property: "scale"; from: 1.4; to: 1; duration: Theme.spring; easing { type: Easing.OutBack; overshoot: 3 } }
        Rectangle { width: info.width + 26; height: 42; radius: 10; color: Theme.paper; border { width: 2; color: "#8a5230" } anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 4 }
            Label { id: info; property bool marked: false; size: 28; font.weight: Font.Black; color: marked ? Theme.inkLove : Theme.ink; anchors.centerIn: parent } }
    }
    C.StoreUnlockCell {
        id: unlockCell
        anchors { fill: parent; margins: 8; bottomMargin: 52 }
        _unlockButton: unlockButton
        Pressable {
            id: unlockButton
            property string text
            anchors.fill: parent
            Plate { look: "slot"; anchors.fill: parent }
            Picture { name: "locked"; size: 84; anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: 22 } }
            Item {
                width: 160; height: 68; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 10 }
                Skin { name: "small_good" }
                OutlineText { text: unlockButton.text; size: 28; fit: true; width: parent.width - 16; edge: Theme.edge.good; anchors { centerIn: parent; verticalCenterOffset: -5 } }
            }
        }
    }
}
