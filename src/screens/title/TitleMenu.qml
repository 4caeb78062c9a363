import QtQuick
import Tarvik
import "../../ui/widgets"

TitleMenuView {
    anchors.fill: parent
    _close: close
    _news: news
    _help: help
    _migration: migration
    _support: support
    _cache: cache
    _privacyPolicy: privacy
    _credit: credit
    _deleteAccount: deletion
    component Entry: PushButton { width: 520; height: 112; kind: "plain"; size: 36 }
    Panel {
        id: panel
        anchors.centerIn: parent
        title: Game.text("ui_menu"); ribbon: "ribbon_gold"
        width: 1240; height: 690
        Grid {
            anchors.horizontalCenter: parent.horizontalCenter
            columns: 2; spacing: 28
            Entry { id: news; text: Game.text("def_news"); icon: "loudspeaker" }
            Entry { id: help; text: Game.text("def_help"); icon: "mark-help" }
            Entry { id: migration; text: Game.text("ui_migration"); icon: "mobile-phone" }
            Entry { id: support; text: Game.text("def_support"); icon: "bellhop-bell" }
            Entry { id: cache; text: Game.text("def_cache"); icon: "sparkles" }
            Entry { id: privacy; text: Game.text("def_privacy_policy"); icon: "shield" }
            Entry { id: credit; text: Game.text("def_licenses"); icon: "open-book" }
            Entry { id: deletion; text: Game.text("ui_account_delete"); kind: "danger" }
        }
    }
    CloseButton { id: close; of: panel }
}
