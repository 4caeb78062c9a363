import QtQuick
import Tarvik as C
import ".."

C.HomeMenuPlate {
    implicitWidth: 124
    implicitHeight: 112
    _foodIcon: icon
    _foodName: name
    _foodCount: count
    Plate { look: "slot"; anchors.fill: parent }
    Image { id: icon; width: 72; height: 72; sourceSize: Qt.size(144, 144); anchors.horizontalCenter: parent.horizontalCenter; y: 2 }
    Label { id: name; size: 20; fit: true; minimumPixelSize: 12; width: parent.width - 12; height: 30; horizontalAlignment: Text.AlignHCenter; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 8 } }
    OutlineText { id: count; size: 28; edge: Theme.edge.wood; anchors { right: parent.right; rightMargin: 4 } y: 42 }
}
