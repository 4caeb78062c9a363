pragma ComponentBehavior: Bound
import QtQuick
import Tarvik

// Waiting for the server: dishes hop one after the other.
Item {
    id: root
    property string text: Game.text("ui_connecting")
    implicitWidth: 420
    implicitHeight: 150
    Skin { name: "night" }
    Row {
        anchors.horizontalCenter: parent.horizontalCenter; y: 18; spacing: 14
        Repeater {
            model: ["strawberry", "shortcake", "hot-beverage"]
            Picture {
                id: dish
                required property int index
                required property string modelData
                name: modelData; size: 70
                SequentialAnimation on y {
                    loops: Animation.Infinite; running: root.visible
                    PauseAnimation { duration: dish.index * 140 }
                    NumberAnimation { to: -18; duration: 180; easing.type: Easing.OutQuad }
                    NumberAnimation { to: 0; duration: 240; easing.type: Easing.InQuad }
                    PauseAnimation { duration: 420 - dish.index * 140 }
                }
            }
        }
    }
    Label { text: root.text; size: 30; color: "white"; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 12 } }
}
