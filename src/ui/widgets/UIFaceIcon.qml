import QtQuick
import Tarvik as C

// A head in the frame of its rarity.
C.UIFaceIcon {
    implicitWidth: 104
    implicitHeight: 104
    _frame: frame
    _faceIcon: face
    BorderImage { id: frame; anchors { fill: parent; margins: -24 } border { left: 52; right: 52; top: 52; bottom: 52 } }
    Image {
        id: face
        width: parent.width * 1.02; height: width
        sourceSize: Qt.size(Math.ceil(width * 2), Math.ceil(width * 2))
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 8 }
    }
}
