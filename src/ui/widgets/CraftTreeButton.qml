import QtQuick
import Tarvik as C
import ".."

// One dish in a tree of dishes that are made from each other.
C.CraftTreeButton {
    id: root
    implicitWidth: 184; implicitHeight: 204
    _food: food
    _noFood: noFood
    _activeBase: active
    _countToUnlock: missing
    _number: number
    SpringBody {
        button: root
        Plate { look: "slot"; anchors.fill: parent }
        Plate { id: active; look: "card"; anchors.fill: parent }
        Picture { id: food; size: 132; anchors.horizontalCenter: parent.horizontalCenter; y: 14; opacity: root.interactable ? 1 : .45 }
        Label { id: noFood; text: "？"; size: 72; color: Theme.inkOff; anchors.centerIn: parent }
        Label { id: number; size: 26; color: Theme.inkSoft; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 10 } }
        Tag {
            id: missing
            kind: "wood"; size: 26; anchors { right: parent.right; top: parent.top; margins: -8 }
        }
    }
}
