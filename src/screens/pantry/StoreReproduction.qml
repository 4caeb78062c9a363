import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"
import "widgets"

// Yesterday's shelves again, and what is missing.
C.StoreReproductionView {
    id: root
    anchors.fill: parent
    _menus: [m1, m2, m3, m4, m5, m6, m7, m8, m9, m10]
    _ok: ok
    _ok2: ok2
    _cancel: cancel
    _message: message
    component Menu: C.StoreReproductionMenu {
        id: menu
        width: 232; height: 222
        _foodIcon: foodIcon
        _foodName: foodName
        _count: count
        _lackCount: lackCount
        Picture { id: foodIcon; size: 128; x: 8; y: 54 }
        Label { id: foodName; property bool marked: false; size: 28; fit: true; width: parent.width - 24; x: 12; y: 8; height: 44; horizontalAlignment: Text.AlignHCenter; color: marked ? Theme.inkBad : Theme.ink }
        OutlineText { id: count; size: 44; anchors { right: parent.right; rightMargin: 14 } y: lackCount.visible ? 64 : 104 }
        Tag { id: lackCount; kind: "danger"; size: 32; anchors { right: parent.right; rightMargin: 12 } y: 124 }
    }
    Panel {
        id: panel
        title: C.Game.text("ui_shelf_reproduction")
        width: 1300; height: 870; anchors { centerIn: parent; verticalCenterOffset: 20 }
        Item {
            id: menus
            width: 1160; height: 444; anchors.horizontalCenter: parent.horizontalCenter
            Repeater { model: 2; Item { required property int index; width: 1160; height: 222; y: 222 * index; ShelfBoard {} } }
            Grid {
                columns: 5
                Menu { id: m1 } Menu { id: m2 } Menu { id: m3 } Menu { id: m4 } Menu { id: m5 }
                Menu { id: m6 } Menu { id: m7 } Menu { id: m8 } Menu { id: m9 } Menu { id: m10 }
            }
        }
        Message { id: message; width: 1000; height: 130; anchors { horizontalCenter: parent.horizontalCenter; top: menus.bottom; topMargin: 20 } }
        PushButton { id: cancel; text: C.Game.text("ui_cancel"); kind: "plain"; width: 420; height: 112; anchors { left: parent.left; leftMargin: 90; bottom: parent.bottom } }
        PushButton { id: ok; text: C.Game.text("ui_shelf_reproduction_ok"); width: 520; height: 112; size: 48; anchors { right: parent.right; rightMargin: 90; bottom: parent.bottom } }
        PushButton { id: ok2; text: C.Game.text("ui_ok"); width: 480; height: 112; size: 48; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    }
}
