pragma ComponentBehavior: Bound
import QtQuick
import "../../../ui"

// Rises from a stove where something cooks.
Item {
    id: root
    property bool still: false
    Repeater {
        model: 3
        Image {
            id: puff
            required property int index
            property real t
            source: Theme.background("puff")
            width: 90; height: 90
            x: [-120, -20, 30][index] + 12 * Math.sin(6 * t + index); y: -45 - 110 * t
            opacity: .9 * Math.sin(Math.PI * t); scale: .5 + .6 * t
            SequentialAnimation on t {
                running: root.visible; paused: running && root.still
                PauseAnimation { duration: puff.index * 600 }
                NumberAnimation { from: 0; to: 1; duration: 1900; loops: Animation.Infinite }
            }
        }
    }
}
