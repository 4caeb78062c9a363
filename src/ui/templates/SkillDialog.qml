import QtQuick
import Tarvik
import ".."
import "../widgets"

// What a skill does. Chai wakes up to explain.
SkillDialogView {
    anchors.fill: parent
    _title: panel; _header: header; _name: name; _description: description; _close: close;
    Person { who: "chai"; size: 640; anchors { left: panel.left; leftMargin: -190; bottom: panel.bottom; bottomMargin: -30 } z: 1 }
    Panel {
        id: panel
        property alias text: panel.title
        width: 1160; height: Math.max(460, 260 + description.height); anchors { centerIn: parent; horizontalCenterOffset: 90 }
        Item {
            anchors { fill: parent; leftMargin: 280 }
            Label { id: header; size: 30; color: Theme.inkSoft }
            Row {
                y: 44; height: 70; spacing: 10
                Picture { name: "sparkles"; size: 64; anchors.verticalCenter: parent.verticalCenter }
                Label { id: name; size: 50; font.weight: Font.Black; anchors.verticalCenter: parent.verticalCenter }
            }
            Label { id: description; size: 38; y: 132; width: parent.width; wrapMode: Text.Wrap; lineHeight: 1.25 }
        }
    }
    CloseButton { id: close; of: panel }
}
