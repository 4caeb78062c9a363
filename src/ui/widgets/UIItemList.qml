pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C

// Things side by side: in rows of `columns`, or in one row that scrolls.
C.UIItemList {
    id: root
    property real size: 132
    property real gap: 16
    property int columns: 0
    property bool centred: true
    implicitWidth: 900
    implicitHeight: columns ? grid.height : size
    _container: columns ? grid : row
    _iconPrefab: Component { UIItemIcon { width: root.size; height: root.size } }
    Item {                                         // the last row stands in the middle, too
        id: grid
        readonly property int most: Math.max(1, root.columns)
        readonly property real step: root.size + root.gap
        width: root.width
        height: Math.ceil(children.length / most) * step - root.gap
        onChildrenChanged: lay()
        onWidthChanged: lay()
        function lay() {
            for (let i = 0; i < children.length; i++) {
                const before = i - i % most, row = Math.min(most, children.length - before) * step - root.gap
                children[i].x = (root.centred ? (width - row) / 2 : 0) + i % most * step
                children[i].y = before / most * step
            }
        }
    }
    Flickable {
        visible: !root.columns
        anchors.fill: parent
        contentWidth: row.width
        flickableDirection: Flickable.HorizontalFlick
        interactive: row.width > width
        clip: interactive
        Row { id: row; spacing: root.gap; x: root.centred ? Math.max(0, (root.width - width) / 2) : 0 }
    }
}
