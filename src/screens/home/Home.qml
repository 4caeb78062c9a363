import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/templates"
import "../../ui/widgets"
import "../goals/widgets"
import "../recruit/widgets"

// The hub: the assistant in the middle, the day's work to the right, other places below.
C.HomeView {
    id: root
    anchors.fill: parent
    _homeCanvas: canvas
    _room: room
    _restaurantBackground: background
    _decorationObjectList: decorations
    _staffStandingImage: assistant
    _statusHeader: status
    _currencyHeader: currencies
    _restaurantLevel: level
    _restaurantReputation: reputation
    _notification: news
    _tray: gifts
    _homeMenu: menu
    _roadmap: roadmap
    _roadmapText: roadmapText
    _explore: explore
    _bazaar: market
    _homeSalesMenu: board
    _homeMenuBoardToggle: boardToggle
    _serifPlay: talk
    _serif: words
    _gachaEventsBanner: draws
    _challengeEventBanner: events
    _salesButton: open
    _staff: staff
    _store: store
    _gacha: recruit
    _shop: shop
    _challenge: tasks
    _storyMenu: stories
    _franchise: branches
    _franchiseBadge: branchesBadge
    _franchiseLock: branchesLock
    _staffMenu: staffMenu
    _assign: assign
    _promotion: promotion
    _characterRoom: characterRoom
    _accessory: accessory
    _breakRoom: breakRoom
    _list: list
    _loadingViewPrefab: Component { Loading { opacity: 1 } }

    component Mark: UIBadge {
        property var way: (parent as SpringBody)?.button ?? parent // a way that is closed calls nobody
        opacity: way?.locked ? 0 : 1
        anchors { right: parent.right; top: parent.top; margins: -10 }
    }

    Item {                                         // also as large as whoever borrows it
        id: room
        width: parent ? parent.width : 0; height: parent ? parent.height : 0
        RestaurantBackground { id: background; anchors.fill: parent }
        RestaurantDecorations { id: decorations; anchors.fill: parent }
    }
    Item {                                         // a low window of the portrait: head to waist
        id: stand
        width: Math.min(1300, root.width - 620); height: root.height
        clip: true
        StaffStandingImage { id: assistant; size: 1060; anchors.horizontalCenter: parent.horizontalCenter; anchors.horizontalCenterOffset: 60; y: root.height - 1010 }
    }

    SafeArea {
        id: canvas
        Rectangle {                                // soft ground for the lower row
            anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
            height: 300
            gradient: Gradient { GradientStop { position: 0; color: "#00602a10" } GradientStop { position: 1; color: "#aa602a10" } }
        }

        Says {
            id: words
            size: 28; tail: .14; width: 448
            x: Math.min(860, canvas.width - 1060); y: Math.max(206, assistant.y + 318 - height)
            transformOrigin: Item.BottomLeft
            onVisibleChanged: if (visible) pops.restart()
            NumberAnimation { id: pops; target: words; property: "scale"; from: .6; to: 1; duration: Theme.appear; easing { type: Easing.OutBack; overshoot: 1.6 } }
        }

        // upper edge
        StatusHeader { id: status; x: 36; y: 30 }
        CurrencyHeader { id: currencies; anchors { right: parent.right; rightMargin: 36 } y: 38 }
        Plate {
            objectName: "Rank"
            look: "pill"; x: 36; y: 126; width: 430; height: 76
            Picture { name: "star"; size: 82; x: -10; y: -8 }
            OutlineText { id: level; size: 34; x: 8; width: 46; anchors.verticalCenter: parent.verticalCenter }
            Label { text: C.Game.text("ui_restaurant_level"); size: Theme.tiny; color: Theme.inkSoft; x: 84; y: 6 }
            UIProgressBar { id: reputation; tints: ["amber"]; x: 84; y: 40; width: 320; height: 24 }
        }
        Pressable {
            id: roadmap
            x: 490; y: 126; width: 470; height: 76
            Skin { name: "pill" }
            Picture { name: "world-map"; size: 64; x: 14; y: 2 }
            Label { id: roadmapText; size: Theme.small; fit: true; x: 88; width: 360; height: 72 }
            Mark { _badgeType: C.UIBadge.Roadmap }
        }
        Column {
            x: 40; y: 248; spacing: 42
            RoundIcon { id: news; icon: "loudspeaker"; text: C.Game.text("ui_news"); Mark { _badgeType: C.UIBadge.Notification } }
            RoundIcon { id: gifts; icon: "wrapped-gift"; text: C.Game.text("ui_gifts"); Mark { _badgeType: C.UIBadge.Tray } }
            RoundIcon { id: menu; icon: "gear"; text: C.Game.text("ui_menu") }
        }

        // the day's work
        Row {
            anchors { right: parent.right; rightMargin: 36 }
            y: 148; spacing: 20
            HomeMainButton { id: explore; icon: "compass"; text: C.Game.text("ui_explore"); Mark { _badgeType: C.UIBadge.NewExploreEvent } }
            HomeMainButton { id: market; icon: "circus-tent"; text: C.Game.text("ui_market"); kind: "info" }
        }
        Item {                                     // what is on today, where the board is not
            visible: !boardToggle.on
            width: 560; anchors { right: parent.right; rightMargin: 36 }
            GachaEventsBanner { id: draws; y: 346 }
            ChallengeEventBanner { id: events; y: draws.visible ? 560 : 346 }
        }
        HomeSalesMenu { id: board; anchors { right: parent.right; rightMargin: 36 } y: 352 }
        RoundIcon {
            id: talk
            icon: "love-letter"; kind: "love"; text: C.Game.text("ui_talk")
            anchors { right: parent.right; rightMargin: 120 }
            y: events.visible ? 758 : 560
        }
        C.HomeMenuBoardToggle {
            id: boardToggle
            width: 64; height: 150
            anchors { right: parent.right; rightMargin: on ? 590 : -10 }
            y: 520
            Behavior on anchors.rightMargin { NumberAnimation { duration: Theme.appear; easing.type: Easing.OutCubic } }
            SpringBody {
                button: boardToggle
                Skin { name: "small_wood" }
                Picture { name: boardToggle.on ? "mark-right" : "mark-left"; size: 48; anchors.centerIn: parent }
            }
        }

        // other places
        Row {
            x: 36; y: canvas.height - 178; spacing: 14
            Appear { order: 0; width: 152; height: 152; MenuTile { id: staff; icon: "@mocha-face"; text: C.Game.text("ui_staff"); Mark { way: promotion; _badgeType: C.UIBadge.StaffSpirit } } }
            Appear { order: 1; width: 152; height: 152; MenuTile { id: store; icon: "basket"; text: C.Game.text("ui_store") } }
            Appear { order: 2; width: 152; height: 152; MenuTile { id: recruit; icon: "crystal-ball"; text: C.Game.text("ui_recruit") } }
            Appear { order: 3; width: 152; height: 152; MenuTile { id: shop; icon: "shopping-bags"; text: C.Game.text("ui_shop") } }
            Appear { order: 4; width: 152; height: 152; MenuTile { id: tasks; icon: "trophy"; text: C.Game.text("ui_challenge"); Mark { _badgeType: C.UIBadge.ChallengeAll } } }
            Appear { order: 5; width: 152; height: 152; MenuTile { id: stories; icon: "open-book"; text: C.Game.text("ui_stories") } }
            Appear { order: 6; width: 152; height: 152; MenuTile { id: branches; icon: "house-with-garden"; text: C.Game.text("ui_branches"); Mark { id: branchesBadge } C.UIButton { id: branchesLock; anchors.fill: parent } } }
        }
        PushButton {
            id: open
            text: C.Game.text("ui_open_restaurant"); icon: "fork-and-knife-with-plate"; size: 60
            width: 560; height: 152
            anchors { right: parent.right; rightMargin: 36 }
            y: canvas.height - 178
        }

        C.HomeSubMenu {
            id: staffMenu
            animator: staffMenuClips
            x: 36; y: canvas.height - 400
            width: 6 * 152 + 5 * 10 + 48; height: 200
            transformOrigin: Item.BottomLeft
            C.UIBlocker { anchors.fill: parent }
            Plate { look: "plate"; anchors.fill: parent }
            Row {
                x: 24; y: 22; spacing: 10
                MenuTile { id: assign; icon: "cook"; text: C.Game.text("ui_staff_assign") }
                MenuTile { id: list; icon: "open-book"; text: C.Game.text("ui_staff_list") }
                MenuTile { id: promotion; icon: "sparkles"; text: C.Game.text("ui_staff_promotion"); Mark { _badgeType: C.UIBadge.StaffSpirit } }
                MenuTile { id: accessory; icon: "ribbon"; text: C.Game.text("ui_staff_equipment") }
                MenuTile { id: breakRoom; icon: "bed"; text: C.Game.text("ui_break_room") }
                MenuTile { id: characterRoom; icon: "smiling-face-with-hearts"; text: C.Game.text("ui_character_room") }
            }
            C.UIAnimator {
                id: staffMenuClips
                ParallelAnimation {
                    objectName: "Show"
                    NumberAnimation { target: staffMenu; property: "scale"; from: .7; to: 1; duration: Theme.appear; easing { type: Easing.OutBack; overshoot: 1.6 } }
                    NumberAnimation { target: staffMenu; property: "opacity"; from: 0; to: 1; duration: Theme.fade / 2 }
                }
                SequentialAnimation {
                    objectName: "Hide"
                    NumberAnimation { target: staffMenu; property: "opacity"; to: 0; duration: Theme.fade }
                    PropertyAction { target: staffMenu; property: "visible"; value: false }
                }
            }
        }
    }
}
