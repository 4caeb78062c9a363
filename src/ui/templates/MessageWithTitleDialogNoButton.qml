import QtQuick
import Tarvik
import "../widgets"

MessageDialogView {
    anchors.fill: parent
    _title: panel
    _message: message
    Panel {
        id: panel
        property alias text: panel.title
        anchors.centerIn: parent
        ribbon: "ribbon_gold"
        width: 1000; height: Math.min(1000, Math.max(400, message.implicitHeight + 200))
        Message { id: message; anchors.fill: parent }
    }
}
