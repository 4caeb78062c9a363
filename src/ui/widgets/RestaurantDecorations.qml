import QtQuick
import Tarvik as C

// Where the pieces of the placed decorations hang, lie and stand in the home room. Each picture fills its place.
C.DecorationObjectList {
    id: root
    component Place: DecorationObject {
        required property rect area                // in the room of 1920 x 1080
        readonly property real zoom: Math.max(root.width / 1920, root.height / 1080)
        x: (area.x - 960) * zoom + root.width / 2
        y: (area.y - 540) * zoom + root.height / 2
        width: area.width * zoom
        height: area.height * zoom
    }
    Place { _decorationType: 5; area: Qt.rect(120, 745, 1680, 330) }                    // floor
    Place { _decorationType: 4; _position: 2; area: Qt.rect(105, 84, 420, 480) }        // walls: the curtains
    Place { _decorationType: 4; _position: 2; area: Qt.rect(1395, 84, 420, 480) }
    Place { _decorationType: 2; _position: 2; area: Qt.rect(1392, 486, 190, 300) }      // stove
    Place { _decorationType: 1; _position: 2; area: Qt.rect(536, 560, 848, 250) }       // counter
    Place { _decorationType: 3; area: Qt.rect(140, 738, 380, 330) }                     // tables
    Place { _decorationType: 3; area: Qt.rect(1410, 738, 380, 330) }
    Place { _decorationType: 6; area: Qt.rect(0, 0, 1920, 120) }                        // outside: the awning
}
