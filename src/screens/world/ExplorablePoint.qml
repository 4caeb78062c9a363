pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// The view of a place to explore, how long the way is, and what it costs. The team walks in it.
C.ExplorablePoint {
    id: point
    implicitHeight: width * .56
    _locationName: locationName
    _backgroundImage: backgroundImage
    _requiredDays: requiredDays
    _requiredHp: requiredHp
    _team: [a, b, c, d]
    component Cost: Item {
        property alias icon: sign.name
        property alias text: sum.text
        width: sum.width + 76; height: 56
        Skin { name: "pill" }
        Picture { id: sign; size: 44; x: 10; anchors.verticalCenter: parent.verticalCenter; anchors.verticalCenterOffset: -2 }
        Label { id: sum; size: 32; font.weight: Font.Black; x: 58; anchors.verticalCenter: parent.verticalCenter; anchors.verticalCenterOffset: -2 }
    }
    component Member: Traveller { size: point.height * .5 }
    Rectangle { anchors.fill: parent; radius: 30; color: Theme.sand }
    Image { id: backgroundImage; anchors { fill: parent; margins: 3 } smooth: true; fillMode: Image.PreserveAspectCrop }
    Row {                                          // in the spirit of a photograph: the team on its way
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 14 } spacing: 4
        Member { id: a }
        Member { id: b }
        Member { id: c }
        Member { id: d }
    }
    OutlineText { id: locationName; size: 46; edge: Theme.edge.wood; x: 20; y: 10 }
    Row {
        anchors { right: parent.right; bottom: parent.bottom; margins: 12 } spacing: 8
        visible: !point.taken
        Cost { id: requiredDays; icon: "stopwatch" }
        Cost { id: requiredHp; icon: "green-heart" }
    }
}
