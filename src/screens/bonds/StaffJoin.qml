import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// Somebody hangs up the coat and stays.
StaffJoinView {
    id: root
    anchors.fill: parent
    _close: close
    _staffStanding: staffStanding
    _profileNode: profileNode
    _joinSerif: joinSerif
    _country: country
    PlacePicture { id: country; anchors.fill: parent }
    Rectangle { anchors.fill: parent; color: Theme.night; opacity: .35 }
    Rays { width: 1700; turn: 40000; opacity: .7; x: parent.width / 2 - 500 - width / 2; y: parent.height - 1360 }
    Appear {
        from: .3; width: 640; height: 1010; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: -520; bottom: parent.bottom; bottomMargin: -50 }
        Lively { id: staffStanding; size: 1010 }
    }
    Says { id: joinSerif; size: 36; width: 640; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: -520; top: parent.top; topMargin: parent.height - 1040 } }
    Panel {
        title: Game.text("ui_staff_joined")
        width: 960; height: 860; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: 390; verticalCenter: parent.verticalCenter; verticalCenterOffset: 24 }
        StaffProfileNode { id: profileNode; equipped: false; width: parent.width; y: 30 }
        PushButton { id: close; text: Game.text("ui_staff_joined_ok"); width: 440; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    }
}
