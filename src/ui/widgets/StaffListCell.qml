import QtQuick
import Tarvik as C
import ".."

// A card to choose from. Its mark says where somebody is; grey ones cannot be chosen.
C.StaffListCell {
    id: root
    implicitWidth: 420
    implicitHeight: 700
    _touchScale: 1.03
    _staffInfoNode: staffInfoNode; _statusText: statusText; _grayOut: grayOut; _restricted: restricted
    StaffInfoNode { id: staffInfoNode; anchors.fill: parent; foot: 50 }
    SkillLine { id: statusText; most: root.width - 50; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 16 } }
    RoundIcon { visible: staffInfoNode.chosen; enabled: false; icon: "mark-close"; kind: "plain"; width: 84; height: 84; anchors { right: parent.right; top: parent.top; margins: -10 } } // a touch frees the place
    Rectangle { id: grayOut; anchors.fill: parent; radius: 26; color: Theme.sand; opacity: .38 }
    PlaceMark { id: restricted; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 328 } }
}
