import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

TitleView {
    id: root
    anchors.fill: parent
    _touchBlocker: area
    _titleMenu: menu
    _version: version
    _userOpenID: openId
    Image { anchors.fill: parent; source: Theme.background("title"); fillMode: Image.PreserveAspectCrop; verticalAlignment: Image.AlignBottom }
    Item {                                         // the stage of 1920 × 1080, whatever the screen's shape
        width: 1920; height: 1080
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom }
        Appear {
            width: 1000; height: 420; from: .5
            anchors.horizontalCenter: parent.horizontalCenter
            y: 10
            Image { source: Game.picture("logo") }
            Ribbon { text: Game.text("ui_title_ribbon"); look: "ribbon_good"; size: 40; anchors.horizontalCenter: parent.horizontalCenter; y: 352 }
        }
        Person { who: "mocha"; size: 420; x: 480; y: 590 }
        Person { who: "mochi"; size: 400; x: 1110; y: 610; beat: 1300 }
        Person { who: "anzu"; size: 370; x: 200; y: 660; beat: 1700 }
        Person { who: "yuzu"; size: 370; x: 1400; y: 660; beat: 1600; flip: true }
        Item {
            anchors.horizontalCenter: parent.horizontalCenter
            y: 968; width: 640; height: 96
            OutlineText { text: Game.text("ui_title_tap"); size: 56; family: Theme.title; weight: Font.Normal; anchors.centerIn: parent; thick: 7 }
            SequentialAnimation on scale { loops: Animation.Infinite; NumberAnimation { to: 1.06; duration: 700; easing.type: Easing.InOutSine } NumberAnimation { to: 1; duration: 700; easing.type: Easing.InOutSine } }
        }
    }
    TouchBlocker { id: area; anchors.fill: parent; _oneShot: false }
    RoundIcon { id: menu; icon: "gear"; text: Game.text("ui_menu"); anchors { right: parent.right; rightMargin: 40 } y: 36 }
    Row {
        spacing: 28
        anchors { left: parent.left; bottom: parent.bottom; margins: 24 }
        OutlineText { id: openId; size: Theme.tiny; thick: 3 }
        OutlineText { id: version; size: Theme.tiny; thick: 3 }
    }
}
