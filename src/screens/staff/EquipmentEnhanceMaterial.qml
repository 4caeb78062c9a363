import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"
import "widgets"

// The tuning table. Left what is tuned and what it costs, right what may be used up.
EquipmentEnhanceMaterialView {
    id: root
    anchors.fill: parent
    _selectScroller: selectScroller; _selectedContainer: selected; _equipmentIcon: equipmentIcon; _equipmentName: equipmentName
    _faceIcon: faceIcon; _successRate: successRate; _chanceBar: chanceBar; _selectedCount: selectedCount; _beforeEffectText: beforeEffectText
    _afterEffectValue: afterEffectValue; _empty: empty; _equipmentCount: equipmentCount; _skillButton: skillButton; _skillName: skillName
    _glueButton: glueButton; _removeButton: removeButton; _enhanceButton: enhanceButton; _closeButton: closeButton
    _selectedPrefab: Component { EquipmentMaterial { named: false; height: 104 } }
    Panel {
        id: panel
        title: Game.text("ui_equipment_enhance")
        width: 1848; height: 980; anchors { centerIn: parent; verticalCenterOffset: 26 }
        Item {
            id: left
            width: 880; height: parent.height
            Plate {
                id: top
                look: "card"; width: parent.width; height: 268
                UIEquipmentIcon { id: equipmentIcon; x: 24; width: 216; height: 216; anchors.verticalCenter: parent.verticalCenter }
                UIFaceIcon { id: faceIcon; width: 80; height: 80; anchors { right: parent.right; top: parent.top; margins: 18 } }
                Label { id: equipmentName; x: 268; y: 22; width: 480; height: 56; fit: true; size: 42; font.weight: Font.Black }
                Row {
                    x: 268; y: 100; height: 84; spacing: 20
                    EffectText { id: beforeEffectText; size: 54; anchors.verticalCenter: parent.verticalCenter }
                    Label { text: "▶"; visible: afterEffectValue.text; size: 40; color: Theme.main; anchors.verticalCenter: parent.verticalCenter }
                    Label { id: afterEffectValue; size: 76; font.weight: Font.Black; color: Theme.inkGood; anchors.verticalCenter: parent.verticalCenter }
                }
                SkillLine { id: skillName; x: 268; y: 194; on: true; most: 420 }
                RoundIcon { id: skillButton; kind: "info"; icon: "mark-help"; width: 60; height: 60; iconSize: 46; anchors { right: parent.right; rightMargin: 36 } y: 186 }
            }
            Plate {
                look: "well"; anchors { top: top.bottom; topMargin: 20 } width: parent.width; height: 296
                Label { text: Game.text("ui_equipment_enhance_material"); size: 30; x: 24; y: 14 }
                Label { id: selectedCount; size: 34; font.weight: Font.Black; anchors { right: parent.right; rightMargin: 26 } y: 12 }
                Flow { id: selected; x: 24; y: 60; width: parent.width - 48; spacing: 10 }
            }
            Label { text: Game.text("ui_equipment_enhance_chance"); size: 32; fit: true; width: 270; anchors { left: parent.left; leftMargin: 10; verticalCenter: chanceBar.verticalCenter } }
            UIProgressBar { id: chanceBar; thresholds: [0, .4, .8]; tints: ["red", "amber", "green"]; height: 48; y: 624; anchors { left: parent.left; leftMargin: 290; right: parent.right; rightMargin: 250 } }
            Label { id: successRate; size: 76; fit: true; width: 230; height: 100; horizontalAlignment: Text.AlignRight; font.weight: Font.Black; color: !chanceBar.progress ? Theme.inkOff : chanceBar.status ? Theme.ink : Theme.inkBad; anchors { right: parent.right; rightMargin: 6; verticalCenter: chanceBar.verticalCenter } }
            Row {
                spacing: 18; anchors.bottom: parent.bottom; anchors.bottomMargin: 4
                PushButton { id: removeButton; kind: "plain"; text: Game.text("ui_clear"); width: 210; height: 116 }
                PushButton { id: glueButton; kind: "plain"; icon: "droplet"; text: Game.text("ui_equipment_glue"); width: 220; height: 116 }
                PushButton { id: enhanceButton; icon: "sparkles"; text: Game.text("ui_equipment_enhance_ok"); size: 46; width: glueButton.visible ? 414 : 652; height: 116 }
            }
        }
        Item {
            id: backsAndHeaders
            anchors { left: left.right; leftMargin: 32; right: parent.right; top: parent.top } height: 64
            Label { text: Game.text("ui_equipment_enhance_select"); size: 34; anchors.verticalCenter: parent.verticalCenter }
            EquipmentCount { id: equipmentCount; anchors.right: parent.right }
        }
        EquipmentMaterialSelectList {
            id: selectScroller
            anchors { left: backsAndHeaders.left; leftMargin: -12; right: parent.right; rightMargin: -32; top: backsAndHeaders.bottom; bottom: parent.bottom; bottomMargin: -24 }
            _gear: gear; _orbs: orbs
            GearList {
                id: gear
                anchors.fill: parent
                _cellPrefab: Component {
                    EquipmentListCell {
                        _button: card; _percentageText: chance; _heart: heart
                        GearCard {
                            id: card
                            anchors.fill: parent; side: 150
                            OutlineText { id: chance; size: 46; fit: true; width: parent.width; edge: Theme.edge.good; anchors.centerIn: parent }
                            Picture { id: heart; name: "pink-heart"; size: 46; y: 10; anchors.horizontalCenter: parent.horizontalCenter }
                        }
                    }
                }
            }
            CardList {
                id: orbs
                anchors.fill: parent; cardWidth: 190; cardHeight: 220; centered: false; empty: ""
                _cellPrefab: Component {
                    EquipmentOrbMaterialCell {
                        _button: orb; _itemIcon: icon; _percentageText: chance
                        Pressable {
                            id: orb
                            anchors.fill: parent; opacity: interactable ? 1 : .5
                            Skin { name: "card" }
                            Image { id: icon; width: 140; height: 140; sourceSize: Qt.size(280, 280); anchors.horizontalCenter: parent.horizontalCenter; y: 14 }
                            OutlineText { id: chance; size: 40; edge: Theme.edge.good; anchors.horizontalCenter: parent.horizontalCenter; y: 156 }
                        }
                    }
                }
            }
        }
        Nothing { id: empty; who: "pepper"; width: 760; anchors { horizontalCenter: selectScroller.horizontalCenter; verticalCenter: parent.verticalCenter } }
    }
    CloseButton { id: closeButton; of: panel }
}
