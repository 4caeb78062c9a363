import QtQuick
import Tarvik as C
import ".."

C.HomeMenuPlate {
    implicitWidth: 124
    implicitHeight: 124
    _foodIcon: icon
    _foodName: name
    _foodCount: count
    Plate { look: "slot"; anchors.fill: parent }
    Image { id: icon; width: 68; height: 68; sourceSize: Qt.size(136, 136); anchors.horizontalCenter: parent.horizontalCenter; y: 1 }
    Label { id: name; size: 20; fit: true; minimumPixelSize: 12; wrapMode: text.includes(" ") ? Text.WordWrap : Text.NoWrap; lineHeight: .86; width: parent.width - 6; height: 54; horizontalAlignment: Text.AlignHCenter; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    OutlineText { id: count; size: 28; edge: Theme.edge.wood; anchors { right: parent.right; rightMargin: 4 } y: 32 }
}
