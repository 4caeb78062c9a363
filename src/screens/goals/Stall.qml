import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// One stall of the market, with one dish.
C.BazaarCell {
    id: cell
    _foodIcon: foodIcon
    _foodTypeIcon: foodTypeIcon
    _categoryIcon: categoryIcon
    _foodName: foodName
    _foodPrice: foodPrice
    _stockCount: stockCount
    _restaurantFoodCount: restaurantFoodCount
    _operationNode: operationNode
    onBought: thanks.restart()                     // the dish hops, coins ring
    Image { source: C.Game.picture("goals/stall_" + ["red", "gold", "green", "blue", "pink"][Math.max(0, cell.place) % 5]) }
    SequentialAnimation {
        id: thanks
        ParallelAnimation {
            NumberAnimation { target: coins; property: "t"; from: 0; to: 1; duration: 700 }
            SequentialAnimation {
                NumberAnimation { target: foodIcon; property: "y"; to: 96; duration: 140; easing.type: Easing.OutQuad }
                NumberAnimation { target: foodIcon; property: "y"; to: 154; duration: 420; easing.type: Easing.OutBounce }
            }
        }
    }
    Burst { id: coins; picture: "sprite/coin"; count: 9; reach: 230; size: 64; x: 215; y: 250; t: 1 }
    Image { id: foodIcon; width: 204; height: 204; sourceSize: Qt.size(408, 408); fillMode: Image.PreserveAspectFit; x: 113; y: 154; visible: !cell.soldOut }
    C.SmallPerson { who: "0304003"; clip: "Sleep"; size: 1.3; x: 215; y: 360; visible: cell.soldOut } // nothing left to sell
    UITypeIcon { id: categoryIcon; width: 58; height: 58; x: 60; y: 146 }
    Image { id: foodTypeIcon; width: 58; height: 58; fillMode: Image.PreserveAspectFit; x: 60; y: 212 }
    Tag { id: stockCount; visible: !cell.soldOut; kind: "wood"; anchors { right: parent.right; rightMargin: 56 } y: 146 }
    Tag { visible: cell.soldOut; text: C.Game.text("ui_sold_out"); kind: "danger"; anchors { right: parent.right; rightMargin: 56 } y: 146 }
    Plate {
        look: "card"; x: 30; y: 366; width: 370; height: cell.soldOut ? 176 : 398
        Label { id: foodName; size: 36; fit: true; width: 330; height: 46; x: 20; y: 10; horizontalAlignment: Text.AlignHCenter }
        Row {
            anchors.horizontalCenter: parent.horizontalCenter; y: 56; spacing: 34
            UIIconLabel { id: foodPrice; icon: "sprite/coin"; size: 34 }
            UIIconLabel { id: restaurantFoodCount; icon: "basket"; size: 34 }
        }
        C.FoodOperationNode {                      // how many, and buy
            id: operationNode; x: 20; y: 100; width: 330; height: 284; visible: !cell.soldOut
            _slider: slider
            _countText: countText
            _maxText: maxText
            _action: action
            _totalCost: sum
            readonly property int count: slider.value
            UISlider { id: slider; width: 290; x: 20; tint: "green"; _minusButton: minus; _plusButton: plus }
            StepButton { id: minus; sign: "−"; y: 88 }
            StepButton { id: plus; sign: "+"; y: 88; anchors.right: parent.right }
            Label { id: countText; size: 52; font.weight: Font.Black; anchors { horizontalCenter: parent.horizontalCenter; verticalCenter: minus.verticalCenter; horizontalCenterOffset: -22 } }
            Label { id: maxText; size: 28; color: Theme.inkSoft; anchors { left: countText.right; baseline: countText.baseline } }
            Item { id: sum; property string text }
            PushButton { id: action; kind: "good"; width: 330; height: 98; y: 186; icon: "sprite/coin"; text: operationNode.count ? sum.text : C.Game.text("ui_buy"); interactable: operationNode.count > 0 }
        }
        Label { visible: cell.soldOut; text: C.Game.text("ui_bazaar_sold_out"); size: 34; color: Theme.inkSoft; width: parent.width; horizontalAlignment: Text.AlignHCenter; y: 112 }
    }
}
