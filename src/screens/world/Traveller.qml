import QtQuick
import Tarvik as C

// A small figure; its feet stand at the lower middle.
C.Traveller {
    id: root
    property real size: 200                        // about its height
    width: size * .6
    height: size
    _figure: figure
    C.SdCharacter { id: figure; size: root.size / 150; x: root.width / 2; y: root.height }
}
