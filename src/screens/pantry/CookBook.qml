import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// The cook book: two pages of dishes. What is still unknown shows its shadow.
C.CookBookView {
    id: root
    readonly property int across: Math.floor((book.width - 148) / 410) * 2 // as many on the left page as on the right
    anchors.fill: parent
    _back: back
    _tabGroup: tabs
    _scroller: foods
    _found: found
    _all: all
    _emptyPage: emptyPage
    hostAsset: "00101"
    _host: host

    C.UIBlocker { anchors.fill: parent }
    Image { anchors.fill: parent; source: Theme.background("kitchen"); fillMode: Image.PreserveAspectCrop }
    Rectangle { anchors.fill: parent; color: Theme.night; opacity: .2 }
    UIBack { id: back; x: 36; y: 28; title: C.Game.text("ui_cook_book") }
    StaffStandingImage { id: host; size: 400; y: 30; anchors { right: parent.right; rightMargin: 120 } } // looks over the edge
    Plate {                                        // how far the collection is
        look: "bubble"; width: 500; height: 96; x: 500; y: 36
        Label { text: C.Game.text("ui_cook_book_found"); size: 30; color: Theme.inkSoft; x: 34; height: 88 }
        Label { id: found; size: 54; font.weight: Font.Black; height: 88; anchors { right: all.left } }
        Label { id: all; size: 32; color: Theme.inkSoft; height: 92; anchors { right: parent.right; rightMargin: 34 } }
    }
    C.UIButtonGroup {
        id: tabs
        x: 110; y: 158; width: 860; height: 92
        component Tab: UITab { width: 210 }
        Row {
            spacing: 6
            Tab { objectName: "Japanese"; text: C.Game.text("ui_japanese") }
            Tab { objectName: "Oriental"; text: C.Game.text("ui_oriental") }
            Tab { objectName: "Western"; text: C.Game.text("ui_western") }
            Tab { objectName: "Event"; text: C.Game.text("ui_event") }
        }
    }
    Book {
        id: book
        anchors { fill: parent; margins: 64; topMargin: 252; bottomMargin: 44 }
        C.ScrollerGridCellContainer {
            id: foods
            anchors { fill: parent; leftMargin: 34; rightMargin: 34; topMargin: 8; bottomMargin: 10 }
            _scroller: rows
            _gridCount: root.across
            _gridCellSize: Qt.size(190, 228)     // three rows show the whole of a cuisine
            _cellMargin: (width - 10 - root.across * 190) / (root.across - 1)
            _cellPrefab: Component { CookBookCell {} }
            Scroller { id: rows; anchors.fill: parent; padding: 6 }
        }
        Column {                                   // beside the last dishes
            id: emptyPage
            spacing: 20; anchors { verticalCenter: parent.verticalCenter; right: parent.right; rightMargin: parent.width / 4 - width / 2 }
            Picture { name: "cherry-blossom"; size: 150; opacity: .5; anchors.horizontalCenter: parent.horizontalCenter }
            Label { text: C.Game.text("ui_cook_book_event_empty"); size: 34; color: Theme.inkSoft }
        }
        ScrollMark { list: rows; anchors { right: parent.right; top: parent.top; bottom: parent.bottom; margins: 16 } }
    }
}
