import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// The bonus of a draw: nobody comes with empty paws.
GachaBonusMessageView {
    anchors.fill: parent
    _close: close
    _itemIcon: itemIcon
    _itemName: itemName
    SoundEffectPlayer { _audioClip: "gift" }
    Panel {
        title: Game.text("ui_gacha_bonus"); ribbon: "ribbon_good"
        width: 860; height: 600; anchors.centerIn: parent
        Image { source: Theme.skin("rays"); width: 420; height: 420; anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: -60 } }
        Appear {
            width: 240; height: 240; order: 4; anchors.horizontalCenter: parent.horizontalCenter; y: 20
            UIItemIcon { id: itemIcon; width: 240; height: 240 }
        }
        Message { id: itemName; y: 284; width: parent.width }
        PushButton { id: close; text: Game.text("ui_gacha_bonus_ok"); width: 400; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    }
}
