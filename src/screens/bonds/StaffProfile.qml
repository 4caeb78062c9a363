import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"
import "widgets"

// Everything about one of the staff.
StaffProfileView {
    id: root
    anchors.fill: parent
    _close: close
    _staffStanding: staffStanding
    _country: country
    _profileNode: profileNode
    _profileNoEquipmentNode: profileNoEquipmentNode
    _staffProfile: staffProfile
    _like: like
    _likeLevel: likeLevel
    _likeValue: likeValue
    _plant: plant
    _characterRoomButton: characterRoomButton
    _promoteRewardButton: promoteRewardButton
    _rarityTabGroup: rarityTabGroup
    Panel {
        id: panel
        width: 1680; height: 940; anchors.centerIn: parent
        Item {
            id: portrait
            width: 660; height: parent.height
            Item {
                anchors.fill: parent; clip: true
                PlacePicture { id: country; anchors.fill: parent; opacity: .8 }
                Lively { id: staffStanding; size: 840; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -30 } }
                Rectangle { anchors { fill: parent; margins: -10 } radius: 36; color: "transparent"; border { width: 17; color: "#fff9ec" } }
            }
            Plate {
                look: "bubble"; width: 620; height: staffProfile.implicitHeight + 50; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 20 }
                Message { id: staffProfile; size: 30; width: 570; anchors.centerIn: parent }
            }
        }
        Item {
            anchors { left: portrait.right; leftMargin: 40; right: parent.right; top: parent.top; bottom: parent.bottom }
            UIButtonGroup {
                id: rarityTabGroup
                width: parent.width; height: 92
                component Rank: Pressable {
                    id: rank
                    property int stars
                    objectName: "Rarity" + stars; width: 202; height: 92
                    Skin { name: rank.interactable ? "btn_plain" : "btn_main" }
                    OutlineText { text: "★" + rank.stars; size: 42; color: rank.interactable ? Theme.ink : "white"; thick: rank.interactable ? 0 : 4; edge: Theme.edge.main; anchors { centerIn: parent; verticalCenterOffset: -5 } }
                }
                Row {
                    spacing: 12
                    Rank { stars: 3 }
                    Rank { stars: 4 }
                    Rank { stars: 5 }
                    Rank { stars: 6 }
                }
            }
            StaffProfileNode { id: profileNode; y: -6; width: parent.width }
            StaffProfileNode { id: profileNoEquipmentNode; equipped: false; y: 124; width: parent.width }
            Item {
                id: like
                y: 640; width: parent.width; height: 92
                BondPlant { id: plant; size: 150; x: -8; y: -50 }
                Label { text: Game.text("ui_likeability_level"); size: 32; x: 126; height: parent.height }
                Row {
                    x: 300; height: parent.height; spacing: 12
                    Label { id: likeLevel; size: 60; font.weight: Font.Black; color: Theme.inkLove; height: parent.height }
                    Label { id: likeValue; size: 28; color: Theme.inkSoft; height: parent.height }
                }
                PushButton { id: characterRoomButton; kind: "love"; icon: "house-with-garden"; text: Game.text("ui_character_room"); width: 300; anchors.right: parent.right; y: -6 }
            }
            PushButton { id: promoteRewardButton; kind: "plain"; icon: "star"; text: Game.text("ui_promote_reward"); width: 480; anchors { right: parent.right; bottom: parent.bottom } }
        }
    }
    CloseButton { id: close; of: panel }
}
