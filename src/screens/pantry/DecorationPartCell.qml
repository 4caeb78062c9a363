import QtQuick
import Tarvik as C
import "../../ui/widgets"

// One part of the room: placed, to place, or to make.
C.DecorationPartCell {
    id: root
    width: 208; height: 184
    _selectBase: chosen
    _touchArea: touch
    _icon: icon
    _name: name
    _placedMark: placedMark
    _badge: badge
    Pressable {
        id: touch
        anchors.fill: parent
        Plate { look: "card"; anchors.fill: parent }
        Plate { id: chosen; look: "card_on"; visible: false; anchors.fill: parent }
        Picture { id: icon; size: 148; anchors.horizontalCenter: parent.horizontalCenter; y: -2 }
        Label { id: name; size: 26; fit: true; width: parent.width - 16; x: 8; height: 42; horizontalAlignment: Text.AlignHCenter; anchors { bottom: parent.bottom; bottomMargin: 10 } }
        Picture { id: placedMark; name: "check-mark-button"; size: 48; anchors { right: parent.right; top: parent.top; margins: 8 } }
        Badge { id: badge; count: -1; anchors { right: parent.right; top: parent.top; margins: -4 } }
    }
}
