pragma ComponentBehavior: Bound
import QtQuick
import "../../../ui/widgets"

// The kitchen is quick: light runs along both edges of what is seen.
Item {
    id: root
    property bool still: false
    component Edge: Item {
        id: edge
        property int way: 1
        width: root.width; height: 150; clip: true
        Rectangle {
            anchors.fill: parent
            rotation: edge.way > 0 ? 0 : 180
            gradient: Gradient { GradientStop { position: 0; color: "#c0ffd24a" } GradientStop { position: 1; color: "#00ffd24a" } }
        }
        Repeater {
            model: 9
            Picture {
                id: bolt
                required property int index
                property real t
                name: "high-voltage"; size: 44 + index * 7 % 30
                x: edge.way > 0 ? -80 + (edge.width + 160) * t : edge.width + 80 - (edge.width + 160) * t
                y: edge.way > 0 ? 8 + index * 13 % 50 : 142 - size - index * 13 % 50
                opacity: .9 * Math.sin(Math.PI * t)
                SequentialAnimation on t {
                    running: root.visible; paused: running && root.still; loops: Animation.Infinite
                    PauseAnimation { duration: bolt.index * 160 }
                    NumberAnimation { from: 0; to: 1; duration: 1300 + bolt.index * 90 }
                }
            }
        }
    }
    Edge {}
    Edge { way: -1; anchors.bottom: parent.bottom }
}
