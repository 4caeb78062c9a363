import QtQuick
import Tarvik
import ".."
import "../widgets"

// One reward: the thing, how many, its name.
ChallengeRewardView {
    anchors.fill: parent
    _close: news.close
    _itemIcon: itemIcon
    _text: news.textItem
    GoodNews {
        id: news
        UIItemIcon { id: itemIcon; width: 340; height: 340; anchors.centerIn: parent }
    }
}
