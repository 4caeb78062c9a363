pragma ComponentBehavior: Bound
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
    _free: free
    _closePanel: closePanel
    readonly property Item panel: largeArea.visible && largeAreaInfo.visible ? largeAreaInfo : smallArea.visible && restaurantInfo.visible ? restaurantInfo : null
    C.TouchBlocker { id: free; anchors.fill: parent; _oneShot: false; _playHideSe: root.panel !== null }
    Item {                                         // the picture fills the window, and every place on it stays in sight
        id: map
        readonly property rect places: points.childrenRect
        readonly property real first: places.left - 40
        readonly property real last: places.right + 60 // their marks stand out
        readonly property real rest: within((root.width - width) / 2, first, last, root.width)
        property real zoom: root.panel ? Math.min(1, root.panel.x / (last - first)) : 1 // tablets are narrow beside a panel
        property real aside: root.panel ? within(rest, first * zoom, last * zoom, root.panel.x) - rest : 0
        function within(at, first, last, room) {   // if not all fits, as much is missing on either side
            return last - first > room ? (room - first - last) / 2 : Math.max(-first, Math.min(at, room - last))
        }
        height: Math.max(root.height, root.width * 9 / 16); width: height * 16 / 9
        x: rest + aside
        y: within((root.height - height) / 2, places.top, places.bottom + 90, root.height)
        transform: Scale { xScale: map.zoom }
        Behavior on aside { NumberAnimation { duration: Theme.appear; easing.type: Easing.OutCubic } }
        Behavior on zoom { NumberAnimation { duration: Theme.appear; easing.type: Easing.OutCubic } }
        Image {                                    // behind the panel: a town goes on as its mirror image, the sea with its last column
            source: background.source; visible: root.panel; mirror: true
            width: parent.width * (largeArea.visible ? 200 : 1); height: parent.height; x: parent.width - 1
        }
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
        _pointPrefab: Component { LargeAreaPoint { map: points } }
        _ticketCount: ticketCount
        _ticketImage: ticketImage
        _helpButton: largeHelp
        Purse {                                    // the tickets of this island
            id: ticketCount
            icon: ""; anchors { right: parent.right; rightMargin: 36 } y: 38
            Item {
                width: 84; height: 84; x: -26; anchors.verticalCenter: parent.verticalCenter
                Skin { name: "slot" }
                Image { id: ticketImage; sourceSize: Qt.size(132, 132); fillMode: Image.PreserveAspectFit; anchors { fill: parent; margins: 9 } }
            }
        }
        UIHelpButton {
            id: largeHelp
            anchors { right: ticketCount.left; rightMargin: 64 } y: 18
            _images: [
                Component { HelpPage { text: C.Game.text("ui_help_area_1"); Image { source: C.Game.picture("sprite/country03Base"); fillMode: Image.PreserveAspectFit; anchors { fill: parent; margins: 30 } } } },
                Component { HelpPage { text: C.Game.text("ui_help_area_2"); Image { source: Theme.icon("ticket"); fillMode: Image.PreserveAspectFit; anchors { fill: parent; margins: 30 } } } }
            ]
        }
        LargeAreaInfo { id: largeAreaInfo; height: Math.min(900, root.height - 226); anchors { right: parent.right; rightMargin: 36; top: parent.top; topMargin: 190 } }
    }
    C.SmallAreaView {
        id: smallArea
        anchors.fill: parent
        _areaButton: areaButton
        _restaurantInfo: restaurantInfo
        _coinCount: coinCount
        _helpButton: smallHelp
        _locationPrefab: Component { FranchiseLocation { map: points } }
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
        FranchiseInfo { id: restaurantInfo; height: Math.min(900, root.height - 226); anchors { right: parent.right; rightMargin: 36; top: parent.top; topMargin: 190 } }
    }
    CloseButton { id: closePanel; visible: root.panel; anchors { rightMargin: 6; topMargin: 160 } } // on the corner of either panel
}
