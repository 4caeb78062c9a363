import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// The country that was tapped: what the journey asks for and brings, and who goes.
C.LargeAreaInfo {
    id: info
    width: 640
    _areaName: areaName
    _requiredDays: requiredDays
    _requiredItems: requiredItems
    _requiredItemImage: requiredItemImage
    _requiredAbility: requiredAbility
    _requiredAbilityType: requiredAbilityType
    _rewardItemImage: rewardItemImage
    _rewardItemName: reward.head
    _rewardItemCount: rewardItemCount
    _staffIcon: staffIcon
    _staffName: staffName
    _remainingDays: remainingDays
    _mind: mind
    _technique: technique
    _power: power
    _buildExplore: buildExplore
    _cancel: cancel
    _staffSelect: staffSelect
    _staffCancel: staffCancel
    component Fact: Plate {                        // one picture, one number
        id: fact
        default property alias content: row.data
        property alias head: head
        property alias text: head.text
        property real mark: 0                      // on its left corner
        look: "well"; width: 150; height: 124
        Label { id: head; size: Theme.small; fit: true; width: Math.min(implicitWidth, parent.width - 20 - fact.mark); color: Theme.inkSoft; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: fact.mark / 2 } y: 8 }
        Row { id: row; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 10 } spacing: 8 }
    }
    component Sum: Label { size: 38; font.weight: Font.Black; anchors.verticalCenter: parent.verticalCenter }
    component Thing: Image { width: 62; height: 62; sourceSize: Qt.size(124, 124); fillMode: Image.PreserveAspectFit }
    Panel {
        id: areaName
        property alias text: areaName.title
        ribbon: "ribbon_good"; anchors.fill: parent
        Row {
            id: facts
            spacing: 15
            Fact { text: C.Game.text("ui_area_days"); Picture { name: "stopwatch"; size: 62 } Sum { id: requiredDays } }
            Fact { text: C.Game.text("ui_area_ticket"); Thing { id: requiredItemImage } Sum { id: requiredItems; color: info.poor ? Theme.inkBad : Theme.ink } }
            Fact { id: reward; width: 222; mark: 24; Thing { id: rewardItemImage } Sum { id: rewardItemCount } }
        }
        Picture { name: "wrapped-gift"; size: 50; x: reward.x - 14; y: 66 }
        Plate {
            look: staffIcon.visible ? "plate" : "well"
            anchors { left: parent.left; right: parent.right; top: facts.bottom; topMargin: 20; bottom: buttons.top; bottomMargin: 22 }
            Traveller { id: staffIcon; size: 300; x: 44; anchors { bottom: parent.bottom; bottomMargin: info.free ? 34 : 90 } }
            Column {
                x: 276; anchors { verticalCenter: parent.verticalCenter; verticalCenterOffset: info.free ? 0 : -34 } spacing: 18
                visible: staffIcon.visible
                Label { id: staffName; size: 40; font.weight: Font.Black }
                AbilityNeed { id: mind; opacity: need ? 1 : .6 }
                AbilityNeed { id: technique; opacity: need ? 1 : .6 }
                AbilityNeed { id: power; opacity: need ? 1 : .6 }
            }
            Column {
                anchors.centerIn: parent; spacing: 22
                visible: !staffIcon.visible
                Item { width: 150; height: 150; anchors.horizontalCenter: parent.horizontalCenter; Skin { name: "round_main" } Picture { name: "mark-plus"; size: 96; anchors.centerIn: parent; anchors.verticalCenterOffset: -6 } }
                Label { text: C.Game.text("ui_choose_staff"); size: 42; font.weight: Font.Black; anchors.horizontalCenter: parent.horizontalCenter }
                Row {
                    anchors.horizontalCenter: parent.horizontalCenter; spacing: 12
                    UITypeIcon { id: requiredAbilityType; width: 52; height: 52 }
                    Label { id: requiredAbility; size: 34; color: Theme.inkSoft; anchors.verticalCenter: parent.verticalCenter }
                }
            }
            Pressable { id: staffSelect; anchors.fill: parent; visible: info.free }
            RoundIcon { id: staffCancel; icon: "mark-close"; width: 88; height: 88; x: -18; y: -22 }
            Tag { id: remainingDays; kind: "info"; size: 34; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 18 } }
        }
        Item {
            id: buttons
            anchors { left: parent.left; right: parent.right; bottom: parent.bottom; bottomMargin: -6 } height: 120
            PushButton { id: buildExplore; anchors.fill: parent; icon: "compass"; text: C.Game.text("ui_explore_start"); size: 48 }
            PushButton { id: cancel; kind: "plain"; anchors.centerIn: parent; width: 380 }
        }
    }
}
