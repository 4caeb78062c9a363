import QtQuick
import Tarvik
import "../widgets"

// One more team of explorers.
MessageDialogView {
    anchors.fill: parent
    _message: news.textItem
    _button: news.close
    GoodNews {
        id: news
        title: Game.text("ui_reward_name_explore_team"); text: Game.text("ui_reward_explore_team"); note: Game.text("ui_reward_description_explore_team")
        Row {
            anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } spacing: -70
            Repeater { model: ["wasabi", "anzu", "pepper", "momo"]; Person { required property int index; required property string modelData; who: modelData; size: 400; beat: 1300 + 170 * index } }
        }
    }
}
