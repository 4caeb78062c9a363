import QtQuick
import Tarvik
import ".."
import "../widgets"

// What a task or a goal gives.
ItemRewardView {
    anchors.fill: parent
    _title: title
    _close: close
    _itemName: itemName
    _itemDescription: itemDescription
    _itemIcon: itemIcon
    Panel {
        id: panel
        width: 900; height: 560; anchors.centerIn: parent
        UIItemIcon { id: itemIcon; width: 220; height: 220; anchors.horizontalCenter: parent.horizontalCenter; y: 30 }
        Label { id: itemName; size: 48; fit: true; width: parent.width; height: 64; horizontalAlignment: Text.AlignHCenter; y: 268 }
        Message { id: itemDescription; size: 36; color: Theme.inkSoft; width: parent.width; height: implicitHeight; y: 348 }
        Ribbon { id: title; look: "ribbon_gold"; anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: -84 } }
    }
    CloseButton { id: close; of: panel }
}
