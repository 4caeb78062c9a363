import QtQuick
import Tarvik as C
import ".."

// The rim of the lit window breathes, so that the eye finds it.
C.UIHighlight {
    id: root
    C.DarkSheet { anchors.fill: parent; color: "#a8260f06"; light: root.light }
    Rectangle {
        id: rim
        property real far
        x: root.light.x - 6 - far; y: root.light.y - 6 - far
        width: root.light.width + 12 + 2 * far; height: root.light.height + 12 + 2 * far
        radius: 36 + far
        color: "transparent"
        border { width: 6; color: Theme.gold }
        SequentialAnimation on far {
            loops: Animation.Infinite; running: root.visible
            NumberAnimation { to: 10; duration: 620; easing.type: Easing.InOutSine }
            NumberAnimation { to: 0; duration: 620; easing.type: Easing.InOutSine }
        }
    }
}
