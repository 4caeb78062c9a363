import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// What it takes to make it.
C.DecorationCraftView {
    id: root
    anchors.fill: parent
    _icon: icon
    _name: name
    _cost: cost
    _materials: [m1, m2, m3, m4, m5, m6]
    _ok: ok
    _cancel: cancel
    component Material: C.DecorationMaterialCell {
        width: 620; height: 72
        _icon: picture
        _name: title
        _count: owned
        _cost: needed
        _base: ground
        Skin { id: ground; name: "well" }
        Picture { id: picture; size: 64; x: 22; anchors.verticalCenter: parent.verticalCenter }
        Label { id: title; size: 32; fit: true; x: 110; width: Math.min(270, owned.x - 122); height: parent.height }
        Label { id: owned; property bool marked: false; size: 38; font.weight: Font.Black; height: parent.height; color: marked ? Theme.inkBad : Theme.ink; anchors { right: parent.right; rightMargin: 130 } }
        Label { text: "−" + needed.text; size: 38; font.weight: Font.Black; color: Theme.inkBad; height: parent.height; anchors { right: parent.right; rightMargin: 28 } }
        Label { id: needed; visible: false }
    }
    Panel {
        id: panel
        title: C.Game.text("ui_decoration_craft_confirm")
        width: 1200; height: 820; anchors { centerIn: parent; verticalCenterOffset: 16 }
        Plate {
            look: "slot"; width: 440; anchors { top: parent.top; bottom: ok.top; bottomMargin: 28 }
            Picture { id: icon; size: 400; anchors.horizontalCenter: parent.horizontalCenter; y: 20 }
            Label { id: name; size: 40; font.weight: Font.Black; fit: true; width: parent.width - 40; x: 20; horizontalAlignment: Text.AlignHCenter; anchors { bottom: parent.bottom; bottomMargin: 24 } }
        }
        Column { anchors.right: parent.right; Material { id: m1 } Material { id: m2 } Material { id: m3 } Material { id: m4 } Material { id: m5 } Material { id: m6 } }
        Plate {
            look: "well"; width: 620; height: 92; anchors { right: parent.right; bottom: ok.top; bottomMargin: 28 }
            Picture { name: "gold-coin"; size: 72; x: 24; anchors.verticalCenter: parent.verticalCenter }
            Label { id: cost; size: 52; font.weight: Font.Black; height: parent.height; anchors { right: parent.right; rightMargin: 28 } }
        }
        PushButton { id: cancel; text: C.Game.text("ui_cancel"); kind: "plain"; width: 440; height: 112; anchors { left: parent.left; bottom: parent.bottom } }
        PushButton { id: ok; text: C.Game.text("ui_decoration_mode_craft"); icon: "hammer"; width: 620; height: 112; size: 50; anchors { right: parent.right; bottom: parent.bottom } }
    }
}
