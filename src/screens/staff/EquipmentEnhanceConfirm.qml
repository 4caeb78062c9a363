import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"
import "widgets"

// Last look at the chance and at what will be gone.
EquipmentEnhanceConfirmView {
    anchors.fill: parent
    _percentageText: percentageText; _container: container; _enhanceButton: enhanceButton; _cancelButton: cancelButton
    _prefab: Component { EquipmentMaterial { removable: false } }
    Person { who: "mocha"; size: 480; anchors { right: panel.right; rightMargin: 0; bottom: panel.top; bottomMargin: -236 } }
    Panel {
        id: panel
        title: Game.text("ui_equipment_enhance_confirm")
        width: Math.max(1100, container.width + 170); height: 740; anchors { centerIn: parent; verticalCenterOffset: 50 }
        Label { text: Game.text("ui_equipment_enhance_chance"); size: 32; color: Theme.inkSoft; y: 4; anchors.horizontalCenter: parent.horizontalCenter }
        Label { id: percentageText; size: 112; font.weight: Font.Black; height: 130; y: 44; anchors.horizontalCenter: parent.horizontalCenter }
        Plate {
            look: "well"; y: 194; width: parent.width; height: 276
            Label { text: Game.text("ui_equipment_enhance_warning"); size: 30; color: Theme.inkBad; y: 14; anchors.horizontalCenter: parent.horizontalCenter }
            Row { id: container; spacing: 38; y: 66; anchors.horizontalCenter: parent.horizontalCenter }
        }
        Row {
            spacing: Theme.s4; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom }
            PushButton { id: cancelButton; kind: "plain"; text: Game.text("ui_cancel"); width: 360 }
            PushButton { id: enhanceButton; icon: "sparkles"; text: Game.text("ui_equipment_enhance_ok"); width: 420 }
        }
    }
}
