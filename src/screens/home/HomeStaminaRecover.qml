import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// The boss is tired: pearls, a film, or a rest.
C.HomeStaminaRecoverView {
    id: root
    anchors.fill: parent
    _cancel: cancel
    _recoverByPearl: recoverByPearl
    _recoverText: recoverText.words
    _recoverCost: recoverByPearl
    _movieContainer: movieContainer
    _recoverByMovie: recoverByMovie
    _pearlHearts: recoverText.hearts
    _movieHearts: movieContainer.hearts
    component Way: Plate {
        id: way
        property alias hearts: hearts
        property alias words: words
        property alias text: words.text
        look: "card"; width: 430; height: 420
        Picture { name: "red-heart"; size: 190; anchors.horizontalCenter: parent.horizontalCenter; y: 8; OutlineText { id: hearts; size: 76; weight: Font.Black; edge: Theme.edge.danger; thick: 9; anchors.centerIn: parent; anchors.verticalCenterOffset: -4 } }
        Message { id: words; size: 32; width: 390; height: 84; anchors.horizontalCenter: parent.horizontalCenter; y: 196 }
    }
    StaffStandingImage { size: 820; x: panel.x - 570; y: panel.y + 70; _staff: "0104004"; _face: "smile" }
    Panel {
        id: panel
        title: C.Game.text("ui_home_stamina")
        width: 1040; height: 780; x: (root.width - width) / 2 + 220; y: 160 + (root.height - 1080) / 2
        Message { text: C.Game.text("ui_home_stamina_message"); size: 38; width: parent.width; height: 100 }
        Row {
            spacing: 32; anchors.horizontalCenter: parent.horizontalCenter; y: 122
            Way {
                id: recoverText
                PushButton { id: recoverByPearl; kind: "good"; icon: "pearl"; size: 46; width: 360; height: 108; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 20 } }
            }
            Way {
                id: movieContainer
                text: C.Game.text("ui_home_stamina_movie")
                RewarededMovieButton { id: recoverByMovie; _defaultTitleKey: "ui_watch"; width: 360; height: 108; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 20 } }
            }
        }
        PushButton { id: cancel; text: C.Game.text("ui_cancel"); kind: "plain"; width: 380; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -6 } }
    }
}
