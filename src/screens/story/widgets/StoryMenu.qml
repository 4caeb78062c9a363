import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

// One quiet disc in the corner; a tap, and the rest slides out of it.
C.StoryMenu {
    id: root
    width: 104; height: 104
    anchors { right: parent.right; top: parent.top; rightMargin: 36; topMargin: 28 }
    _menu: bar
    _closedMenu: showMenu
    _skip: skip
    _auto: automatic
    _log: log
    _hide: hide
    _setting: setting
    _showMenu: showMenu
    _hideMenu: hideMenu
    component Choice: Pressable {
        id: choice
        property string icon
        property string text
        property bool on: false
        width: 132; height: 104
        Skin { name: "small_good"; anchors { leftMargin: -20; rightMargin: -20 } visible: choice.on }
        Picture { name: choice.icon; size: 62; opacity: choice.interactable ? 1 : .4; anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: 6 } }
        Label { text: choice.text; size: Theme.small; color: "white"; opacity: choice.interactable ? 1 : .45; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 6 } }
    }
    Item {
        id: bar
        property real out: root.open ? 1 : 0
        visible: out > 0; opacity: Math.min(1, 2 * out); clip: out < 1
        width: (row.width + 30 + 84) * out; height: 112; anchors { right: parent.right; rightMargin: 40 } y: -6
        Behavior on out { NumberAnimation { duration: Theme.appear; easing.type: Easing.OutCubic } }
        C.UIBlocker { anchors.fill: parent }
        Rectangle { anchors.fill: parent; radius: 56; color: Theme.night; opacity: .78 }
        Row {
            id: row
            x: 30; anchors.verticalCenter: parent.verticalCenter
            Choice { id: hide; icon: "mark-eye"; text: C.Game.text("ui_story_hide") }
            Choice { id: log; icon: "mark-log"; text: C.Game.text("ui_story_log") }
            Choice { id: setting; icon: "mark-tune"; text: C.Game.text("ui_option") }
            Choice { id: automatic; icon: root.automatic ? "mark-pause" : "mark-play"; text: C.Game.text("ui_story_auto"); on: root.automatic }
            Choice { id: skip; icon: "mark-auto"; text: C.Game.text("ui_skip") }
        }
    }
    RoundIcon { id: hideMenu; visible: root.open; kind: "wood"; icon: "mark-right"; anchors.fill: parent }
    RoundIcon { id: showMenu; kind: "wood"; icon: "mark-menu"; anchors.fill: parent; opacity: .92 }
}
