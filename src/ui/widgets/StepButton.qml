import QtQuick
import ".."

// Less or more, by one.
Pressable {
    id: root
    property string sign: "+"
    readonly property string look: interactable ? "main" : "off"
    implicitWidth: 88
    implicitHeight: 88
    Skin { name: "round_" + root.look }
    OutlineText { text: root.sign; size: 60; edge: Theme.edge[root.look]; anchors.centerIn: parent; anchors.verticalCenterOffset: -8 }
}
