import QtQuick
import Tarvik
import ".."

// What a finger can push: it gives way at once and springs back.
UIButton {
    id: root
    property bool held: false                      // to show the pressed look in pictures
    readonly property bool down: pressed && interactable || held
    default property alias content: body.data
    Item {
        id: body
        width: root.width
        height: root.height
        scale: root.down ? .93 : 1
        transform: Translate { y: root.down ? 5 : 0 }
        Behavior on scale {
            NumberAnimation {
                duration: root.down ? Theme.press : Theme.spring
                easing { type: root.down ? Easing.OutQuad : Easing.OutBack; overshoot: 3.2 }
            }
        }
    }
}
