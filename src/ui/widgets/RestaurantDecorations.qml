import QtQuick
import Tarvik as C

// Where the pieces of the placed decorations hang, lie and stand in the hall. Each picture fills its place.
C.DecorationObjectList {
    id: root
    component Place: DecorationObject {
        required property rect area                // in the hall of 1920 x 1080
        readonly property real zoom: Math.max(root.width / 1920, root.height / 1080)
        x: (area.x - 960) * zoom + root.width / 2
        y: (area.y - 540) * zoom + root.height / 2
        width: area.width * zoom
        height: area.height * zoom
    }
    Place { DecorationType: 4; position: 1; area: Qt.rect(470, 40, 200, 140) }      // wall
    Place { DecorationType: 4; position: 2; area: Qt.rect(1250, 40, 200, 140) }
    Place { DecorationType: 2; area: Qt.rect(740, 190, 440, 130) }                  // stove
    Place { DecorationType: 1; position: 1; area: Qt.rect(150, 200, 160, 130) }     // counter
    Place { DecorationType: 1; position: 2; area: Qt.rect(1600, 200, 160, 130) }
    Place { DecorationType: 5; area: Qt.rect(460, 640, 1000, 360) }                 // floor
    Place { DecorationType: 3; position: 1; area: Qt.rect(150, 620, 320, 280) }     // tables
    Place { DecorationType: 3; position: 2; area: Qt.rect(1450, 620, 320, 280) }
}
