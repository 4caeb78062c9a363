import QtQuick
import Tarvik as C
import "../ui/widgets"

// A name plate for the apron.
C.TutorialNameEditView {
    id: root
    anchors.fill: parent
    _ok: ok
    _nameField: nameField
    Panel {
        id: plate
        width: 1000; height: 560; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: 260; top: parent.top; topMargin: 150 } // over a keyboard
        title: C.Game.text("ui_tutorial_name")
        Column {
            anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: 16 } spacing: 30
            Message { text: C.Game.text("ui_tutorial_name_message"); size: 40; width: 860 }
            Field { id: nameField; width: 760; height: 120; hint: C.Game.text("ui_name_edit_hint"); anchors.horizontalCenter: parent.horizontalCenter }
        }
        PushButton { id: ok; text: C.Game.text("ui_ok"); width: 460; interactable: /[^\s　]/.test(nameField.text); anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    }
    Person { who: "kurumi"; size: 1060; anchors { horizontalCenter: plate.left; horizontalCenterOffset: -190; bottom: parent.bottom; bottomMargin: -90 } }
}
