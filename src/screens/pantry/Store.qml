pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"
import "widgets"

// The pantry: today's shelves on the left, the stock on the right, the thumb's buttons below it.
C.StoreView {
    id: root
    anchors.fill: parent
    _back: back
    _openDecoration: openDecoration
    _openCompost: openCompost
    _expandShelf: expandShelf
    _stockScroller: stock
    _shelfScroller: places
    _sortViewButtonWithToggle: sort
    _shelfTotalCount: total
    _shelfSortLabel: shelfSortLabel
    _takings: takings
    _stockTags: tags
    _shelfCover: shelfCover
    _effectAnimator: effect
    _inventoryTabGroup: tabs
    _operationToStock: toStock
    _operationToShelf: toShelf
    _operationToStockExpand: toStockExpand
    _operationToShelfExpand: toShelfExpand
    _reset: reset
    _reproduction: reproduction
    _coin: coin
    _statusHeader: statusHeader
    _toShelfContainer: toShelfContainer
    _toStockContainer: toStockContainer
    _hint: hint

    component Move: PushButton { property var panel; kind: panel.kind; height: 112; size: 46; width: panel.wide ? 136 : 170 }
    component Moves: C.StoreOperationButton {
        id: moves
        property bool wide: false                  // one more button
        property string kind: "good"
        property string sign: "+"
        property string all
        anchors { fill: parent; leftMargin: 270; rightMargin: 16 }
        _operation1: one
        _operation10: ten
        _operation50: fifty
        _operation100: wide ? hundred : null
        _operationMAX: most
        Row {
            spacing: moves.wide ? 10 : 14; anchors { right: parent.right; verticalCenter: parent.verticalCenter }
            Move { id: one; panel: moves; text: moves.sign + "1" }
            Move { id: ten; panel: moves; text: moves.sign + "10" }
            Move { id: fifty; panel: moves; text: moves.sign + "50" }
            Move { id: hundred; panel: moves; text: moves.sign + "100"; visible: moves.wide }
            Move { id: most; panel: moves; text: moves.all }
        }
    }
    component Head: Rectangle {
        property string text
        property bool marked: false
        height: 40; radius: 20; color: marked ? "#5d3218" : "transparent"
        Label { text: parent.text; size: 24; fit: true; width: parent.width - 12; x: 6; height: parent.height; horizontalAlignment: Text.AlignHCenter; color: parent.marked ? "#cdf0a0" : Theme.inkSoft }
    }

    C.UIBlocker { anchors.fill: parent }
    Image { anchors.fill: parent; source: Theme.background("pantry"); fillMode: Image.PreserveAspectCrop }
    UIBack { id: back; x: 36; y: 28; title: C.Game.text("ui_store") }
    StatusHeader { id: statusHeader; x: 340; y: 36 }
    Row {
        anchors { right: parent.right; rightMargin: 36; top: parent.top; topMargin: 32 } spacing: 16
        PushButton { id: openCompost; kind: "plain"; compact: true; height: 88; icon: "seedling"; text: C.Game.text("ui_compost"); size: 30 }
        PushButton { id: openDecoration; kind: "plain"; compact: true; height: 88; icon: "paintbrush"; text: C.Game.text("ui_decoration"); size: 30 }
        Item { width: 16; height: 1 }
        Purse { id: coin; anchors.verticalCenter: parent.verticalCenter }
    }

    Plate {                                        // today's shelves
        id: shelves
        look: "window"; x: 36; y: 140; width: 812; height: parent.height - 176
        Label { text: C.Game.text("ui_shelves"); size: 40; font.weight: Font.Black; x: 40; y: 14; height: 58 }
        Label { id: shelfSortLabel; size: 24; color: Theme.inkSoft; x: 42; y: 68; height: 36 }
        Bar { id: total; property bool marked: false; tint: marked ? "red" : "green"; width: 250; height: 46; anchors { right: expandShelf.left; rightMargin: 10; verticalCenter: expandShelf.verticalCenter } }
        StepButton { id: expandShelf; anchors { right: parent.right; rightMargin: 30; top: parent.top; topMargin: 20 } }
        C.ScrollerGridCellContainer {
            id: places
            x: 36; y: 112; width: 740; height: shelves.height - 376
            _scroller: placeRows
            _gridCellSize: Qt.size(184, 264)
            _gridCount: 4
            _cellPrefab: Component { StoreShelfCell {} }
            Item { anchors.fill: parent; clip: true; Column { Repeater { model: Math.max(0, Math.ceil(places.height / 264)); Item { width: 740; height: 264; ShelfBoard {} } } } }
            Scroller { id: placeRows; anchors.fill: parent }
            ScrollMark { list: placeRows; height: parent.height; anchors.left: parent.right }
        }
        Item {                                     // falls over the shelves while they are filled as yesterday
            id: shelfCover
            clip: true; anchors.fill: places
            Row { Repeater { model: 10; Rectangle { required property int index; width: 74; height: shelfCover.height; color: index % 2 ? "#fff3da" : "#ee7a68" } } }
            Rectangle { anchors.fill: parent; gradient: Gradient { GradientStop { position: 0; color: "#50802010" } GradientStop { position: .2; color: "#00802010" } GradientStop { position: .9; color: "#00802010" } GradientStop { position: 1; color: "#50802010" } } }
            Person { who: "mocha"; size: 430; beat: 300; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -20 } }
            OutlineText { text: C.Game.text("ui_shelf_reproduction_show"); size: 56; edge: Theme.edge.danger; thick: 8; anchors.horizontalCenter: parent.horizontalCenter; y: 34 }
        }
        Plate {
            look: "well"; x: 36; width: 740; height: 64; anchors { top: places.bottom; topMargin: 14 }
            Picture { name: "gold-coin"; size: 52; x: 14; anchors.verticalCenter: parent.verticalCenter }
            Label { text: C.Game.text("ui_shelf_takings"); size: 30; color: Theme.inkSoft; x: 80; height: parent.height }
            Label { id: takings; size: 42; font.weight: Font.Black; height: parent.height; anchors { right: parent.right; rightMargin: 24 } }
        }
        PushButton { id: reproduction; text: C.Game.text("ui_shelf_reproduction"); icon: "basket"; width: 430; height: 112; size: 44; anchors { left: parent.left; leftMargin: 36; bottom: parent.bottom; bottomMargin: 36 } }
        PushButton { id: reset; text: C.Game.text("ui_shelf_reset"); kind: "plain"; width: 290; height: 112; size: 32; anchors { right: parent.right; rightMargin: 36; bottom: parent.bottom; bottomMargin: 36 } }
    }

    Item {                                         // the stock
        anchors { left: shelves.right; leftMargin: 16; right: parent.right; rightMargin: 36; top: shelves.top; bottom: shelves.bottom }
        C.UIButtonGroup {
            id: tabs
            x: 8; width: 560; height: 92
            Row {
                spacing: -2
                UITab { objectName: "All"; text: C.Game.text("ui_all"); width: 112 }
                UITab { objectName: "Japanese"; text: C.Game.text("ui_japanese"); width: 145 }
                UITab { objectName: "Western"; text: C.Game.text("ui_western"); width: 145 }
                UITab { objectName: "Oriental"; text: C.Game.text("ui_oriental"); width: 145 }
            }
        }
        SortViewButtonWithToggle { id: sort; anchors { right: parent.right; rightMargin: 4 } y: -6 }
        Plate {
            anchors { fill: parent; topMargin: 84; bottomMargin: 152 }
            C.StoreStockTags {
                id: tags
                y: 10; width: tagRow.width; height: 40; anchors { right: parent.right; rightMargin: 130 }
                _priceTag: priceTag
                _popularityTag: popularityTag
                _cookTimeTag: cookTimeTag
                Row {
                    id: tagRow
                    Head { id: priceTag; text: C.Game.text("ui_shelf_sell_price"); width: 124 }
                    Head { id: popularityTag; text: C.Game.text("ui_shelf_popularity"); width: 150 }
                    Head { id: cookTimeTag; text: C.Game.text("ui_shelf_time"); width: 90 }
                    Head { text: C.Game.text("ui_shelf_stock"); width: 140 }
                }
            }
            C.ScrollerCellContainer {
                id: stock
                anchors { fill: parent; margins: 14; topMargin: 54 }
                _scroller: stockRows
                _cellSize: 118
                _cellPrefab: Component { StoreInventoryCell { width: stockRows.width } }
                Scroller { id: stockRows; anchors { fill: parent; rightMargin: 6 } spacing: 6; padding: 4 }
                ScrollMark { list: stockRows; height: parent.height; anchors { left: parent.right; leftMargin: -8 } }
                Nothing { visible: stockRows.empty; text: C.Game.text(sort.hiding ? "ui_filter_empty" : "ui_shelf_no_dish"); width: parent.width; anchors.centerIn: parent }
            }
        }
        Plate {
            look: "night"; anchors { left: parent.left; right: parent.right; bottom: parent.bottom } height: 140
            UIFaceIcon { who: "kurumi"; width: 104; height: 104; x: 20; anchors.verticalCenter: parent.verticalCenter }
            Message { id: hint; size: 36; color: "white"; flushLeft: true; x: 146; width: parent.width - 180; height: parent.height }
            Item {
                id: toShelfContainer
                anchors.fill: parent
                Label { text: C.Game.text("ui_to_shelf"); visible: !toShelfExpand.visible; size: 30; color: "white"; x: 146; width: 140; height: parent.height; wrapMode: Text.Wrap }
                Moves { id: toShelf; all: "MAX" }
                Moves { id: toShelfExpand; wide: true; all: "MAX" }
            }
            Item {
                id: toStockContainer
                anchors.fill: parent
                Label { text: C.Game.text("ui_to_stock"); visible: !toStockExpand.visible; size: 30; color: "white"; x: 146; width: 140; height: parent.height; wrapMode: Text.Wrap }
                Moves { id: toStock; kind: "plain"; sign: "−"; all: C.Game.text("ui_all") }
                Moves { id: toStockExpand; wide: true; kind: "plain"; sign: "−"; all: C.Game.text("ui_all") }
            }
            C.UIAnimator {
                id: effect
                data: Tag { id: full; text: C.Game.text(total.value < 1 ? "ui_shelf_no_place" : "ui_shelf_full"); kind: "danger"; size: 36; x: Math.min(-width / 2, effect.parent.width - effect.x - width); y: -height / 2 }
                SequentialAnimation {
                    objectName: "Show"
                    NumberAnimation { target: full; property: "scale"; from: .4; to: 1; duration: Theme.spring; easing { type: Easing.OutBack; overshoot: 4 } }
                    PauseAnimation { duration: 900 }
                    NumberAnimation { target: full; property: "scale"; to: 0; duration: Theme.fade }
                }
            }
        }
    }
}
