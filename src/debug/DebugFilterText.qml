import QtQuick
import Tarvik
import "../ui/widgets"

DebugFilterTextView {
    anchors.fill: parent
    _inputField: inputField
    _clearButton: clearButton
    _scroller: scroller
    _closeButton: closeButton
    Panel {
        width: 1000; height: 940; anchors.centerIn: parent
        Row { spacing: 20; Field { id: inputField; width: 660; most: 30; hint: "12" } PushButton { id: clearButton; compact: true; kind: "plain"; text: "Clear"; width: 220; height: 92 } }
        Rows { id: scroller; anchors { fill: parent; topMargin: 120; bottomMargin: 130 } }
        PushButton { id: closeButton; text: "Close"; kind: "plain"; width: 360; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    }
}
