import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

TutorialTestView {
    component Go: PushButton { kind: "plain"; width: 360 }
    anchors.fill: parent
    _tapTestButton: tap
    _longTouchTestButton: hold
    _swipeTestButton: swipe
    _infoTestButton: info
    _guideParent: guides
    _scroller: list
    _targetButton: target
    _targetSlider: slider
    _targetText: words
    Rectangle { anchors.fill: parent; color: Theme.sand }
    Column { x: 60; y: 60; spacing: 20; Go { id: tap; text: "Tap" } Go { id: hold; text: "Hold" } Go { id: swipe; text: "Swipe" } Go { id: info; text: "Look" } }
    PushButton { id: target; text: "Here"; x: 700; y: 160; width: 300 }
    UISlider { id: slider; x: 700; y: 420; width: 420 }
    Label { id: words; text: "Something to know"; x: 700; y: 640 }
    ScrollerCellContainer { id: list; x: 1300; y: 120; width: 460; height: 900; _scroller: rows; _cellSize: 180; _cellPrefab: Component { LongTouchCell { width: 460; height: 180; Rectangle { anchors { fill: parent; margins: 8 } radius: 18; color: Theme.paper } Label { text: "Row"; anchors.centerIn: parent } } } Scroller { id: rows; anchors.fill: parent } }
    Item { id: guides; anchors.fill: parent }
}
