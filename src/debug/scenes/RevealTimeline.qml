import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"
import "../../screens/recruit/widgets"

RevealTimelineView {
    component Go: PushButton { compact: true; kind: "plain"; width: 220 }
    anchors.fill: parent
    _gachaTimelineController: Component { GachaAnimation {} }
    _parent: stage
    _play: [play1, play2, play3]
    _ready: [ready1, ready2, ready3]
    Rectangle { anchors.fill: parent; color: Theme.sand }
    Item { id: stage; anchors.fill: parent }
    Column { anchors { right: parent.right; rightMargin: 36 } y: 150; spacing: 10; Go { id: play1; text: "Play 1" } Go { id: play2; text: "Play 2" } Go { id: play3; text: "Play 3" } Go { id: ready1; text: "Ready 1" } Go { id: ready2; text: "Ready 2" } Go { id: ready3; text: "Ready 3" } }
}
