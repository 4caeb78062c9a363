import QtQuick
import Tarvik
import "../../ui"

StoryEditView {
    anchors.fill: parent
    _canvas: canvas
    _dummy: dummy
    Rectangle { anchors.fill: parent; color: Theme.sand }
    Item { id: canvas; anchors.fill: parent }
    Rectangle { id: dummy; visible: false; width: parent.width; height: 6; color: Theme.edge.danger }
}
