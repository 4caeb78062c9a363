pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import ".."

ScreenTap {
    id: root
    anchors.fill: parent
    property int next: 0
    onTapped: (x, y) => { [a, b, c][next].go(x, y); next = (next + 1) % 3 }
    component Burst: Item {
        id: burst
        property real t: 1
        visible: t < 1
        function go(x, y) { burst.x = x; burst.y = y; run.restart() }
        NumberAnimation { id: run; target: burst; property: "t"; from: 0; to: 1; duration: 420; easing.type: Easing.OutCubic }
        Rectangle {
            readonly property real size: 30 + 70 * burst.t
            x: -size / 2; y: -size / 2; width: size; height: size; radius: size / 2
            color: "transparent"; opacity: 1 - burst.t
            border { width: 6 * (1 - burst.t) + 1; color: "white" }
        }
        Repeater {
            model: 6
            Rectangle {
                required property int index
                readonly property real angle: index * Math.PI / 3 + .4
                readonly property real far: 26 + 46 * burst.t
                width: 14 * (1 - burst.t) + 2; height: width; radius: width / 2
                x: Math.cos(angle) * far - width / 2; y: Math.sin(angle) * far - height / 2
                color: index % 2 ? Theme.gold : "#ff9fc0"
            }
        }
    }
    Burst { id: a }                                // quick fingers: the older ones end in peace
    Burst { id: b }
    Burst { id: c }
}
