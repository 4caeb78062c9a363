import QtQuick

// One page of help: a picture, or some widgets, over a few words.
Item {
    id: root
    property string text
    property url picture
    default property alias content: shown.data
    anchors.fill: parent
    Item {
        id: shown
        anchors { fill: parent; bottomMargin: words.height + 24 }
        Image {
            anchors.fill: parent; visible: root.picture != ""; source: root.picture
            sourceSize: Qt.size(1920, 1080); fillMode: Image.PreserveAspectCrop; asynchronous: true
        }
    }
    Message {
        id: words
        text: root.text
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom; leftMargin: 60; rightMargin: 60 }
    }
}
