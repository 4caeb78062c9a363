pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui/widgets"

Item {
    anchors.fill: parent
    UIBack { x: 36; y: 28; title: Game.text("widgets_lists") }
    Plate {
        look: "card"; x: 36; y: 170; width: 720; height: 790
        ScrollerCellContainer {
            anchors { fill: parent; margins: 22 }
            _scroller: rows
            _cellSize: 118
            _cellPrefab: Component {
                TextCell {
                    id: one
                    property int row: 0
                    width: rows.width
                    _text: words; _touchArea: touch; _selectFrame: frame
                    Plate { look: "plate"; anchors.fill: parent }
                    Plate { id: frame; look: "card_on"; anchors.fill: parent }
                    Picture { name: ["rice-cake", "strawberry", "shortcake"][one.row % 3]; size: 92; x: 14; y: 13 }
                    Label { id: words; size: 34; x: 128; height: parent.height }
                    UIButton { id: touch; anchors.fill: parent }
                }
            }
            Scroller { id: rows; spacing: 10; anchors { fill: parent; rightMargin: 30 } }
            ScrollMark { list: rows; height: rows.height; anchors.right: parent.right }
        }
    }
    Plate {
        look: "card"; x: 796; y: 170; width: 640; height: 790
        ScrollerGridCellContainer {
            anchors { fill: parent; margins: 22 }
            _scroller: grid
            _gridCellSize: Qt.size(132, 132)
            _gridCount: 4
            _cellMargin: 12
            _cellPrefab: Component {
                TextCell {
                    width: 132; height: 132
                    _text: number; _touchArea: touch; _selectFrame: frame
                    Plate { look: "slot"; anchors.fill: parent }
                    Plate { id: frame; look: "card_on"; anchors.fill: parent }
                    Label { id: number; size: 40; anchors.centerIn: parent }
                    UIButton { id: touch; anchors.fill: parent }
                }
            }
            Scroller { id: grid; anchors { fill: parent; rightMargin: 24 } }
            ScrollMark { list: grid; height: grid.height; anchors.right: parent.right }
        }
    }
    Plate {
        look: "card"; x: 1476; y: 170; width: 408; height: 790
        UIScroller {
            property Component thing: Component { Item { width: 330; height: 150; Picture { name: "strawberry"; size: 148 } Tag { text: Game.text("ui_limited"); x: 166; y: 50 } } }
            anchors { fill: parent; margins: 22 }
        }
    }
}
