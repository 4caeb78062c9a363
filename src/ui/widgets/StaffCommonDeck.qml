pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C

// The four places of a team, side by side over the whole width.
C.StaffCommonDeck {
    id: root
    property real spacing: 22
    _deckSlot: [a, b, c, d]
    component Place: StaffDeckSlot { width: (root.width - 3 * root.spacing) / 4; height: root.height }
    Row {                                          // fewer stand in the middle
        anchors.horizontalCenter: parent.horizontalCenter
        spacing: root.spacing
        Place { id: a }
        Place { id: b }
        Place { id: c }
        Place { id: d }
    }
}
