pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../../ui"
import "../../../ui/widgets"

// All gear by what it improves, and beside it somebody who deals with it. For tuning up and selling.
Item {
    id: root
    property string title
    property string who
    property string says
    property bool treasured: true
    property alias cell: scroller._cellPrefab
    property alias tabs: tabs                      // and what else the two views name
    property alias scroller: scroller
    property alias uiBack: uiBack
    property alias empty: empty
    property alias hasSkillToggle: hasSkillToggle
    property alias noSkillToggle: noSkillToggle
    property alias equipmentCount: equipmentCount
    property alias orderButton: orderButton
    default property alias deal: deal.data          // the dealer's button
    readonly property var names: ["Japanese", "Western", "Oriental", "Service", "Popular", "Offer", "Heart", "Technique", "Power"]
    readonly property var words: ["japanese", "western", "oriental", "hospitality", "popularity", "catering", "mind", "technique", "power"]
    anchors.fill: parent
    UIBlocker { anchors.fill: parent }
    Image { anchors.fill: parent; source: Theme.background("pantry"); fillMode: Image.PreserveAspectCrop }
    UIBack { id: uiBack; x: 36; y: 28; title: root.title }
    Item {
        id: shelf
        anchors { left: parent.left; leftMargin: 36; right: side.left; rightMargin: 24; top: parent.top; topMargin: 148; bottom: parent.bottom; bottomMargin: 32 }
        Plate { anchors { fill: parent; topMargin: 84 } }
        UIButtonGroup {
            id: tabs
            x: 30; width: row.width; height: 92
            Row {
                id: row
                spacing: 5
                UITab { objectName: "All"; text: Game.text("ui_all"); width: 112 }
                Repeater { model: root.names; KindTab { required property int index; required property string modelData; objectName: modelData; name: Game.text("ui_" + root.words[index]) } }
                UITab { objectName: "Promote"; text: Game.text("filter_title_312"); width: 182; visible: root.treasured }
            }
        }
        GearList { id: scroller; cardWidth: 660; anchors { fill: parent; leftMargin: 8; rightMargin: 2; topMargin: 92; bottomMargin: 14 } }
        Nothing { id: empty; text: Game.text(hasSkillToggle.on !== noSkillToggle.on ? "ui_filter_empty" : "ui_equipment_none"); anchors { centerIn: parent; verticalCenterOffset: 30 } }
    }
    Item {
        id: side
        width: 400
        anchors { right: parent.right; rightMargin: 36; top: parent.top; topMargin: 148; bottom: parent.bottom; bottomMargin: 32 }
        Says { text: root.says; width: parent.width; anchors { bottom: person.top; bottomMargin: board.height > 400 ? -38 : 0 } }
        Person { id: person; who: root.who; size: board.height > 400 ? 350 : 460; anchors { horizontalCenter: parent.horizontalCenter; bottom: board.top; bottomMargin: -size * .16 } }
        Plate {
            id: board
            anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
            height: options.height + 40
            Column {
                id: options
                x: 24; y: 18; width: parent.width - 48; spacing: 4
                EquipmentCount { id: equipmentCount }
                UICheckBox { id: hasSkillToggle; text: Game.text("filter_title_310") }
                UICheckBox { id: noSkillToggle; text: Game.text("filter_title_311") }
                SortOrderViewButton { id: orderButton; by: "tuned"; width: parent.width }
                Item { id: deal; width: parent.width; height: childrenRect.height }
            }
        }
    }
}
