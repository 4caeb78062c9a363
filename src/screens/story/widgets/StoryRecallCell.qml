import QtQuick
import Tarvik as C
import "../../../ui/widgets"

// A photograph in the album: who was there, and what one calls that day.
C.StoryRecallCell {
    id: root
    _touchArea: card
    _text: caption
    _photo: photo
    Pressable {
        id: card
        anchors.fill: parent
        Skin { name: "card" }
        Item { x: 18; y: 18; width: parent.width - 36; height: parent.height - 96; StoryPhoto { id: photo } }
        Label { id: caption; size: 34; fit: true; width: parent.width - 40; height: 60; x: 20; horizontalAlignment: Text.AlignHCenter; anchors { bottom: parent.bottom; bottomMargin: 12 } }
    }
}
