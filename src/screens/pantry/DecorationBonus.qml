pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// What new decorations do for the sales day.
C.DecorationBonusView {
    id: root
    property var targets: []                       // parts that each bonus takes
    property int owned: 0
    anchors.fill: parent
    _tabGroup: tabs
    _scroller: list
    _close: close
    _maker: maker
    makerAsset: "0404002"
    component BonusCell: C.DecorationBonusDialogCell {
        height: 180
        _title: title
        _description: description
        _progress: progress
        _clearLabel: clear
        _unlockedBase: unlockedBase
        _lockedBase: lockedBase
        Plate { id: lockedBase; look: "card"; anchors.fill: parent }
        Plate { id: unlockedBase; look: "card_on"; anchors.fill: parent }
        Picture { name: clear.visible ? "star" : "locked"; size: 104; x: 28; anchors.verticalCenter: parent.verticalCenter }
        Label { id: description; size: 38; font.weight: Font.Black; fit: true; x: 160; y: 22; width: parent.width - 190; height: 56 }
        Label { id: title; size: 30; color: Theme.inkSoft; x: 160; y: 94; height: 60 }
        UIProgressBarWithNumber { id: progress; width: 380; height: 48; anchors { right: parent.right; rightMargin: 34 } y: 100 }
        Tag { id: clear; text: C.Game.text("ui_decoration_bonus_on"); kind: "good"; size: 32; anchors { right: parent.right; rightMargin: 34 } y: 98 }
    }
    component Choice: Chip { on: !interactable; height: 88; width: 300 }
    Panel {
        id: panel
        title: C.Game.text("ui_decoration_bonus")
        width: 1400; height: 880; anchors { centerIn: parent; horizontalCenterOffset: 130; verticalCenterOffset: 20 }
        Item {                                     // how far: every star is a bonus
            id: way
            readonly property real most: Math.max(1, ...root.targets)
            x: 190; width: parent.width - x - 70; height: 150
            Bar { value: root.owned / way.most; tint: "amber"; width: parent.width; height: 44; y: 40 }
            Repeater {
                model: root.targets
                Item {
                    id: step
                    required property var modelData
                    x: way.width * modelData / way.most; y: 62
                    Picture { name: "star"; size: root.owned < step.modelData ? 84 : 108; x: -size / 2; y: -size / 2; opacity: root.owned < step.modelData ? .45 : 1 }
                    Label { text: step.modelData; size: 34; font.weight: Font.Black; color: root.owned < step.modelData ? Theme.inkSoft : Theme.inkGood; anchors.horizontalCenter: parent.horizontalCenter; y: 44 }
                }
            }
        }
        C.UIButtonGroup {
            id: tabs
            readonly property bool allAtWork: root.owned >= way.most
            x: 190; y: 170; width: 616; height: 88
            Row {
                spacing: 16
                Choice { objectName: "Locked"; text: C.Game.text("ui_decoration_bonus_locked"); icon: "locked" }
                Choice { objectName: "Unlocked"; text: C.Game.text("ui_yours"); icon: "star" }
            }
        }
        C.ScrollerCellContainer {
            id: list
            anchors { fill: parent; leftMargin: 190; topMargin: 284 }
            _scroller: rows
            _cellSize: 180
            _cellPrefab: Component { BonusCell { width: rows.width } }
            Scroller { id: rows; anchors.fill: parent; spacing: 16 }
            ScrollMark { list: rows; height: parent.height; anchors { right: parent.right; rightMargin: -20 } }
            Nothing { visible: rows.empty; icon: "star"; text: C.Game.text(tabs.allAtWork ? "ui_decoration_bonus_all" : "ui_decoration_bonus_none"); anchors.centerIn: parent }
        }
    }
    StaffStandingImage { id: maker; size: 840; anchors { horizontalCenter: panel.left; horizontalCenterOffset: -30; bottom: panel.bottom; bottomMargin: -60 } }
    CloseButton { id: close; of: panel }
}
