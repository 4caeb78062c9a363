import QtQuick
import Tarvik
import "../widgets"

MessageDialogView {
    anchors.fill: parent
    _title: panel
    _message: message
    _button: button
    Panel {
        id: panel
        property alias text: panel.title
        anchors.centerIn: parent
        ribbon: "ribbon_gold"
        width: 1000; height: Math.min(1000, Math.max(500, message.implicitHeight + 340))
        Message { id: message; anchors { fill: parent; bottomMargin: 130 } }
        PushButton { id: button; width: 360; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    }
}
