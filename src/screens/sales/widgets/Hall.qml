import QtQuick
import Tarvik as C
import "../../../ui"

// The hall with room around its 1920 x 1080 units, for wide and high screens.
C.RestaurantBackground {
    id: root
    property real evening: 0
    property bool known: false                     // which month it is
    property alias picture: picture
    component Large: Image { asynchronous: true }
    Large { id: picture; x: -320; y: -180; source: root.known ? Theme.background("hall_" + root.season) : "" }
    Large { source: Theme.background("panes_evening"); opacity: root.evening; visible: opacity > 0 }
    Image { visible: root.rain; source: Theme.background("rain") }
}
