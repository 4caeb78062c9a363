import QtQuick
import Tarvik as C
import ".."

// Words that change their colour when they matter.
C.UITextHighlight {
    id: root
    property string text                           // until the game sets its own
    property real size: Theme.label
    implicitWidth: words.implicitWidth
    implicitHeight: words.implicitHeight
    _text: words
    OutlineText { id: words; property bool outlined: true; text: root.text; size: root.size; thick: outlined ? Math.max(3, size * .085) : 0; anchors.centerIn: parent }
}
