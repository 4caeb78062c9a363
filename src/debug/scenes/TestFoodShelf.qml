import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

TestShelf {
    width: 430; height: 130
    _remove: remove
    _foodIcon: icon
    _foodText: words
    _countInput: count
    Rectangle { anchors { fill: parent; margins: 4 } radius: 12; color: Theme.paper }
    Image { id: icon; x: 10; y: 16; width: 96; height: 96 }
    Label { id: words; size: Theme.tiny; x: 116; y: 12; width: 300 }
    Field { id: count; x: 116; y: 72; width: 190; height: 50; most: 4 }
    CloseButton { id: remove; width: 60; height: 60 }
}
