import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

// One draw event: in the list of the draw screen and at home.
C.GachaBanner {
    id: root
    property C.UIButton button: area               // at home, the ring of banners takes the touches
    width: 512; height: width * .3125
    _touchArea: button === area ? area : null
    _selectFrame: frame
    _banner: banner
    _name: name
    _pickUp: pickUp
    _reprint: reprint
    _paidOnly: paidOnly
    _limited: limited
    _dateContainer: dateContainer
    _limitedDate: limitedDate
    C.UIButton { id: area; anchors.fill: parent; visible: root.button === area }
    SpringBody {
        button: root.button
        Item { id: frame; anchors { fill: parent; margins: -7 } Skin { name: "card_on" } }
        Image { id: banner; anchors.fill: parent; sourceSize: Qt.size(960, 300) }
        OutlineText { id: name; size: root.width * .082; fit: true; width: Math.min(implicitWidth, parent.width * .56); x: parent.width * .045; y: parent.height * (dateContainer.visible ? .3 : .36) }
        Item {
            id: dateContainer
            x: parent.width * .045; height: limitedDate.height; anchors { bottom: parent.bottom; bottomMargin: parent.height * .1 }
            OutlineText { id: limitedDate; property string value; text: C.Game.text("ui_until", { time: value }); size: Theme.tiny }
        }
        component Mark: Tag { x: -8; y: -12; size: Theme.tiny }
        Mark { id: pickUp; kind: "danger"; text: C.Game.text("ui_gacha_pickup") }
        Mark { id: reprint; kind: "info"; text: C.Game.text("ui_gacha_reprint") }
        Mark { id: paidOnly; kind: "main"; text: C.Game.text("ui_paid_pearl") }
        Mark { id: limited; kind: "love"; text: C.Game.text("ui_limited") }
    }
}
