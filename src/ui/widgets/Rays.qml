import QtQuick
import ".."

// Light that turns slowly behind a great moment.
Image {
    id: root
    property int turn: 60000                       // takes so long
    source: Theme.skin("rays")
    height: width
    RotationAnimation on rotation { from: 0; to: 360; duration: root.turn; loops: Animation.Infinite }
}
