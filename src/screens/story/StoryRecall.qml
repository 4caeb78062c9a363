pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"
import "widgets"

// The album of what happened by itself.
C.StoryRecallView {
    id: root
    anchors.fill: parent
    _uiBack: back
    _buttonGroup: tabs
    _blocks: blocks
    _events: events
    _empty: empty
    _staffs: staffs
    _blockCellSizeX: (blocks.width - 34 - 3 * 28) / 4
    Image { anchors.fill: parent; source: Theme.background("pantry"); fillMode: Image.PreserveAspectCrop }
    UIBack { id: back; x: 36; y: 28; title: C.Game.text("ui_recall") }
    C.UIButtonGroup {
        id: tabs
        x: 110; width: tabRow.width; height: tabRow.height; anchors { bottom: album.top; bottomMargin: -8 }
        Row {
            id: tabRow
            spacing: 8
            UITab { objectName: "Story"; width: 290; icon: "house-with-garden"; text: C.Game.text("ui_recall_restaurant") }
            UITab { objectName: "Event"; width: 260; icon: "circus-tent"; text: C.Game.text("ui_story_menu_event") }
            UITab { objectName: "Staff"; width: 260; icon: "cook"; text: C.Game.text("ui_staff") }
        }
    }
    Item {
        id: album
        anchors { fill: parent; leftMargin: 36; rightMargin: 36; topMargin: 240; bottomMargin: 36 }
        Skin { name: "plate" }
        Item {
            anchors { fill: parent; margins: 36; topMargin: 24; bottomMargin: 14 }
            clip: true
            C.ScrollerCellContainer {
                id: blocks
                anchors.fill: parent
                _scroller: blockRows
                _cellPrefab: Component {
                    C.StoryRecallBlockCell {
                        width: blocks.width
                        _title: title
                        _cellsTrans: photos
                        _cellPrefab: Component { StoryRecallCell {} }
                        Label { id: title; size: 38; x: 8; height: 66 }
                        Rectangle { anchors { left: title.right; leftMargin: 24; right: parent.right; rightMargin: 30; verticalCenter: title.verticalCenter } height: 4; radius: 2; color: Theme.sand }
                        Item { id: photos; y: 74; width: parent.width }
                    }
                }
                Scroller { id: blockRows; anchors.fill: parent; spacing: 24 }
                ScrollMark { list: blockRows; height: blockRows.height; anchors.right: parent.right }
            }
            C.ScrollerCellContainer {
                id: events
                anchors.fill: parent
                _scroller: eventRows
                _cellSize: 780
                _cellPrefab: Component {
                    C.StoryRecallEventCell {
                        _image: image
                        _title: eventTitle
                        _button: event
                        Pressable {
                            id: event
                            width: 780; height: 560; y: 60
                            Skin { name: "card" }
                            Image { id: image; width: 740; height: 440; x: 20; y: 20; sourceSize: Qt.size(1400, 860); fillMode: Image.PreserveAspectCrop }
                            Label { id: eventTitle; size: 42; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 24 } }
                        }
                    }
                }
                Scroller { id: eventRows; anchors.fill: parent; horizontal: true; spacing: 50 }
                Nothing { id: empty; who: "rusk"; text: C.Game.text("ui_recall_event_empty"); anchors.centerIn: parent }
            }
            C.ScrollerGridCellContainer {
                id: staffs
                anchors.fill: parent
                _scroller: staffRows
                _gridCount: 6
                _gridCellSize: Qt.size(width / 6, 364)
                _cellPrefab: Component {
                    C.StoryStaffCell {
                        id: member
                        property int job: 1
                        readonly property var paper: Theme.jobPaper[["cook", "cook", "seller", "explorer"][job] || "cook"]
                        _touchArea: card
                        _staffImage: staffImage
                        _jobIcon: jobIcon
                        _name: name
                        Pressable {
                            id: card
                            width: 266; height: 344; anchors.horizontalCenter: parent.horizontalCenter; y: 6
                            Skin { name: "card" }
                            Rectangle { x: 12; y: 12; width: parent.width - 24; height: 252; radius: 18; gradient: Gradient { GradientStop { position: 0; color: member.paper[0] } GradientStop { position: 1; color: member.paper[1] } } }
                            Item { x: 12; y: 4; width: parent.width - 24; height: 260; clip: true; Image { id: staffImage; width: 270; height: 270; sourceSize: Qt.size(540, 540); fillMode: Image.PreserveAspectFit; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } } }
                            Image { id: jobIcon; width: 58; height: 58; sourceSize: Qt.size(116, 116); x: 14; y: 14 }
                            Label { id: name; size: 36; height: 66; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 8 } }
                        }
                    }
                }
                Scroller { id: staffRows; anchors.fill: parent }
            }
        }
    }
}
