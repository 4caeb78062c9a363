pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"
import "widgets"

// The day is done: line by line, while the guests come to say goodbye. A tap shows all at once.
C.ResultView {
    id: root
    readonly property bool best: sold.best || served.best || revenue.best
    property var guests: []                        // the last one first
    readonly property real more: height - 1080     // of a high window: people stand at its lower edge
    onBestChanged: C.Game.sound("jingle_record")
    anchors.fill: parent
    _ok: ok
    _skip: skip
    _gold: revenue
    _customer: served
    _return: left
    _sell: sold
    _reputation: reputation
    _buttons: buttons
    _salesMenuBoard: menuBoard
    _host: host
    Image { anchors.fill: parent; source: Theme.background("interior_evening"); fillMode: Image.PreserveAspectCrop }
    Rays { width: 2600; turn: 90000; anchors { centerIn: parent; verticalCenterOffset: -100 } opacity: .28 }
    Item {                                         // they come when they are counted
        Repeater {
            model: root.guests
            C.SmallPerson {
                id: guest
                required property int index
                required property string modelData
                readonly property int after: 110 * index
                who: modelData; z: -index
                size: [1.75, 1.65, 1.65, 1.6, 1.6][index]; x: panel.x + panel.width + [165, 320, 120, 310, 215][index]; y: [890, 890, 700, 700, 590][index] + root.more
                opacity: served.on ? 1 : 0; transform: Translate { y: served.on ? 0 : 60; Behavior on y { SequentialAnimation { PauseAnimation { duration: guest.after } NumberAnimation { duration: Theme.appear; easing { type: Easing.OutBack; overshoot: 2.5 } } } } }
                Behavior on opacity { SequentialAnimation { PauseAnimation { duration: guest.after } NumberAnimation { duration: 120 } } }
            }
        }
    }
    Panel {
        id: panel
        title: C.Game.text("ui_result")
        width: 980; height: 776; y: 92 + root.more / 2; anchors.horizontalCenter: parent.horizontalCenter
        ResultLine { id: sold; y: 0; icon: "fork-and-knife-with-plate"; text: C.Game.text("ui_result_foods") }
        ResultLine { id: served; y: 96; icon: "smiling-face-with-hearts"; text: C.Game.text("ui_result_served") }
        ResultLine { id: left; y: 192; icon: "dashing-away"; text: C.Game.text("ui_result_left") }
        ResultLine { id: revenue; y: 288; hero: true; icon: "gold-coin"; text: C.Game.text("ui_result_revenue") }
        ReputationGauge { id: reputation; y: 432 }
        C.ResultActive {
            id: buttons
            anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -20 } width: 420; height: 108
            PushButton { id: ok; text: C.Game.text("ui_ok"); anchors.fill: parent; size: 50 }
            onVisibleChanged: if (visible) hop.restart()
            NumberAnimation { id: hop; target: ok; property: "scale"; from: .6; to: 1; duration: 300; easing { type: Easing.OutBack; overshoot: 3 } }
        }
    }
    StaffStandingImage { id: host; size: 770; x: panel.x - 560; y: 190 + root.more }
    SalesMenuBoard { id: menuBoard; result: true; anchors { left: parent.left; right: parent.right; bottom: parent.bottom; margins: 36; bottomMargin: 24 } }
    C.TouchBlocker { id: skip; anchors.fill: parent }
}
