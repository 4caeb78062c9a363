import QtQuick
import Tarvik as C
import ".."

// A count on a slider: the compost, more shelf room, the market. What it costs stands where the screen has place.
C.FoodOperationNode {
    id: root
    property bool numbers: true                    // the count beside the slider
    property string tint: "green"
    implicitWidth: 700; implicitHeight: 88
    _slider: slider
    _countText: countText
    _maxText: maxText
    UISlider { id: slider; steps: true; tint: root.tint; anchors { left: parent.left; leftMargin: 108; right: parent.right; rightMargin: 108 + (root.numbers ? 176 : 0) } }
    Grid {                                         // large numbers stand above each other
        readonly property bool large: countText.implicitWidth + maxText.implicitWidth > 220
        visible: root.numbers; columns: large ? 1 : 2; horizontalItemAlignment: Grid.AlignRight
        scale: Math.min(1, 168 / width); transformOrigin: Item.Right; anchors { right: parent.right }
        Label { id: countText; size: 42; font.weight: Font.Black; height: root.height * (parent.large ? .55 : 1) }
        Label { id: maxText; size: 28; color: Theme.inkSoft; height: root.height * (parent.large ? .4 : 1); topPadding: parent.large ? 0 : 8 }
    }
}
