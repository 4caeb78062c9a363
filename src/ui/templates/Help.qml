import QtQuick
import Tarvik
import ".."
import "../widgets"

HelpView {
    id: root
    anchors.fill: parent
    _previous: previous
    _next: next
    _close: close
    _page: page
    _pageNumber: number
    _helpImage: picture
    Rectangle { anchors.fill: parent; color: Theme.night; opacity: .62 }
    UIBlocker { anchors.fill: parent }
    Panel {
        id: panel
        title: Game.text("def_help")
        anchors.centerIn: parent
        width: 1500; height: 940
        Item { id: picture; anchors { fill: parent; bottomMargin: 60 } }
        Item {
            id: page
            anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } width: 200; height: 44
            Label { id: number; size: Theme.body; color: Theme.inkSoft; anchors.centerIn: parent }
        }
    }
    RoundIcon { id: previous; icon: "mark-left"; kind: "main"; width: 120; height: 120; anchors { horizontalCenter: panel.left; verticalCenter: panel.verticalCenter } }
    RoundIcon { id: next; icon: "mark-right"; kind: "main"; width: 120; height: 120; anchors { horizontalCenter: panel.right; verticalCenter: panel.verticalCenter } }
    RoundIcon { id: close; icon: "mark-close"; kind: "danger"; sound: "hide"; anchors { right: panel.right; top: panel.top; margins: -30 } }
}
