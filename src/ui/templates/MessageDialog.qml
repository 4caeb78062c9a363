import QtQuick
import Tarvik
import "../widgets"

MessageDialogView {
    anchors.fill: parent
    _message: message
    _button: button
    Panel {
        anchors.centerIn: parent
        width: 1000; height: Math.min(1000, Math.max(460, message.implicitHeight + 300))
        Message { id: message; anchors { fill: parent; bottomMargin: 130 } }
        PushButton { id: button; width: 360; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    }
}
