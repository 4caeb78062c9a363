pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"
import ".."

VoiceTestView {
    component Tab: Chip { objectName: text; width: 200; height: 80; on: !interactable }
    component Go: PushButton { compact: true; kind: "plain"; width: 210; size: Theme.tiny }
    anchors.fill: parent
    _characterDropdown: character
    _characterBaseDropdown: base
    _homeVoiceAssetInputField: asset
    _tabs: tabs
    _character: portrait
    _voiceList: voices
    _homeVoiceList: lines
    _homeVoiceEditList: edit
    _homeVoiceTime: time
    _homeVoiceMenu: menu
    _addHomeEditCell: add
    _removeHomeEditCell: remove
    _copyHomeMilliseconds: copyTimes
    _copyHomeFaces: copyFaces
    _copyHomeVoiceAssetName: copyAsset
    _playHomeVoice: play
    _pauseHomeVoice: pause
    Rectangle { anchors.fill: parent; color: Theme.sand }
    StaffStandingImage { id: portrait; size: 900; x: -60; y: 180 }
    Choice { id: character; x: 40; y: 30 }
    Choice { id: base; x: 40; y: 110 }
    UIButtonGroup { id: tabs; x: 600; y: 30; width: 1220; height: 80; Row { spacing: 12; Tab { text: "TitleCall" } Tab { text: "LoginBonus" } Tab { text: "Bazaar" } Tab { text: "Home" } Tab { text: "Join" } Tab { text: "Other" } } }
    Row { x: 600; y: 124; spacing: 20; Go { id: pause; text: "Pause" } Label { id: time; size: Theme.small; height: 72 } }
    Rows { id: voices; x: 600; y: 210; width: 1260; height: parent.height - 250 }
    ScrollerCellContainer {
        id: lines
        x: 600; y: 210; width: 560; height: parent.height - 250
        _scroller: lineRows
        _cellSize: 80
        _cellPrefab: Component {
            VoiceTestHomeVoiceCell {
                width: lineRows.width; height: 80; _name: name; _play: playLine; _copyData: copyLine
                Label { id: name; size: Theme.tiny; width: 300; height: 72 }
                Go { id: playLine; text: "Play"; width: 110; x: 310 }
                Go { id: copyLine; text: "Edit"; width: 110; x: 430 }
            }
        }
        Scroller { id: lineRows; anchors.fill: parent }
    }
    Item {
        id: menu
        x: 1190; y: 210; width: 680; height: 260
        Field { id: asset; width: 660; height: 72; most: 60 }
        Grid {
            y: 84; columns: 3; spacing: 10
            Go { id: add; text: "Add face" }
            Go { id: remove; text: "Remove face" }
            Go { id: play; text: "Play" }
            Go { id: copyTimes; text: "Copy times" }
            Go { id: copyFaces; text: "Copy faces" }
            Go { id: copyAsset; text: "Copy name" }
        }
    }
    ScrollerCellContainer {
        id: edit
        x: 1190; y: 480; width: 680; height: parent.height - 520
        _scroller: editRows
        _cellSize: 84
        _cellPrefab: Component {
            VoiceTestHomeVoiceEditCell {
                width: editRows.width; height: 84; _number: number; _msInputField: ms; _faceDropdown: face
                Label { id: number; size: Theme.small; height: 72 }
                Field { id: ms; x: 50; width: 220; height: 72; most: 6 }
                Choice { id: face; x: 290; width: 380 }
            }
        }
        Scroller { id: editRows; anchors.fill: parent }
    }
}
