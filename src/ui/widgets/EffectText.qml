import QtQuick
import Tarvik as C
import ".."

// "Western+12": the ability small, the number large, and what it would change.
C.EffectText {
    id: root
    property int size: 50
    implicitWidth: row.width
    implicitHeight: size * 1.1
    _badge: badge; _name: name; _value: value; _otherBadge: otherBadge
    Row {
        id: row
        spacing: 10; height: parent.height
        UITypeIcon { id: badge; width: root.size * .88; height: width; anchors.verticalCenter: parent.verticalCenter }
        Label { id: name; size: Math.max(28, root.size * .56); anchors.verticalCenter: parent.verticalCenter }
        Label { id: value; size: root.size; font.weight: Font.Black; anchors { verticalCenter: parent.verticalCenter; verticalCenterOffset: -2 } }
        Row {
            visible: root.compared; spacing: 4; anchors.verticalCenter: parent.verticalCenter
            UITypeIcon { id: otherBadge; width: 34; height: 34; anchors.verticalCenter: parent.verticalCenter }
            Label { text: root.change > 0 ? "▲" + root.change : root.change < 0 ? "▼" + -root.change : "="; size: 28; font.weight: Font.Black; color: root.change > 0 ? Theme.inkGood : root.change < 0 ? Theme.inkBad : Theme.inkSoft; anchors.verticalCenter: parent.verticalCenter }
        }
    }
}
