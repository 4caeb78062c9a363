import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// A promotion brought gear that nobody else can have.
StaffPromoteEquipmentView {
    id: root
    property bool gifted: false // there was no room for it
    anchors.fill: parent
    _ok: ok
    _equipmentIcon: equipmentIcon
    _description: description
    SoundEffectPlayer { _audioClip: "gift" }
    Rays { width: 1700; turn: 40000; opacity: .5; anchors.centerIn: parent }
    Panel {
        title: Game.text("ui_promoted_equipment")
        width: 888; height: 690; anchors.centerIn: parent
        Image { source: Theme.skin("glow"); width: 560; height: 560; x: 120; y: -110 }
        UIUpDownAnimation { width: 240; height: 240; x: 280; y: 30; UIItemIcon { id: equipmentIcon; width: 240; height: 240 } }
        Message { id: description; property int value: 0; text: Game.text(root.gifted ? "ui_reward_gifted" : "ui_promoted_equipment_message", { rarity: value }); size: 36; width: parent.width; y: 320 }
        PushButton { id: ok; text: Game.text(root.gifted ? "ui_ok" : "ui_receive"); width: 420; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    }
}
