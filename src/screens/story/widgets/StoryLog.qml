pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

// All that was said so far, with the face of who said it.
C.StoryLog {
    id: root
    anchors.fill: parent
    _scroller: list
    _close: close
    _calcSizeText: measure
    _textLineSize: 46
    component Words: Label { size: 38; width: 1240; wrapMode: Text.Wrap; lineHeight: 46; lineHeightMode: Text.FixedHeight; verticalAlignment: Text.AlignTop; elide: Text.ElideNone }
    C.UIBlocker { anchors.fill: parent }
    Rectangle { anchors.fill: parent; color: Theme.night; opacity: .62 }
    Panel {
        width: 1560; height: 940; anchors { centerIn: parent; verticalCenterOffset: 18 }
        title: C.Game.text("ui_story_log")
        Words { id: measure; visible: false }
        C.ScrollerCellContainer {
            id: list
            anchors { fill: parent; bottomMargin: 124; leftMargin: 20 }
            _scroller: rows
            _cellPrefab: Component {
                C.StoryLogCell {
                    width: rows.width
                    _name: name
                    _text: text
                    _emptyNameText: told
                    _hasNameObject: said
                    _emptyNameObject: told
                    _face: face
                    Item {
                        id: said
                        anchors.fill: parent
                        Item { visible: face.source != ""; width: 96; height: 96; y: 8; Skin { name: "rarity_1" } Image { id: face; anchors { fill: parent; margins: 4 } sourceSize: Qt.size(192, 192); fillMode: Image.PreserveAspectFit } }
                        Label { id: name; x: 124; y: 12; size: 32; height: 44; color: Theme.inkBad }
                        Words { id: text; x: 124; y: 56 }
                    }
                    Words { id: told; x: 124; y: 12; font.italic: true }
                }
            }
            Scroller { id: rows; anchors { fill: parent; rightMargin: 30 } }
            ScrollMark { list: rows; height: rows.height; anchors.right: parent.right }
        }
        PushButton { id: close; text: C.Game.text("ui_story_read_on"); width: 420; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    }
}
