import QtQuick
import Tarvik as C
import "../../ui/widgets"

// A report of the night: a snapshot of where it happened, who brings it and what he says; beside it the paper with the
// list. "OK" is in the same place in every report, so that they can be tapped through.
C.ReportView {
    id: root
    property string title
    property string who                            // a member of the staff, by his asset
    property string says                           // names the lines that he has for it
    property string line                           // the one for today
    property real rows: 300                        // height of the content; the window grows upwards with it
    property alias heading: heading
    default property alias content: inside.data
    anchors.fill: parent
    _ok: ok
    _photo: photo
    _teller: teller
    Item { id: heading; property string text: root.title }
    Item {
        width: 1700; height: 1080; anchors.centerIn: parent
        Rectangle {
            id: snapshot
            x: 0; y: 330; width: 660; height: 520; radius: 10; color: "#fffaf0"; antialiasing: true; border { width: 1; color: "#d9c3a0" }
            Image { id: photo; anchors { fill: parent; margins: 22; bottomMargin: 60 } fillMode: Image.PreserveAspectCrop; antialiasing: true }
            NumberAnimation on rotation { from: -16; to: -4; duration: 400; easing { type: Easing.OutBack; overshoot: 2 } }
        }
        Item {
            width: 660; height: 720
            StaffStandingImage { id: teller; size: 720; x: 20; _staff: root.who; _standing: "cheer"; _face: "smile" }
            NumberAnimation on y { from: 420; to: 250; duration: 380; easing { type: Easing.OutBack; overshoot: 1.6 } }
        }
        Says { text: root.line; size: 34; width: 620; x: 20; y: 250 - height }
        Panel {
            title: heading.text; ribbon: "ribbon_good"
            x: 700; width: 1000; height: Math.max(500, Math.min(900, root.rows + 256)); y: 984 - height
            Item { id: inside; anchors { fill: parent; bottomMargin: 124 } }
            PushButton { id: ok; text: C.Game.text("ui_ok"); width: 420; height: 108; size: 50; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -10 } }
        }
    }
}
