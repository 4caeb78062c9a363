import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"
import "widgets"

// The book lies open at its first page.
C.StoryMenuReadConfirmView {
    id: root
    anchors.fill: parent
    _number: number
    _title: title
    _read: read
    _cancel: cancel
    _thumbnail: thumbnail
    Book {
        id: book
        width: 1180; height: 560; anchors { centerIn: parent; verticalCenterOffset: -60 }
        C.UIBlocker { anchors.fill: parent }
        Item { width: parent.width / 2; height: parent.height; Image { source: Theme.skin("glow"); width: 620; height: 620; anchors.centerIn: parent } Image { id: thumbnail; width: 470; height: 300; sourceSize: Qt.size(940, 600); fillMode: Image.PreserveAspectCrop; anchors.centerIn: parent } }
        Item {
            x: parent.width / 2; width: x; height: parent.height
            Label { id: number; size: 38; color: Theme.inkBad; anchors.horizontalCenter: parent.horizontalCenter; y: 100 }
            Message { id: title; size: 64; width: parent.width - 100; x: 50; y: 160 }
            Item { width: 420; height: 150; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 8 } Faces { who: root.who } }
        }
    }
    Row {
        spacing: 60; anchors { horizontalCenter: parent.horizontalCenter; top: book.bottom; topMargin: 60 }
        PushButton { id: cancel; text: C.Game.text("ui_cancel"); kind: "plain"; width: 380 }
        PushButton { id: read; text: C.Game.text("ui_read"); icon: "open-book"; width: 420 }
    }
}
