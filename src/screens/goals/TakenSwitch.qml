import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// Shows or hides the tasks whose reward was taken.
ChallengePartCell {
    id: root
    _button: button
    _buttonLabel: buttonLabel
    Pressable {
        id: button; width: 460; height: 88; anchors.centerIn: parent
        Skin { name: "btn_plain" }
        Row {
            anchors { centerIn: parent; verticalCenterOffset: -4 } spacing: 14
            Picture { name: root.shown ? "mark-down" : "check-mark-button"; size: 52 }
            Label { id: buttonLabel; size: Theme.label; height: 52 }
        }
    }
}
