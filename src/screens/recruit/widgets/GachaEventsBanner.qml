import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

// The draws that the home tells of.
C.GachaEventsBanner {
    id: root
    width: 560; height: 175
    _scroller: ring
    _timeObject: timeObject
    _time: time
    BannerRing {
        id: ring
        anchors.fill: parent
        _bannerPrefab: Component { GachaBanner { width: ring.width; button: ring } }
    }
    Item {
        id: timeObject
        width: time.width + 40; height: 44; anchors { right: parent.right; rightMargin: 14; top: parent.top; topMargin: -16 }
        opacity: ring.moving && ring.count > 1 ? 0 : 1
        Behavior on opacity { NumberAnimation { duration: Theme.fade / 2 } }
        Rectangle { anchors.fill: parent; radius: 22; color: Theme.edge.wood; border { width: 3; color: "white" } }
        Label { id: time; property string value; text: C.Game.text("ui_time_left", { time: value }); size: Theme.tiny; color: "white"; anchors.centerIn: parent }
    }
}
