pragma ComponentBehavior: Bound
import QtQuick

// Falls while it can be seen.
Item {
    id: root
    Repeater {
        model: root.visible ? 70 : 0
        Rectangle {
            id: drop
            required property int index
            readonly property real seed: index * 137.5 % 1000 / 1000
            width: 4; height: 60 + 50 * seed; radius: 2; color: "#cfe0ff"; opacity: .16 + .2 * seed; rotation: 12; x: index * 311 % root.width
            NumberAnimation on y { from: -200 - 900 * drop.seed; to: root.height + 120; duration: 900 + 500 * drop.seed; loops: Animation.Infinite }
        }
    }
}
