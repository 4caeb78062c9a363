pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import ".."
import "."

// Cooks, floor, explorers: on the upper edge of a plate.
UIButtonGroup {
    id: root
    property var jobs: ["Cook", "Seller", "Explorer"]
    property var marks: [] // the kind of UIBadge on each, if any
    implicitWidth: row.width
    implicitHeight: 92
    Row {
        id: row
        spacing: 8
        Repeater {
            model: root.jobs
            UITab {
                id: tab
                required property int index
                required property string modelData
                objectName: modelData; text: Game.text(Theme.jobTitle[modelData]); icon: "sprite/staff" + modelData; width: 270
                UIBadge { _badgeType: root.marks[tab.index] ?? UIBadge.Manual; anchors { right: parent.right; top: parent.top; margins: -6 } }
            }
        }
    }
}
