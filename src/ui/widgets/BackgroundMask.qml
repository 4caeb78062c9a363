import QtQuick
import Tarvik as C

// The sheet is twice as large as the place, and moves under it.
C.BackgroundMask {
    id: root
    clip: true
    C.DarkSheet {
        width: 2 * root.width; height: 2 * root.height
        textureSize: Qt.size(width / 2, height / 2)
        x: root.light.x + root.light.width / 2 - width / 2
        y: root.light.y + root.light.height / 2 - height / 2
        light: Qt.rect((width - root.light.width) / 2, (height - root.light.height) / 2, root.light.width, root.light.height)
        color: "#c0260f06"
    }
}
