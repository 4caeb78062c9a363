import QtQuick
import Tarvik as C
import ".."

// One digit between its two buttons.
C.UIDigit {
    implicitWidth: 100
    implicitHeight: 290
    _plus: plus
    _minus: minus
    _numberText: number
    StepButton { id: plus; sign: "+"; anchors.horizontalCenter: parent.horizontalCenter }
    Plate {
        look: "well"; width: parent.width; height: 94; anchors.centerIn: parent
        Label { id: number; text: "0"; size: Theme.head; font.weight: Font.Black; anchors.centerIn: parent }
    }
    StepButton { id: minus; sign: "−"; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
}
