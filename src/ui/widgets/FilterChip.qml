import QtQuick
import Tarvik as C
import ".."

// A filter that is on or off. One without words shows the flag of a country or a rank.
C.FilterCheck {
    id: root
    sound: "toggle"
    width: Math.max(150, row.width + 52)
    height: 76
    SpringBody {
        button: root
        Skin { name: root.on ? "small_good" : "small_plain" }
        Row {
            id: row
            anchors { centerIn: parent; verticalCenterOffset: -4 }
            spacing: 8
            Image { source: root.picture; visible: root.picture; width: 48; height: 48; sourceSize: Qt.size(96, 96); fillMode: Image.PreserveAspectFit; anchors.verticalCenter: parent.verticalCenter }
            OutlineText { text: root.text; visible: root.text; size: 30; color: root.on ? "white" : Theme.ink; edge: Theme.edge.good; thick: root.on ? 3 : 0; anchors.verticalCenter: parent.verticalCenter }
            Stars { visible: !root.text; count: visible ? root.rarity : 0; size: 40; anchors.verticalCenter: parent.verticalCenter }
        }
    }
}
