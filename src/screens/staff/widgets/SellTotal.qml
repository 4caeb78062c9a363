import QtQuick
import "../../../ui"
import "../../../ui/widgets"

// What a sale brings.
Row {
    property string text
    spacing: 14
    height: 96
    Picture { name: "gold-coin"; size: 88; anchors.verticalCenter: parent.verticalCenter }
    Label { text: "+" + parent.text; size: 72; font.weight: Font.Black; color: Theme.inkGood; anchors.verticalCenter: parent.verticalCenter }
}
