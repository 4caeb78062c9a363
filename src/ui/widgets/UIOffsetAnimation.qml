import QtQuick

// A pattern that drifts sideways for ever.
Item {
    id: root
    property alias source: pattern.source
    property real speed: 1                         // patterns a second
    clip: true
    Image {
        id: pattern
        height: parent.height; width: parent.width + implicitWidth
        sourceSize.height: Math.ceil(height)
        fillMode: Image.Tile; horizontalAlignment: Image.AlignLeft
        NumberAnimation on x { loops: Animation.Infinite; running: root.visible && pattern.implicitWidth > 0; from: -pattern.implicitWidth; to: 0; duration: 1000 / root.speed }
    }
}
