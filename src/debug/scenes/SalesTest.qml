import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

SalesTestView {
    id: root
    component Tab: Chip { objectName: text; width: 240; height: 88; on: !interactable }
    component Person: TestStaffCell {              // a row to choose from
        width: 830; height: 124
        _staffIcon: icon
        _id: number
        _info: info
        _touchArea: button
        Pressable {
            id: button
            anchors { fill: parent; bottomMargin: 8 }
            Rectangle { anchors.fill: parent; radius: 12; color: Theme.paper }
            Image { id: icon; width: 108; height: 108; x: 16; y: 4; fillMode: Image.PreserveAspectFit }
            Label { id: info; size: Theme.small; x: 150; width: 400; height: parent.height }
            Label { id: number; size: Theme.small; color: Theme.inkSoft; x: 560; height: parent.height }
        }
    }
    component People: ScrollerCellContainer {
        y: 240; width: 860; height: parent.height - 240
        _scroller: list
        _cellSize: 124
        _cellPrefab: Component { Person {} }
        Scroller { id: list; anchors.fill: parent }
        ScrollMark { list: list; height: list.height; anchors.right: parent.right }
    }
    anchors.fill: parent
    _buttonGroup: tabs
    _container: pages
    _gameInfo: gameInfo
    _parameterFoods: [p1, p2, p3, p4, p5, p6, p7, p8]
    _parameterCooks: [pc1, pc2, pc3, pc4]
    _parameterSellers: [ps1, ps2, ps3, ps4]
    _start: start
    _loadDatatable: load
    _lastUpdatedDatatable: updated
    _foodIcon: foodIcon
    _foodInfo: foodInfo
    _shelves: [s1, s2, s3, s4, s5, s6, s7, s8]
    _foodScroller: foods
    _cookSlots: [c1, c2, c3, c4]
    _sellerSlots: [w1, w2, w3, w4]
    _cookScroller: cooks
    _sellerScroller: sellers
    Rectangle { anchors.fill: parent; color: Theme.sand }
    UIButtonGroup { id: tabs; x: 40; y: 30; width: 780; height: 88; Row { spacing: 14; Tab { text: "Parameter" } Tab { text: "Food" } Tab { text: "Staff" } } }
    Item {
        id: pages
        anchors { fill: parent; margins: 40; topMargin: 140 }
        Item {
            objectName: "Parameter"; anchors.fill: parent
            Label { id: gameInfo; size: Theme.small }
            Grid { y: 94; columns: 4; spacing: 10; TestFoodShelf { id: p1 } TestFoodShelf { id: p2 } TestFoodShelf { id: p3 } TestFoodShelf { id: p4 } TestFoodShelf { id: p5 } TestFoodShelf { id: p6 } TestFoodShelf { id: p7 } TestFoodShelf { id: p8 } }
            Row { y: 440; spacing: 10; TestPlace { id: pc1 } TestPlace { id: pc2 } TestPlace { id: pc3 } TestPlace { id: pc4 } }
            Row { x: 900; y: 440; spacing: 10; TestPlace { id: ps1 } TestPlace { id: ps2 } TestPlace { id: ps3 } TestPlace { id: ps4 } }
            Row {
                y: 700; spacing: 30; anchors.right: parent.right
                Label { id: updated; size: Theme.small; height: load.height }
                PushButton { id: load; kind: "plain"; text: "Log in, fetch tables"; width: 480 }
                PushButton { id: start; text: "Start"; width: 380; interactable: false }
            }
        }
        Item {
            objectName: "Food"; anchors.fill: parent
            Grid { columns: 4; spacing: 10; TestFoodShelf { id: s1 } TestFoodShelf { id: s2 } TestFoodShelf { id: s3 } TestFoodShelf { id: s4 } TestFoodShelf { id: s5 } TestFoodShelf { id: s6 } TestFoodShelf { id: s7 } TestFoodShelf { id: s8 } }
            Image { id: foodIcon; y: 350; width: 140; height: 140 }
            Label { id: foodInfo; y: 500; size: Theme.small }
            ScrollerGridCellContainer {
                id: foods
                x: 200; y: 340; width: 1560; height: parent.height - 340
                _scroller: foodRows
                _gridCellSize: Qt.size(170, 180)
                _gridCount: 9
                _cellPrefab: Component {
                    TestFoodCell {
                        width: 170; height: 180; _icon: icon; _id: number; _touchArea: button
                        Pressable { id: button; anchors { fill: parent; margins: 4 } Rectangle { anchors.fill: parent; radius: 12; color: Theme.paper } Image { id: icon; x: 21; y: 6; width: 120; height: 120 } Label { id: number; size: Theme.tiny; y: 132; width: parent.width; horizontalAlignment: Text.AlignHCenter } }
                    }
                }
                Scroller { id: foodRows; anchors.fill: parent }
                ScrollMark { list: foodRows; height: foodRows.height; anchors.right: parent.right }
            }
        }
        Item {
            objectName: "Staff"; anchors.fill: parent
            Row { spacing: 10; TestPlace { id: c1 } TestPlace { id: c2 } TestPlace { id: c3 } TestPlace { id: c4 } }
            Row { x: 900; spacing: 10; TestPlace { id: w1 } TestPlace { id: w2 } TestPlace { id: w3 } TestPlace { id: w4 } }
            People { id: cooks }
            People { id: sellers; x: 900 }
        }
    }
}
