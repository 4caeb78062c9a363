import QtQuick
import Tarvik as C

// Somebody on the stage: the chin ends over the text, the shoes below the screen.
C.StoryStaff {
    id: root
    property bool bubbles: false
    readonly property real size: (bubbles ? 1120 : 1200) * factor
    width: 1; height: parent.height
    _staffBase: picture
    _imageContainer: mover
    _staffFacePosition: face
    _outLeft: -parent.width / 2 - 560
    _outRight: parent.width / 2 + 560
    Item {
        id: mover
        visible: false
        Item { id: face; y: picture.y + .4 * root.size }
        C.StoryPicture {
            id: picture
            width: root.size * .88; height: root.size; x: -width / 2; y: root.height - 310 - .61 * root.size
            transform: [Scale { id: breath; origin { x: picture.width / 2; y: picture.height } xScale: root.flipped ? -1 : 1 }, Translate { id: hop }]
        }
    }
    SequentialAnimation {                          // with the first letter of a line
        running: root.talks; alwaysRunToEnd: true
        NumberAnimation { target: hop; property: "y"; to: -26; duration: 110; easing.type: Easing.OutQuad }
        NumberAnimation { target: hop; property: "y"; to: 0; duration: 360; easing.type: Easing.OutBounce }
    }
    SequentialAnimation {                          // nods to its own words, else breathes
        running: mover.visible; loops: Animation.Infinite
        NumberAnimation { target: breath; property: "yScale"; to: 1.012; duration: root.talks ? 130 : 1500; easing.type: Easing.InOutSine }
        NumberAnimation { target: breath; property: "yScale"; to: 1; duration: root.talks ? 130 : 1500; easing.type: Easing.InOutSine }
    }
}
