import QtQuick
import Tarvik as C
import ".."

// Above the stock: what it is sorted by, which way round, and the filter's switch.
C.SortViewButtonWithToggle {
    id: root
    readonly property bool hiding: filtered && filterToggle.on
    implicitWidth: row.width
    implicitHeight: 88
    _open: open; _order: order; _sortText: sortText; _filterToggle: filterToggle; _filterDisabledAnimator: clips
    Row {
        id: row
        spacing: 8
        Pressable {
            id: open
            width: 222; height: 80
            Skin { name: "small_plain" }
            Picture { name: "mark-sort"; size: 46; x: 18; anchors { verticalCenter: parent.verticalCenter; verticalCenterOffset: -4 } }
            Column {
                x: 68; width: parent.width - 80; anchors { verticalCenter: parent.verticalCenter; verticalCenterOffset: -4 }
                Label { id: sortText; size: 28; fit: true; width: parent.width; height: 34; font.weight: Font.Black }
                Label { visible: !root.filtered; text: order.words; size: 24; fit: true; width: parent.width; height: 28; color: Theme.inkSoft }
                Rectangle {
                    visible: root.filtered; width: parent.width; height: 34; radius: 17; color: root.hiding ? Theme.edge.good : Theme.inkOff
                    Label { text: C.Game.text("ui_filter"); size: 24; color: "white"; anchors.centerIn: parent }
                }
            }
        }
        SortOrderViewButton { id: order; brief: true; by: root.by }
        Item {                                     // without a filter there is nothing to switch
            visible: root.filtered; width: 132; height: 80
            Rectangle { id: glow; anchors { fill: parent; margins: -8; bottomMargin: -4 } radius: 40; color: Theme.gold; opacity: 0 }
            UIToggle { id: filterToggle; y: 4 }
            Label { text: "ON"; size: 24; font.weight: Font.Black; color: "white"; x: 16; visible: filterToggle.on; height: 72 }
            Label { text: "OFF"; size: 24; font.weight: Font.Black; color: Theme.inkSoft; x: 72; visible: !filterToggle.on; height: 72 }
        }
    }
    C.UIAnimator {
        id: clips
        SequentialAnimation {
            objectName: "Show"
            loops: 3
            NumberAnimation { target: glow; property: "opacity"; to: .9; duration: 160 }
            NumberAnimation { target: glow; property: "opacity"; to: 0; duration: 260 }
        }
    }
}
