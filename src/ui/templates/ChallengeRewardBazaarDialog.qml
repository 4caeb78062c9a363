import QtQuick
import Tarvik
import "../widgets"

// Something new at a market: it lies on its stall already.
ChallengeRewardPlaceView {
    anchors.fill: parent
    _close: news.close
    _picture: food
    _text: news.textItem
    _note: note
    Item { id: note; property alias text: news.note }
    GoodNews {
        id: news
        heart: 480
        title: Game.text("ui_reward_name_bazaar")
        Item {
            width: 430; height: 420; x: 235; clip: true
            Image { source: Game.picture("goals/stall_red") }
            Image { id: food; width: 220; height: 220; x: 105; y: 148; fillMode: Image.PreserveAspectFit }
        }
        Person { who: "pepper"; size: 430; x: 610; y: 20 }
    }
}
