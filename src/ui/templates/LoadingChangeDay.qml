import QtQuick
import Tarvik as C
import ".."
import "../widgets"

// The leaf of yesterday is torn off; under it lies today.
C.LoadingChangeDay {
    id: root
    anchors.fill: parent
    _mask: mask
    _animator: clips
    _current: current
    _next: next
    Item {
        anchors.fill: parent
        Rectangle { anchors.fill: parent; gradient: Gradient { GradientStop { position: 0; color: "#ffe9c4" } GradientStop { position: 1; color: "#ffc98e" } } }
        DayCard { id: next; anchors.centerIn: parent }
        DayCard {
            id: current
            x: (root.width - width) / 2; y: (root.height - height) / 2
            transformOrigin: Item.TopLeft
            SequentialAnimation {
                running: true
                PauseAnimation { duration: 500 }
                ParallelAnimation {
                    NumberAnimation { target: current; property: "rotation"; to: 38; duration: 420; easing.type: Easing.InQuad }
                    NumberAnimation { target: current; property: "y"; to: 2400; duration: 420; easing.type: Easing.InQuad }
                }
            }
        }
    }
    C.TransitionMask { id: mask; anchors.fill: parent; color: Theme.night }
    C.UIBlocker { anchors.fill: parent }
    C.UIAnimator {
        id: clips
        NumberAnimation { objectName: "Hide"; target: next; property: "scale"; to: .8; duration: Theme.fade }
    }
}
