import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// Which glue? One touch takes it.
EquipmentGlueView {
    anchors.fill: parent
    _close: close; _container: container
    _prefab: Component {
        EquipmentGlueCell {
            width: 400; height: 506
            _itemIcon: itemIcon; _name: name; _percentage: percentage; _select: select
            Skin { name: "card" }
            UIItemIcon { id: itemIcon; width: 180; height: 180; y: 28; anchors.horizontalCenter: parent.horizontalCenter }
            Label { id: name; size: 32; fit: true; y: 220; width: parent.width - 30; horizontalAlignment: Text.AlignHCenter; anchors.horizontalCenter: parent.horizontalCenter }
            Label { id: percentage; size: 60; font.weight: Font.Black; color: Theme.inkGood; y: 262; anchors.horizontalCenter: parent.horizontalCenter }
            PushButton { id: select; text: interactable ? Game.text("ui_use") : Game.text("ui_empty"); kind: "good"; width: 300; height: 96; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 20 } }
        }
    }
    Panel {
        id: panel
        title: Game.text("ui_equipment_glue_add")
        width: Math.max(960, container.width + 120); height: 650; anchors.centerIn: parent
        Row { id: container; spacing: 40; anchors.centerIn: parent }
    }
    CloseButton { id: close; of: panel }
}
