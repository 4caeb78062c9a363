import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// The wall calendar: one month, the wind it comes from, and what to look forward to.
CalendarView {
    id: root
    anchors.fill: parent
    _close: close
    _next: next
    _previous: previous
    _calendarCells: [d1, d2, d3, d4, d5, d6, d7, d8, d9, d10, d11, d12, d13, d14, d15, d16, d17, d18, d19, d20, d21, d22,
                     d23, d24, d25, d26, d27, d28]
    _defaultText: defaultText
    _eventDetail: eventDetail
    _todayText: todayText
    _monthText: monthText
    _landscape: landscape
    _firstHalfCountry: firstHalfCountry
    _firstHalfCountryBase: firstHalfCountryBase
    _secondHalfCountry: secondHalfCountry
    _secondHalfCountryBase: secondHalfCountryBase
    _secondHalf: secondHalf
    onTurned: way => { leaf.from = 90 * way; leaf.restart(); fresh.restart() }
    Plate {
        id: page
        width: 1800; height: 940; anchors { centerIn: parent; verticalCenterOffset: 26 }
        UIBlocker { anchors.fill: parent }
        Item {                                     // the country whose wind blows
            x: 36; y: 46; width: 540; height: 372
            Rectangle { anchors.fill: parent; color: "white"; border { width: 2; color: Theme.sand } }
            Image { id: landscape; anchors { fill: parent; margins: 16 } fillMode: Image.PreserveAspectCrop }
            component Country: Item { width: 120; height: 120; Skin { name: "round_plain" } }
            component Base: Rectangle { width: 92; height: 92; radius: 46; x: 14; y: 10 }
            component Emblem: Image { width: 70; height: 70; fillMode: Image.PreserveAspectFit; x: 25; y: 21 }
            Country { x: -20; y: -20; Base { id: firstHalfCountryBase } Emblem { id: firstHalfCountry } }
            Country { id: secondHalf; x: 440; y: 280; Base { id: secondHalfCountryBase } Emblem { id: secondHalfCountry } }
        }
        Label { id: todayText; size: 52; font.weight: Font.Black; fit: true; x: 36; width: 540; height: 70; y: 436; horizontalAlignment: Text.AlignHCenter }
        Plate {                                    // what the chosen day brings
            look: "well"; x: 36; y: 524; width: 540; height: 376
            CalenderEventDetail {
                id: eventDetail; anchors.fill: parent; visible: false
                _bazaarIcon: bazaarIcon
                _eventIcon: eventIcon
                _eventTitle: eventTitle
                _eventDescription: eventDescription
                _daysUntil: daysUntil
                component Icon: Image { width: 130; height: 130; fillMode: Image.PreserveAspectFit; anchors.horizontalCenter: parent?.horizontalCenter; y: 18 }
                Icon { id: bazaarIcon }
                Icon { id: eventIcon }
                Tag { id: daysUntil; kind: "love"; size: 32; anchors { right: parent.right; top: parent.top; margins: 20 } }
                Label { id: eventTitle; size: 42; width: parent.width; horizontalAlignment: Text.AlignHCenter; y: bazaarIcon.visible || eventIcon.visible ? 156 : 70 }
                Message { id: eventDescription; size: 32; color: Theme.inkSoft; width: 470; height: implicitHeight; x: 35; anchors { top: eventTitle.bottom; topMargin: 8 } }
            }
            Label { id: defaultText; size: 36; lineHeight: 1.3; color: Theme.inkSoft; horizontalAlignment: Text.AlignHCenter; anchors.centerIn: parent }
        }
        Item {
            x: 616; y: 40; width: 1148; height: 860
            Label { id: monthText; size: 52; font { family: Theme.title; weight: Font.Normal } anchors.horizontalCenter: parent.horizontalCenter; y: 4 }
            RoundIcon { id: previous; icon: "mark-left"; kind: "main"; x: 150; y: -16 }
            RoundIcon { id: next; icon: "mark-right"; kind: "main"; y: -16; anchors { right: parent.right; rightMargin: 150 } }
            Row {
                y: 92; spacing: 7
                Repeater {
                    model: ["monday", "tuesday", "wednesday", "thursday", "friday", "saturday", "sunday"]
                    Label { required property int index; required property string modelData; text: Game.text("ui_" + modelData + "_short"); size: Theme.small; color: ["#7A704A", "#4f7fd0", "#d63c3a"][Math.max(0, index - 4)]; width: 158; horizontalAlignment: Text.AlignHCenter }
                }
            }
            NumberAnimation { id: leaf; target: cells; property: "x"; to: 0; duration: 300; easing.type: Easing.OutCubic }
            NumberAnimation { id: fresh; target: cells; property: "opacity"; from: 0; to: 1; duration: 220 }
            Grid {
                id: cells; y: 134; columns: 7; spacing: 7
                Day { id: d1 } Day { id: d2 } Day { id: d3 } Day { id: d4 } Day { id: d5 } Day { id: d6 } Day { id: d7 }
                Day { id: d8 } Day { id: d9 } Day { id: d10 } Day { id: d11 } Day { id: d12 } Day { id: d13 } Day { id: d14 }
                Day { id: d15 } Day { id: d16 } Day { id: d17 } Day { id: d18 } Day { id: d19 } Day { id: d20 } Day { id: d21 }
                Day { id: d22 } Day { id: d23 } Day { id: d24 } Day { id: d25 } Day { id: d26 } Day { id: d27 } Day { id: d28 }
            }
        }
    }
    Row { anchors { horizontalCenter: page.horizontalCenter; top: page.top; topMargin: -40 } spacing: 44; Repeater { model: 18; Image { source: Game.picture("goals/ring") } } }
    CloseButton { id: close; of: page }
}
