import QtQuick
import Tarvik
import "../ui"
import "../ui/widgets"

// A row of the workshop's lists.
TextCell {
    id: root
    property int size: Theme.small
    _text: words
    _touchArea: button
    Pressable {
        id: button
        anchors { fill: parent; bottomMargin: 6 }
        Rectangle { anchors.fill: parent; radius: 12; color: Theme.paper }
        Label { id: words; size: root.size; x: 24; width: parent.width - 48; height: parent.height }
    }
}
