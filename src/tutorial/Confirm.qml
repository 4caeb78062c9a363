import QtQuick
import Tarvik as C
import "../ui"
import "../ui/widgets"

// The door is open. Somebody who knows the house may walk straight in.
C.TutorialConfirmView {
    anchors.fill: parent
    _go: go
    _skip: skip
    Panel {
        id: panel
        width: 1180; height: 560; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: 200; verticalCenter: parent.verticalCenter }
        title: C.Game.text("ui_tutorial_confirm")
        Column {
            spacing: 26; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: 60; top: parent.top; topMargin: 24 }
            Message { text: C.Game.text("ui_tutorial_confirm_message"); size: 42; width: 860 }
            Message { text: C.Game.text("ui_tutorial_confirm_note"); size: Theme.body; color: Theme.inkSoft; width: 860 }
        }
        PushButton { id: skip; text: C.Game.text("ui_tutorial_skip"); kind: "plain"; width: 400; anchors { left: parent.left; leftMargin: 120; bottom: parent.bottom } }
        PushButton { id: go; text: C.Game.text("ui_tutorial_go"); width: 460; anchors { right: parent.right; rightMargin: 20; bottom: parent.bottom } }
    }
    Person { who: "kurumi"; size: 1060; anchors { horizontalCenter: panel.left; horizontalCenterOffset: -130; bottom: parent.bottom; bottomMargin: -70 } }
}
