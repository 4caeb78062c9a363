import QtQuick
import "../../../ui/widgets"

// A coin that jumps up, stays to be read, and flies into the purse.
Item {
    id: root
    property real t: 0
    property string text
    property point purse                           // in the same parent
    readonly property real up: -70 * (1 - Math.pow(1 - Math.min(1, 2.4 * t), 3))
    readonly property real gone: Math.pow(Math.max(0, (t - .74) / .26), 2)
    visible: false
    OutlineText { text: root.text; size: 46; x: -42; y: root.up - 36; opacity: 1 - Math.min(1, 3 * root.gone); color: "#fffbe0"; low: "#ffd34a"; thick: 6 }
    Picture {
        name: "gold-coin"; size: 58
        x: -100 + (root.purse.x - root.x + 71) * root.gone
        y: root.up - 29 + (root.purse.y - root.y - root.up) * root.gone
        scale: Math.min(1, .4 + 5 * root.t)
    }
}
