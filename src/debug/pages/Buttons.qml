import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

Item {
    anchors.fill: parent
    UIBack { x: 36; y: 28; title: Game.text("widgets_buttons") }
    Grid {
        x: 36; y: 170; columns: 4; spacing: 22
        PushButton { width: 300; text: Game.text("ui_open_restaurant"); icon: "cooking"; UIEffectShine {} }
        PushButton { width: 300; text: Game.text("ui_receive"); kind: "good" }
        PushButton { width: 300; text: Game.text("def_back"); kind: "plain" }
        PushButton { width: 300; text: Game.text("ui_account_delete"); kind: "danger" }
        PushButton { width: 300; text: Game.text("widgets_pressed"); held: true }
        PushButton { width: 300; text: Game.text("widgets_off"); interactable: false }
        PushButton { width: 300; text: Game.text("ui_explore"); kind: "info"; icon: "compass" }
        PushButton { width: 300; text: Game.text("ui_gifts"); kind: "love"; icon: "wrapped-gift" }
        PushButton { width: 300; text: Game.text("ui_market"); kind: "wood"; icon: "basket" }
        PushButton { width: 300; objectName: "alert"; text: Game.text("widgets_full"); kind: "plain" }
        RewarededMovieButton { width: 300; _defaultTitleKey: "widgets_film" }
        RewarededMovieButton { width: 300; _defaultTitleKey: "widgets_film" }
    }
    Row {
        x: 36; y: 566; spacing: 20
        PushButton { compact: true; text: "+10"; kind: "good" }
        PushButton { compact: true; text: Game.text("ui_sort_ascending"); kind: "plain"; }
        PushButton { compact: true; text: Game.text("ui_cancel"); kind: "danger" }
        PushButton { compact: true; text: Game.text("ui_next") }
        PushButton { compact: true; text: Game.text("widgets_off"); interactable: false }
    }
    Row {
        x: 56; y: 690; spacing: 72
        RoundIcon { icon: "wrapped-gift"; badge: 3; text: Game.text("ui_gifts") }
        RoundIcon { icon: "loudspeaker"; badge: -1; text: Game.text("ui_news") }
        RoundIcon { icon: "gear"; kind: "wood"; text: Game.text("ui_menu") }
        RoundIcon { icon: "mark-play"; kind: "main" }
        RoundIcon { icon: "mark-close"; kind: "danger" }
        RoundIcon { icon: "house-with-garden"; locked: true; interactable: false }
        UIHelpButton {
            objectName: "help"
            anchors.verticalCenter: parent.verticalCenter
            _images: [
                Component { HelpPage { text: Game.text("tips_1"); picture: Theme.background("hall_1") } },
                Component { HelpPage { text: Game.text("tips_5"); picture: Theme.background("kitchen") } },
                Component { HelpPage { text: Game.text("tips_3"); Row { anchors.centerIn: parent; spacing: 40; Repeater { model: 4; Picture { required property int index; name: ["rice-cake", "strawberry", "shortcake", "hot-beverage"][index]; size: 230 } } } } }
            ]
        }
    }
    Row {
        x: 36; y: 850; spacing: 18
        Chip { text: Game.text("ui_japanese"); icon: "rice-cake"; on: true }
        Chip { text: Game.text("ui_western"); icon: "shortcake" }
        Chip { text: Game.text("ui_saturday") }
        PushButton { compact: true; text: Game.text("ui_talk"); kind: "love"; width: 210 }
        Item { width: 10; height: 1 }
        UICheckBox { text: Game.text("ui_limited"); y: -6 }
        UICheckBox { text: Game.text("ui_skip_until_tomorrow"); y: -6 }
        UIToggle {}
        UIToggle {}
    }
    UIButtonGroup {
        x: 1364; y: 78; width: 560; height: 92
        Row {
            UITab { objectName: "Cook"; width: 166; text: Game.text("filter_title_201") }
            UITab { objectName: "Seller"; width: 166; text: Game.text("filter_title_202"); badge: 2 }
            UITab { objectName: "Explorer"; width: 166; text: Game.text("filter_title_203") }
        }
    }
    Plate {
        look: "card"; x: 1340; y: 166; width: 544; height: 560
        Grid {
            anchors.centerIn: parent; columns: 3; spacing: 14
            MenuTile { icon: "bed"; text: Game.text("ui_break_room"); badge: 1 }
            MenuTile { icon: "open-book"; text: Game.text("ui_stories"); kind: "info" }
            MenuTile { icon: "love-letter"; text: Game.text("ui_character_room"); kind: "love" }
            MenuTile { icon: "shopping-bags"; text: Game.text("ui_shop"); kind: "good" }
            MenuTile { icon: "trophy"; text: Game.text("ui_challenge"); kind: "main" }
            MenuTile { icon: "crystal-ball"; text: Game.text("ui_recruit"); kind: "danger"; locked: true }
            MenuTile { icon: "circus-tent"; text: Game.text("ui_market"); badge: 12 }
            MenuTile { icon: "world-map"; text: Game.text("ui_explore"); locked: true }
            MenuTile { icon: "ribbon"; text: Game.text("ui_staff_equipment"); badge: 120 }
        }
    }
}
