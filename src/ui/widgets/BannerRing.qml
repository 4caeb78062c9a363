import QtQuick
import Tarvik as C

// Banners that take turns, and the dots that count them.
C.BannerCarousel {
    id: root
    _step: width + 40
    _container: banners
    Item {                                         // marks on a banner stick out of it
        anchors { fill: parent; margins: -24 }
        clip: true
        Item { id: banners; x: 24; y: 24; width: root.width; height: root.height }
    }
    Dots { count: root.count; current: root.current; visible: root.count > 1; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -12 } }
}
