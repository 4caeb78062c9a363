import QtQuick
import Tarvik
import ".."
import "../widgets"

// A new place to explore: Anzu brings a picture of it.
ChallengeRewardPlaceView {
    anchors.fill: parent
    _close: news.close
    _picture: picture
    _text: news.textItem
    GoodNews {
        id: news
        title: Game.text("ui_reward_name_explore"); note: Game.text("ui_reward_description_explore")
        Rectangle {                                // an instant picture, still a little crooked
            width: 720; height: 428; x: 60; y: -14; color: Theme.paper; rotation: -3; antialiasing: true
            Image { id: picture; anchors { fill: parent; margins: 18 } fillMode: Image.PreserveAspectCrop; antialiasing: true }
        }
        Person { who: "anzu"; size: 470; x: 610; y: 0 }
    }
}
