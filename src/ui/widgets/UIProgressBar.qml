import QtQuick
import Tarvik as C

C.UIProgressBar {
    id: root
    property var tints: ["green"]                  // one for each threshold
    property alias glide: bar.glide
    implicitWidth: 240
    implicitHeight: 32
    Bar { id: bar; anchors.fill: parent; value: root.progress; tint: root.tints[Math.min(root.status, root.tints.length - 1)] }
}
