import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// What lies in the toolbox.
C.DecorationMaterialView {
    id: root
    anchors.fill: parent
    _grid: grid
    _close: close
    component Material: C.DecorationMaterialCell {
        _icon: picture
        _name: title
        _count: owned
        Plate { look: "card"; anchors.fill: parent }
        Picture { id: picture; size: 136; anchors.horizontalCenter: parent.horizontalCenter; y: 16 }
        Label { id: title; size: 30; fit: true; width: parent.width - 32; x: 16; y: 152; height: 42; horizontalAlignment: Text.AlignHCenter; color: Theme.inkSoft }
        Label { id: owned; size: 42; font.weight: Font.Black; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 10 } }
    }
    Panel {
        id: panel
        title: C.Game.text("ui_decoration_materials")
        width: 1060; height: rows.empty ? 680 : Math.min(680, rows.contentHeight + 136) // as high as its rows
        anchors { centerIn: parent; verticalCenterOffset: 16 }
        C.ScrollerGridCellContainer {
            id: grid
            anchors.fill: parent
            _scroller: rows
            _gridCellSize: Qt.size(300, 248)
            _gridCount: 3
            _cellMargin: 24
            _cellPrefab: Component { Material {} }
            Scroller { id: rows; anchors.fill: parent }
            Nothing { visible: rows.empty; icon: "toolbox"; text: C.Game.text("ui_decoration_no_materials"); anchors.centerIn: parent }
            ScrollMark { list: rows; height: parent.height; anchors { right: parent.right; rightMargin: -20 } }
        }
    }
    CloseButton { id: close; of: panel }
}
