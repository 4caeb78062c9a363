pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"
import "widgets"

// The sales day: the hall as a world under a camera, the display over it.
C.SalesView {
    id: root
    anchors.fill: parent
    _gameController: stage
    _staffInfo: staffInfo
    _foodInfo: foodInfo
    _openingShow: Component { SalesOpening {} }
    _endingShow: Component { SalesEnding {} }
    _showNode: shows
    _blocker: blocker
    property bool hurries: false                       // the clock runs by itself to the next guest

    C.SalesGameController {
        id: stage
        anchors.fill: parent
        _camera: camera
        _gameView: display
        _naviController: guests
        _kitchenUnits: [k0, k1, k2, k3]
        _floorUnits: [f0, f1, f2, f3]
        _counters: [c0, c1, c2, c3]
        _coins: [p0, p1, p2, p3]
        _boostEffect: boost
        _pictures: [hall.picture, morning]
        component Piece: DecorationObject { property point at; x: at.x; y: at.y }
        component Plant: Image { property string side; asynchronous: true; source: hall.known ? Theme.background("season_" + hall.season + "_" + side) : ""; width: 190; height: 266; z: y + height }
        component Light: Image { asynchronous: true; x: -320; y: -180; z: 4000; visible: opacity > 0 }
        C.DecorationObjectList {                       // its pieces stand among the figures, so the world lies in it
            id: decorations
            anchors.fill: parent
            clip: true
            Item {
                id: world
                width: 1920; height: 1080
                Hall { id: hall; known: stage.hour > 0; evening: Math.max(0, Math.min(1, (stage.hour - 17) / 1.5)) }
                Piece { _decorationType: 6; at: Qt.point(0, stage.bounds.y) }
                Piece { _decorationType: 6; at: Qt.point(-1920, stage.bounds.y); visible: stage.bounds.x < 0 }
                Piece { _decorationType: 6; at: Qt.point(1920, stage.bounds.y); visible: stage.bounds.x < 0 }
                Piece { _decorationType: 4; at: Qt.point(110, 30) }
                Piece { _decorationType: 4; at: Qt.point(1450, 30) }
                Piece { _decorationType: 2; at: Qt.point(700, -8) }
                Piece { _decorationType: 5; at: Qt.point(120, 706) }
                Plant { side: "left"; x: -32; y: 420 }
                Plant { side: "right"; x: 1762; y: 420 }
                Staff { id: k0; above: signs; x: 150; y: 520 }
                Staff { id: k1; above: signs; x: 560; y: 520 }
                Staff { id: k2; above: signs; x: 975; y: 520 }
                Staff { id: k3; above: signs; x: 1390; y: 520 }
                Staff { id: f0; above: signs; seller: true; x: 342; y: 680 }
                Staff { id: f1; above: signs; seller: true; x: 757; y: 680 }
                Staff { id: f2; above: signs; seller: true; x: 1172; y: 680 }
                Staff { id: f3; above: signs; seller: true; x: 1587; y: 680 }
                Counter { id: c0; above: signs; x: 152; y: 560; z: 790 }
                Counter { id: c1; above: signs; x: 567; y: 560; z: 790 }
                Counter { id: c2; above: signs; x: 982; y: 560; z: 790 }
                Counter { id: c3; above: signs; x: 1397; y: 560; z: 790 }
                Light { id: morning; source: Theme.background("light_morning"); opacity: Math.max(0, Math.min(1, (12 - stage.hour) / 2.5)) }
                Light { source: Theme.background("light_evening"); opacity: Math.max(0, Math.min(1, (stage.hour - 15.5) / 4)) }
                Item { id: signs; z: 5000 }            // bubbles: no figure hides them
                Item {
                    id: purse
                    readonly property point at: Qt.point(stage.bounds.x + stage.bounds.width - 696, stage.bounds.y + 66)
                    z: 6000
                    CoinPop { id: p0; x: 342; y: 436; purse: purse.at }
                    CoinPop { id: p1; x: 757; y: 436; purse: purse.at }
                    CoinPop { id: p2; x: 1172; y: 436; purse: purse.at }
                    CoinPop { id: p3; x: 1587; y: 436; purse: purse.at }
                }
                Plate {
                    look: "bubble"; width: 130; height: 76; x: 1470; y: 730; z: 5000; visible: Number(more.text) > 0
                    Row {
                        anchors.centerIn: parent
                        OutlineText { text: "+"; size: 44; color: Theme.ink; edge: "white" }
                        OutlineText { id: more; size: 44; color: Theme.ink; edge: "white" }
                    }
                }
            }
        }
        C.NaviController { id: guests; _world: world; _waitingCount: more; bounds: stage.bounds; _customer: Component { Guest { above: signs } } }
        C.CameraController { id: camera; anchors.fill: parent; _world: world }
        BoostEffect { id: boost; still: display.speed === 0; anchors.fill: parent }
    }

    C.SalesGameView {
        id: display
        anchors.fill: parent
        _clock: clock
        _cash: cash
        _pause: pause
        _play: play
        _speedUp: doubleSpeed
        _menuBoard: menuBoard
        _boosterRecovery: boosterRecovery
        _boosterSpeed: boosterSpeed
        _background: hall
        _decorations: decorations
        _statusHeader: statusHeader

        component SpeedButton: RoundIcon {             // the chosen one cannot be pressed: it is lit
            id: speed
            width: 96; height: 96; icon: ""
            property string mark
            Skin { name: speed.interactable ? "round_wood" : "round_main" }
            Picture { name: speed.mark; size: 72; anchors.centerIn: parent; anchors.verticalCenterOffset: -5 }
        }
        component BoosterButton: RoundIcon {
            id: booster
            property url source                        // of the thing that helps
            width: 112; height: 112
            Image { source: booster.source; width: 72; height: 72; sourceSize: Qt.size(144, 144); anchors.centerIn: parent; anchors.verticalCenterOffset: -5; opacity: booster.interactable ? 1 : .45 }
        }
        StatusHeader { id: statusHeader; x: 36; y: 28 }
        Plate {
            look: "night"; width: 330; height: 108; anchors.horizontalCenter: parent.horizontalCenter; y: 16
            Picture {
                name: "alarm-clock"; size: 80; x: 20; y: 11
                SequentialAnimation on rotation {
                    running: display.isLastOrder; loops: Animation.Infinite
                    NumberAnimation { to: 9; duration: 60 }
                    NumberAnimation { to: -9; duration: 120 }
                    NumberAnimation { to: 0; duration: 60 }
                    PauseAnimation { duration: 1400 }
                }
            }
            OutlineText { id: clock; size: 62; family: Theme.title; weight: Font.Normal; low: display.isLastOrder ? "#ff9f88" : "#fff3d0"; x: 110; anchors { verticalCenter: parent.verticalCenter; verticalCenterOffset: -14 } }
            Bar { value: display.dayGone; tint: display.isLastOrder ? "red" : "amber"; x: 112; y: 78; width: 192; height: 16 }
        }
        Row {
            id: speeds
            anchors { right: parent.right; rightMargin: 36 } y: 20; spacing: 8
            SpeedButton { id: pause; mark: "mark-pause" }
            SpeedButton {
                id: play
                mark: "mark-play"
                SequentialAnimation on scale {
                    running: display.speed === 0; loops: Animation.Infinite; alwaysRunToEnd: true
                    NumberAnimation { to: 1.12; duration: 420; easing.type: Easing.InOutSine }
                    NumberAnimation { to: 1; duration: 420; easing.type: Easing.InOutSine }
                }
            }
            SpeedButton {
                id: doubleSpeed
                mark: "mark-fast"
                SequentialAnimation on scale {
                    running: idle.visible && display.speed === 1; loops: Animation.Infinite; alwaysRunToEnd: true
                    NumberAnimation { to: 1.12; duration: 420; easing.type: Easing.InOutSine }
                    NumberAnimation { to: 1; duration: 420; easing.type: Easing.InOutSine }
                }
            }
        }
        Plate {
            look: "pill"; width: Math.max(316, cash.width + 116); height: 80; y: 28; anchors { right: speeds.left; rightMargin: 24 }
            Picture { name: "gold-coin"; size: 100; x: -28; y: -12 }
            UIAnimationText { id: cash; size: 48; color: Theme.ink; edge: Theme.paper; anchors { right: parent.right; rightMargin: 26; verticalCenter: parent.verticalCenter; verticalCenterOffset: -2 } }
        }
        Column {
            anchors { right: parent.right; rightMargin: 32 } y: 156; spacing: 34
            BoosterButton { id: boosterRecovery; text: badge ? C.Game.text("ui_sales_recovery") : "×0" }
            BoosterButton { id: boosterSpeed; text: badge ? C.Game.text(interactable ? "ui_sales_speed" : "ui_sales_speed_hours") : "×0" }
        }
        SalesMenuBoard { id: menuBoard; anchors { left: parent.left; right: parent.right; bottom: parent.bottom; margins: 36; bottomMargin: 24 } }
        Tag {                                          // nobody comes any more: what to do now, and tomorrow
            id: idle
            readonly property bool quiet: root.hurries && (stage.hour < 11 || stage.hour > 17) // long enough to read it
            visible: (menuBoard.soldOut || quiet) && !display.isLastOrder
            kind: "wood"; text: C.Game.text(quiet ? "ui_sales_quiet" : "ui_sales_sold_out"); size: Theme.body
            anchors { horizontalCenter: parent.horizontalCenter; bottom: menuBoard.top; bottomMargin: 18 }
        }
        Item {                                         // swings under the clock for the rest of the day
            id: lastOrder
            visible: display.isLastOrder
            width: 400; height: 110; anchors.horizontalCenter: parent.horizontalCenter; y: 112; transformOrigin: Item.Top
            component Rope: Rectangle { y: -4; width: 10; height: 46; radius: 5; color: Theme.wood; border { width: 2; color: Theme.edge.wood } }
            Rope { x: 90 }
            Rope { x: 300 }
            Item {
                y: 34; width: 400; height: 80
                Skin { name: "btn_danger" }
                OutlineText { text: C.Game.text("ui_sales_last_order"); size: 42; family: Theme.title; weight: Font.Normal; edge: Theme.edge.danger; anchors.centerIn: parent; anchors.verticalCenterOffset: -5 }
            }
            SequentialAnimation {
                running: lastOrder.visible
                ParallelAnimation {
                    NumberAnimation { target: lastOrder; property: "scale"; from: .3; to: 1.5; duration: 300; easing { type: Easing.OutBack } }
                    NumberAnimation { target: lastOrder; property: "rotation"; from: -12; to: 6; duration: 300 }
                }
                PauseAnimation { duration: 700 }
                ParallelAnimation {
                    NumberAnimation { target: lastOrder; property: "scale"; to: 1; duration: 300; easing.type: Easing.InOutQuad }
                    NumberAnimation { target: lastOrder; property: "rotation"; to: 0; duration: 900; easing { type: Easing.OutElastic } }
                }
            }
        }
    }
    SalesStaffInfo { id: staffInfo }
    SalesFoodInfo { id: foodInfo }
    C.UIBlocker { id: blocker; anchors.fill: parent }
    Item { id: shows; anchors.fill: parent }
}
