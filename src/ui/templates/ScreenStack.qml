import QtQuick
import Tarvik

UIStack {
    anchors.fill: parent
    _container: containers
    _blocker: blocker
    _dialogContainerPrefab: Component { DialogFrame {} }
    _fullScreenDialogContainerPrefab: Component { DialogFrame { veiled: false } }
    Item { id: containers; anchors.fill: parent }
    UIBlocker { id: blocker; anchors.fill: parent }
}
