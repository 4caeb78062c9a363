pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// A country on the world map: its view stands on the landing place. Unexplored land lies in mist, which thins out while
// somebody is under way.
C.LargeAreaPoint {
    id: point
    property Item map
    readonly property int country: [1, 3, 2, 4, 5, 6][areaId - 1] || 1 // whose view it bears
    width: 184; height: 204
    x: place.x * map.width - width / 2; y: place.y * map.height - height
    _name: name
    _days: days
    _explorer: explorer
    component Cloud: Image {
        id: cloud
        property real at
        property int turn: 5000
        source: Theme.icon("cloud"); height: width * .42
        SequentialAnimation on x {
            loops: Animation.Infinite; running: point.visible
            NumberAnimation { from: cloud.at; to: cloud.at + 24; duration: cloud.turn; easing.type: Easing.InOutSine }
            NumberAnimation { to: cloud.at; duration: cloud.turn; easing.type: Easing.InOutSine }
        }
    }
    Item {
        visible: point.isLocked; opacity: point.travels ? .55 : 1
        C.LargeAreaMask {
            x: -218; y: -110; width: 620; height: 430; baseColor: "#c0eef3ff"; outline: true; outlineColor: "#00eef3ff"; outlineWidth: .6
            shapePositions: [Qt.point(0, .5), Qt.point(.12, .85), Qt.point(.5, 1), Qt.point(.85, .88), Qt.point(1, .5), Qt.point(.9, .12), Qt.point(.5, 0), Qt.point(.1, .15)]
        }
        Cloud { at: -196; y: -60; width: 300; turn: 6100 }
        Cloud { at: 90; y: -70; width: 290; turn: 5300 }
        Cloud { at: -250; y: 50; width: 330; turn: 4700 }
        Cloud { at: 120; y: 36; width: 340; turn: 6700 }
        Cloud { at: -150; y: 140; width: 300; turn: 5700 }
        Cloud { at: 60; y: 136; width: 320; turn: 5100 }
    }
    SpringBody {
        button: point
        Image { source: Theme.skin("glow"); width: 420; height: 420; anchors.centerIn: parent; visible: point.chosen }
        Rectangle { width: 40; height: 40; rotation: 45; color: point.chosen ? Theme.gold : Theme.paper; border { width: 4; color: point.chosen ? Theme.edge.main : Theme.wood } anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 6 } }
        Item {
            id: image                              // the frame: locked, chosen, explored
            width: parent.width; height: width
            Skin { name: point.chosen ? "card_on" : "card" }
            Image { source: C.Game.picture("sprite/country0" + point.country + "Base"); fillMode: Image.PreserveAspectFit; anchors { fill: parent; margins: 10 } }
        }
        Picture { name: "locked"; size: 76; visible: point.isLocked && !point.ready && !explorer.visible; anchors { right: image.right; top: image.top; margins: -22 } }
        UIUpDownAnimation {                        // come!
            visible: point.ready; width: 112; height: 112; anchors { horizontalCenter: image.right; bottom: image.top; bottomMargin: -58 }
            Item { width: 112; height: 112; Skin { name: "round_main" } Picture { name: "compass"; size: 76; anchors.centerIn: parent; anchors.verticalCenterOffset: -5 } }
        }
        OutlineText { id: name; size: 42; edge: Theme.edge.wood; anchors { horizontalCenter: parent.horizontalCenter; top: image.bottom; topMargin: -46 } }
    }
    Traveller {                                    // walks along the road, a little further every day
        id: explorer
        size: 170; z: 1
        x: point.width / 2 + point.start.x * point.map.width * (1 - point.way) - width / 2
        y: point.height + point.start.y * point.map.height * (1 - point.way) - height + 10
        Behavior on x { NumberAnimation { duration: 1200; easing.type: Easing.InOutSine } }
        Behavior on y { NumberAnimation { duration: 1200; easing.type: Easing.InOutSine } }
    }
    Tag { id: days; kind: "info"; size: 30; anchors { horizontalCenter: parent.left; top: parent.top; topMargin: 34 } }
}
