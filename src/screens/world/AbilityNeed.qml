import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// What a way asks for, against what the travellers bring. Without `have` only the demand.
C.AbilityNeed {
    id: root
    readonly property bool enough: have >= need
    implicitWidth: row.width
    implicitHeight: 56
    _badge: badge
    Row {
        id: row
        spacing: 12; anchors.verticalCenter: parent.verticalCenter
        UITypeIcon { id: badge; width: 52; height: 52; anchors.verticalCenter: parent.verticalCenter }
        Label { visible: root.have >= 0; text: root.have; size: 44; font.weight: Font.Black; color: !root.enough ? Theme.inkBad : root.raised ? Theme.inkGood : Theme.ink; anchors.verticalCenter: parent.verticalCenter }
        Label { visible: root.need > 0 || root.have < 0; text: (root.have >= 0 ? "/ " : "") + root.need; size: root.have >= 0 ? 34 : 40; font.weight: Font.Black; color: root.have >= 0 ? Theme.inkSoft : Theme.ink; anchors.verticalCenter: parent.verticalCenter }
        Picture { name: "check-mark-button"; size: 44; visible: root.have >= 0 && root.need > 0; opacity: root.enough ? 1 : 0; anchors.verticalCenter: parent.verticalCenter }
    }
}
