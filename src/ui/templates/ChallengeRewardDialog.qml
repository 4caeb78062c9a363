import QtQuick
import Tarvik
import "../widgets"

// One reward: the thing, how many, its name.
ChallengeRewardView {
    id: root
    property bool gifted: false // gear for which there was no room
    anchors.fill: parent
    _close: news.close
    _itemIcon: itemIcon
    _text: news.textItem
    GoodNews {
        id: news
        note: root.gifted ? Game.text("ui_reward_gifted") : ""
        UIItemIcon { id: itemIcon; width: 340; height: 340; anchors.centerIn: parent }
    }
}
