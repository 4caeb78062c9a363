import QtQuick

// Reads pictures in the background and keeps them: no template waits for them.
Item {
    id: root
    property var pictures: []                      // their addresses
    visible: false
    Repeater { model: root.pictures; Image { required property var modelData; asynchronous: true; source: modelData } }
}
