import QtQuick
import Tarvik

// The part of its parent that no notch and no round corner of the screen cuts off.
Item {
    readonly property rect part: Game.safeArea
    x: parent.width * part.x
    y: parent.height * part.y
    width: parent.width * part.width
    height: parent.height * part.height
}
