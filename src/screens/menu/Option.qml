import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// Sound and habits.
OptionView {
    anchors.fill: parent
    _close: close
    _bgm: bgm
    _se: se
    _voice: voice
    _notificationStamina: notificationStamina.toggle
    _openBazaarAfterSales: openBazaarAfterSales.toggle
    _enableStoreOperationOption: enableStoreOperationOption.toggle
    component Volume: SoundSlider {
        id: sound
        property string icon
        property string name
        _slider: slider
        _volumeLabel: volumeLabel
        width: 1200; height: 112
        Picture { name: sound.icon; size: 76; x: 10; anchors.verticalCenter: parent.verticalCenter }
        Label { text: sound.name; size: 38; x: 112; anchors.verticalCenter: parent.verticalCenter }
        UISlider { id: slider; width: 500; x: 480; anchors.verticalCenter: parent.verticalCenter; steps: true }
        Label { id: volumeLabel; size: 48; font.weight: Font.Black; width: 70; horizontalAlignment: Text.AlignRight; anchors { right: parent.right; verticalCenter: parent.verticalCenter } }
    }
    component Habit: Item {
        id: habit
        property alias text: words.text
        property alias toggle: toggle
        width: 1200; height: 100
        Label { id: words; size: 36; x: 10; width: 1000; fit: true; height: parent.height }
        UIToggle { id: toggle; anchors { right: parent.right; verticalCenter: parent.verticalCenter } }
    }
    Panel {
        id: panel
        title: Game.text("ui_option")
        width: 1300; height: 880; anchors { centerIn: parent; verticalCenterOffset: 24 }
        Column {
            y: 6; spacing: 6
            Volume { id: bgm; icon: "musical-notes"; name: Game.text("ui_option_bgm") }
            Volume { id: se; icon: "speaker-high-volume"; name: Game.text("ui_option_se") }
            Volume { id: voice; icon: "speech-balloon"; name: Game.text("ui_option_voice") }
            Rectangle { width: 1200; height: 4; radius: 2; color: Theme.sand }
            Habit { id: notificationStamina; text: Game.text("ui_option_notification_stamina") }
            Habit { id: openBazaarAfterSales; text: Game.text("ui_option_bazaar") }
            Habit { id: enableStoreOperationOption; text: Game.text("ui_option_store") }
        }
    }
    CloseButton { id: close; of: panel }
}
