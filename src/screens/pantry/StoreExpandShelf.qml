import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// More room on the shelves: so many boards, what they hold, what they cost.
C.StoreExpandShelfView {
    id: root
    anchors.fill: parent
    _sliderNode: sliderNode
    _close: close
    _before: before
    _after: after
    Panel {
        id: panel
        title: C.Game.text("ui_expand")
        width: 1120; height: 720; anchors.centerIn: parent
        Row {                                      // before and after
            id: room
            anchors.horizontalCenter: parent.horizontalCenter; spacing: 30; height: 150
            Picture { name: "basket"; size: 130; anchors.verticalCenter: parent.verticalCenter }
            Label { id: before; size: 64; color: Theme.inkSoft; height: parent.height }
            Label { text: "▶"; size: 34; color: Theme.main; anchors.verticalCenter: parent.verticalCenter }
            Label { id: after; size: 104; font.weight: Font.Black; color: Theme.inkGood; height: parent.height }
        }
        FoodOperationNode { id: sliderNode; _totalCost: totalCost; _action: actionButton; width: 900; anchors { horizontalCenter: parent.horizontalCenter; top: room.bottom; topMargin: 30 } }
        Label { text: C.Game.text("ui_expand_steps"); size: Theme.small; color: Theme.inkSoft; anchors { right: sliderNode.right; top: sliderNode.bottom } } // the next may cost more
        Plate {
            look: "well"; width: 900; height: 84; anchors { horizontalCenter: parent.horizontalCenter; bottom: actionButton.top; bottomMargin: 30 }
            Picture { name: "gold-coin"; size: 60; x: 24; anchors.verticalCenter: parent.verticalCenter }
            Label { text: C.Game.text("ui_cost"); size: 32; color: Theme.inkSoft; x: 104; height: parent.height }
            Label { id: totalCost; property bool marked: false; size: 48; font.weight: Font.Black; color: marked ? Theme.inkBad : Theme.ink; height: parent.height; anchors { right: parent.right; rightMargin: 30 } }
        }
        PushButton { id: actionButton; text: C.Game.text("ui_expand"); kind: "good"; width: 560; height: 116; size: 50; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    }
    CloseButton { id: close; of: panel }
}
