import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

TestStaffCell {
    id: root
    width: 200; height: 220
    _staffIcon: icon
    _id: number
    _info: info
    _touchArea: button
    Pressable {
        id: button
        anchors { fill: parent; margins: 4 }
        Rectangle { anchors.fill: parent; radius: 12; color: Theme.paper }
        Image { id: icon; width: 130; height: 130; x: 31; y: 6; fillMode: Image.PreserveAspectFit }
        Label { id: info; size: Theme.tiny; width: parent.width; y: 138; horizontalAlignment: Text.AlignHCenter }
        Label { id: number; size: Theme.tiny; width: parent.width; y: 172; horizontalAlignment: Text.AlignHCenter }
    }
}
