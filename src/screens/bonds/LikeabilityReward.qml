pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// What one level of the bond brings. The one it is about holds the window.
CharacterRoomLikeabilityRewardView {
    id: root
    anchors.fill: parent
    _close: close
    _staffStanding: staffStanding
    _item: item
    _itemName: item.nameItem
    _itemDescription: item.textItem
    _itemIcon: item.pictureItem
    _itemCount: item.countItem
    _voiceIcon: voiceIcon
    _storyIcon: storyIcon
    _bonus: bonus
    _staffName: staffName
    _bonuses: [maxHp, abilityA, abilityB, abilityC]
    component Thing: Row {                         // a picture in its light, a name, a sentence
        id: thing
        property string icon
        property alias text: words.text
        readonly property Item nameItem: title
        readonly property Item textItem: words
        readonly property Item pictureItem: sign
        readonly property Item countItem: number
        spacing: 34; height: 300; anchors.verticalCenter: parent.verticalCenter
        Item {
            width: 280; height: 280; anchors.verticalCenter: parent.verticalCenter
            Image { source: Theme.skin("glow"); width: 460; height: 460; anchors.centerIn: parent }
            UIUpDownAnimation { width: 220; height: 220; anchors.centerIn: parent; Picture { id: sign; name: thing.icon; size: 220 } }
            OutlineText { id: number; size: 56; anchors { right: parent.right; bottom: parent.bottom } }
        }
        Column {
            width: 500; spacing: 10; anchors.verticalCenter: parent.verticalCenter
            Label { id: title; visible: text; size: 50; font.weight: Font.Black; width: parent.width; height: 70; fit: true; horizontalAlignment: Text.AlignHCenter }
            Message { id: words; grows: true; color: title.text ? Theme.inkSoft : Theme.ink; width: parent.width }
        }
    }
    component Bonus: Plate {
        id: gain
        property string name
        property alias text: value.text
        look: "slot"; width: bonus.width - 10; height: 84
        Label { text: gain.name; size: 36; x: 30; height: parent.height }
        Label { id: value; size: 52; font.weight: Font.Black; color: Theme.inkGood; height: parent.height; anchors { right: parent.right; rightMargin: 34 } }
    }
    Panel {
        id: panel
        title: Game.text("ui_likeability_reward")
        width: 1400; height: 600; anchors { centerIn: parent; horizontalCenterOffset: 110 }
        Item {
            anchors { fill: parent; leftMargin: 420 }
            Thing { id: item }
            Thing { id: voiceIcon; icon: "sprite/voiceIcon"; text: Game.text("ui_likeability_reward_voice") }
            Thing { id: storyIcon; icon: "sprite/storyIcon"; text: Game.text("ui_likeability_reward_story") }
            Column {
                id: bonus
                width: parent.width; spacing: 12; anchors.verticalCenter: parent.verticalCenter
                Label { id: staffName; size: 50; font.weight: Font.Black }
                Bonus { id: maxHp }
                Bonus { id: abilityA }
                Bonus { id: abilityB }
                Bonus { id: abilityC }
            }
        }
    }
    Lively { id: staffStanding; size: 820; anchors { horizontalCenter: panel.left; horizontalCenterOffset: 210; bottom: panel.bottom; bottomMargin: -50 } }
    CloseButton { id: close; of: panel }
}
