import QtQuick
import Tarvik as C

C.UIScroller {
    id: root
    _contents: contents
    Flickable {
        id: view
        anchors { fill: parent; rightMargin: 30 }
        clip: true
        contentHeight: contents.height
        flickableDirection: Flickable.AutoFlickIfNeeded
        Column { id: contents; width: parent.width; onHeightChanged: view.returnToBounds() }
    }
    ScrollMark { list: view; height: root.height; anchors.right: parent.right }
}
