import QtQuick
import Tarvik as C

C.UIProgressBarWithNumber {
    id: root
    property string tint: "amber"
    implicitWidth: 320
    implicitHeight: 36
    _number: bar
    Bar { id: bar; anchors.fill: parent; value: root.progress; tint: root.tint }
}
