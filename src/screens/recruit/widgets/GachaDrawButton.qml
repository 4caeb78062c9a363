import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

C.GachaDrawButton {
    id: root
    property string text
    property string kind: "main"
    property bool ten: false
    property bool paid: false                      // takes blue pearls only, and tells how often yet
    readonly property color edge: Theme.edge[draw.interactable ? kind : "off"]
    width: ten ? 500 : 420; height: 156
    _drawButton: draw
    _priceContainer: priceContainer
    _freeContainer: freeContainer
    _priceLabel: priceLabel
    _guaranteeText: ten ? guaranteeText : null
    _remainingCount: remainingCount
    _drawBonus: drawBonus
    _spiritIcon: spiritIcon
    _count: count
    Pressable {
        id: draw
        anchors.fill: parent
        Skin { name: "btn_" + (draw.interactable ? root.kind : "off") }
        Column {
            anchors { centerIn: parent; verticalCenterOffset: -6 }
            OutlineText { text: root.text; size: 46; edge: root.edge; anchors.horizontalCenter: parent.horizontalCenter }
            Row {
                anchors.horizontalCenter: parent.horizontalCenter
                Row {
                    id: priceContainer
                    spacing: 6
                    Picture { name: root.paid ? "blue-pearl" : "pearl"; size: 56 }
                    OutlineText { id: priceLabel; size: 42; edge: root.edge; height: 56 }
                }
                OutlineText { id: freeContainer; text: C.Game.text("ui_free"); size: 46; edge: root.edge; height: 56 }
            }
        }
        Item {
            id: drawBonus
            width: 96; height: 96; anchors { right: parent.right; rightMargin: 12; verticalCenter: parent.verticalCenter; verticalCenterOffset: -4 }
            Picture { id: spiritIcon; size: 96 }
            OutlineText { id: count; size: 32; edge: Theme.edge.wood; anchors { right: parent.right; bottom: parent.bottom } }
        }
    }
    Tag { id: guaranteeText; visible: false; kind: "danger"; anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: -30 } }
    Tag { id: remainingCount; property int value: 0; visible: root.paid; text: C.Game.text("ui_shop_limited_count", { count: value }); kind: "wood"; anchors { right: parent.right; bottom: parent.bottom; margins: -8 } }
}
