import QtQuick
import Tarvik as C
import "../../ui/widgets"

// Thanks for watching.
C.ChallengeRewardView {
    anchors.fill: parent
    _close: news.close
    _itemIcon: itemIcon
    _text: news.textItem
    GoodNews {
        id: news
        title: C.Game.text("ui_home_reward")
        UIItemIcon { id: itemIcon; width: 340; height: 340; anchors.centerIn: parent }
    }
}
