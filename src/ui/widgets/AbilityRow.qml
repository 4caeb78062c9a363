import QtQuick
import Tarvik as C
import ".."

// One ability: badge, name, number, and behind them a bar as long as the number is high. Cards side by side compare at a glance.
C.AbilityRow {
    id: root
    implicitHeight: 48
    _badge: badge
    _tag: tag
    _value: value
    Rectangle { anchors.fill: parent; radius: 14; color: Theme.sand; opacity: .5 }
    Rectangle { height: parent.height; width: Math.max(48, parent.width * root.length); radius: 14; color: badge.colour; opacity: .38 }
    UITypeIcon { id: badge; width: 42; height: 42; x: 4; anchors.verticalCenter: parent.verticalCenter }
    Label { id: tag; size: 26; fit: true; anchors { left: badge.right; leftMargin: 10; right: change.left; rightMargin: 4; verticalCenter: parent.verticalCenter } }
    Label { id: change; text: root.change > 0 ? "▲" + root.change : root.change < 0 ? "▼" + -root.change : ""; size: 26; font.weight: Font.Black; color: root.change > 0 ? Theme.inkGood : Theme.inkBad; anchors { right: parent.right; rightMargin: 74; verticalCenter: parent.verticalCenter } }
    Label { id: value; size: 38; font.weight: Font.Black; color: root.raised ? Theme.inkGood : Theme.ink; anchors { right: parent.right; rightMargin: 14; verticalCenter: parent.verticalCenter; verticalCenterOffset: -1 } }
}
