import QtQuick
import Tarvik as C
import ".."

// The room in the colours of its season; on wet days rain runs down the windows.
C.RestaurantBackground {
    id: root
    readonly property string name: "restaurant/season_" + Math.max(1, root.season)
    readonly property real zoom: Math.max(width / 1920, height / 1080)
    Image { anchors.fill: parent; source: C.Game.picture(root.name); fillMode: Image.PreserveAspectCrop }
    Image { visible: root.rain; anchors.fill: parent; source: C.Game.picture("restaurant/rain"); fillMode: Image.PreserveAspectCrop }
    Item {
        anchors.fill: parent
        Repeater {
            model: ["left", "right"]
            Image {
                source: C.Game.picture(root.name + "_" + modelData)
                width: 300 * root.zoom; height: 420 * root.zoom
                x: index ? parent.width - width + 30 * root.zoom : -30 * root.zoom
                y: parent.height * .84 - height
            }
        }
    }
}
