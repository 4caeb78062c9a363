import QtQuick
import Tarvik
import "../../ui/widgets"

Item {
    anchors.fill: parent
    UIBack { x: 36; y: 28; title: Game.text("ui_staff") }
    StaffCommonDeck { x: 36; y: 150; width: 1230; height: 560; spacing: 16 }
    Row { x: 1300; y: 150; spacing: 16; StaffListCell { width: 286; height: 560 } StaffListCell { width: 286; height: 560 } }
    Row { x: 36; y: 736; spacing: 24; StaffEnhancedStatus {} SkillLine { text: Game.text("ui_skill"); on: true } SkillLine { text: Game.text("ui_skill") } SkillLine {} }
    Row { x: 36; y: 836; spacing: 30; Repeater { model: 4; UIFaceIcon {} } UIFaceIcon { objectName: "empty" } }
}
