import QtQuick
import Tarvik
import "../../ui/widgets"

// The menu of the home: the four that matter large, the rest below.
HomeMenuView {
    id: root
    anchors.fill: parent
    _close: close
    _profile: profile
    _calendar: calendar
    _items: items
    _cookBook: cookBook
    _option: option
    _help: help
    _privacyPolicy: privacyPolicy
    _migration: migration
    _goToTitle: goToTitle
    _virtualCurrency: virtualCurrency
    _story: story
    Person { who: "kurumi"; size: 640; anchors { right: panel.left; rightMargin: -90; bottom: panel.bottom; bottomMargin: -60 } }
    Panel {
        id: panel
        title: Game.text("ui_menu")
        width: 1420; height: 650; anchors { centerIn: parent; horizontalCenterOffset: 200; verticalCenterOffset: 20 }
        component Large: MenuTile { width: 311; height: 262 }
        component Small: MenuTile { width: 178; height: 200 }
        Row {
            y: 10; spacing: 28
            Large { id: profile; icon: "identification-card"; text: Game.text("ui_profile"); kind: "info" }
            Large { id: calendar; icon: "spiral-calendar"; text: Game.text("ui_calendar"); kind: "love" }
            Large { id: items; icon: "basket"; text: Game.text("ui_items"); kind: "good" }
            Large { id: cookBook; icon: "open-book"; text: Game.text("ui_cook_book"); kind: "main" }
        }
        Row {
            y: 306; spacing: 14
            Small { id: virtualCurrency; icon: "pearl"; text: Game.text("ui_pearl") }
            Small { id: story; icon: "framed-picture"; text: Game.text("ui_recall") }
            Small { id: option; icon: "gear"; text: Game.text("ui_option") }
            Small { id: help; icon: "mark-help"; text: Game.text("def_help") }
            Small { id: migration; icon: "mobile-phone"; text: Game.text("ui_migration") }
            Small { id: privacyPolicy; icon: "shield"; text: Game.text("def_privacy_policy") }
            Small { id: goToTitle; icon: "door"; text: Game.text("ui_to_title") }
        }
    }
    CloseButton { id: close; of: panel }
}
