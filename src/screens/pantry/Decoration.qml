import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"
import "widgets"

// The restaurant hangs on the wall as a picture and changes under the finger. Nothing lies on it.
C.DecorationView {
    id: root
    property bool craft: false
    anchors.fill: parent
    _tabPrefab: Component { UITab { width: 172 } }
    _tabBar: tabs
    _editList: editList
    _craftList: craftList
    _back: back
    _bonus: bonus
    _mode: mode
    _hideUi: hideUi
    _inventory: inventory
    _modeLabel: modeLabel
    _craftBoard: craftBoard
    _coin: coin
    _nameBoard: nameBoard
    _nameText: nameText
    _nameNote: nameNote
    _help: help
    _uis: uis
    _camera: frame.camera
    component Tool: RoundIcon { width: 108; height: 108; x: 28 }
    component PartList: C.ScrollerCellContainer {
        id: list
        property string empty
        anchors { fill: parent; margins: 10; leftMargin: 18; topMargin: 14 }
        _scroller: rows
        _cellSize: 208
        _cellPrefab: Component { DecorationPartCell {} }
        Scroller {
            id: rows
            readonly property real whole: width - 104 // half a card shows that there are more
            anchors.fill: parent; horizontal: true; spacing: whole / Math.max(1, Math.floor(whole / 220)) - 208
        }
        Label { visible: rows.empty; text: list.empty; size: 34; color: Theme.inkSoft; x: 40; height: parent.height }
    }
    component Material: C.DecorationMaterialCell {
        id: material
        width: 122; height: 128
        _touchArea: touch
        _icon: picture
        _count: owned
        _cost: needed
        Pressable {
            id: touch; anchors.fill: parent
            Plate { look: "slot"; anchors.fill: parent }
            Picture { id: picture; size: 74; anchors.horizontalCenter: parent.horizontalCenter; y: 6 }
            Row {
                scale: Math.min(1, 112 / width); anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 4 }
                Label { id: owned; property bool marked: false; size: 30; font.weight: Font.Black; color: marked ? Theme.inkBad : Theme.inkGood }
                Label { text: "/"; size: 30; font.weight: Font.Black }
                Label { id: needed; size: 30; font.weight: Font.Black }
            }
        }
    }

    C.UIBlocker { anchors.fill: parent }
    Image { anchors.fill: parent; source: Theme.background("pantry"); fillMode: Image.PreserveAspectCrop }
    RoomFrame {
        id: frame
        width: 1232; height: width * 9 / 16; y: Math.max(32, (root.height - 323 - height) / 2); anchors.horizontalCenter: parent.horizontalCenter
        states: State { when: !uis.visible; PropertyChanges { frame { width: Math.max(root.width, root.height * 16 / 9); y: 0 } } }
        transitions: Transition { NumberAnimation { properties: "width,y"; duration: 400; easing.type: Easing.InOutCubic } }
    }
    Item {
        id: uis
        anchors.fill: parent
        Column {                                   // left: the way back, and what helps
            x: 36; y: 28; spacing: 44
            RoundIcon { id: back; kind: "main"; icon: "mark-back"; iconSize: 88; sound: "hide" }
            Tool { id: bonus; icon: "star"; text: C.Game.text("ui_decoration_bonus") }
            Tool { id: inventory; icon: "toolbox"; text: C.Game.text("ui_decoration_materials") }
            Tool { id: hideUi; icon: "eye"; text: C.Game.text("ui_decoration_look") }
            UIHelpButton {
                id: help
                x: 38
                _images: [
                    Component { HelpPage { text: C.Game.text("ui_decoration_help_1"); Row { spacing: 60; anchors.centerIn: parent; Picture { name: "couch-and-lamp"; size: 320 } Picture { name: "potted-plant"; size: 320 } } } },
                    Component { HelpPage { text: C.Game.text("ui_decoration_help_2"); Row { spacing: 60; anchors.centerIn: parent; Picture { name: "hammer"; size: 320 } Picture { name: "star"; size: 320 } } } },
                    Component { HelpPage { text: C.Game.text("ui_decoration_help_3"); Picture { name: "compass"; size: 380; anchors.centerIn: parent } } }
                ]
            }
        }
        Purse { id: coin; anchors { right: parent.right; top: parent.top; margins: 36 } }
        Column {                                   // right: place or make
            anchors { right: parent.right; rightMargin: 36; top: parent.top; topMargin: 196 } spacing: 20
            Plate {
                look: "card_on"; width: 214; height: 214
                Picture { name: root.craft ? "hammer" : "framed-picture"; size: 116; anchors.horizontalCenter: parent.horizontalCenter; y: 24 }
                Label { id: modeLabel; size: 38; font.weight: Font.Black; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 14 } }
            }
            MenuTile { id: mode; icon: root.craft ? "framed-picture" : "hammer"; width: 214; height: 180 }
        }
        Row { id: tabs; x: 48; spacing: -2; anchors.bottom: strip.top; anchors.bottomMargin: -6 }
        Plate {
            id: strip
            anchors { left: parent.left; right: parent.right; bottom: parent.bottom; margins: 28 } height: 216
            PartList { id: editList; anchors.rightMargin: 720 }
            PartList { id: craftList; empty: C.Game.text("ui_decoration_all_made"); anchors.rightMargin: 800 }
            Plate {
                id: nameBoard
                look: "well"; width: 700; anchors { right: parent.right; top: parent.top; bottom: parent.bottom; margins: 12 }
                Label { id: nameText; size: 44; font.weight: Font.Black; x: 34; y: 26; height: 60; width: parent.width - 68; fit: true }
                Label { id: nameNote; size: 28; color: Theme.inkSoft; x: 34; y: 88; width: parent.width - 68; height: 92; wrapMode: Text.Wrap; verticalAlignment: Text.AlignTop }
            }
            C.DecorationCraftBoard {
                id: craftBoard
                width: 780; anchors { right: parent.right; top: parent.top; bottom: parent.bottom; margins: 12 }
                _name: craftName
                _cost: cost
                _craft: craftButton
                _materials: [m1, m2, m3, m4, m5, m6]
                Plate { look: "well"; anchors.fill: parent }
                Row {
                    scale: Math.min(1, 430 / width); transformOrigin: Item.BottomLeft // six are smaller
                    x: 16; spacing: 10; anchors { bottom: parent.bottom; bottomMargin: 10 }
                    Material { id: m1 } Material { id: m2 } Material { id: m3 } Material { id: m4 } Material { id: m5 } Material { id: m6 }
                }
                Label { id: craftName; size: 32; font.weight: Font.Black; fit: true; x: 20; y: 4; height: 46; width: 430 }
                Row { anchors { horizontalCenter: craftButton.horizontalCenter } y: 6; spacing: 8; Picture { name: "gold-coin"; size: 50 } Label { id: cost; property bool marked: false; size: 40; font.weight: Font.Black; height: 52; color: marked ? Theme.inkBad : Theme.ink } }
                PushButton { id: craftButton; text: C.Game.text("ui_decoration_mode_craft"); icon: "hammer"; width: 316; height: 116; size: 46; anchors { right: parent.right; rightMargin: 14; bottom: parent.bottom; bottomMargin: 12 } }
            }
        }
    }
}
