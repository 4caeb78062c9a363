import QtQuick
import Tarvik as C

// Where the pieces of the placed decorations hang, lie and stand in the home room. Each has a layer of its own: `z` is
// where it stands, so whoever is put among them passes behind one and in front of another. The hall of the sales day
// has a world of its own, made of the same pieces.
C.DecorationObjectList {
    id: root
    readonly property real zoom: Math.max(width / 1920, height / 1080)
    default property alias content: room.data
    component Piece: DecorationObject { property point at; x: at.x; y: at.y }
    Item {
        id: room
        width: 1920; height: 1080
        x: (root.width - 1920 * root.zoom) / 2; y: (root.height - 1080 * root.zoom) / 2
        scale: root.zoom
        transformOrigin: Item.TopLeft
        Piece { _decorationType: 6; at: Qt.point(0, -room.y / root.zoom); z: 0 } // a wide window cuts off the top
        Piece { _decorationType: 4; _position: 2; at: Qt.point(105, 84); z: 1 }
        Piece { _decorationType: 4; _position: 2; at: Qt.point(1395, 84); z: 1 }
        Piece { _decorationType: 5; at: Qt.point(120, 745); z: 2 }
        Piece { _decorationType: 2; _position: 2; at: Qt.point(1392, 486); z: 786 }
        Piece { _decorationType: 1; _position: 2; at: Qt.point(536, 560); z: 810 }
        Piece { _decorationType: 3; at: Qt.point(140, 738); z: 1068 }
        Piece { _decorationType: 3; at: Qt.point(1410, 738); z: 1068 }
    }
}
