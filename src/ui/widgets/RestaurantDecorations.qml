import QtQuick
import Tarvik as C

// Where the pieces of the placed decorations hang, lie and stand, in the home room and in the hall of the sales day.
// From behind: doorway, walls, stove, floor, counter, tables.
C.DecorationObjectList {
    id: root
    property bool hall: false
    readonly property real zoom: Math.max(width / 1920, height / 1080)
    component Piece: DecorationObject { property point at; x: at.x; y: at.y }
    Item {
        width: 1920; height: 1080
        x: (root.width - 1920 * root.zoom) / 2; y: (root.height - 1080 * root.zoom) / 2
        scale: root.zoom
        transformOrigin: Item.TopLeft
        Piece { _decorationType: 6; at: Qt.point(0, 0) }
        Piece { _decorationType: 4; _position: root.hall ? 1 : 2; at: root.hall ? Qt.point(110, 30) : Qt.point(105, 84) }
        Piece { _decorationType: 4; _position: root.hall ? 1 : 2; at: root.hall ? Qt.point(1450, 30) : Qt.point(1395, 84) }
        Piece { _decorationType: 2; _position: root.hall ? 1 : 2; at: root.hall ? Qt.point(700, -8) : Qt.point(1392, 486) }
        Piece { _decorationType: 5; at: root.hall ? Qt.point(120, 706) : Qt.point(120, 745) }
        Piece { _decorationType: 1; _position: root.hall ? 1 : 2; at: root.hall ? Qt.point(152, 560) : Qt.point(536, 560) }
        Piece { _decorationType: root.hall ? 1 : 3; at: root.hall ? Qt.point(567, 560) : Qt.point(140, 738) }
        Piece { _decorationType: root.hall ? 1 : 3; at: root.hall ? Qt.point(982, 560) : Qt.point(1410, 738) }
        Piece { _decorationType: root.hall ? 1 : 0; at: Qt.point(1397, 560) }
    }
}
