import QtQuick
import Tarvik as C
import "../../../ui/widgets"

// The frame of both popups of the sales day: slides in at the left, the stage stays in sight.
Item {
    id: root
    property alias close: close
    default property alias content: inside.data
    width: 660; height: inside.childrenRect.height + 66
    Plate { look: "plate"; anchors.fill: parent; C.UIBlocker { anchors.fill: parent } }
    Item { id: inside; x: 30; y: 30; width: parent.width - 60 }
    CloseButton { id: close }
    transform: Translate { id: shift }
    NumberAnimation { running: root.visible; target: shift; property: "x"; from: -760; to: 0; duration: 280; easing { type: Easing.OutBack; overshoot: .8 } }
}
