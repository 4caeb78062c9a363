import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// Last look at shelves and team before the door opens.
C.HomeOpenConfirmView {
    id: root
    property var warnings: []                      // the texts that speak against opening
    anchors.fill: parent
    _homeSalesMenu: homeSalesMenu
    _ok: ok
    _cancel: cancel
    component Dish: HomeMenuPlate { width: 140; height: 130 }
    component Member: HomeTeamPlate { width: 112; height: 112 }
    C.SmallPerson { who: "0104003"; size: 2.4; x: panel.x + 290; y: panel.y + 130 }
    C.SmallPerson { who: "0104001"; size: 2.4; x: panel.x + panel.width - 290; y: panel.y + 130 }
    Panel {
        id: panel
        title: C.Game.text("ui_home_open")
        width: 1290; height: 570 + 66 * root.warnings.length; y: 300 + (root.height - 1080) / 2; anchors.horizontalCenter: parent.horizontalCenter
        C.HomeSalesMenu {
            id: homeSalesMenu
            _plates: [p0, p1, p2, p3, p4, p5, p6, p7]
            _kitchens: [k0, k1, k2, k3]
            _floors: [f0, f1, f2, f3]
            width: dishes.width; anchors.horizontalCenter: parent.horizontalCenter; y: 8
            Row { id: dishes; spacing: 10; Dish { id: p0 } Dish { id: p1 } Dish { id: p2 } Dish { id: p3 } Dish { id: p4 } Dish { id: p5 } Dish { id: p6 } Dish { id: p7 } }
            Row {
                y: 154; spacing: 14; anchors.horizontalCenter: parent.horizontalCenter
                Picture { name: "sprite/staffCook"; size: 76; anchors.verticalCenter: parent.verticalCenter }
                Member { id: k0 }
                Member { id: k1 }
                Member { id: k2 }
                Member { id: k3 }
                Item { width: 8; height: 1 }
                Picture { name: "sprite/staffSeller"; size: 76; anchors.verticalCenter: parent.verticalCenter }
                Member { id: f0 }
                Member { id: f1 }
                Member { id: f2 }
                Member { id: f3 }
            }
        }
        Label { text: root.warnings.map(key => C.Game.text(key)).join("\n"); size: 34; color: Theme.inkBad; horizontalAlignment: Text.AlignHCenter; lineHeight: 1.2; anchors.horizontalCenter: parent.horizontalCenter; y: 294 }
        PushButton { id: cancel; text: C.Game.text("ui_cancel"); kind: "plain"; width: 360; height: 120; anchors { left: parent.left; bottom: parent.bottom } }
        PushButton { id: ok; text: C.Game.text("ui_open_restaurant"); icon: "fork-and-knife-with-plate"; width: 620; height: 128; size: 56; anchors { right: parent.right; bottom: parent.bottom } }
    }
}
