import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// Who carries what.
StaffEquipmentListView {
    anchors.fill: parent
    _scrollerCellContainer: list; _uiBack: uiBack; _sortViewButton: sortViewButton; _tabGroup: tabGroup
    _enhanceButton: enhanceButton; _sellButton: sellButton; _equipmentCount: equipmentCount
    UIBlocker { anchors.fill: parent }
    Image { anchors.fill: parent; source: Theme.background("pantry"); fillMode: Image.PreserveAspectCrop }
    UIBack { id: uiBack; x: 36; y: 28; title: Game.text("ui_staff_equipment") }
    Plate { look: "pill"; width: equipmentCount.width + 56; height: 76; anchors { right: parent.right; rightMargin: 36 } y: 42; EquipmentCount { id: equipmentCount; x: 24; y: 4 } }
    Item {
        anchors { left: parent.left; right: parent.right; top: parent.top; bottom: foot.top; leftMargin: 36; rightMargin: 36; topMargin: 148; bottomMargin: 24 }
        Plate { anchors { fill: parent; topMargin: 84 } }
        JobTabs { id: tabGroup; x: 36 }
        SortViewButton { id: sortViewButton; anchors { right: parent.right; rightMargin: 16 } y: -6 }
        CardList {
            id: list
            anchors { fill: parent; margins: 22; rightMargin: 8; topMargin: 94; bottomMargin: 12 }
            filtered: sortViewButton.filtered
            cardHeight: 646                        // one row fits
            _cellPrefab: Component {
                StaffEquipmentCell {
                    id: cell
                    _touchScale: 1.03
                    _staffInfoNode: staffInfoNode; _equipmentChange: equipmentChange; _equipmentIcon: equipmentIcon
                    _equipmentText: equipmentText; _equipmentRarity: equipmentRarity; _exploringCover: exploringCover
                    StaffInfoNode { id: staffInfoNode; anchors.fill: parent; foot: 152 }
                    Pressable {
                        id: equipmentChange
                        anchors { left: parent.left; right: parent.right; bottom: parent.bottom; margins: 16 }
                        height: 140
                        Skin { name: cell.rarity ? "rarity_" + cell.rarity : "slot" }
                        Picture { name: "basket"; size: 100; x: 10; opacity: .5; visible: !cell.rarity; anchors.verticalCenter: parent.verticalCenter }
                        Image { id: equipmentIcon; width: 100; height: 100; x: 10; sourceSize: Qt.size(200, 200); fillMode: Image.PreserveAspectFit; anchors.verticalCenter: parent.verticalCenter }
                        Column {
                            x: 120; width: parent.width - 202; anchors.verticalCenter: parent.verticalCenter
                            Label { id: equipmentText; size: 28; fit: true; wrapMode: Text.Wrap; lineHeight: .9; width: parent.width; height: 76 }
                            UIRarity { id: equipmentRarity; size: 34; transform: Translate { y: (equipmentText.contentHeight - equipmentText.height) / 2 } }
                        }
                        RoundIcon { icon: cell.rarity ? "mark-right" : "mark-plus"; kind: cell.rarity ? "plain" : "main"; enabled: false; width: 64; height: 64; iconSize: 52; anchors { right: parent.right; rightMargin: 10; verticalCenter: parent.verticalCenter } }
                    }
                    Item {
                        id: exploringCover
                        anchors.fill: parent
                        Rectangle { anchors.fill: parent; radius: 26; color: Theme.sand; opacity: .38 }
                        PlaceMark { text: Game.text("ui_select_placed_explore"); anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 430 } }
                    }
                }
            }
        }
    }
    Row {
        id: foot
        spacing: 24; anchors { right: parent.right; bottom: parent.bottom; rightMargin: 36; bottomMargin: 28 }
        PushButton { id: sellButton; kind: "plain"; icon: "gold-coin"; text: Game.text("ui_sell"); width: 320; height: 108 }
        PushButton { id: enhanceButton; icon: "sparkles"; text: Game.text("ui_equipment_enhance_ok"); size: 46; width: 480; height: 108 }
    }
}
