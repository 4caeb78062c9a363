import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// The world, its towns and our branches there.
C.AreaView {
    id: root
    anchors.fill: parent
    _background: background
    _container: points
    _back: back
    _titleText: title
    _next: next
    _previous: previous
    _largeArea: largeArea
    _smallArea: smallArea
    readonly property real panelLeft: largeArea.visible && largeAreaInfo.visible ? largeAreaInfo.x : smallArea.visible && restaurantInfo.visible ? restaurantInfo.x : width
    C.UIBlocker { anchors.fill: parent }
    Item {                                         // it moves aside when the panel would cover what was tapped
        id: map
        height: Math.max(root.height, root.width * .5); width: height * 16 / 9
        anchors.verticalCenter: parent.verticalCenter
        x: (root.width - width) / 2 + Math.min(0, root.panelLeft - 260 - (root.width - width) / 2 - root.chosenAt * width)
        Behavior on x { NumberAnimation { duration: Theme.appear; easing.type: Easing.OutCubic } }
        component Side: Image { source: background.source; visible: background.visible; width: map.width; height: map.height; mirror: true }
        Side { x: -width }                         // the sides of a wide window
        Side { x: width }
        Image { id: background; anchors.fill: parent }
        Item { id: points; anchors.fill: parent }
    }
    UIBack { id: back; x: 36; y: 28; title: smallArea.visible ? C.Game.text("ui_branches") : C.Game.text("ui_world_map"); _home: home }
    RoundIcon { id: home; icon: "house-with-garden"; anchors { left: back.right; leftMargin: 16 } y: 28 }
    Row {                                          // the name of the map between its arrows
        anchors.horizontalCenter: parent.horizontalCenter; y: 22; spacing: 4
        RoundIcon { id: previous; icon: "mark-left"; kind: "main"; iconSize: 80; width: 96; height: 96; anchors.verticalCenter: parent.verticalCenter }
        Ribbon { id: title; look: "ribbon_good" }
        RoundIcon { id: next; icon: "mark-right"; kind: "main"; iconSize: 80; width: 96; height: 96; anchors.verticalCenter: parent.verticalCenter }
    }
    C.LargeAreaView {
        id: largeArea
        anchors.fill: parent
        _largeAreaInfo: largeAreaInfo
        _pointPrefab: Component { LargeAreaPoint {} }
        _ticketCount: ticketCount
        _ticketImage: ticketImage
        _helpButton: largeHelp
        Purse {                                    // the tickets of this island
            id: ticketCount
            icon: ""; width: 170; anchors { right: parent.right; rightMargin: 36 } y: 38
            Image { id: ticketImage; width: 78; height: 78; sourceSize: Qt.size(156, 156); fillMode: Image.PreserveAspectFit; x: -20; anchors.verticalCenter: parent.verticalCenter }
        }
        UIHelpButton {
            id: largeHelp
            anchors { right: ticketCount.left; rightMargin: 64 } y: 18
            _images: [
                Component { HelpPage { text: C.Game.text("ui_help_area_1"); Image { source: C.Game.picture("sprite/country03Base"); fillMode: Image.PreserveAspectFit; anchors { fill: parent; margins: 30 } } } },
                Component { HelpPage { text: C.Game.text("ui_help_area_2"); Image { source: Theme.icon("ticket"); fillMode: Image.PreserveAspectFit; anchors { fill: parent; margins: 30 } } } }
            ]
        }
        LargeAreaInfo { id: largeAreaInfo; anchors { right: parent.right; rightMargin: 36; top: parent.top; topMargin: 190; bottom: parent.bottom; bottomMargin: 36 } }
    }
    C.SmallAreaView {
        id: smallArea
        anchors.fill: parent
        _areaButton: areaButton
        _restaurantInfo: restaurantInfo
        _coinCount: coinCount
        _helpButton: smallHelp
        _locationPrefab: Component { FranchiseLocation {} }
        MenuTile { id: areaButton; icon: "world-map"; text: C.Game.text("ui_to_world_map"); anchors { left: parent.left; bottom: parent.bottom; margins: 36 } }
        Purse { id: coinCount; anchors { right: parent.right; rightMargin: 36 } y: 38 }
        UIHelpButton {
            id: smallHelp
            anchors { right: coinCount.left; rightMargin: 64 } y: 18
            _images: [
                Component { HelpPage { text: C.Game.text("ui_help_franchise_1"); Image { source: C.Game.picture("world/to_let"); fillMode: Image.PreserveAspectFit; anchors { fill: parent; margins: 30 } } } },
                Component { HelpPage { text: C.Game.text("ui_help_franchise_2"); Image { source: Theme.icon("gold-coin"); fillMode: Image.PreserveAspectFit; anchors { fill: parent; margins: 30 } } } }
            ]
        }
        FranchiseInfo { id: restaurantInfo; anchors { right: parent.right; rightMargin: 36; top: parent.top; topMargin: 190; bottom: parent.bottom; bottomMargin: 36 } }
    }
}
