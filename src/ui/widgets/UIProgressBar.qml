import QtQuick
import Tarvik as C

C.UIProgressBar {
    id: root
    property var tints: ["green"]                  // one for each threshold
    implicitWidth: 240
    implicitHeight: 32
    Bar { anchors.fill: parent; value: root.progress; tint: root.tints[Math.min(root.status, root.tints.length - 1)] }
}
