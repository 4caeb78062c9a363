import QtQuick
import Tarvik
import "../../../ui/widgets"

// The mark of a record: it comes down with a bang.
Item {
    id: root
    property string text: Game.text("ui_record")
    width: mark.width; height: mark.height
    Burst { id: stars; anchors.centerIn: parent; picture: "star"; count: 9; reach: 150; size: 36; t: 1 }
    Tag { id: mark; text: root.text; kind: "danger"; size: 32; rotation: -7; antialiasing: true }
    SequentialAnimation {
        running: root.visible
        ParallelAnimation {
            NumberAnimation { target: mark; property: "scale"; from: 3.2; to: 1; duration: 220; easing.type: Easing.InQuad }
            NumberAnimation { target: mark; property: "opacity"; from: 0; to: 1; duration: 140 }
        }
        ScriptAction { script: Game.sound("stamp") }
        ParallelAnimation {
            NumberAnimation { target: stars; property: "t"; from: 0; to: 1; duration: 600 }
            SequentialAnimation {
                NumberAnimation { target: mark; property: "scale"; to: .88; duration: 60 }
                NumberAnimation { target: mark; property: "scale"; to: 1; duration: 220; easing { type: Easing.OutBack; overshoot: 4 } }
            }
        }
    }
}
