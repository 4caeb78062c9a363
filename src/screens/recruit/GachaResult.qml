import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"
import "../../ui/templates"

// Everybody who came, before one last tap.
GachaResultView {
    id: root
    anchors.fill: parent
    _tapToClose: tapToClose
    _container: container
    _resultCard: Component { GachaResultCard {} }
    _blackout: blackout
    Image { anchors.fill: parent; source: Theme.background("interior_evening"); fillMode: Image.PreserveAspectCrop }
    Rectangle { anchors.fill: parent; color: Theme.night; opacity: .35 }
    Ribbon { text: Game.text("ui_gacha_result"); look: "ribbon_gold"; visible: container.visible; anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: 24 } }
    Grid {
        id: container
        columns: Math.min(5, children.length); columnSpacing: 34; rowSpacing: 26; scale: children.length > 1 ? 1 : 1.6
        anchors { centerIn: parent; verticalCenterOffset: 26 }
    }
    TouchBlocker {
        id: tapToClose
        anchors.fill: parent; _playHideSe: true
        OutlineText { text: Game.text("ui_tap_to_close"); size: 40; edge: Theme.edge.wood; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 22 } }
    }
    LoadingBlackout { id: blackout; visible: opacity > 0 } // while stories play
}
