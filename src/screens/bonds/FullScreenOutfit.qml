import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// The picture, as large as the screen and larger. One finger moves it, two make it grow.
StaffFullScreenOutfitView {
    id: root
    anchors.fill: parent
    _close: close
    _staffImage: figure
    _availableArea: availableArea
    PlacePicture { anchors.fill: parent; place: "collection_room" }
    Rectangle { anchors.fill: parent; color: Theme.night; opacity: .25 }
    ImagePanZoom {
        id: availableArea
        anchors.fill: parent; clip: true
        _rigRect: imageContainer; _followRects: []; _viewportRect: availableArea; _contentSizeRect: imageContainer
        Item {
            id: imageContainer
            width: figure.width; height: figure.height
            Image { source: Theme.skin("rays"); width: 1500; height: 1500; anchors.centerIn: parent; opacity: .5 }
            StaffStandingImage { id: figure; size: root.height - 6 }
        }
    }
    Plate {                                        // goes with the first touch
        look: "pill"; width: words.implicitWidth + 70; height: 76; opacity: availableArea.touched ? 0 : 1; anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: 50 }
        Behavior on opacity { NumberAnimation { duration: Theme.fade } }
        Label { id: words; text: Game.text("ui_album_pinch"); size: 30; anchors.centerIn: parent }
    }
    CloseButton { id: close; anchors.margins: Theme.edgeGap }
}
