import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// One day of the calendar. Those that are over bear paw prints.
CalendarCell {
    id: cell
    width: 158; height: 176
    _touchArea: touch
    _selectFrame: selectedFrame
    _dayLabel: dayLabel
    _eventImage: eventImage
    _bazaarImage: bazaarImage
    _bazaarName: bazaarName
    _bazaarBase: bazaarBase
    _todayBase: todayBase
    _baseImage: baseImage
    Pressable {
        id: touch; anchors.fill: parent
        Rectangle { id: baseImage; anchors.fill: parent; radius: 24; opacity: cell.past ? .55 : 1; border { width: 3; color: Qt.darker(baseImage.color, 1.15) } }
        Item { id: selectedFrame; anchors.fill: parent; Skin { name: "card_on" } }
        Picture { name: "paw-prints"; size: 46; opacity: .25; visible: cell.past; x: 12; y: 74 }
        Rectangle { id: todayBase; width: 58; height: 58; radius: 29; x: 8; y: 8 }
        Label { id: dayLabel; size: 36; font.weight: Font.Black; width: 58; height: 58; x: 8; y: 8; horizontalAlignment: Text.AlignHCenter }
        Image { id: eventImage; width: 92; height: 92; fillMode: Image.PreserveAspectFit; x: 56; y: 48 }
        SmallPerson { who: "00101"; clip: "MoveFront"; size: .56; x: 38; y: 172; visible: todayBase.visible } // the paws are hers
        Item {
            id: bazaarBase; anchors.fill: parent
            Image { id: bazaarImage; width: 88; height: 88; fillMode: Image.PreserveAspectFit; x: 58; y: 44 }
            Label { id: bazaarName; visible: !todayBase.visible; size: Theme.small; width: parent.width; horizontalAlignment: Text.AlignHCenter; y: 132 }
        }
    }
}
