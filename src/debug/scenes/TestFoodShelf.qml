import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

TestShelf {
    width: 430; height: 156
    _remove: remove
    _foodIcon: icon
    _foodText: words
    _countInput: count
    Rectangle { anchors { fill: parent; margins: 4 } radius: 12; color: Theme.paper }
    Image { id: icon; x: 12; y: 28; width: 100; height: 100 }
    Label { id: words; size: Theme.tiny; x: 122; width: 290; height: count.visible ? 88 : parent.height; lineHeight: .9 }
    Field { id: count; x: 122; y: 86; width: 230; height: 60; most: 4; others: /[^0-9]/g }
    CloseButton { id: remove; width: 60; height: 60; anchors.margins: -10 }
}
