import QtQuick
import Tarvik as C
import ".."

// Falls from above with a soft hem.
C.TransitionCurtain {
    id: root
    anchors.fill: parent
    readonly property real hem: height * .1
    clip: true
    Rectangle { width: root.width; height: root.height; y: (root.progress - 1) * root.height; color: Theme.edge.danger }
    Rectangle {
        width: root.width; height: root.hem; y: root.progress * root.height
        gradient: Gradient { GradientStop { position: 0; color: Theme.edge.danger } GradientStop { position: 1; color: "transparent" } }
    }
    C.UIBlocker { anchors.fill: parent }
}
