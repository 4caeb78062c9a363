import QtQuick
import ".."

// kind: main, good, plain, danger, info, love, wood. 'compact' for rows and cells.
Pressable {
    id: root
    property string text
    property string icon
    property string kind: "main"
    property bool compact: false
    property int size: compact ? Theme.body : Theme.label
    readonly property string look: alarmed ? "danger" : interactable ? kind : "off"
    readonly property bool dark: look === "plain"
    readonly property real iconSize: icon ? height * .62 : 0
    implicitWidth: Math.max(compact ? 150 : 260, caption.implicitWidth + iconSize + 64)
    implicitHeight: compact ? 72 : 104
    Skin { name: (root.compact ? "small_" : "btn_") + root.look }
    Row {
        anchors.centerIn: parent
        anchors.verticalCenterOffset: -5
        spacing: root.icon && root.text ? 10 : 0
        Picture { name: root.icon; size: root.iconSize; visible: root.icon; anchors.verticalCenter: parent.verticalCenter; opacity: root.interactable ? 1 : .55 }
        OutlineText {
            id: caption
            text: root.text
            size: root.size
            fit: true
            width: Math.min(implicitWidth, root.width - root.iconSize - 48)
            anchors.verticalCenter: parent.verticalCenter
            color: root.dark ? Theme.ink : "white"
            thick: root.dark ? 0 : Math.max(3, size * .085)
            edge: Theme.edge[root.look]
        }
    }
}
