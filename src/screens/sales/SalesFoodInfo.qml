import QtQuick
import Tarvik as C
import "../../ui/widgets"
import "widgets"

// A dish of the menu board; the day pauses meanwhile.
C.SalesFoodInfo {
    x: 36; y: 132
    _close: card.close
    _foodInfo: foodInfo
    InfoCard { id: card; FoodInfo { id: foodInfo; width: parent.width; withCost: true } }
}
