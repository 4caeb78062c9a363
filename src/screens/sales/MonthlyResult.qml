import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"
import "widgets"

// 28 days are over: everybody in front of the house for the picture of the month.
C.MonthlyResultView {
    id: root
    readonly property bool best: sold.best || customers.best || revenue.best || profit.best
    readonly property real more: height - 1080     // of a high window: people stand at its lower edge
    onBestChanged: C.Game.sound("jingle_record")
    anchors.fill: parent
    _ok: ok
    _skip: skip
    _soldFood: sold
    _customer: customers
    _revenue: revenue
    _profit: profit
    _buttons: buttons
    _salesMenuBoard: menuBoard
    Image { anchors.fill: parent; source: Theme.background("street_evening"); fillMode: Image.PreserveAspectCrop }
    C.SmallPerson { who: "0404002"; size: 2; x: panel.x + -204; y: 640 + root.more }
    C.SmallPerson { who: "00301"; size: 2; x: panel.x + -24; y: 620 + root.more }
    C.SmallPerson { who: "0104004"; size: 2; x: panel.x + 1216; y: 640 + root.more }
    C.SmallPerson { who: "00101"; size: 2; x: panel.x + 1386; y: 630 + root.more }
    C.SmallPerson { who: "0404001"; size: 2; x: panel.x + -244; y: 850 + root.more }
    C.SmallPerson { who: "0104001"; size: 2; x: panel.x + -64; y: 870 + root.more }
    C.SmallPerson { who: "0104003"; size: 2; x: panel.x + 1176; y: 860 + root.more }
    C.SmallPerson { who: "0304001"; size: 2; x: panel.x + 1336; y: 870 + root.more }
    component Line: ResultLine { compared: true; height: 100 }
    Panel {
        id: panel
        title: C.Game.text("ui_result_month")
        width: 1100; height: 690; y: 130 + root.more / 2; anchors.horizontalCenter: parent.horizontalCenter
        Line { id: sold; y: 0; icon: "fork-and-knife-with-plate"; text: C.Game.text("ui_result_foods") }
        Line { id: customers; y: 114; icon: "smiling-face-with-hearts"; text: C.Game.text("ui_result_guests") }
        Line { id: revenue; y: 228; icon: "gold-coin"; text: C.Game.text("ui_result_revenue") }
        Line { id: profit; y: 342; icon: "money-bag"; text: C.Game.text("ui_result_profit") }
        C.ResultActive {
            id: buttons
            anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -14 } width: 420; height: 108
            PushButton { id: ok; text: C.Game.text("ui_ok"); anchors.fill: parent; size: 50 }
        }
    }
    SalesMenuBoard { id: menuBoard; result: true; anchors { left: parent.left; right: parent.right; bottom: parent.bottom; margins: 36; bottomMargin: 24 } }
    C.TouchBlocker { id: skip; anchors.fill: parent }
}
