import QtQuick
import Tarvik
import "../ui"
import "../ui/widgets"

// Floats over every scene; drag it where it does not disturb.
DebugOverlay {
    anchors.fill: parent
    _button: button
    _version: version
    _userId: userId
    _userIdCopyButton: userIdCopyButton
    _container: container
    _uiToggleButton: uiToggleButton
    Item {                                         // a long press shows and hides the panel
        id: uiToggleButton
        width: 88; height: 40; anchors { horizontalCenter: parent.horizontalCenter; top: parent.top }
        Rectangle { width: 72; height: 10; radius: 5; color: Theme.night; opacity: .5; y: 6; anchors.horizontalCenter: parent.horizontalCenter }
    }
    Rectangle {
        id: container
        visible: false; color: Theme.night; opacity: .86; radius: 24; width: row.width + 48; height: 88; anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: 210 }
        Row {
            id: row
            spacing: 24; x: 30; height: parent.height
            Label { id: version; size: Theme.small; color: "white"; height: parent.height }
            Label { id: userId; size: Theme.small; color: Theme.gold; height: parent.height }
            PushButton { id: userIdCopyButton; compact: true; kind: "wood"; text: "Copy"; size: Theme.small; y: 8 }
        }
    }
    FloatingButton { id: button; width: 104; height: 104; x: 36; y: 740; opacity: .9; Skin { name: "round_info" } Picture { name: "gear"; size: 66; anchors.centerIn: parent; anchors.verticalCenterOffset: -5 } }
}
