import QtQuick
import Tarvik as C
import ".."

C.TipsLayer {
    id: root
    anchors.fill: parent
    _blocker: blocker
    _tips: tips
    _body: body
    C.TouchBlocker { id: blocker; anchors.fill: parent }
    Plate {
        id: tips
        look: "bubble"; width: Math.min(760, body.implicitWidth + 90); height: body.implicitHeight + 70
        Label { id: body; wrapMode: Text.Wrap; lineHeight: 1.2; horizontalAlignment: Text.AlignHCenter; anchors { fill: parent; margins: 30 } }
        NumberAnimation on scale { running: root.visible; from: .4; to: 1; duration: Theme.appear; easing { type: Easing.OutBack; overshoot: 2 } }
    }
}
