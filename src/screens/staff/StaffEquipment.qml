import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// One staff member and the gear that lies free. While something is worn, each piece shows what would change.
StaffEquipmentView {
    id: root
    anchors.fill: parent
    _close: close; _equipmentCount: equipmentCount; _staffInfoNode: staffInfoNode; _empty: empty; _equipmentContainer: equipmentContainer
    _equipmentName: equipmentName; _equipmentIcon: equipmentIcon; _equipmentEffect: equipmentEffect; _equipmentPlusValue: equipmentPlusValue
    _equipmentSkillName: equipmentSkillName; _equipmentSkillButton: equipmentSkillButton; _emptyList: emptyList; _backsAndHeaders: backsAndHeaders
    _coin: coin; _detachCost: detachCost; _sortViewButton: sortViewButton; _detachButton: detachButton; _scrollerCellContainer: list
    Panel {
        id: panel
        title: Game.text("ui_staff_equipment")
        width: 1848; height: 980; anchors { centerIn: parent; verticalCenterOffset: 26 }
        StaffInfoNode { id: staffInfoNode; width: 440; height: 500 }
        Plate {
            look: "well"; y: 520; width: 440; height: 344
            Item {
                id: equipmentContainer
                anchors { fill: parent; margins: 16 }
                UIEquipmentIcon { id: equipmentIcon; width: 118; height: 118 }
                Label { id: equipmentName; size: 32; font.weight: Font.Black; x: 128; y: -4; width: parent.width - x; height: 50; fit: true }
                EffectText { id: equipmentEffect; size: 40; x: 128; y: 50 }
                SkillLine { id: equipmentSkillName; on: true; y: 140; most: 340 }
                Label { id: equipmentPlusValue; size: 26; color: Theme.inkSoft; x: 128; y: 98 }
                RoundIcon { id: equipmentSkillButton; kind: "info"; icon: "mark-help"; width: 56; height: 56; iconSize: 44; y: 134; anchors.right: parent.right }
            }
            Column {
                id: empty
                spacing: 10; anchors.centerIn: parent
                Picture { name: "basket"; size: 130; opacity: .7; anchors.horizontalCenter: parent.horizontalCenter }
                Label { text: Game.text("ui_equipment_free_hands"); size: 32; color: Theme.inkSoft }
            }
            Pressable {
                id: detachButton
                width: 408; height: 108; x: 16; anchors { bottom: parent.bottom; bottomMargin: 14 }
                Skin { name: detachButton.interactable ? "btn_plain" : "btn_off" }
                Row {
                    spacing: 10; anchors { centerIn: parent; verticalCenterOffset: -5 }
                    OutlineText { text: Game.text("ui_equipment_dialog_button_detach"); size: 34; color: detachButton.interactable ? Theme.ink : "white"; thick: detachButton.interactable ? 0 : 3; edge: Theme.edge.off; anchors.verticalCenter: parent.verticalCenter }
                    Picture { name: "gold-coin"; size: 50; anchors.verticalCenter: parent.verticalCenter }
                    OutlineText { id: detachCost; size: 38; color: detachButton.interactable ? Theme.ink : "white"; thick: detachButton.interactable ? 0 : 5; edge: Theme.edge.danger; anchors.verticalCenter: parent.verticalCenter }
                }
            }
        }
        Item {
            id: backsAndHeaders
            anchors { left: staffInfoNode.right; leftMargin: 28; right: parent.right; top: parent.top } height: 88
            EquipmentCount { id: equipmentCount; y: 10 }
            Row { x: 280; y: 10; height: 64; spacing: 8; Picture { name: "gold-coin"; size: 56; anchors.verticalCenter: parent.verticalCenter } Label { id: coin; size: 34; font.weight: Font.Black; anchors.verticalCenter: parent.verticalCenter } }
            SortViewButton { id: sortViewButton; anchors.right: parent.right }
        }
        Nothing { id: emptyList; who: "anzu"; text: Game.text("ui_equipment_says_empty"); anchors { horizontalCenter: backsAndHeaders.horizontalCenter; verticalCenter: parent.verticalCenter } }
        GearList { id: list; empty: emptyList.visible ? "" : Game.text("ui_filter_empty"); anchors { left: backsAndHeaders.left; leftMargin: -8; right: parent.right; rightMargin: -30; top: backsAndHeaders.bottom; bottom: parent.bottom; bottomMargin: -24 } }
    }
    CloseButton { id: close; of: panel }
}
