import QtQuick
import Tarvik
import ".."

// A question with its two answers: "no" left in cream, "yes" right.
ConfirmDialogView {
    id: root
    property bool titled: false
    property bool large: false
    default property alias content: extra.data
    anchors.fill: parent
    _title: titled ? panel : null
    _message: message
    _ok: ok
    _cancel: cancel
    Panel {
        id: panel
        property alias text: panel.title
        anchors.centerIn: parent
        ribbon: "ribbon_gold"
        width: root.large ? 1300 : 1000
        height: Math.min(1000, Math.max(root.large ? 620 : 460, message.implicitHeight + extra.height + 300 + (root.titled ? 40 : 0)))
        Column {
            anchors { left: parent.left; right: parent.right; top: parent.top; bottom: parent.bottom; bottomMargin: 130 }
            spacing: 20
            Message { id: message; size: root.large ? 44 : Theme.label; width: parent.width; height: parent.height - extra.height }
            Item { id: extra; width: parent.width; height: childrenRect.height }
        }
        Row {
            anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom }
            spacing: Theme.s4
            PushButton { id: cancel; kind: "plain"; width: 360 }
            PushButton { id: ok; width: 360 }
        }
    }
}
