pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C

// A portrait that breathes. Body and face hang on the pivot of their pictures; `size` is the height of the body.
C.StaffStandingImage {
    id: root
    property real size: 1000
    property int beat: 1500
    width: size * .88
    height: size
    _baseImage: base
    _faceImage: face
    component Layer: Image {
        property size pictureSize: Qt.size(1, 1)
        property point pivot
        readonly property real factor: root.height / Math.max(1, base.pictureSize.height)
        width: pictureSize.width * factor
        height: pictureSize.height * factor
        x: (base.pivot.x - pivot.x) * factor + (root.width - base.width) / 2
        y: (base.pivot.y - pivot.y) * factor
        smooth: true
    }
    Item {
        id: figure
        anchors.fill: parent
        layer { enabled: root.opacity < 1; sourceRect: Qt.rect(base.x, base.y, base.width, base.height) } // the face does not let the body through
        Layer { id: base }
        Layer { id: face }
        transform: Scale { id: breath; origin.x: figure.width / 2; origin.y: figure.height * .975 }
    }
    SequentialAnimation {
        running: root.visible
        loops: Animation.Infinite
        ParallelAnimation {
            NumberAnimation { target: breath; property: "yScale"; to: 1.018; duration: root.beat; easing.type: Easing.InOutSine }
            NumberAnimation { target: breath; property: "xScale"; to: .994; duration: root.beat; easing.type: Easing.InOutSine }
        }
        ParallelAnimation {
            NumberAnimation { target: breath; property: "yScale"; to: 1; duration: root.beat; easing.type: Easing.InOutSine }
            NumberAnimation { target: breath; property: "xScale"; to: 1; duration: root.beat; easing.type: Easing.InOutSine }
        }
    }
}
