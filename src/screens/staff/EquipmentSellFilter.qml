pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// What may go? The rows of the filter group fill it.
SortView {
    id: root
    anchors.fill: parent
    _filterRect: filterColumn; _ok: ok; _cancel: cancel; _resetFilter: resetFilter
    _filterContainerPrefab: Component {
        FilterContainer {
            width: filterColumn.width; height: 54 + container.height
            _title: title; _container: container; _gap: 30
            _filterCheckPrefab: Component {
                FilterCheck {                      // ranks are cards, anything else a line of words
                    id: check
                    width: rarity ? 224 : 400; height: rarity ? 190 : 92
                    SpringBody {
                        button: check
                        Skin { name: check.rarity ? "rarity_" + check.rarity : check.on ? "small_good" : "small_plain" }
                        Rectangle { visible: check.on && check.rarity; anchors { fill: parent; margins: -7 } radius: 34; color: "transparent"; border { width: 10; color: Theme.main } }
                        Stars { count: check.rarity; size: 42; anchors.horizontalCenter: parent.horizontalCenter; y: 40 }
                        Label { visible: check.rarity; text: check.text; size: 34; anchors.horizontalCenter: parent.horizontalCenter; y: 104 }
                        OutlineText { visible: !check.rarity; text: check.text; size: 30; color: check.on ? "white" : Theme.ink; edge: Theme.edge.good; thick: check.on ? 3 : 0; anchors { centerIn: parent; verticalCenterOffset: -4 } }
                        Picture { name: "check-mark-button"; size: 60; visible: check.on && check.rarity; anchors { right: parent.right; top: parent.top; margins: -14 } }
                    }
                }
            }
            Label { id: title; size: 34; font.weight: Font.Black; height: 54 }
            Item { id: container; y: 54; width: parent.width }
        }
    }
    Person { who: "pepper"; size: 480; anchors { right: panel.right; rightMargin: 20; bottom: panel.top; bottomMargin: -206 } }
    Panel {
        id: panel
        title: Game.text("ui_equipment_sell_filter")
        width: 1360; height: 740; anchors { centerIn: parent; verticalCenterOffset: 40 }
        Column { id: filterColumn; width: parent.width; spacing: 20 }
        PushButton { id: resetFilter; kind: "plain"; text: Game.text("ui_reset"); width: 280; anchors { left: parent.left; bottom: parent.bottom } }
        Row {
            spacing: Theme.s3; anchors { right: parent.right; bottom: parent.bottom }
            PushButton { id: cancel; kind: "plain"; text: Game.text("ui_cancel"); width: 320 }
            PushButton { id: ok; text: Game.text("ui_next"); width: 400 }
        }
    }
}
