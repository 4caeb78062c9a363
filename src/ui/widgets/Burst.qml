pragma ComponentBehavior: Bound
import QtQuick

// Pictures that fly out and vanish while `t` goes from 0 to 1; for a ParticlePlayer.
Item {
    id: root
    property real t: 0
    property string picture: "star"
    property int count: 12
    property real reach: 220
    property real size: 60
    Repeater {
        model: root.count
        Picture {
            required property int index
            readonly property real angle: index * 2.4                // spreads evenly, and looks thrown
            readonly property real far: root.reach * (.55 + .45 * (index * 7 % 10) / 10) * (1 - Math.pow(1 - root.t, 3))
            name: root.picture; asynchronous: true; size: root.size * (.7 + .3 * (index % 3))
            x: Math.cos(angle) * far - size / 2
            y: Math.sin(angle) * far - size / 2 + 90 * root.t * root.t
            opacity: Math.min(1, 2.4 * (1 - root.t)); scale: Math.min(1, .3 + 3 * root.t)
        }
    }
}
