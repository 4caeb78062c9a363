pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

// Both choices of the character room: who stands at the left is the one that the golden frame is on.
C.CharacterRoomChoiceView {
    id: root
    property string title
    property string setText
    property int count: 0
    readonly property int columns: wardrobe ? Math.max(1, Math.min(3, count)) : 4
    readonly property real hanger: Math.min(430, 930 / columns)
    property bool wardrobe: false                  // outfits hang on a rail
    anchors.fill: parent
    _close: close
    _setButton: setButton
    _scroller: grid
    _staffStanding: staffStanding
    _name: staffName
    _note: wardrobe ? note : null
    Lively { id: staffStanding; size: 960; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: -590; bottom: parent.bottom; bottomMargin: 36 } }
    Plate {
        width: 560; height: root.wardrobe ? 150 : 108; anchors { horizontalCenter: staffStanding.horizontalCenter; bottom: parent.bottom; bottomMargin: 48 }
        Column {
            anchors.centerIn: parent
            Label { id: staffName; size: 46; font.weight: Font.Black; fit: true; width: 500; height: 62; horizontalAlignment: Text.AlignHCenter }
            Label { id: note; property string name; visible: root.wardrobe; text: C.Game.text("ui_character_room_outfit", { name: name }); size: Theme.small; color: Theme.inkSoft; width: 500; height: 44; horizontalAlignment: Text.AlignHCenter }
        }
    }
    Panel {
        id: panel
        title: root.title
        width: 1040; height: root.wardrobe ? 880 : 908; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: 360; verticalCenter: parent.verticalCenter; verticalCenterOffset: 24 }
        Rectangle {
            visible: root.wardrobe; radius: 26; anchors { fill: parent; bottomMargin: 132 }
            gradient: Gradient { GradientStop { position: 0; color: "#a8673c" } GradientStop { position: .3; color: "#cf9462" } GradientStop { position: 1; color: "#e5b98c" } }
            Rectangle { width: parent.width; height: 20; y: 30; color: Theme.edge.wood; Rectangle { width: parent.width; height: 6; y: 3; color: Theme.wood } }
        }
        C.ScrollerGridCellContainer {
            id: grid
            anchors { fill: parent; leftMargin: root.wardrobe ? (parent.width - root.hanger * root.columns) / 2 : 18; rightMargin: -24; topMargin: -14; bottomMargin: 128 }
            _scroller: rows
            _gridCount: root.columns
            _cellMargin: root.wardrobe ? 0 : 24
            _gridCellSize: root.wardrobe ? Qt.size(root.hanger, 590) : Qt.size(200, 200)
            _cellPrefab: Component { CharacterRoomStaffCell { whole: root.wardrobe } }
            Scroller { id: rows; anchors.fill: parent; padding: root.wardrobe ? 0 : 14 }
        }
        ScrollMark { list: rows; anchors { right: grid.right; rightMargin: -4; top: grid.top; bottom: grid.bottom } }
        PushButton { id: setButton; text: root.setText; width: 480; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
        CloseButton { id: close; anchors { rightMargin: -74; topMargin: -102 } }
    }
}
