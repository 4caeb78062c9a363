import QtQuick
import Tarvik

UIStack {
    anchors.fill: parent
    _container: containers
    _blocker: blocker
    _dialogContainerPrefab: Component { DialogContainer {} }
    _fullScreenDialogContainerPrefab: Component { DialogContainer { veiled: false } }
    Item { id: containers; anchors.fill: parent }
    UIBlocker { id: blocker; anchors.fill: parent }
}
