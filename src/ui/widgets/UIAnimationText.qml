import QtQuick
import Tarvik as C
import ".."

// A number that counts to its new value, and grows a little on the way.
C.UIAnimationText {
    id: root
    property alias size: number.size
    property alias color: number.color
    property alias edge: number.edge
    property bool grouped: true                    // 12,345
    implicitWidth: number.implicitWidth
    implicitHeight: number.implicitHeight
    onValueChanged: hop.restart()
    OutlineText { id: number; text: root.grouped ? Number(root.value).toLocaleString(Qt.locale("en"), "f", 0) : root.value; anchors.centerIn: parent }
    NumberAnimation { id: hop; target: number; property: "scale"; from: 1.12; to: 1; duration: Theme.spring; easing.type: Easing.OutQuad }
}
