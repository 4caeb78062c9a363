pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import ".."

// The room in the colours of its season. In the hall of the sales day things stand at the edges, and on wet days it
// shows on panes and floor.
C.RestaurantBackground {
    id: root
    property string room: "restaurant"             // or hall
    readonly property real zoom: Math.max(width / 1920, height / 1080)
    component Whole: Image { anchors.fill: parent; fillMode: Image.PreserveAspectCrop }
    Whole { source: Theme.background(root.room + "_" + root.season) }
    Whole { visible: root.rain; source: Theme.background(root.room === "hall" ? "rain" : "rain_home") }
    Repeater {
        model: root.room === "hall" ? ["left", "right"] : []
        Image {
            required property string modelData
            required property int index
            source: Theme.background("season_" + root.season + "_" + modelData)
            width: 300 * root.zoom; height: 420 * root.zoom
            x: index ? root.width - width + 30 * root.zoom : -30 * root.zoom
            y: root.height * .84 - height
        }
    }
}
