import QtQuick
import Tarvik as C

// One piece, in its own size: its place is its upper left corner.
C.DecorationObject {
    id: root
    hideWhenMissing: true
    Image { source: root.source }
}
