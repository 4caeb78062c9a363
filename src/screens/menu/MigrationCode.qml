import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// The two things to write down; each button copies both.
MigrationCodeView {
    anchors.fill: parent
    _close: close
    _userId: userId
    _migrationCode: migrationCode
    _copyButton1: copyButton1
    _copyButton2: copyButton2
    component Line: Plate {
        id: line
        property string name
        look: "slot"; width: parent.width; height: 144
        Label { text: line.name; size: 32; color: Theme.inkSoft; x: 34; y: 14 }
    }
    component Value: Label { size: 58; font.weight: Font.Black; x: 34; y: 56 }
    component Copy: PushButton { text: Game.text("ui_copy"); icon: "clipboard"; kind: "plain"; width: 280; height: 100; anchors { right: parent.right; rightMargin: 22; verticalCenter: parent.verticalCenter } }
    Panel {
        id: panel
        title: Game.text("ui_migration_code")
        width: 1160; height: 560; anchors { centerIn: parent; verticalCenterOffset: 20 }
        Line { y: 10; name: Game.text("ui_profile_id"); Value { id: userId } Copy { id: copyButton1 } }
        Line { y: 178; name: Game.text("ui_migration_code_short"); Value { id: migrationCode } Copy { id: copyButton2 } }
        Label { text: Game.text("ui_migration_code_message"); size: 32; color: Theme.inkSoft; width: parent.width; height: 50; fit: true; horizontalAlignment: Text.AlignHCenter; y: 346 }
    }
    CloseButton { id: close; of: panel }
}
