import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

// Who speaks, what, and a mark to go on. The name stands below the speaker.
C.StoryChat {
    id: root
    property real fromMiddle: 0                    // where the speaker stands
    property int job: 0                            // colours the name
    readonly property string kind: ["wood", "danger", "info", "good"][job] || "wood"
    anchors.fill: parent
    _center: center
    _centerImage: centerImage
    _centerNativeSizeImage: centerNativeSizeImage
    _frame: frame
    _window: box
    _chatEndMark: chatEndMark
    _autoMark: autoMark
    _name: name
    _smallText: smallText
    _normalText: normalText
    _bigText: bigText
    _frameOriginalSize: Qt.size(380, 380)
    component Line: Label {
        textFormat: Text.StyledText; wrapMode: Text.Wrap; lineHeight: 1.06; verticalAlignment: Text.AlignTop; elide: Text.ElideNone
        anchors { fill: parent; leftMargin: 64; rightMargin: 120; topMargin: 56 }
    }
    Item {
        id: box
        width: Math.min(1680, parent.width - 72); height: 234
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 24 }
        Skin { name: "window"; anchors.bottomMargin: -120 } // beyond the edge: nobody's apron shows below
        Line { id: smallText; visible: false; size: 38; color: Theme.inkSoft }
        Line { id: normalText; size: 46 }
        Line { id: bigText; visible: false; size: 58; font.weight: Font.Black }
        Item {
            visible: name.text; width: Math.max(220, name.implicitWidth + 80); height: 80; y: -42
            x: Math.max(56, Math.min((parent.width - width) / 2 + root.fromMiddle, parent.width - width - 56))
            Skin { name: "small_" + root.kind }
            OutlineText { id: name; size: 44; edge: Theme.edge[root.kind]; anchors.centerIn: parent; anchors.verticalCenterOffset: -4 }
        }
        GoOnMark { id: chatEndMark; visible: false; anchors { right: parent.right; bottom: parent.bottom; rightMargin: 40; bottomMargin: 32 } }
        Tag {
            id: autoMark
            visible: false; text: C.Game.text("ui_story_auto"); kind: "good"; anchors.verticalCenter: parent.top; anchors.verticalCenterOffset: 4
            x: root.fromMiddle > 0 ? 70 : parent.width - width - 70
            SequentialAnimation on opacity { loops: Animation.Infinite; running: autoMark.visible; NumberAnimation { to: .8; duration: 900; easing.type: Easing.InOutSine } NumberAnimation { to: 1; duration: 900; easing.type: Easing.InOutSine } }
        }
    }
    Item {                                         // a dish or a thing, over the people
        id: center
        width: frame.width; height: frame.height; anchors.horizontalCenter: parent.horizontalCenter; y: parent.height - 580 - height / 2
        Image { source: Theme.skin("glow"); width: parent.width * 2; height: width; anchors.centerIn: parent }
        Plate { id: frame; look: "bubble"; width: 380; height: 380 }
        Image { id: centerImage; width: 300; height: 300; sourceSize: Qt.size(600, 600); fillMode: Image.PreserveAspectFit; anchors.centerIn: parent }
        Image { id: centerNativeSizeImage; anchors.centerIn: parent }
    }
}
