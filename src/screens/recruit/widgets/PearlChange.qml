import QtQuick
import "../../../ui"
import "../../../ui/widgets"

// What a price does to one purse: before, after. Too little: what there is, in red.
Plate {
    id: root
    property string name
    property bool paid: false
    readonly property Item before: beforeText      // for the code, which gives both their text
    readonly property Item after: afterText
    property bool only: false                      // what there is, without a change
    readonly property bool lacks: only || afterText.warns && beforeText.text === afterText.text
    look: "slot"
    width: 800; height: 92
    Picture { name: root.paid ? "blue-pearl" : "pearl"; size: 66; x: 20; anchors.verticalCenter: parent.verticalCenter }
    Label { text: root.name; x: 104; width: (root.lacks ? afterText.x : beforeText.x) - x - 16; height: parent.height; fit: true }
    Label { id: beforeText; visible: !root.lacks; size: 42; anchors { right: arrow.left; rightMargin: 20; verticalCenter: parent.verticalCenter } }
    Label { id: arrow; visible: !root.lacks; text: "▶"; size: 30; color: Theme.main; anchors { right: parent.right; rightMargin: Math.max(190, afterText.width + 56); verticalCenter: parent.verticalCenter } }
    Label { id: afterText; property bool warns: root.only; size: 48; font.weight: Font.Black; color: warns ? Theme.inkBad : Theme.ink; anchors { right: parent.right; rightMargin: 34; verticalCenter: parent.verticalCenter } }
}
