pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

// The draws that the home tells of.
C.GachaEventsBanner {
    id: root
    width: 560; height: 175
    _scroller: ring
    _time: time
    BannerRing {
        id: ring
        anchors.fill: parent
        _bannerPrefab: Component { GachaBanner { width: ring.width; button: ring } }
    }
    Item {                                         // rests while the ring turns
        anchors { right: parent.right; rightMargin: 14; top: parent.top; topMargin: -16 }
        opacity: ring.moving && ring.count > 1 ? 0 : 1
        Behavior on opacity { NumberAnimation { duration: Theme.fade / 2 } }
        Tag { id: time; property string value; kind: "wood"; size: Theme.tiny; text: C.Game.text("ui_time_left", { time: value }); anchors.right: parent.right }
    }
}
