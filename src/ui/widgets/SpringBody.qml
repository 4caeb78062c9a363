import QtQuick
import Tarvik as C
import ".."

// The drawn part of a button: it gives way at once under a finger and springs back.
Item {
    id: body
    required property C.UIButton button
    property bool held: false                      // to show the pressed look in pictures
    readonly property bool down: button.pressed && button.interactable || held
    width: button.width
    height: button.height
    scale: down ? .93 : 1
    transform: Translate { x: body.button.shake; y: body.down ? 5 : 0 }
    Behavior on scale {
        NumberAnimation {
            duration: body.down ? Theme.press : Theme.spring
            easing { type: body.down ? Easing.OutQuad : Easing.OutBack; overshoot: 3.2 }
        }
    }
}
