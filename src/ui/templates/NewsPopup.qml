import QtQuick
import Tarvik
import ".."
import "../widgets"

NewsPopupView {
    anchors.fill: parent
    _image: picture
    _title: title
    _text: words
    _skipUntilTomorrow: skip
    _close: closeButton
    Panel {
        anchors.centerIn: parent
        width: 1240; height: 900
        Image { id: picture; anchors { fill: parent; bottomMargin: 130 } fillMode: Image.PreserveAspectFit }
        Column {
            x: 44; y: 56; width: 460; spacing: Theme.s3
            Label { id: title; size: 48; font.weight: Font.Black; wrapMode: Text.Wrap; width: parent.width }
            Label { id: words; size: 32; wrapMode: Text.Wrap; lineHeight: 1.3; width: parent.width }
        }
        UICheckBox { id: skip; text: Game.text("ui_skip_until_tomorrow"); anchors { left: parent.left; bottom: parent.bottom; bottomMargin: 8 } }
        PushButton { id: closeButton; kind: "plain"; text: Game.text("def_close"); width: 300; anchors { right: parent.right; bottom: parent.bottom } }
    }
}
