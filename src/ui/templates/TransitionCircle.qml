import QtQuick
import Tarvik as C
import ".."

C.TransitionCircle {
    anchors.fill: parent
    _mask: mask
    C.TransitionMask { id: mask; anchors.fill: parent; color: Theme.night }
    C.UIBlocker { anchors.fill: parent }
}
