import QtQuick
import Tarvik
import ".."
import "../widgets"

// The world map opens.
UnlockMessageView {
    anchors.fill: parent
    _message: news.textItem
    _button: news.close
    _pictures: [map, ticket]
    GoodNews {
        id: news
        title: Game.text("ui_reward_name_area"); text: Game.text("ui_reward_area"); note: Game.text("ui_reward_description_area")
        Rectangle {
            width: 760; height: 436; anchors.centerIn: parent; color: Theme.paper; radius: 14
            Image { id: map; anchors { fill: parent; margins: 14 } fillMode: Image.PreserveAspectCrop }
        }
        UIUpDownAnimation { x: 650; y: 230; width: 200; height: 200; distance: 16; Image { id: ticket; width: 230; height: 230; fillMode: Image.PreserveAspectFit } }
        Person { who: "wasabi"; size: 380; x: -90; y: 70 }
    }
}
