import QtQuick
import Tarvik
import ".."
import "../widgets"

// The frame round a dialog: a veil whose touch closes it, and the way it comes and goes.
DialogContainer {
    id: root
    property bool veiled: true
    readonly property int time: 250
    _transitionDuration: time / 1000
    anchors.fill: parent
    _animator: animator
    _base: base
    _blocker: blocker
    _safeArea: safe
    Rectangle { id: veil; anchors.fill: parent; color: Theme.night; opacity: 0; visible: root.veiled }
    TouchBlocker { id: blocker; anchors.fill: parent; visible: root.veiled } // a full screen has no ground beside it
    UIBlocker { anchors.fill: parent; visible: !root.veiled } // but what lies beneath it
    Item {
        id: base
        anchors.fill: parent
        opacity: 0
        scale: root.veiled ? .86 : 1
    }
    SafeArea { id: safe }
    UIAnimator {
        id: animator
        ParallelAnimation {
            objectName: "DialogShow"
            NumberAnimation { target: veil; property: "opacity"; to: .62; duration: Theme.fade }
            NumberAnimation { target: base; property: "opacity"; to: 1; duration: Theme.fade / 2 }
            NumberAnimation { target: base; property: "scale"; to: 1; duration: root.time; easing { type: Easing.OutBack; overshoot: 1.6 } }
        }
        ParallelAnimation {
            objectName: "DialogHide"
            NumberAnimation { target: veil; property: "opacity"; to: 0; duration: Theme.fade }
            NumberAnimation { target: base; property: "opacity"; to: 0; duration: Theme.fade }
            NumberAnimation { target: base; property: "scale"; to: root.veiled ? .9 : 1; duration: Theme.fade; easing.type: Easing.InQuad }
        }
    }
}
