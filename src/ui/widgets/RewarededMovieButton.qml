import QtQuick
import Tarvik as C

// A short film for a reward; those with a pass get it without the film.
C.RewarededMovieButton {
    id: root
    implicitWidth: Math.max(300, button.implicitWidth)
    implicitHeight: 104
    _button: button
    _title: button
    _normal: film
    _bypass: pass
    Item { id: film; visible: false }
    Item { id: pass; visible: false }
    PushButton { id: button; anchors.fill: parent; kind: "info"; icon: pass.visible ? "ticket" : "clapper-board" }
}
