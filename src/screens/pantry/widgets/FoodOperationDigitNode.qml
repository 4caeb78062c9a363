import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

// A count up to 999, one digit at a time, with what it costs.
C.FoodOperationDigitNode {
    id: root
    property alias action: actionButton.text
    implicitWidth: 560; implicitHeight: 560
    allowOverflow: true
    _hundreds: hundreds
    _tens: tens
    _ones: ones
    _countText: countText
    _maxText: maxText
    _totalCost: totalCost
    _actionButton: actionButton
    Row {
        id: digits
        spacing: 18; anchors.horizontalCenter: parent.horizontalCenter
        UIDigit { id: hundreds; width: 120 }
        UIDigit { id: tens; width: 120 }
        UIDigit { id: ones; width: 120 }
    }
    Label { id: maxText; size: 30; color: Theme.inkSoft; anchors { horizontalCenter: parent.horizontalCenter; top: digits.bottom; topMargin: 4 } }
    Plate {
        look: "well"; width: parent.width; height: 76; anchors { bottom: actionButton.top; bottomMargin: 20 }
        Picture { name: "gold-coin"; size: 56; x: 20; anchors.verticalCenter: parent.verticalCenter }
        Label { id: countText; size: 30; color: Theme.inkSoft; x: 92; height: parent.height }
        Label { id: totalCost; size: 44; font.weight: Font.Black; height: parent.height; anchors { right: parent.right; rightMargin: 24 } }
    }
    PushButton { id: actionButton; text: C.Game.text("ui_food_buy"); icon: "shopping-bags"; kind: "good"; width: parent.width; height: 116; size: 50; anchors.bottom: parent.bottom }
}
