import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// Something that a way may bring home; what nobody has seen yet stays a shadow.
C.ExploreReward {
    id: reward
    implicitWidth: 250
    implicitHeight: 80
    _nameText: nameText
    _foodImage: known
    _grayFoodImage: veiled
    Item {
        width: 80; height: 80
        Skin { name: "slot" }
        Image { id: known; width: 62; height: 62; sourceSize: Qt.size(124, 124); anchors.centerIn: parent }
        Image { id: veiled; width: 62; height: 62; sourceSize: Qt.size(124, 124); anchors.centerIn: parent; opacity: .16 }
        OutlineText { text: "?"; size: 48; edge: Theme.edge.wood; visible: veiled.visible; anchors.centerIn: parent }
    }
    Label {
        id: nameText
        size: 26; fit: true; minimumPixelSize: 18; color: known.visible ? Theme.ink : Theme.inkOff
        wrapMode: Text.WordWrap; maximumLineCount: 2; lineHeight: .88 // a long word is smaller
        anchors { fill: parent; leftMargin: 86 }
    }
}
