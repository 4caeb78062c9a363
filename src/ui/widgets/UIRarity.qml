import QtQuick
import Tarvik as C

C.UIRarity {
    id: root
    property real size: 34
    implicitWidth: stars.width
    implicitHeight: size
    Stars { id: stars; count: root.count; size: root.size; hidden: root.hidden; anchors.centerIn: parent }
}
