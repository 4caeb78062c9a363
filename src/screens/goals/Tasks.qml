pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui/widgets"

// The list of tasks, and texts as wide as the titles of its rows, by which these are measured.
Item {
    property alias list: container
    property alias title: title
    property alias beginnerTitle: beginnerTitle
    property alias partCell: switchRow
    ScrollerCellContainer {
        id: container
        anchors.fill: parent
        _scroller: rows
        _cellPrefab: Component { TaskRow { width: rows.width } }
        Scroller { id: rows; anchors { fill: parent; rightMargin: 26 } spacing: 14 }
        ScrollMark { list: rows; height: rows.height; anchors { right: parent.right; rightMargin: -6 } }
    }
    Component { id: switchRow; TakenSwitch { width: rows.width } }
    component Measure: Label { visible: false; size: 34; lineHeight: .85; wrapMode: Text.Wrap }
    Measure { id: title; width: rows.width - 544 }
    Measure { id: beginnerTitle; width: rows.width - 604 }
}
