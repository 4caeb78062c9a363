import QtQuick
import Tarvik as C
import "../../../ui"

// One story of somebody, of the first days or of an event.
C.StoryMenuScenarioCell {
    id: root
    property alias book: book
    property int index: 0
    _button: book
    _base: book.scene
    _title: book.caption
    _newMark: book.newMark
    _locked: book.lock
    _photo: photo
    StoryBook {
        id: book
        look: ["blue", "gold", "green", "pink", "red", "violet"][root.index % 6]
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 36 }
        Rectangle { anchors.fill: parent; color: Theme.paper; radius: 8 }
        StoryPhoto { id: photo; anchors.margins: 5 }
    }
}
