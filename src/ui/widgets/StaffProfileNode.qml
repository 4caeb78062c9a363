pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import ".."

// Who somebody is and what they can do: profile, join dialog, sales day.
C.StaffProfileNode {
    id: root
    property bool equipped: true                   // with the lines about gear
    implicitWidth: 860
    implicitHeight: equipped ? 612 : 490
    _staffName: staffName
    _jobIcon: jobIcon
    _jobName: jobName
    _countryIcon: countryIcon
    _countryName: countryName
    _hpBar: hpBar
    _hp: hp
    _rarity: rarity
    _abilityA: abilityA
    _abilityB: abilityB
    _abilityC: abilityC
    _skillName: skill.nameItem
    _skillDescription: skill.descriptionItem
    _equipment: root.equipped ? equipment : null
    _equipmentIcon: equipment.pictureItem
    _equipmentName: equipment.nameItem
    _equipmentSkillName: gearSkill
    _equipmentSkillDescription: equipment.descriptionItem
    component Skill: Item {
        property string picture
        property real inset: 0                     // of the line below, for what stands before it
        readonly property Item pictureItem: icon
        readonly property Item nameItem: skillName
        readonly property Item descriptionItem: skillDescription
        width: root.width; height: 112
        Skin { name: "slot" }
        Picture { id: icon; name: parent.picture; size: 76; x: 18; anchors.verticalCenter: parent.verticalCenter }
        Label { id: skillName; size: 34; font.weight: Font.Black; x: 112; y: 10; width: parent.width - 132; height: 46; fit: true }
        Label { id: skillDescription; size: Theme.small; color: Theme.inkSoft; x: 112 + parent.inset; y: 54; width: parent.width - x - 20; height: 44; fit: true }
    }
    Label { id: staffName; size: 56; font.weight: Font.Black; height: 72; width: root.width - rarity.width - 66; fit: true }
    UIRarity { id: rarity; size: 64; anchors { right: parent.right; rightMargin: 50 } y: 4 }
    Row {
        y: 78; height: 52; spacing: 10
        Picture { id: jobIcon; size: 52 }
        Label { id: jobName; size: 32; height: 52 }
        Item { width: 20; height: 1 }
        Picture { id: countryIcon; size: 48 }
        Label { id: countryName; size: 32; height: 52 }
    }
    Item {
        y: 146; width: root.width; height: 48
        HealthBar { id: hpBar; height: 42; anchors { left: parent.left; leftMargin: 30; right: parent.right; verticalCenter: parent.verticalCenter } }
        Picture { name: "green-heart"; size: 60; x: -4; anchors.verticalCenter: parent.verticalCenter }
        OutlineText { id: hp; size: 34; anchors.centerIn: hpBar }
    }
    Column {
        y: 206; width: root.width; spacing: 8
        AbilityRow { id: abilityA; width: root.width }
        AbilityRow { id: abilityB; width: root.width }
        AbilityRow { id: abilityC; width: root.width }
    }
    Column {
        y: 378; width: root.width; spacing: 10
        Skill { id: skill; picture: "sparkles" }
        Skill {
            id: equipment
            visible: false; inset: gearSkill.width + 20
            Label { id: gearSkill; size: Theme.small; font.weight: Font.Black; color: Theme.inkSoft; x: 112; y: 54; height: 44 }
        }
    }
}
