import QtQuick
import Tarvik as C

C.PlacePicture {
    _image: image
    Image { id: image; anchors.fill: parent; fillMode: Image.PreserveAspectCrop; opacity: status === Image.Ready; Behavior on opacity { NumberAnimation { duration: 150 } } }
}
