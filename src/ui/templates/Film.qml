pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import ".."
import "../widgets"

// Mocha cooks. Whoever stays to the end has earned something.
FilmView {
    id: root
    anchors.fill: parent
    _close: leave
    _progress: bar
    Image { anchors.fill: parent; source: Theme.background("kitchen"); fillMode: Image.PreserveAspectCrop }
    UIBlocker { anchors.fill: parent }
    Person { who: "mocha"; size: 900; anchors.horizontalCenter: parent.horizontalCenter; y: 160; beat: 500 }
    Repeater {
        model: ["carrot", "onion", "tomato", "mushroom", "fish"]
        Picture {
            id: dish
            required property int index
            required property string modelData
            name: modelData; size: 130
            x: root.width * .16 + index * root.width * .15
            SequentialAnimation on y {
                loops: Animation.Infinite
                PauseAnimation { duration: dish.index * 160 }
                NumberAnimation { from: root.height * .86; to: root.height * .3; duration: 460; easing.type: Easing.OutQuad }
                NumberAnimation { to: root.height * .86; duration: 460; easing.type: Easing.InQuad }
                PauseAnimation { duration: 700 - dish.index * 160 }
            }
            RotationAnimation on rotation { from: 0; to: 360; duration: 1500; loops: Animation.Infinite }
        }
    }
    UIProgressBar { id: bar; glide: 0; tints: ["amber"]; width: 900; height: 40; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 50 } }
    RoundIcon { id: leave; icon: "mark-close"; kind: "plain"; anchors { right: parent.right; top: parent.top; margins: 40 } }
}
