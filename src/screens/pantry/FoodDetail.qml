pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"
import "widgets"

// One dish: what it is, what it earns, and how many more to buy. From a shelf the bought dishes go onto it.
C.FoodDetailView {
    id: root
    anchors.fill: parent
    _foodInfo: foodInfo
    _digitNode: digitNode
    _operation: operation
    _lockContainer: lockContainer
    _favoriteOn: favoriteOn
    _favoriteOff: favoriteOff
    _lockRecipe: lockRecipe
    _noLockRecipe: noLockRecipe
    _stockLabel: stockLabel
    _stockCount: stockCount
    _buyEffect: buyEffect
    _close: close
    Panel {
        id: panel
        width: 1500; height: 824; anchors.centerIn: parent
        FoodInfo { id: foodInfo; width: 720; height: parent.height }
        RoundIcon { id: favoriteOn; icon: "pink-heart"; iconSize: 72; x: 616; y: 0 }
        RoundIcon { id: favoriteOff; icon: "white-heart"; iconSize: 72; x: 616; y: 0 }
        Item {                                     // is there a recipe for it that nobody knows yet?
            anchors.bottom: parent.bottom; width: 720; height: 64
            component Recipe: Row {
                property string icon
                property string text
                spacing: 16; height: parent.height
                Picture { name: parent.icon; size: 52; anchors.verticalCenter: parent.verticalCenter }
                Label { text: parent.text; size: 30; height: parent.height }
            }
            Recipe { id: lockRecipe; icon: "locked"; text: C.Game.text("ui_food_recipe_left") }
            Recipe { id: noLockRecipe; icon: "open-book"; text: C.Game.text("ui_food_recipe_all") }
        }
        Rectangle { width: 3; height: parent.height - 20; x: 756; y: 10; color: Theme.sand }
        Item {
            id: operation
            anchors { right: parent.right; top: parent.top; bottom: parent.bottom } width: 610
            Plate {
                look: "slot"; width: parent.width; height: 84
                Label { id: stockLabel; size: 32; color: Theme.inkSoft; x: 26; height: parent.height }
                Label { id: stockCount; size: 46; font.weight: Font.Black; height: parent.height; anchors { right: parent.right; rightMargin: 26 } }
            }
            FoodOperationDigitNode { id: digitNode; anchors { fill: parent; topMargin: 104 } }
        }
        Item {
            id: lockContainer
            anchors { right: parent.right; top: parent.top; bottom: parent.bottom } width: 610
            Says { text: C.Game.text("ui_food_detail_lock"); size: 40; width: 460; anchors.horizontalCenter: parent.horizontalCenter; y: 184 - height }
            Person { who: "mocha"; size: 560; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -30 } }
        }
    }
    C.UIAnimator {                                 // the dishes hop over to the stock
        id: buyEffect
        property url source
        property real time: 0
        anchors.fill: panel
        data: Repeater {
            model: 7
            Picture {
                required property int index
                readonly property real way: Math.max(0, Math.min(1, buyEffect.time * 1.9 - index * .14))
                source: buyEffect.source; size: 110; x: 1060 + 250 * way + 40 * Math.sin(index * 2); y: 650 - 610 * way - 180 * Math.sin(way * Math.PI) * (index % 2 ? 1 : .6); opacity: way > 0 && way < 1 ? 1 : 0
            }
        }
        NumberAnimation { objectName: "Show"; target: buyEffect; property: "time"; from: 0; to: 1; duration: 800 }
    }
    CloseButton { id: close; of: panel }
}
