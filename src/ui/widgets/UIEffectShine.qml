import QtQuick
import ".."

// A spark that runs over its parent, from the upper left to the lower right.
Item {
    id: root
    property int duration: 1000
    property int interval: 1500
    property real t
    anchors.fill: parent
    Image {
        source: Theme.skin("glow")
        width: 150; height: 150; opacity: Math.sin(Math.PI * root.t); visible: opacity > 0
        x: -15 + (root.width + 30) * root.t - width / 2; y: -15 + (root.height + 30) * root.t - height / 2
        scale: 1 + .5 * Math.sin(Math.PI * root.t)
        Picture { name: "sparkles"; size: 56; anchors.centerIn: parent }
    }
    SequentialAnimation on t {
        loops: Animation.Infinite; running: root.visible
        NumberAnimation { from: 0; to: 1; duration: root.duration; easing.type: Easing.InOutQuad }
        PauseAnimation { duration: root.interval }
    }
}
