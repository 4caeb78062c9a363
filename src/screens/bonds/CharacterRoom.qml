pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"
import "widgets"

// At home with one of the staff. The bond grows in a pot; the road below shows what each level brings.
CharacterRoomView {
    id: root
    anchors.fill: parent
    _back: back
    _staffSelect: staffSelect
    _homeSetting: homeSetting
    _voice: voice
    _story: story
    _likeItem: likeItem
    _homeMark: homeMark
    _staffSelectBadge: staffSelectBadge
    _voiceBadge: voiceBadge
    _storyBadge: storyBadge
    _staffStanding: staffStanding
    _likeLevel: likeLevel
    _likeValue: likeValue
    _likeBar: likeBar
    _plant: plant
    _scrollerCellContainer: scrollerCellContainer
    _rewards: rewards
    _leftArrow: leftArrow
    _rightArrow: rightArrow
    _emptyBonus: emptyBonus
    _bonus: bonus
    _bonuses: [maxHp, abilityA, abilityB, abilityC]
    _thanks: thanks

    component SideButton: RoundIcon { width: 116; height: 116 }
    component Mark: Badge { count: -1; anchors { right: parent.right; top: parent.top; margins: -10 } }
    component Bonus: Plate {
        id: gain
        property string name
        property alias text: value.text
        look: "slot"; width: 242; height: 64
        Label { text: gain.name; size: Theme.small; color: Theme.inkSoft; x: 18; height: parent.height; width: 150; fit: true }
        Label { id: value; size: 36; font.weight: Font.Black; color: Theme.inkGood; anchors { right: parent.right; rightMargin: 18; verticalCenter: parent.verticalCenter } }
    }
    component RewardCell: CharacterRoomLikeabilityRewardCell { // one level on the road
        id: cell
        width: 212; height: 190
        _touchArea: area
        _level: levelText
        _rewardIcon: rewardIcon
        Rectangle { visible: !cell.last; x: 177; y: 70; width: 70; height: 16; color: cell.reached ? Theme.love : Theme.sand; border { width: 3; color: "#c79a6c" } }
        Pressable {
            id: area
            width: 212; height: 190
            Item { x: 34; width: 144; height: 144; y: 6; Skin { name: cell.next ? "card_on" : cell.reached ? "card" : "slot" } }
            LikeabilityRewardIcon { id: rewardIcon; x: 52; y: 20 }
            Rectangle { x: 66; y: 136; width: 80; height: 44; radius: 22; color: cell.reached ? Theme.edge.love : cell.next ? Theme.edge.main : Theme.inkOff; border { width: 3; color: "white" }
                Label { id: levelText; size: 32; color: "white"; font.weight: Font.Black; anchors.centerIn: parent } }
            Item { visible: cell.reached; width: 54; height: 54; x: 142; y: 1; Skin { name: "round_good" } Picture { name: "mark-check"; size: 42; anchors.centerIn: parent; anchors.verticalCenterOffset: -2 } }
        }
    }

    PlacePicture { anchors.fill: parent; place: "staff_room" }
    Lively { id: staffStanding; size: 1010; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: -230; top: parent.top; topMargin: 66 } }

    Column {
        x: 60; y: 176; spacing: 48
        SideButton { id: voice; icon: "sprite/voiceIcon"; text: Game.text("ui_talk"); Mark { id: voiceBadge } }
        SideButton { id: story; icon: "open-book"; text: Game.text("ui_stories"); Mark { id: storyBadge } }
        SideButton { id: homeSetting; icon: "dress"; text: Game.text("ui_outfit") }
        SideButton { id: staffSelect; icon: "door"; text: Game.text("ui_character_room_next"); Mark { id: staffSelectBadge } }
    }

    Plate {                                        // the bond
        id: bond
        width: 560; height: 356; anchors { right: parent.right; rightMargin: Theme.edgeGap } y: 452
        BondPlant { id: plant; size: 400; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.top; bottomMargin: -20 } }
        Row {
            x: 32; y: 26; spacing: 14; height: 64
            Picture { name: "pink-heart"; size: 60; anchors.verticalCenter: parent.verticalCenter }
            Label { text: Game.text("ui_likeability_level"); size: 36; anchors.verticalCenter: parent.verticalCenter }
            Label { id: likeLevel; size: 64; font.weight: Font.Black; color: Theme.inkLove; anchors.verticalCenter: parent.verticalCenter }
        }
        UIProgressBar { id: likeBar; tints: ["pink"]; height: 44; x: 32; y: 104; width: parent.width - 64 }
        OutlineText { id: likeValue; size: 32; edge: Theme.edge.love; anchors.horizontalCenter: parent.horizontalCenter; y: 103 }
        Rectangle { x: 32; y: 172; width: parent.width - 64; height: 3; color: Theme.sand }
        Label { id: emptyBonus; text: Game.text("ui_character_room_no_bonus"); color: Theme.inkSoft; size: 30; x: 32; y: 190; width: parent.width - 64; height: 132; horizontalAlignment: Text.AlignHCenter }
        Grid {
            id: bonus
            columns: 2; x: 32; y: 188; columnSpacing: 12; rowSpacing: 10
            Bonus { id: maxHp }
            Bonus { id: abilityA }
            Bonus { id: abilityB }
            Bonus { id: abilityC }
        }
    }

    Plate {                                        // the road
        id: road
        anchors { left: parent.left; leftMargin: Theme.edgeGap; right: likeItem.left; rightMargin: 30; bottom: parent.bottom; bottomMargin: 30 } height: 216
        ScrollerCellContainer {
            id: scrollerCellContainer
            width: Math.min(rewards.contentWidth, Math.floor((parent.width - 48) / 212) * 212); height: parent.height; anchors.horizontalCenter: parent.horizontalCenter
            _scroller: rewards
            _cellSize: 212
            _cellPrefab: Component { RewardCell {} }
            Scroller { id: rewards; horizontal: true; anchors { fill: parent; topMargin: 14 } }
        }
        RoundIcon { id: leftArrow; icon: "mark-left"; kind: "main"; width: 72; height: 72; enabled: false; anchors { horizontalCenter: parent.left; verticalCenter: parent.verticalCenter } }
        RoundIcon { id: rightArrow; icon: "mark-right"; kind: "main"; width: 72; height: 72; enabled: false; anchors { horizontalCenter: parent.right; verticalCenter: parent.verticalCenter } }
    }
    PushButton { id: likeItem; icon: "wrapped-gift"; text: Game.text("ui_character_room_gift"); size: 52; width: 480; height: 160; anchors { right: parent.right; rightMargin: Theme.edgeGap; bottom: parent.bottom; bottomMargin: 56 } }

    Item {                                         // what was given flies to the one it is for; the joy flies on to the plant
        id: thanks
        property var given: []
        property real t: 0
        property real joy: 0
        function start() { flight.restart() }
        anchors.fill: parent
        Repeater {
            model: thanks.given
            Picture {
                required property int index
                required property var modelData
                readonly property real own: Math.max(0, Math.min(1, thanks.t * 1.6 - index * .15))
                source: modelData; size: 150; visible: own > 0 && own < 1; rotation: 300 * own
                x: likeItem.x + 150 + (staffStanding.x + 330 - likeItem.x - 150) * own; y: likeItem.y - (likeItem.y - 560) * own - 420 * Math.sin(Math.PI * own)
            }
        }
        Repeater {
            model: 7
            Picture {
                required property int index
                readonly property real own: Math.max(0, Math.min(1, thanks.joy * 1.7 - index * .11))
                name: "pink-heart"; size: 62 + index % 3 * 16; visible: own > 0 && own < 1
                x: staffStanding.x + 420 + (bond.x + 250 - staffStanding.x - 420) * own; y: 400 - 130 * own - (90 + 40 * (index % 4)) * Math.sin(Math.PI * own)
            }
        }
        AnimatorAudioListener { id: sounds; _audioClipList: ["whoosh", "heart"] }
        SequentialAnimation {
            id: flight
            ScriptAction { script: sounds.Play(0) }
            NumberAnimation { target: thanks; property: "t"; from: 0; to: 1; duration: 620 }
            ScriptAction { script: sounds.Play(1) }
            PauseAnimation { duration: 160 }
            NumberAnimation { target: thanks; property: "joy"; from: 0; to: 1; duration: 720 }
            ScriptAction { script: plant.greet() }
        }
    }

    UIBack { id: back; property string name; x: 36; y: 28; title: Game.text("ui_character_room_title", { name: name }) }
    Tag { id: homeMark; text: Game.text("ui_host"); kind: "main"; size: 32; anchors { left: back.right; leftMargin: 20; verticalCenter: back.verticalCenter } }
}
