import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// A new name for the boss: it goes on the sign at the door.
NameEditView {
    anchors.fill: parent
    _ok: ok
    _nameField: nameField
    Panel {
        id: panel
        title: Game.text("ui_name_edit")
        width: 1000; height: 500; anchors { centerIn: parent; verticalCenterOffset: -60 }
        Field { id: nameField; hint: Game.text("ui_profile_name"); most: 10; width: 760; height: 120; anchors.horizontalCenter: parent.horizontalCenter; y: 20 }
        Label { text: Game.text("ui_name_edit_message"); size: 32; color: Theme.inkSoft; anchors.horizontalCenter: parent.horizontalCenter; y: 164 }
        PushButton { id: ok; text: Game.text("ui_ok"); width: 420; height: 112; size: 48; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    }
}
