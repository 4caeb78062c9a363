import QtQuick
import Tarvik as C

C.UIRectMaskCurtain {
    id: root
    default property alias content: body.data
    implicitWidth: body.childrenRect.width
    implicitHeight: body.childrenRect.height
    Item {
        clip: true
        width: root.width - root.covered; height: root.height
        Item { id: body; width: root.width; height: root.height }
    }
}
