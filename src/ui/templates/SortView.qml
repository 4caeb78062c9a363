pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import ".."
import "../widgets"

// What a list is sorted by, and what it shows. The rows of the tables fill it.
SortView {
    id: root
    anchors.fill: parent
    _sortGroup: sortGroup; _filterRect: filterColumn
    _filterText: inputField; _clearFilterText: clearButton
    _ok: ok; _cancel: cancel; _resetFilter: resetFilter
    _sortTogglePrefab: Component {
        SortToggle {
            id: sort
            width: 212; height: 80
            SpringBody {
                button: sort
                Skin { name: sort.on ? "small_main" : "small_plain" }
                OutlineText { text: sort.text; size: 32; fit: true; width: Math.min(implicitWidth, parent.width - 36); color: sort.on ? "white" : Theme.ink; edge: Theme.edge.main; thick: sort.on ? 4 : 0; anchors { centerIn: parent; verticalCenterOffset: -4 } }
            }
        }
    }
    _filterContainerPrefab: Component {
        FilterContainer {
            id: filters
            width: filterColumn.width; height: 44 + container.height + 6
            _title: title; _container: container
            _filterCheckPrefab: Component { FilterChip {} }
            Label { id: title; size: 30; color: Theme.inkSoft; height: 44 }
            Item { id: container; y: 44; width: parent.width }
        }
    }
    Panel {
        id: panel
        title: Game.text("ui_sort")
        width: 1788; height: Math.min(960, 244 + Math.max(sortGroup.height, filterColumn.height)); anchors { centerIn: parent; verticalCenterOffset: 14 }
        Flickable {
            id: sortRect
            width: 440; anchors { top: parent.top; bottom: buttons.top; bottomMargin: 16 } clip: true; contentHeight: sortGroup.height
            Grid { id: sortGroup; columns: 2; spacing: 8 }
        }
        ScrollMark { list: sortRect; x: 440; anchors { top: sortRect.top; bottom: sortRect.bottom } }
        Rectangle { width: 3; x: 474; anchors { top: parent.top; bottom: sortRect.bottom } color: Theme.sand }
        Flickable {
            id: filterRect
            anchors { left: parent.left; leftMargin: 506; right: parent.right; top: parent.top; bottom: sortRect.bottom } clip: true; contentHeight: filterColumn.height
            Column {
                id: filterColumn
                width: parent.width; spacing: 4
                Row {
                    spacing: 14; bottomPadding: inputField.visible ? 8 : 0; width: parent.width
                    Field { id: inputField; width: 1070; height: 84; hint: Game.text("ui_sort_find"); most: 12 }
                    RoundIcon { id: clearButton; visible: inputField.visible; icon: "mark-close"; width: 88; height: 88 }
                }
            }
        }
        ScrollMark { list: filterRect; anchors { right: parent.right; rightMargin: -24; top: filterRect.top; bottom: filterRect.bottom } }
        Item {
            id: buttons
            width: parent.width; height: 104; anchors.bottom: parent.bottom
            PushButton { id: resetFilter; text: Game.text("ui_reset"); kind: "plain"; width: 360 }
            PushButton { id: cancel; text: Game.text("ui_cancel"); kind: "plain"; width: 340; anchors { right: ok.left; rightMargin: 24 } }
            PushButton { id: ok; text: Game.text("ui_ok"); width: 420; anchors.right: parent.right }
        }
    }
}
