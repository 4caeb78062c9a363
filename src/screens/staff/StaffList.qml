import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// Everyone who works here, by job.
StaffView {
    anchors.fill: parent
    _sortViewButton: sortViewButton; _tabGroup: tabGroup; _staffScroller: staffScroller; _uiBack: uiBack; _galleryButton: galleryButton
    UIBlocker { anchors.fill: parent }
    Image { anchors.fill: parent; source: Theme.background("pantry"); fillMode: Image.PreserveAspectCrop }
    UIBack { id: uiBack; x: 36; y: 28; title: Game.text("ui_staff_list") }
    PushButton { id: galleryButton; kind: "love"; icon: "open-book"; text: Game.text("ui_album"); height: 96; anchors { right: parent.right; top: parent.top; margins: 36; topMargin: 30 } }
    Item {
        anchors { fill: parent; leftMargin: 36; rightMargin: 36; topMargin: 148; bottomMargin: 32 }
        Plate { anchors { fill: parent; topMargin: 84 } }
        JobTabs { id: tabGroup; x: 36 }
        SortViewButton { id: sortViewButton; anchors { right: parent.right; rightMargin: 16 } y: -6 }
        CardList { id: staffScroller; filtered: sortViewButton.filtered; anchors { fill: parent; margins: 22; rightMargin: 8; topMargin: 96; bottomMargin: 14 } }
    }
}
