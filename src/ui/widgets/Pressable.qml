import QtQuick
import Tarvik

// What a finger can push.
UIButton {
    id: root
    property bool held: false
    default property alias content: body.data
    SpringBody { id: body; button: root; held: root.held }
}
