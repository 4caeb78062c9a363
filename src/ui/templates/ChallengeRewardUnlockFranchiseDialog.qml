import QtQuick
import Tarvik
import "../widgets"

// Restaurants in other countries.
UnlockMessageView {
    anchors.fill: parent
    _message: news.textItem
    _button: news.close
    _pictures: [left, right, middle]
    GoodNews {
        id: news
        title: Game.text("ui_reward_name_franchise"); text: Game.text("ui_reward_franchise"); note: Game.text("ui_reward_description_franchise")
        component House: Image { height: width; y: 430 - width * .88; fillMode: Image.PreserveAspectFit }
        House { id: left; x: -70; width: 400 }
        House { id: right; x: 570; width: 400 }
        House { id: middle; x: 190; width: 520 }
    }
}
