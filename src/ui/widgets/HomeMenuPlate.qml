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
    Image { id: icon; width: 84; height: 84; sourceSize: Qt.size(168, 168); anchors.centerIn: parent; anchors.verticalCenterOffset: -8 }
    Item { id: name; property string text }        // the picture tells enough
    OutlineText { id: count; size: 28; edge: Theme.edge.wood; anchors { right: parent.right; rightMargin: 2; bottom: parent.bottom; bottomMargin: -6 } }
}
