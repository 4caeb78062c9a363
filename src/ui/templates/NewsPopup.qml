import QtQuick
import Tarvik
import ".."
import "../widgets"

NewsPopupView {
    anchors.fill: parent
    _image: picture
    _skipUntilTomorrow: skip
    _close: closeButton
    Panel {
        anchors.centerIn: parent
        width: 1240; height: 900
        Image { id: picture; anchors { fill: parent; bottomMargin: 130 } fillMode: Image.PreserveAspectFit }
        UICheckBox { id: skip; text: Game.text("ui_skip_until_tomorrow"); anchors { left: parent.left; bottom: parent.bottom; bottomMargin: 8 } }
        PushButton { id: closeButton; kind: "plain"; text: Game.text("def_close"); width: 300; anchors { right: parent.right; bottom: parent.bottom } }
    }
}
