pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// The branch that was tapped: its house, who helps there, and what that brings.
C.FranchiseInfo {
    id: info
    width: 680
    _name: nameText
    _baseReward: baseReward.words
    _cookReward: cookReward.words
    _sellerReward: sellerReward.words
    _exploreReward: exploreReward.words
    _exteriorImage: exteriorImage
    _staffName: staffName
    _staffFace: staffFace
    _jobIcon: jobIcon
    _staffSelect: staffSelect
    _staffCancel: staffCancel
    _unlockButton: unlockButton
    _selectExterior: selectExterior
    component Reward: Item {
        id: reward
        property int job: 0                        // of whom; 0: always
        property alias words: words
        property var finds: []
        readonly property bool on: !job || info.job === job
        width: 592; height: 84
        Plate { anchors.fill: parent; visible: reward.on }
        Picture { name: reward.job ? "" : "gold-coin"; visible: !reward.job; size: 56; x: 16; anchors.verticalCenter: parent.verticalCenter }
        Image { source: reward.job ? C.Game.picture("sprite/staff" + ["", "Cook", "Seller", "Explorer"][reward.job]) : ""; width: 56; height: 56; x: 16; anchors.verticalCenter: parent.verticalCenter; opacity: reward.on ? 1 : .6 }
        Label { id: words; size: 30; color: reward.on ? Theme.ink : Theme.inkSoft; wrapMode: Text.Wrap; maximumLineCount: 2; lineHeight: .8; anchors { left: parent.left; leftMargin: 86; right: found.left; rightMargin: 8; verticalCenter: parent.verticalCenter } }
        Row { id: found; anchors { right: parent.right; rightMargin: 14; verticalCenter: parent.verticalCenter } Repeater { model: reward.finds; Image { required property var modelData; source: modelData; width: 54; height: 54 } } }
    }
    Panel {
        id: panel
        anchors.fill: parent
        Row {
            id: top
            y: 28; spacing: 20
            Plate {                                // the house, and its new clothes
                look: "well"; width: info.locked ? 592 : 286; height: info.locked ? 196 : 300
                Image { source: C.Game.picture("world/to_let"); visible: info.locked; width: 216; height: 216; anchors.horizontalCenter: parent.horizontalCenter; y: -26; smooth: true }
                Image { id: exteriorImage; visible: !info.locked; width: 216; height: 216; anchors.horizontalCenter: parent.horizontalCenter; y: -6; smooth: true }
                Picture { name: "locked"; size: 84; visible: info.locked; anchors { right: parent.right; top: parent.top; margins: 14 } }
                PushButton { id: selectExterior; visible: !info.locked; compact: true; kind: "plain"; icon: "artist-palette"; text: C.Game.text("ui_exterior"); size: 30; width: 250; height: 88; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 6 } }
            }
            Plate {                                // who helps
                look: info.staffed ? "plate" : "well"; width: 286; height: 300; visible: !info.locked
                Traveller { id: staffFace; size: 214; anchors.horizontalCenter: parent.horizontalCenter; y: 14 }
                Label { id: staffName; size: 34; fit: true; width: 250; height: 50; horizontalAlignment: Text.AlignHCenter; font.weight: Font.Black; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: info.staffed ? 10 : 50 } }
                Item { visible: !info.staffed; width: 120; height: 120; anchors.horizontalCenter: parent.horizontalCenter; y: 50; Skin { name: "round_main" } Picture { name: "mark-plus"; size: 78; anchors.centerIn: parent; anchors.verticalCenterOffset: -5 } }
                Image { id: jobIcon; visible: info.staffed; width: 68; height: 68; anchors { right: parent.right; top: parent.top; margins: 8 } }
                Pressable { id: staffSelect; anchors.fill: parent }
                RoundIcon { id: staffCancel; icon: "mark-close"; width: 88; height: 88; visible: info.staffed; x: -18; y: -22 }
            }
        }
        Column {
            anchors { top: top.bottom; topMargin: info.locked ? 16 : 30 } spacing: info.locked ? 6 : 20
            Reward { id: baseReward }
            Reward { id: cookReward; job: 1 }
            Reward { id: sellerReward; job: 2 }
            Reward { id: exploreReward; job: 3; finds: info.finds }
        }
        PushButton { id: unlockButton; visible: info.locked; kind: "good"; icon: "gold-coin"; size: 44; height: 120; anchors { left: parent.left; right: parent.right; bottom: parent.bottom; bottomMargin: -6 } }
    }
    Ribbon { id: nameText; look: "ribbon_good"; size: 38; anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: -40 } }
}
