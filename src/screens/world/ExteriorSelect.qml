import QtQuick
import Tarvik
import "../../ui/widgets"

// New clothes for a branch.
ExteriorSelectView {
    anchors.fill: parent
    _gridCellContainer: grid
    _okButton: okButton
    Panel {
        title: Game.text("ui_exterior_select")
        width: 1553; height: 676; anchors.centerIn: parent
        ScrollerGridCellContainer {
            id: grid
            anchors { fill: parent; bottomMargin: 124 }
            _scroller: rows
            _gridCellSize: Qt.size(344, 392)
            _gridCount: 4
            _cellMargin: 29
            _cellPrefab: Component {
                ExteriorSelectCell {
                    width: 344; height: 392
                    _touchArea: touch
                    _selectFrame: frame
                    _image: image
                    _itemName: itemName
                    Pressable {
                        id: touch
                        anchors.fill: parent
                        Skin { name: "card"; visible: !frame.visible }
                        Skin { id: frame; name: "card_on" }
                        Rectangle { anchors { fill: parent; margins: 14; bottomMargin: 84 } radius: 20; gradient: Gradient { GradientStop { position: 0; color: "#bfe6f7" } GradientStop { position: .72; color: "#eef8e4" } GradientStop { position: .73; color: "#a9d98a" } GradientStop { position: 1; color: "#8cc873" } } }
                        Image { id: image; width: 300; height: 300; smooth: true; anchors.horizontalCenter: parent.horizontalCenter; y: 4 }
                        Label { id: itemName; size: 36; font.weight: Font.Black; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 22 } }
                    }
                }
            }
            Scroller { id: rows; anchors.fill: parent }
        }
        PushButton { id: okButton; text: Game.text("ui_exterior_ok"); width: 460; height: 116; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -8 } }
    }
}
