import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// What a promotion will bring, and at how many stars.
StaffProfilePromoteRewardView {
    id: root
    anchors.fill: parent
    _close: close
    _reward: reward
    _staffStanding: staffStanding
    _rewardItem: rewardItem
    _rewardCount: rewardCount
    _costumeName: costumeName
    _rewardName: rewardName
    _rewardGet: rewardGet
    _rewardRarity: rewardRarity
    _equipment: equipment
    _equipmentIcon: equipmentIcon
    _equipmentName: equipmentName
    _equipmentSkill: equipmentSkill
    _equipmentDescription: equipmentDescription
    _getEquipmentRarity: getEquipmentRarity
    _equipmentGet: equipmentGet
    _nothing: nothing
    component At: Rectangle {                      // the stars it takes
        id: at
        property int first: 0
        property int value: 0
        width: 300; height: 76; radius: 38; color: Theme.edge.main; border { width: 4; color: "white" }
        anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: -20 }
        Row {
            anchors.centerIn: parent; spacing: 8; height: 60
            OutlineText { visible: at.first; text: at.first; size: 40; anchors.verticalCenter: parent.verticalCenter }
            OutlineText { visible: at.first; text: Game.text("ui_and"); size: 28; anchors.verticalCenter: parent.verticalCenter }
            OutlineText { text: at.value; size: 40; anchors.verticalCenter: parent.verticalCenter }
            Picture { name: "star"; size: 56; anchors.verticalCenter: parent.verticalCenter }
        }
    }
    component Got: Item {
        width: 230; height: 88; rotation: -8; x: 420; y: 84
        Skin { name: "small_good" }
        Label { text: Game.text("ui_yours"); size: 38; color: "white"; font.weight: Font.Black; anchors { centerIn: parent; verticalCenterOffset: -4 } }
    }
    Panel {
        id: panel
        title: Game.text("ui_promote_reward")
        width: 1480; height: 780; anchors.centerIn: parent
        Row {
            spacing: 32; y: 16; anchors.horizontalCenter: parent.horizontalCenter
            Plate {
                id: reward
                look: "card"; width: 680; height: 636
                Image { source: Theme.skin("glow"); anchors.centerIn: parent; width: 640; height: 640 }
                Item {
                    anchors { fill: parent; margins: 12 } clip: true
                    StaffStandingImage { id: staffStanding; size: 570; y: -58; anchors.horizontalCenter: parent.horizontalCenter }
                }
                Item {
                    id: rewardItem
                    anchors.fill: parent; scale: staffStanding.visible ? .5 : 1; transformOrigin: Item.BottomRight; anchors.bottomMargin: staffStanding.visible ? 124 : 0
                    Picture { name: "pearl"; size: 300; anchors.centerIn: parent }
                    OutlineText { id: rewardCount; size: 80; x: 400; y: 400 }
                }
                Rectangle {
                    x: 12; width: parent.width - 24; height: 108; radius: 18; color: Theme.paper; anchors { bottom: parent.bottom; bottomMargin: 12 }
                    Label { id: costumeName; property string name; text: Game.text("ui_promote_reward_outfit", { name: name }); size: 42; fit: true; width: parent.width - 40; height: parent.height; horizontalAlignment: Text.AlignHCenter; font.weight: Font.Black; anchors.centerIn: parent }
                    Label { id: rewardName; text: Game.text("ui_staff_profile_promote_reward_diamond"); size: 42; font.weight: Font.Black; anchors.centerIn: parent }
                }
                At { id: rewardRarity }
                Got { id: rewardGet; x: staffStanding.visible ? 20 : 410 } // never over the pearls
            }
            Plate {
                id: equipment
                look: "card"; width: 680; height: 636
                Image { source: Theme.skin("glow"); width: 460; height: 460; x: 110; y: -30 }
                UIUpDownAnimation { width: 220; height: 220; x: 230; y: 90; Picture { id: equipmentIcon; size: 220 } }
                Column {
                    y: 346; spacing: 6; width: parent.width
                    Label { id: equipmentName; size: 42; font.weight: Font.Black; width: parent.width; horizontalAlignment: Text.AlignHCenter; height: 64 }
                    Plate {
                        look: "slot"; width: 616; height: 172; x: 32
                        Picture { name: "sparkles"; size: 70; x: 20; anchors.verticalCenter: parent.verticalCenter }
                        Label { id: equipmentSkill; size: 34; font.weight: Font.Black; x: 106; y: 18; width: 490; height: 48; fit: true }
                        Label { id: equipmentDescription; size: Theme.small; color: Theme.inkSoft; x: 106; y: 64; width: 490; height: 96; wrapMode: Text.Wrap; verticalAlignment: Text.AlignTop }
                    }
                }
                At { id: getEquipmentRarity }
                Got { id: equipmentGet; y: 230 }
            }
        }
        Nothing { id: nothing; icon: "party-popper"; text: Game.text("ui_promote_reward_empty"); anchors.centerIn: parent }
    }
    CloseButton { id: close; of: panel }
}
