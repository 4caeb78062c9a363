import QtQuick
import Tarvik
import ".."
import "../widgets"

FadeEffect {
    anchors.fill: parent
    opacity: 0
    _animationContainer: show
    Rectangle { anchors.fill: parent; gradient: Gradient { GradientStop { position: 0; color: "#ffe9c4" } GradientStop { position: 1; color: "#ffc98e" } } }
    UIBlocker { anchors.fill: parent }
    Column {
        id: show
        anchors.centerIn: parent
        spacing: 30
        Row {
            anchors.horizontalCenter: parent.horizontalCenter
            spacing: 30
            Repeater {
                model: ["strawberry", "shortcake", "hot-beverage"]
                Picture {
                    id: dish
                    required property int index
                    required property string modelData
                    name: modelData; size: 150
                    SequentialAnimation on y {
                        loops: Animation.Infinite
                        PauseAnimation { duration: dish.index * 140 }
                        NumberAnimation { to: -40; duration: 200; easing.type: Easing.OutQuad }
                        NumberAnimation { to: 0; duration: 260; easing.type: Easing.InQuad }
                        PauseAnimation { duration: 420 - dish.index * 140 }
                    }
                }
            }
        }
        OutlineText { text: Game.text("ui_loading"); size: Theme.head; family: Theme.title; weight: Font.Normal; edge: Theme.edge.wood; anchors.horizontalCenter: parent.horizontalCenter }
    }
}
