import QtQuick
import Tarvik as C

//   UIHelpButton { _images: [Component { HelpPage { text: Game.text("…") } }] }
C.UIHelpButton {
    id: root
    implicitWidth: 88
    implicitHeight: 88
    SpringBody {
        button: root
        Skin { name: "round_info" }
        Picture { name: "mark-help"; size: parent.width * .64; anchors.centerIn: parent; anchors.verticalCenterOffset: -4 }
    }
}
