pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"
import "widgets"

// What is in the bag, and what it leaves in the purse. The stamina offer uses it too.
ShopPackageView {
    id: root
    anchors.fill: parent
    _titleText: panel
    _scroller: scroller
    _pearlContainer: pearlContainer
    _freePearlBefore: freePearl.before
    _freePearlAfter: freePearl.after
    _paidPearlBefore: paidPearl.before
    _paidPearlAfter: paidPearl.after
    _pearlShortage: pearlShortage
    _shortageCurrentPearl: current.after
    _purchasePrice: purchaseButton
    _purchaseButton: purchaseButton
    _cancelButton: cancelButton

    component Thing: ShopPackageCell {
        width: rows.width
        _itemIcon: itemIcon
        _itemName: itemName
        _itemDescription: itemDescription
        _ownCount: ownCount
        Plate {
            look: "slot"; anchors { fill: parent; bottomMargin: 16 }
            UIItemIcon { id: itemIcon; x: 18; width: 140; height: 140; anchors.verticalCenter: parent.verticalCenter }
            Label { id: itemName; size: 36; font.weight: Font.Black; x: 184; y: 20; width: 500; height: 48 }
            Label { id: itemDescription; size: Theme.small; color: Theme.inkSoft; wrapMode: Text.Wrap; verticalAlignment: Text.AlignTop; x: 184; y: 74; width: parent.width - 214; height: parent.height - 84 }
            Label { id: ownCount; property int value: 0; text: Game.text("ui_shop_own", { count: value }); size: Theme.small; anchors { right: parent.right; rightMargin: 28 } y: 26 }
        }
    }

    Panel {
        id: panel
        property alias text: panel.title
        width: 1240; height: scroller.height + 470; anchors { centerIn: parent; verticalCenterOffset: 20 }
        ScrollerCellContainer {
            id: scroller
            width: parent.width; height: Math.min(470, rows.contentHeight)
            _scroller: rows
            _cellPrefab: Component { Thing {} }
            Scroller { id: rows; anchors { fill: parent; rightMargin: 30 } }
            ScrollMark { list: rows; height: rows.height; anchors.right: parent.right }
        }
        Column {
            id: pearlContainer
            width: parent.width; y: scroller.height + 20; spacing: 12
            PearlChange { id: freePearl; name: Game.text("ui_pearl"); width: parent.width }
            PearlChange { id: paidPearl; name: Game.text("ui_paid_pearl"); paid: true; width: parent.width }
        }
        Column {
            id: pearlShortage
            width: parent.width; y: scroller.height + 20; spacing: 24
            PearlChange { id: current; only: true; name: Game.text("ui_pearl"); width: parent.width }
            Message { text: Game.text("ui_pearl_shortage"); color: Theme.inkBad; size: Theme.body; width: parent.width }
        }
        PushButton { id: cancelButton; kind: "plain"; text: Game.text("ui_cancel"); width: 400; anchors { left: parent.left; bottom: parent.bottom } }
        PushButton { id: purchaseButton; property int value: 0; icon: "pearl"; text: Game.text("ui_shop_package_purchase", { count: value }); width: 500; anchors { right: parent.right; bottom: parent.bottom } }
    }
}
