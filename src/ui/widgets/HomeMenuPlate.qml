import QtQuick
import Tarvik as C

C.HomeMenuPlate {
    implicitWidth: 124
    implicitHeight: 124
    _foodIcon: icon
    _foodName: name
    _foodCount: count
    Plate { look: "slot"; anchors.fill: parent }
    Image { id: icon; width: parent.width - 68; height: width; sourceSize: Qt.size(144, 144); x: 3; anchors.bottom: name.top }
    Label { id: count; size: 24; fit: true; minimumPixelSize: 16; font.weight: Font.Black; width: 62; horizontalAlignment: Text.AlignHCenter; anchors { right: parent.right; rightMargin: 3; verticalCenter: icon.verticalCenter } }
    Label { id: name; size: 20; fit: true; minimumPixelSize: 12; wrapMode: text.includes(" ") ? Text.WordWrap : Text.NoWrap; lineHeight: .86; width: parent.width - 6; height: 54; horizontalAlignment: Text.AlignHCenter; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
}
