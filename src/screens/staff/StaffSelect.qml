import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// Who takes this place? Numbers are compared with the one who stands there now (gold frame).
StaffSelectView {
    id: root
    anchors.fill: parent
    _scrollerCellContainer: list; _close: close; _jobButtonGroup: jobButtonGroup; _sortViewButton: sortViewButton
    _requiredParameter: requiredParameter; _requiredParameterText: requiredParameterText; _requiredParameterLabel: requiredParameterLabel
    _statusHeaderSmall: statusHeaderSmall; _statusHeaderLarge: statusHeaderLarge
    component JobButton: Pressable {               // the chosen one cannot be pressed
        id: job
        width: ({ All: 120, Explorer: 226 })[objectName] || 190; height: 84
        Skin { name: job.interactable ? "small_plain" : "small_main" }
        Row {
            spacing: 8; anchors { centerIn: parent; verticalCenterOffset: -4 }
            Picture { name: job.objectName === "All" ? "" : "sprite/staff" + job.objectName; size: 48; visible: name; anchors.verticalCenter: parent.verticalCenter }
            OutlineText { text: Game.text(Theme.jobTitle[job.objectName]); size: 28; color: job.interactable ? Theme.ink : "white"; thick: job.interactable ? 0 : 3; edge: Theme.edge.main; anchors.verticalCenter: parent.verticalCenter }
        }
    }
    Panel {
        id: panel
        title: Game.text("ui_choose_staff")
        width: 1848; height: 980; anchors { centerIn: parent; verticalCenterOffset: 26 }
        StatusHeader { id: statusHeaderLarge; y: 2 }
        UIButtonGroup {
            id: jobButtonGroup
            width: 780; height: 84
            Row { spacing: 12; Repeater { model: ["All", "Cook", "Seller", "Explorer"]; JobButton { required property string modelData; objectName: modelData } } }
        }
        StatusHeaderSmall { id: statusHeaderSmall; x: 784; y: 2 }
        Row {
            id: requiredParameter
            x: 720; height: 84; spacing: 10
            Label { text: Game.text("ui_select_needs"); size: 30; color: Theme.inkSoft; anchors.verticalCenter: parent.verticalCenter }
            UITypeIcon { id: requiredParameterLabel; width: 56; height: 56; anchors.verticalCenter: parent.verticalCenter }
            Label { id: requiredParameterText; size: 52; font.weight: Font.Black; anchors.verticalCenter: parent.verticalCenter }
        }
        SortViewButton { id: sortViewButton; anchors.right: parent.right }
        CardList { id: list; filtered: sortViewButton.filtered; anchors { fill: parent; topMargin: 96; rightMargin: -30; bottomMargin: -26; leftMargin: -8 } }
    }
    CloseButton { id: close; of: panel }
}
