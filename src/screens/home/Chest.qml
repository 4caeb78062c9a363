import QtQuick
import Tarvik
import "../../ui"

// The treasure chest: hops while it is shut; 'open' from 0 to 1 throws the lid back.
Item {
    id: root
    property real open: 0
    property bool hops: true
    width: 600; height: 520
    Item {
        id: body
        anchors.fill: parent
        transform: Rotation { id: tilt; origin { x: 300; y: 480 } }
        Image { source: Theme.skin("glow"); width: 1100; height: 1100; x: -250; y: -350; opacity: .35 + .65 * root.open }
        Image { source: Game.picture("sales/chest_lid"); width: 600; height: 220; y: -20 - 90 * root.open; x: 330 * root.open; rotation: 64 * root.open; visible: root.open > 0; antialiasing: true }
        Image { source: Game.picture("sales/chest_body"); width: 600; height: 420; y: 110 }
        Image { source: Game.picture("sales/chest_lid"); width: 600; height: 220; y: -20; visible: !root.open }
    }
    SequentialAnimation {
        running: root.hops && !root.open; loops: Animation.Infinite
        PauseAnimation { duration: 500 }
        NumberAnimation { target: tilt; property: "angle"; to: -4; duration: 70 }
        NumberAnimation { target: tilt; property: "angle"; to: 4; duration: 100 }
        NumberAnimation { target: tilt; property: "angle"; to: -3; duration: 90 }
        NumberAnimation { target: tilt; property: "angle"; to: 0; duration: 80 }
        PauseAnimation { duration: 500 }
    }
}
