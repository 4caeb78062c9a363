import QtQuick
import Tarvik as C

// Where a story happens, and who is there.
C.StoryPhoto {
    id: root
    anchors.fill: parent
    clip: true
    _place: place
    Image { id: place; anchors.fill: parent; sourceSize: Qt.size(960, 540); fillMode: Image.PreserveAspectCrop; asynchronous: true }
    Faces { who: root.who; anchors.topMargin: parent.height * .12 }
}
