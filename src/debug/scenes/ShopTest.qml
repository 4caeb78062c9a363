import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"
import "../../screens/recruit/widgets"

ShopTestView {
    anchors.fill: parent
    _scroller: list
    _description: description
    _status: status
    Rectangle { anchors.fill: parent; color: Theme.sand }
    ScrollerCellContainer { id: list; y: 24; width: parent.width; height: 756; _scroller: rows; _cellSize: 400; _cellPrefab: Component { Goods {} } Scroller { id: rows; horizontal: true; spacing: 28; padding: 26; anchors.fill: parent } }
    Label { id: description; x: 200; y: 790; size: 20 }
    Label { id: status; x: 1000; y: 840; size: 44 }
}
