import QtQuick
import Tarvik as C
import "../../ui/widgets"
import "widgets"

// How fast one reads, and how loud. The line below shows the speed at once.
C.StorySettingDialogView {
    id: root
    anchors.fill: parent
    _close: close
    _reset: reset
    _textSpeedButtons: speeds
    _bgm: bgm.slider
    _se: se.slider
    _voice: voice.slider
    component Volume: Row {
        property alias text: caption.text
        property alias icon: picture.name
        property alias slider: slider
        spacing: 20
        Picture { id: picture; size: 76; anchors.verticalCenter: parent.verticalCenter }
        Label { id: caption; width: 190; height: 88 }
        UISlider { id: slider; width: 620; _maxValue: 10 }
        Label { text: slider.value; size: 38; width: 120; height: 88; horizontalAlignment: Text.AlignRight }
    }
    Panel {
        title: C.Game.text("ui_option")
        width: 1240; height: 880; anchors { centerIn: parent; verticalCenterOffset: 20 }
        Column {
            anchors.horizontalCenter: parent.horizontalCenter; spacing: 18
            Item {
                width: 1120; height: 88
                Label { text: C.Game.text("ui_story_speed"); height: 88 }
                C.UIButtonGroup {
                    id: speeds
                    width: choices.width; height: 88; anchors.right: parent.right
                    Row {
                        id: choices
                        spacing: 18
                        Choice { objectName: "Slow"; text: C.Game.text("ui_story_speed_slow"); width: 250; height: 88 }
                        Choice { objectName: "Normal"; text: C.Game.text("ui_story_speed_normal"); width: 250; height: 88 }
                        Choice { objectName: "Fast"; text: C.Game.text("ui_story_speed_fast"); width: 250; height: 88 }
                    }
                }
            }
            Plate {
                look: "well"; width: 1120; height: 110
                Label {
                    readonly property string line: C.Game.text("ui_story_speed_line")
                    property int shown: 0
                    text: line.slice(0, shown); size: 42; anchors { fill: parent; leftMargin: 150 }
                    Timer { interval: 1000 * root.pace; repeat: true; running: root.visible; onTriggered: parent.shown = (parent.shown + 1) % (parent.line.length + 40) }
                }
                UIFaceIcon { who: "mocha"; width: 96; height: 96; x: 26; anchors.verticalCenter: parent.verticalCenter }
            }
            Item { width: 1; height: 1 }
            Volume { id: bgm; icon: "musical-notes"; text: C.Game.text("ui_option_bgm") }
            Volume { id: se; icon: "bellhop-bell"; text: C.Game.text("ui_option_se") }
            Volume { id: voice; icon: "studio-microphone"; text: C.Game.text("ui_option_voice") }
        }
        PushButton { id: reset; text: C.Game.text("ui_reset"); kind: "plain"; width: 360; anchors { left: parent.left; bottom: parent.bottom; leftMargin: 16 } }
        PushButton { id: close; text: C.Game.text("ui_story_read_on"); width: 420; anchors { right: parent.right; bottom: parent.bottom; rightMargin: 16 } }
    }
}
