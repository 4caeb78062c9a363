import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// Where the teams can go. One tap on a picture opens its team.
C.ExploreView {
    id: root
    anchors.fill: parent
    _background: background
    _scroller: list
    _uiBack: uiBack
    _teamText: teamText
    _uiButtonGroup: tabs
    _orderButton: orderButton
    _teamInfo: teamInfo
    _emptyObject: emptyObject
    C.UIBlocker { anchors.fill: parent }
    Image { id: background; anchors.fill: parent; fillMode: Image.PreserveAspectCrop }
    UIBack { id: uiBack; x: 36; y: 28; title: C.Game.text("ui_explore") }
    C.UIButtonGroup {
        id: tabs
        x: 420; y: 42; width: tabRow.width; height: 88
        Row {
            id: tabRow
            spacing: 12
            Chip { objectName: "Normal"; text: C.Game.text("ui_explore_normal"); icon: "compass"; on: !interactable; height: 88 }
            Chip { objectName: "Event"; text: C.Game.text("ui_explore_event"); icon: "sparkles"; on: !interactable; height: 88; UIBadge { _badgeType: C.UIBadge.NewExploreEvent; anchors { right: parent.right; top: parent.top; margins: -14 } } }
        }
    }
    SortOrderViewButton { id: orderButton; height: 88; anchors { right: teamInfo.left; rightMargin: 16 } y: 36 }
    Pressable {                                    // teams out, and how to get more
        id: teamInfo
        width: 340; height: 88; anchors { right: parent.right; rightMargin: 36 } y: 36
        Skin { name: "small_plain" }
        Row {
            anchors { centerIn: parent; verticalCenterOffset: -4 } spacing: 10
            Picture { name: "backpack"; size: 60 }
            Label { text: C.Game.text("ui_explore_teams"); size: 32; anchors.verticalCenter: parent.verticalCenter }
            Label { id: teamText; size: 44; font.weight: Font.Black; anchors.verticalCenter: parent.verticalCenter }
            Picture { name: "mark-right"; size: 44; anchors.verticalCenter: parent.verticalCenter }
        }
    }
    C.ScrollerCellContainer {
        id: list
        anchors { left: parent.left; right: parent.right; top: parent.top; topMargin: 178 + (root.height - 1080) / 2; bottom: parent.bottom }
        _scroller: rows
        _cellSize: 576
        _cellPrefab: Component { ExploreCell {} }
        Scroller {
            id: rows
            horizontal: true; spacing: 28; padding: 36
            width: Math.min(parent.width, contentWidth); height: parent.height; anchors.horizontalCenter: parent.horizontalCenter
        }
    }
    Column {
        id: emptyObject
        anchors.centerIn: parent; spacing: 20
        Person { who: "anzu"; size: 420; anchors.horizontalCenter: parent.horizontalCenter }
        OutlineText { text: C.Game.text("ui_explore_empty"); size: 44; edge: Theme.edge.good; anchors.horizontalCenter: parent.horizontalCenter }
    }
}
