import QtQuick
import Tarvik
import ".."
import "../widgets"

AssetDownloadView {
    anchors.fill: parent
    _progressPercent: percent
    _progressCount: count
    _progressBar: bar
    _tipsText: tip
    _tipsNext: next
    _tipsPrevious: previous
    Image { anchors.fill: parent; source: Theme.background("pantry"); fillMode: Image.PreserveAspectCrop }
    UIBlocker { anchors.fill: parent }
    Item {
        width: 1920; height: 1080
        anchors.centerIn: parent
        Person { who: "kurumi"; size: 620; x: 120; y: 210 }
        Plate {
            look: "bubble"; x: 660; y: 210; width: 1100; height: 330
            Message { id: tip; size: 40; anchors { fill: parent; margins: 50; bottomMargin: 60 } }
            StepButton { id: previous; sign: "‹"; anchors { left: parent.left; leftMargin: -44; verticalCenter: parent.verticalCenter } }
            StepButton { id: next; sign: "›"; anchors { right: parent.right; rightMargin: -44; verticalCenter: parent.verticalCenter } }
        }
        Image { source: Theme.skin("tail"); x: 690; y: 500 }
        Plate {
            look: "card"; x: 360; y: 820; width: 1200; height: 170
            Label { text: Game.text("ui_asset_download"); size: 36; font.weight: Font.Black; x: 40; y: 22 }
            Label { id: count; size: 32; color: Theme.inkSoft; anchors { right: percent.left; rightMargin: 30 } y: 24 }
            Label { id: percent; size: 36; font.weight: Font.Black; anchors { right: parent.right; rightMargin: 40 } y: 22 }
            UIProgressBar { id: bar; glide: 0; x: 40; y: 92; width: 1120; height: 44 }
        }
    }
}
