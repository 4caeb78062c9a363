import QtQuick
import Tarvik as C
import "../../../ui"

// The hall with room around its 1920 x 1080 units, for wide and high screens.
C.RestaurantBackground {
    id: root
    property real evening: 0
    Image { x: -320; y: -180; source: Theme.background("hall_" + root.season) }
    Image { source: Theme.background("panes_evening"); opacity: root.evening; visible: opacity > 0 }
    Image { visible: root.rain; source: Theme.background("rain") }
}
