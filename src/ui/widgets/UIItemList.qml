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
    Grid { id: grid; columns: Math.max(1, root.columns); spacing: root.gap; x: root.centred ? (root.width - width) / 2 : 0 }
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
