import QtQuick
import Tarvik as C
import ".."

// A whole number under a finger; with `steps`, smaller steps at both ends.
C.UISlider {
    id: root
    property bool steps: false
    property string tint: "amber"
    implicitWidth: 420
    implicitHeight: Theme.touch
    _minusButton: steps ? minus : null
    _plusButton: steps ? plus : null
    Bar { value: root.rate; glide: 0; tint: root.tint; width: parent.width; height: 36; anchors.verticalCenter: parent.verticalCenter; opacity: root.interactable ? 1 : .6 }
    Item {
        width: 72; height: 72
        x: (root.width - width) * root.rate
        anchors.verticalCenter: parent.verticalCenter
        scale: root.pressed ? 1.15 : 1
        Behavior on scale { NumberAnimation { duration: Theme.spring; easing.type: Easing.OutBack } }
        Skin { name: root.interactable ? "round_plain" : "round_off" }
    }
    StepButton { id: minus; sign: "−"; visible: root.steps; anchors { right: parent.left; rightMargin: 20; verticalCenter: parent.verticalCenter } }
    StepButton { id: plus; sign: "+"; visible: root.steps; anchors { left: parent.right; leftMargin: 20; verticalCenter: parent.verticalCenter } }
}
