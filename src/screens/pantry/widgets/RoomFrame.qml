import QtQuick
import Tarvik as C
import "../../../ui"

// The whole restaurant as a picture on the wall. The home lends its room to `world`.
Item {
    id: root
    property alias camera: camera
    Rectangle { anchors { fill: parent; margins: -20; topMargin: -8; bottomMargin: -34 } radius: 30; color: Theme.night; opacity: .18 }
    Rectangle {
        anchors { fill: parent; margins: -18 } radius: 24; border { width: 3; color: "#8a5230" }
        gradient: Gradient { GradientStop { position: 0; color: "#eab27c" } GradientStop { position: 1; color: "#c07c48" } }
    }
    Item {
        anchors.fill: parent; clip: true
        Item { id: world; width: 1920; height: 1080; transformOrigin: Item.TopLeft }
        C.CameraController {
            id: camera
            anchors.fill: parent
            _world: world
            _content: Qt.rect(0, 0, 1920, 1080)
            _minZoomSize: 2; _minZoomSizeInPinch: 1.7
        }
    }
    Rectangle { anchors.fill: parent; color: "transparent"; border { width: 4; color: "#8a5230" } }
}
