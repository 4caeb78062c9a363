import QtQuick
import Tarvik
import "../../ui/widgets"

// Moving to another phone: first the suitcase, then the code.
MigrationView {
    anchors.fill: parent
    _issueCode: issueCode
    _close: close
    _guide: guide
    Panel {
        id: panel
        title: Game.text("ui_migration")
        width: 1200; height: 700; anchors { centerIn: parent; verticalCenterOffset: 20 }
        Row {
            anchors.horizontalCenter: parent.horizontalCenter; y: 10; spacing: 40
            Picture { name: "house-with-garden"; size: 190 }
            Picture { name: "luggage"; size: 130; y: 50 }
            Picture { name: "mobile-phone"; size: 180; y: 8 }
        }
        Message { text: Game.text("ui_migration_message"); size: 36; width: 1000; height: implicitHeight; anchors.horizontalCenter: parent.horizontalCenter; y: 226 }
        PushButton { id: guide; text: Game.text("ui_migration_guide"); icon: "mark-help"; kind: "info"; width: 440; height: 112; anchors { left: parent.left; leftMargin: 60; bottom: parent.bottom; bottomMargin: 20 } }
        PushButton { id: issueCode; text: Game.text("ui_migration_show_code"); width: 500; height: 112; size: 46; anchors { right: parent.right; rightMargin: 60; bottom: parent.bottom; bottomMargin: 20 } }
    }
    CloseButton { id: close; of: panel }
}
