import QtQuick
import Tarvik

FadeEffect {
    anchors.fill: parent
    opacity: 0
    Rectangle { anchors.fill: parent; color: "white" }
    UIBlocker { anchors.fill: parent }
}
