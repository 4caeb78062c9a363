import QtQuick
import Tarvik as C

C.UIBadge {
    implicitWidth: 48
    implicitHeight: 48
    Badge { count: -1; anchors.centerIn: parent }
}
