import QtQuick
import Tarvik
import "../../ui/widgets"

// On the new phone: enter both, then the restaurant moves in.
MigrationInputView {
    anchors.fill: parent
    _close: close
    _migrate: migrate
    _userId: userId
    _migrationCode: migrationCode
    _replaces: replaces
    Person { who: "anzu"; size: 560; anchors { right: panel.left; rightMargin: -70; bottom: panel.bottom; bottomMargin: -50 } }
    Picture { name: "luggage"; size: 220; anchors { left: panel.right; leftMargin: -30; bottom: panel.bottom; bottomMargin: -40 } }
    Panel {
        id: panel
        title: Game.text("ui_migration_input")
        width: 1040; height: 740; anchors { centerIn: parent; verticalCenterOffset: 20 }
        Column {
            anchors.horizontalCenter: parent.horizontalCenter; y: 4; spacing: 10
            Label { text: Game.text("ui_profile_id"); size: 34 }
            Field { id: userId; hint: Game.text("ui_migration_id_hint"); most: 10; others: /[^0-9]/g; width: 820; height: 110 }
            Item { width: 1; height: 8 }
            Label { text: Game.text("ui_migration_code_short"); size: 34 }
            Field { id: migrationCode; hint: Game.text("ui_migration_code_hint"); most: 12; others: /ID: \d+|[^0-9A-Za-z]/g; width: 820; height: 110 } // what was copied holds both
            Message { id: replaces; text: Game.text("ui_migration_replaces"); size: 30; width: 820 }
        }
        PushButton { id: migrate; text: Game.text("ui_migration_ok"); width: 460; height: 116; size: 48; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    }
    CloseButton { id: close; of: panel }
}
