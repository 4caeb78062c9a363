import QtQuick
import Tarvik as C
import ".."

// A head in the frame of its rarity. Code gives both; `who` shows one of the cast without any.
C.UIFaceIcon {
    id: root
    property string who
    implicitWidth: 104
    implicitHeight: 104
    _frame: frame
    _faceIcon: face
    BorderImage { id: frame; source: root.who ? Theme.skin("rarity_1") : ""; anchors { fill: parent; margins: -24 } border { left: 52; right: 52; top: 52; bottom: 52 } }
    Image {
        id: face
        source: root.who ? Theme.cast(root.who + "-face") : ""
        width: parent.width * 1.02; height: width
        sourceSize: Qt.size(Math.ceil(width * 2), Math.ceil(width * 2))
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 8 }
    }
}
