import QtQuick
import Tarvik
import ".."
import "../widgets"

AppNotification {
    anchors.fill: parent
    _container: banner
    _title: title
    _body: body
    Item {
        id: banner
        anchors.horizontalCenter: parent.horizontalCenter
        width: 960; height: 150
        UIBlocker { anchors.fill: parent } // a tap opens nothing that lies beneath it
        Plate {
            look: "plate"; anchors { fill: parent; topMargin: 20 }
            Picture { name: "trophy"; size: 96; x: 24; anchors.verticalCenter: parent.verticalCenter }
            Label { id: title; size: Theme.small; color: Theme.inkGood; x: 140; y: 16 }
            Label { id: body; fit: true; font.weight: Font.Black; x: 140; y: 54; width: 690; height: 56 }
            Picture { name: "check-mark-button"; size: 76; anchors { right: parent.right; rightMargin: 32; verticalCenter: parent.verticalCenter } } // it is done
        }
    }
}
