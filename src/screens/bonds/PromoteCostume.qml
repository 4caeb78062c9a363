import QtQuick
import Tarvik
import "../../ui/widgets"

// A promotion brought new clothes. They are tried on at once.
StaffPromoteCostumeView {
    id: root
    anchors.fill: parent
    _close: close
    _toCharacterRoom: toCharacterRoom
    _costumeGetText: costumeGetText
    _countryBase: countryBase
    _staffImage: staffImage
    _staffName: staffName
    _staffStanding: staffStanding
    SoundEffectPlayer { _audioClip: "gift" }
    Rays { width: 1700; turn: 40000; opacity: .7; x: parent.width / 2 - 470 - width / 2; y: parent.height - 1360 }
    Lively { id: staffStanding; size: 1010; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: -470; bottom: parent.bottom; bottomMargin: -50 } }
    Panel {
        title: Game.text("ui_promote_outfit")
        width: 860; height: 620; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: 400; verticalCenter: parent.verticalCenter }
        Row {
            y: 24; spacing: 32; anchors.horizontalCenter: parent.horizontalCenter
            Item { width: 196; height: 196; Skin { name: "rarity_5" } Picture { id: countryBase; size: 168; anchors.centerIn: parent } Picture { id: staffImage; size: 178; anchors.centerIn: parent } }
            Label { id: staffName; size: 60; font.weight: Font.Black; height: 196 }
        }
        Message { id: costumeGetText; property string name; text: Game.text("ui_promote_outfit_message", { name: name }); size: 36; width: parent.width; y: 252 }
        PushButton { id: close; text: Game.text("ui_close"); kind: "plain"; width: 300; anchors { left: parent.left; bottom: parent.bottom } }
        PushButton { id: toCharacterRoom; icon: "house-with-garden"; text: Game.text("ui_to_character_room"); width: 430; anchors { right: parent.right; bottom: parent.bottom } }
    }
}
