import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

// Somebody at work; the feet stand at (x, y). A cook has the order beside the head, a seller carries it.
C.StaffUnit {
    id: root
    property bool seller: false
    property Item above                            // above all figures
    _sdCharacter: figure
    _orderBubble: seller ? tray : order
    _food: seller ? dish : food
    _statusIcon: status
    _healthBar: health
    _effect: effect
    _pass: seller ? Qt.point(-96, -58) : Qt.point(0, 0)
    Image { source: Theme.skin("ground"); width: 170; height: 44; x: -85; y: -24 }
    Steam { visible: root.busy && !root.seller; still: root.still; y: -226 }
    C.SdCharacter {
        id: figure
        size: 1.45
        Item { id: tray; x: 69; y: -150; Image { id: dish; width: 74; height: 74; sourceSize: Qt.size(74, 74); x: -37; y: -37 } }
    }
    Plate {
        id: order
        parent: root.above
        visible: false; look: "pill"; x: root.x + 62; y: root.y - 292; width: 92; height: 98
        scale: visible ? 1 : .3
        Behavior on scale { NumberAnimation { duration: Theme.spring; easing { type: Easing.OutBack; overshoot: 2 } } }
        Image { id: food; width: 66; height: 66; sourceSize: Qt.size(66, 66); x: 13; y: 4 }
        Bar { value: root.progress; glide: 0; height: 20; width: 76; x: 8; y: 72 }
    }
    Plate {
        id: status
        parent: root.above
        look: "bubble"; x: root.x - 128; y: root.y - 286; width: 84; height: 80
        Picture { name: "bed"; size: 56; anchors.centerIn: parent }
    }
    UIProgressBar {                                // says nothing as long as all is well
        id: health
        parent: root.above
        tints: root.health > .5 ? ["green"] : root.health > .2 ? ["amber"] : ["red"]
        opacity: root.health < .5 ? 1 : 0
        Behavior on opacity { NumberAnimation { duration: 400 } }
        x: root.x - 46; y: root.seller ? root.y - 246 : root.y + 4; width: 92; height: 20
    }
    Burst { id: effect; parent: root.above; visible: false; x: root.x; y: root.y - 120; count: 8; reach: 130; size: 40 }
}
