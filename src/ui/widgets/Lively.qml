import QtQuick
import Tarvik as C

// A large figure that likes to be noticed: a tap, or Cheer, makes it hop, blush and lose a few hearts.
C.Lively {
    id: root
    property real size: 1000
    property alias image: figure
    width: size * .62; height: size
    _image: figure; _hop: clips
    StaffStandingImage {
        id: figure
        size: root.size; x: (root.width - width) / 2
        transform: [Scale { id: squash; origin { x: figure.width / 2; y: figure.height * .97 } }, Translate { id: jump }]
    }
    Burst { id: hearts; picture: "pink-heart"; count: 11; reach: root.size * .5; size: root.size * .075; x: root.width / 2; y: root.size * .34; t: 1 }
    C.UIAnimator {
        id: clips
        SequentialAnimation {
            objectName: "Hop"
            ParallelAnimation {
                NumberAnimation { target: squash; property: "yScale"; to: .93; duration: 90; easing.type: Easing.OutQuad }
                NumberAnimation { target: squash; property: "xScale"; to: 1.04; duration: 90; easing.type: Easing.OutQuad }
            }
            ParallelAnimation {
                NumberAnimation { target: hearts; property: "t"; from: 0; to: 1; duration: 1500 }
                NumberAnimation { target: squash; properties: "xScale,yScale"; to: 1; duration: 420; easing { type: Easing.OutBack; overshoot: 3 } }
                SequentialAnimation {
                    NumberAnimation { target: jump; property: "y"; to: -root.size * .06; duration: 170; easing.type: Easing.OutQuad }
                    NumberAnimation { target: jump; property: "y"; to: 0; duration: 420; easing.type: Easing.OutBounce }
                }
            }
        }
    }
}
