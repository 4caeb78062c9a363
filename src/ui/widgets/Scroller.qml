import QtQuick
import Tarvik as C

// The scrolling area of a list.
C.Scroller {
    id: root
    property alias view: flickable
    readonly property alias contentWidth: flickable.contentWidth
    readonly property alias contentHeight: flickable.contentHeight
    clip: true
    _view: flickable
    onEndChanged: horizontal ? flickable.contentWidth = end : flickable.contentHeight = end
    Flickable {
        id: flickable
        anchors.fill: parent
        flickableDirection: Flickable.AutoFlickIfNeeded
        onContentXChanged: root.scrolled()
        onContentYChanged: root.scrolled()
    }
}
