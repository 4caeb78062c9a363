import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// The hint of a task, in its own light.
MessageDialogView {
    anchors.fill: parent
    _message: message
    _button: button
    Panel {
        id: panel
        title: Game.text("ui_challenge_hint")
        width: 1160; height: 520; anchors.centerIn: parent
        Image { source: Theme.skin("glow"); width: 460; height: 460; x: -70; y: -50 }
        Picture { name: "light-bulb"; size: 220; x: 40; y: 40 }
        Message { id: message; size: 42; grows: true; anchors { left: parent.left; leftMargin: 300; right: parent.right; verticalCenter: parent.verticalCenter; verticalCenterOffset: -60 } }
        PushButton { id: button; width: 420; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    }
}
