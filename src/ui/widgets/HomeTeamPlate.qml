import QtQuick
import Tarvik as C

C.HomeTeamPlate {
    implicitWidth: 96
    implicitHeight: 96
    _staffIcon: icon
    _staffHealth: health
    UIFaceIcon { id: icon; anchors.fill: parent }
    HealthBar {
        id: health
        visible: progress > 0; height: 20
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom; margins: 4; bottomMargin: -6 }
    }
}
