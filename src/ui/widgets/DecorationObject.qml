import QtQuick
import Tarvik as C

C.DecorationObject {
    id: root
    hideWhenMissing: true
    Image { anchors.fill: parent; source: root.source; fillMode: Image.PreserveAspectFit; verticalAlignment: Image.AlignBottom }
}
