import QtQuick
import Tarvik as C

C.HomeTeamPlate {
    implicitWidth: 96
    implicitHeight: 96
    _staffIcon: icon
    _staffHealth: health
    UIFaceIcon { id: icon; anchors.fill: parent }
    UIProgressBar {
        id: health
        thresholds: [0, .3, .6]; tints: ["red", "amber", "green"]
        visible: progress > 0; height: 20
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom; margins: 4; bottomMargin: -6 }
    }
}
