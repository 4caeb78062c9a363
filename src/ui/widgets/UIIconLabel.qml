import QtQuick
import Tarvik as C
import ".."

C.UIIconLabel {
    id: root
    property string icon
    property string text
    property real size: 48
    property alias color: words.color
    implicitWidth: row.width
    implicitHeight: size
    _icon: picture
    _label: words
    Row {
        id: row
        anchors.centerIn: parent
        spacing: 8
        Picture { id: picture; name: root.icon; size: root.size }
        Label { id: words; text: root.text; size: Math.max(Theme.small, root.size * .7); height: root.size }
    }
}
