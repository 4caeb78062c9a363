import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

LargeAreaTestView {
    anchors.fill: parent
    _openLargeArea: world
    _openPopupRestaurantArea: country
    Rectangle { anchors.fill: parent; color: Theme.sand }
    Row { anchors.centerIn: parent; spacing: 40; PushButton { id: world; kind: "plain"; text: "World"; width: 400; interactable: false } PushButton { id: country; text: "Country 1"; width: 400 } }
}
