pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// The team of a day, cooks or waiters.
StaffDeckView {
    id: root
    anchors.fill: parent
    _staffCommonDeck: staffCommonDeck; _tabGroup: tabGroup; _uiBack: uiBack
    _abilityA: abilityA; _abilityB: abilityB; _abilityC: abilityC
    _statusHeader: statusHeader; _noStaminaCurrencyHeader: noStaminaCurrencyHeader
    component Total: AbilityTotal {
        _badge: badge; _tag: tag; _value: value; _wanted: wanted
        width: (staffCommonDeck.width - 44) / 3; height: 92
        Skin { name: "well" }
        UITypeIcon { id: badge; width: 60; height: 60; x: 22; anchors.verticalCenter: parent.verticalCenter }
        Label { id: tag; size: 34; anchors { left: badge.right; leftMargin: 18; verticalCenter: parent.verticalCenter } }
        Tag { id: wanted; text: Game.text("ui_trend_now"); kind: "danger"; anchors { left: tag.right; leftMargin: 18; verticalCenter: parent.verticalCenter } }
        Label { id: value; size: 60; font.weight: Font.Black; anchors { right: parent.right; rightMargin: 28; verticalCenter: parent.verticalCenter } }
    }
    UIBlocker { anchors.fill: parent }
    Image { anchors.fill: parent; source: Theme.background("pantry"); fillMode: Image.PreserveAspectCrop }
    UIBack { id: uiBack; x: 36; y: 28; title: Game.text("ui_staff_assign") }
    StatusHeader { id: statusHeader; anchors { right: noStaminaCurrencyHeader.left; rightMargin: 70 } y: 36 }
    NoStaminaCurrencyHeader { id: noStaminaCurrencyHeader; anchors { right: parent.right; top: parent.top; margins: 36; topMargin: 38 } }
    Item {
        anchors { fill: parent; leftMargin: 36; rightMargin: 36; topMargin: 148; bottomMargin: 32 }
        Plate { id: board; anchors { fill: parent; topMargin: 84 } }
        JobTabs { id: tabGroup; x: 36; jobs: ["Cook", "Seller"] }
        StaffCommonDeck {
            id: staffCommonDeck
            anchors { left: parent.left; right: parent.right; leftMargin: 34; rightMargin: 34; top: board.top; topMargin: 30; bottom: totals.top; bottomMargin: 26 }
        }
        Row {
            id: totals
            anchors { left: staffCommonDeck.left; bottom: parent.bottom; bottomMargin: 24 } spacing: 22
            Total { id: abilityA }
            Total { id: abilityB }
            Total { id: abilityC }
        }
    }
}
