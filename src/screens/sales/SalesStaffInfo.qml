pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"
import "widgets"

// Who is this, and how is he? The day goes on meanwhile.
C.SalesStaffInfo {
    x: 36; y: 132
    _close: card.close
    _face: face
    _profileNode: profile
    component Ability: C.AbilityRow {
        id: ability
        width: (profile.width - 24) / 3; height: 116
        _badge: badge
        _tag: name
        _value: value
        Plate { look: "slot"; anchors.fill: parent }
        UITypeIcon { id: badge; x: 14; y: 14; width: 44; height: 44 }
        Label { id: name; size: 24; fit: true; color: Theme.inkSoft; x: 66; y: 14; width: parent.width - 76; height: 44 }
        Label { id: value; size: 46; font.weight: Font.Black; color: ability.raised ? Theme.inkGood : Theme.ink; width: parent.width; horizontalAlignment: Text.AlignHCenter; y: 54 }
        Label { text: "▲"; size: 28; visible: ability.raised; color: Theme.inkGood; x: 14; y: 66 }
    }
    component Heading: Label { size: 32; font.weight: Font.Black; width: profile.width - 50; x: 50 }
    component Words: Label { size: 28; color: Theme.inkSoft; width: profile.width; wrapMode: Text.Wrap; maximumLineCount: 2; lineHeight: 1.1 }
    InfoCard {
        id: card
        C.StaffProfileNode {
            id: profile
            width: parent.width; height: all.height
            _staffName: staffName
            _jobIcon: jobIcon
            _jobName: jobName
            _countryIcon: countryIcon
            _countryName: countryName
            _hpBar: hpBar
            _hp: hp
            _rarity: rarity
            _abilityA: a
            _abilityB: b
            _abilityC: c
            _skillName: skillName
            _skillDescription: skillDescription
            _equipment: equipment
            _equipmentIcon: equipmentIcon
            _equipmentName: equipmentSkillName
            _equipmentSkillDescription: equipmentSkillDescription
            Column {
                id: all
                width: parent.width; spacing: 18
                Column {
                    x: 180; spacing: 4
                    Plate { look: "slot"; width: 156; height: 156; parent: profile; Image { id: face; anchors { fill: parent; margins: 10 } sourceSize: Qt.size(272, 272) } }
                    Label { id: staffName; size: 50; fit: true; font.weight: Font.Black; width: profile.width - 200; height: 66 }
                    UIRarity { id: rarity }
                    Row {
                        spacing: 8
                        Image { id: jobIcon; width: 48; height: 48; sourceSize: Qt.size(96, 96) }
                        Label { id: jobName; size: 28; color: Theme.inkSoft; height: 48 }
                        Item { width: 6; height: 1 }
                        Image { id: countryIcon; width: 44; height: 44; sourceSize: Qt.size(88, 88) }
                        Label { id: countryName; size: 28; color: Theme.inkSoft; height: 48 }
                    }
                }
                HealthBar {
                    id: hpBar
                    height: 40; x: 40; width: parent.width - 40
                    OutlineText { id: hp; size: 32; anchors.centerIn: parent }
                    Picture { name: "green-heart"; size: 60; x: -42; y: -10 }
                }
                Row { spacing: 12; Ability { id: a } Ability { id: b } Ability { id: c } }
                Column {
                    width: parent.width; spacing: 2
                    Heading { id: skillName; Picture { name: "sparkles"; size: 40; x: -50 } }
                    Words { id: skillDescription }
                }
                Column {
                    id: equipment
                    width: parent.width; spacing: 2
                    Heading { id: equipmentSkillName; Image { id: equipmentIcon; width: 44; height: 44; sourceSize: Qt.size(88, 88); x: -50 } }
                    Words { id: equipmentSkillDescription }
                }
            }
        }
    }
}
