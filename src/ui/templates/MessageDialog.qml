import QtQuick
import Tarvik
import ".."
import "../widgets"

MessageDialogView {
    anchors.fill: parent
    _message: message
    _button: button
    Panel {
        anchors.centerIn: parent
        width: 1000; height: Math.max(460, message.implicitHeight + 300)
        Label { id: message; size: 38; anchors { fill: parent; bottomMargin: 130 } wrapMode: Text.Wrap; lineHeight: 1.2; horizontalAlignment: Text.AlignHCenter }
        PushButton { id: button; width: 360; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    }
}
