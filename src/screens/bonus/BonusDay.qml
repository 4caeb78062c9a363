import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// One day of the calendar: the number, the treat, the paw that says "had it".
C.LoginBonusCell {
    id: root
    property LoginBonus board
    property int place
    property real columns: 1                       // the last day may be wider
    x: place % board.columns * (board.cellWidth + board.gap); y: Math.floor(place / board.columns) * (board.cellHeight + board.gap)
    width: columns * (board.cellWidth + board.gap) - board.gap; height: board.cellHeight
    _icon: icon
    _todayHighlight: todayHighlight
    _header: header
    _todayHeader: todayHeader
    _todayHeaderImage: todayHeaderImage
    _day: day
    _get: get
    Skin { id: todayHighlight; name: "card_on" }
    Skin { name: get.visible ? "card_off" : "card"; visible: !todayHighlight.visible }
    Rectangle { id: header; x: 12; y: 10; width: parent.width - 24; height: root.height * .22; radius: 18; color: Theme.sand }
    Item {
        id: todayHeader
        x: 10; y: 8; width: parent.width - 20; height: root.height * .22 + 4
        BorderImage { id: todayHeaderImage; anchors { fill: parent; margins: -24 } border { left: 56; right: 56; top: 50; bottom: 56 } }
    }
    OutlineText {
        id: dayText
        text: day.text; size: root.height * .115; color: todayHeader.visible ? "white" : Theme.inkSoft; edge: Theme.edge.wood; thick: todayHeader.visible ? 4 : 0
        anchors.horizontalCenter: parent.horizontalCenter; y: header.y + (header.height - height) / 2
        Item { id: day; property string text }
    }
    C.UIItemIcon {
        id: icon
        _icon: thing
        _count: count
        anchors.fill: parent
        Image { id: thing; width: root.height * .46; height: width; sourceSize: Qt.size(300, 300); fillMode: Image.PreserveAspectFit; opacity: get.visible ? .45 : 1; anchors.horizontalCenter: parent.horizontalCenter; y: root.height * .27 }
        OutlineText { id: count; visible: !get.visible && !(todayHighlight.visible && root.board.stamped); size: root.height * .14; edge: Theme.edge.wood; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: root.height * .06 } }
    }
    Picture { id: get; name: "paw"; size: root.height * .5; opacity: .85; rotation: -14 + root.place * 17 % 30; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: root.height * .21 } }
    SequentialAnimation on scale { running: todayHighlight.visible && !root.board.stamped; loops: Animation.Infinite; NumberAnimation { to: 1.05; duration: 450; easing.type: Easing.InOutSine } NumberAnimation { to: 1; duration: 450; easing.type: Easing.InOutSine } }
}
