pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// The compost: what the field becomes is on the left, what it gets on the right.
C.CompostView {
    id: root
    anchors.fill: parent
    _back: back
    _scrollerCellContainer: foods
    _sortViewButton: sort
    _extraLabel: extraLabel
    _condition: condition
    _listHeaders: headers
    _emptyText: empty
    _compost: compost
    _compostCount: compostCount
    _currentLevel: currentLevel
    _estimatedLevel: estimatedLevel
    _levelUp: levelUp
    _currentProgress: currentProgress
    _estimatedProgress: estimatedProgress
    _remaining: remaining
    _maxMark: maxMark
    _nextItem: nextItem
    _nextText: nextText
    _farmer: farmer
    _says: says
    farmerAsset: "0304004"

    C.UIBlocker { anchors.fill: parent }
    Image { anchors { fill: parent; margins: -50 } source: Theme.background("farm"); fillMode: Image.PreserveAspectCrop }
    UIBack { id: back; x: 36; y: 28; title: C.Game.text("ui_compost") }
    StaffStandingImage { id: farmer; size: 640; x: 60; anchors { bottom: farm.top; bottomMargin: -150 } }
    Says { id: says; width: 300; tail: .2; x: 440; y: farm.y - 342 - height }
    Plate {
        id: farm
        x: 36; width: 700; height: 372; anchors { bottom: parent.bottom; bottomMargin: 36 }
        Row {
            x: 34; y: 20; height: 84; spacing: 16
            Picture { name: "seedling"; size: 76; anchors.verticalCenter: parent.verticalCenter }
            Label { text: C.Game.text("roadmap_farm_rank"); size: 34; color: Theme.inkSoft; height: parent.height }
            Label { id: currentLevel; size: 64; font.weight: Font.Black; height: parent.height }
            Label { id: levelUp; text: "▶"; size: 34; color: Theme.main; anchors.verticalCenter: parent.verticalCenter }
            Label { id: estimatedLevel; size: 72; font.weight: Font.Black; color: Theme.inkGood; height: parent.height }
            Tag { id: maxMark; text: C.Game.text("ui_compost_most"); kind: "good"; anchors.verticalCenter: parent.verticalCenter }
        }
        Item {                                     // the lighter end is what today's basket adds
            x: 34; y: 122; width: parent.width - 68; height: 52
            Bar { id: estimatedProgress; anchors.fill: parent; tint: "amber" }
            Bar { id: currentProgress; height: parent.height; width: parent.width; color: "transparent"; gradient: null; border.width: 0 }
        }
        Label { id: remaining; size: 30; color: Theme.inkSoft; x: 34; y: 182; height: 44 }
        Plate {                                    // what the next level would bring
            look: "slot"; x: 34; y: 246; width: parent.width - 68; height: 96
            Picture { id: nextItem; size: 84; x: 20; anchors.verticalCenter: parent.verticalCenter }
            Label { id: nextText; size: 30; fit: true; width: parent.width - 140; x: 122; height: parent.height }
        }
    }
    Plate {
        anchors { left: farm.right; leftMargin: 24; right: parent.right; rightMargin: 36; top: parent.top; topMargin: 140; bottom: parent.bottom; bottomMargin: 36 }
        Item {
            id: headers
            x: 30; y: 16; width: 500; height: 88
            Label { text: C.Game.text("ui_compost_foods"); size: 38; font.weight: Font.Black; height: 52 }
            Picture { name: "mark-sort"; size: 28; opacity: .6; y: 53 } // as in each row
            Label { id: extraLabel; size: 24; color: Theme.inkSoft; x: 34; y: 50; height: 34 }
        }
        SortViewButton { id: sort; anchors { right: parent.right; rightMargin: 20 } y: 16 }
        C.ScrollerCellContainer {
            id: foods
            anchors { fill: parent; margins: 20; topMargin: 108; bottomMargin: 196 }
            _scroller: rows
            _cellSize: 132
            _cellPrefab: Component { CompostCell { width: rows.width } }
            Scroller { id: rows; anchors { fill: parent; rightMargin: 24 } spacing: 8 }
            ScrollMark { list: rows; height: parent.height; anchors.right: parent.right }
        }
        Nothing { id: empty; icon: "worm"; width: 800; anchors.centerIn: parent }
        Label { id: condition; size: 24; color: Theme.inkSoft; visible: !empty.visible; x: 44; height: 34; anchors { bottom: parent.bottom; bottomMargin: 156 } }
        PushButton { id: compost; text: C.Game.text("ui_compost_feed"); icon: "worm"; width: 620; height: 116; size: 48; anchors { right: parent.right; rightMargin: 28; bottom: parent.bottom; bottomMargin: 24 } }
        Label { text: C.Game.text("ui_compost_chosen"); size: 30; color: Theme.inkSoft; visible: !empty.visible; x: 44; anchors { bottom: parent.bottom; bottomMargin: 104 } }
        Label { id: compostCount; visible: !empty.visible; size: 56; font.weight: Font.Black; height: 76; anchors { left: parent.left; leftMargin: 44; bottom: parent.bottom; bottomMargin: 26 } }
    }
}
