import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"
import "widgets"

// From below: place, people, text and what it speaks of, covers, the finger, the menu.
C.StoryPlayer {
    id: root
    anchors.fill: parent
    _storyStage: stage
    _storyLog: log
    _touchLayer: finger
    _storyMenu: menu
    _hideUis: [chat, menu]
    C.UIBlocker { anchors.fill: parent }
    C.StoryStage {
        id: stage
        anchors.fill: parent
        _backGround: background
        _rain: rain
        _blackOut: blackOut
        _left: left
        _center: center
        _right: right
        _chat: chat
        _bubbleChat: bubbleChat
        _uiCameraRig: rig
        _frontBlackOut: frontBlackOut
        _whiteOut: whiteOut
        C.UICameraRig {
            id: rig
            anchors.fill: parent
            _rigRect: world
            _viewportRect: rig
            _contentSizeRect: world
            _followRects: []
            Item {
                id: world
                width: parent.width; height: parent.height
                C.StoryPicture {
                    id: background
                    _crop: true
                    anchors { fill: parent; margins: -40 } // a shake never shows its edge
                    Rectangle { anchors.fill: parent; color: Theme.night; opacity: .08 } // the place steps back a little
                }
                Rain { id: rain; visible: false; anchors.fill: background }
                Standing { id: left; x: root.width / 2; bubbles: stage.bubbles; _inOrigin: stage.bubbles ? -660 : -500 }
                Standing { id: center; x: root.width / 2; bubbles: stage.bubbles }
                Standing { id: right; x: root.width / 2; bubbles: stage.bubbles; _inOrigin: stage.bubbles ? 660 : 500; _defaultFlipped: true }
            }
        }
        StoryChat { id: chat }
        StoryBubbleChat { id: bubbleChat }
        C.StoryBlackOut {
            id: blackOut
            _blackOutCurtain: curtain
            _blackOutTime: iris
            anchors.fill: parent; visible: false
            Item {
                id: curtain
                property real progress: 0          // from the left, with a soft hem
                readonly property real hem: 240
                anchors.fill: parent
                Rectangle { width: parent.width; height: parent.height; x: curtain.progress * (width + curtain.hem) - width - curtain.hem; color: "black" }
                Rectangle {
                    x: curtain.progress * (parent.width + curtain.hem) - curtain.hem; width: curtain.hem; height: parent.height
                    gradient: Gradient { orientation: Gradient.Horizontal; GradientStop { position: 0; color: "black" } GradientStop { position: 1; color: "transparent" } }
                }
            }
            C.TransitionMask { id: iris; anchors.fill: parent; _mask: 1.1 * Math.hypot(width, height) }
        }
        Rectangle { id: whiteOut; anchors.fill: parent; color: "white"; opacity: 0 }
        Rectangle { id: frontBlackOut; anchors.fill: parent; color: "black"; opacity: 0 }
    }
    C.TouchBlocker { id: finger; anchors.fill: parent; _oneShot: false }
    StoryMenu { id: menu; anchors.topMargin: background.visible ? 28 : 132 } // over a screen it leaves the purse free
    StoryLog { id: log }
}
