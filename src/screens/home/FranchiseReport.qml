pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// What the branches sent: the sum first, what was in the parcels, then each branch.
C.FranchiseReportView {
    id: root
    property var workers: []                       // who minds them, by their assets
    property string line                           // from a letter that lay with the money
    anchors.fill: parent
    _ok: ok
    _totalProfit: totalProfit
    _explorerTitle: explorerTitle
    _itemRewards: itemRewards
    _cookTitle: cookTitle
    _soldFoods: soldFoods
    _franchiseRewardsScroller: franchiseRewardsScroller
    _rewardBlockBaseHeight: 82
    _rewardBlockCellHeight: 64
    component Thing: Item {
        property alias icon: icon
        property alias count: count
        width: 300; height: 72; visible: count.text
        Skin { name: "slot" }
        Image { id: icon; width: 64; height: 64; x: 14; y: 3; sourceSize: Qt.size(128, 128); fillMode: Image.PreserveAspectFit }
        Label { id: count; size: 40; fit: true; font.weight: Font.Black; x: 90; width: 188; height: 70; horizontalAlignment: Text.AlignRight }
    }
    _rewardCellPrefab: Component {
        C.FranchiseReportDialogRewardCell {
            _base: base
            _iconLeft: left.icon
            _countLeft: left.count
            _iconRight: right.icon
            _countRight: right.count
            width: 612; height: 80
            Item { id: base }
            Thing { id: left }
            Thing { id: right; x: 312 }
        }
    }
    component Heading: Row {
        property string text
        property alias sign: sign.name
        spacing: 10
        Picture { id: sign; size: 48 }
        Label { text: parent.text; size: 30; color: Theme.inkSoft; height: 48 }
    }
    Repeater {
        model: root.workers.slice(0, 2)
        C.SmallPerson { required property int index; required property string modelData; who: modelData; size: 1.9; x: panel.x + 200 + 186 * index; y: panel.y + 124 }
    }
    C.SmallPerson { who: "00101"; size: 1.9; x: panel.x + 1280; y: panel.y + 124 }
    Panel {
        id: panel
        title: C.Game.text("ui_report_franchise"); ribbon: "ribbon_good"
        width: 1480; height: 808; y: 176 + (root.height - 1080) / 2; anchors.horizontalCenter: parent.horizontalCenter
        Plate {
            id: sum
            look: "card_on"; width: 640; height: 116
            Picture { name: "gold-coin"; size: 100; x: 16; y: 7 }
            OutlineText { id: totalProfit; size: 78; color: "#ffe566"; low: "#ffab2e"; edge: "#8a4310"; thick: 8; anchors { right: parent.right; rightMargin: 28; verticalCenter: parent.verticalCenter } }
        }
        Flickable {
            id: totals
            anchors { left: parent.left; top: sum.bottom; topMargin: 10; bottom: parent.bottom; bottomMargin: 120 } width: 626; clip: true; contentHeight: content.height
            Column {
                id: content
                width: 612; spacing: 8
                Heading { id: explorerTitle; sign: "compass"; text: C.Game.text("ui_report_franchise_items") }
                Column { id: itemRewards; width: 612 }
                Heading { id: cookTitle; sign: "cooking"; text: C.Game.text("ui_report_franchise_foods") }
                Column { id: soldFoods; width: 612 }
            }
        }
        Picture { name: "house-with-garden"; size: 260; visible: !itemRewards.visible && !soldFoods.visible; x: 190; y: 250 }
        ScrollMark { list: totals; anchors { left: totals.right; leftMargin: 2; top: totals.top; bottom: totals.bottom } }
        Plate {
            look: "well"; anchors { right: parent.right; top: parent.top; bottom: parent.bottom; bottomMargin: 120 } width: 710
            C.ScrollerCellContainer {
                id: franchiseRewardsScroller
                anchors { fill: parent; margins: 24 }
                _scroller: branches
                _cellPrefab: Component {
                    C.FranchiseReportDialogRewardBlockCell {
                        _franchiseName: franchiseName
                        _scrollContent: things
                        width: branches.width
                        _scrollCellPrefab: Component {
                            C.ReportRewardItemCell {
                                _itemIcon: itemIcon
                                _itemName: itemName
                                _itemCount: itemCount
                                _base: base
                                width: things.width; height: 60
                                Item { id: base }
                                Image { id: itemIcon; width: 50; height: 50; x: 12; sourceSize: Qt.size(100, 100); fillMode: Image.PreserveAspectFit; anchors.verticalCenter: parent.verticalCenter }
                                Label { id: itemName; size: 30; fit: true; x: 78; height: 60; width: parent.width - 230 }
                                Label { id: itemCount; size: 36; font.weight: Font.Black; anchors { right: parent.right; rightMargin: 26; verticalCenter: parent.verticalCenter } }
                            }
                        }
                        Row { spacing: 10; Picture { name: "house-with-garden"; size: 52 } Label { id: franchiseName; size: 34; font.weight: Font.Black; height: 56 } }
                        Column { id: things; y: 60; width: parent.width; spacing: 4 }
                    }
                }
                Scroller { id: branches; anchors.fill: parent }
                ScrollMark { list: branches; height: branches.height; anchors { right: parent.right; rightMargin: -16 } }
            }
        }
        Message { text: root.line; flushLeft: true; size: 30; color: Theme.inkSoft; width: 700; anchors { bottom: parent.bottom; bottomMargin: 44 - height / 2 } }
        PushButton { id: ok; text: C.Game.text("ui_ok"); width: 420; height: 108; size: 50; x: 836; anchors { bottom: parent.bottom; bottomMargin: -10 } }
    }
}
