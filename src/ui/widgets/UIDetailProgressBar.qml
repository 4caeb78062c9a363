import QtQuick
import Tarvik as C
import ".."

// A bar with its name above.
C.UIDetailProgressBar {
    id: root
    property alias tint: bar.tint
    implicitWidth: 420
    implicitHeight: 86
    _name: name
    _uiProgressBarWithNumber: bar
    Label { id: name; size: Theme.small; width: parent.width }
    UIProgressBarWithNumber { id: bar; width: parent.width; anchors.bottom: parent.bottom }
}
