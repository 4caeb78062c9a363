import QtQuick
import Tarvik
import "../../ui/widgets"

// Several things at once.
GetRewardsView {
    anchors.fill: parent
    _ok: ok
    _title: title
    _icon: Component { UIItemIcon {} }
    _content: content
    _scroll: scroll
    Panel {
        id: panel
        width: 1240; height: 560; anchors.centerIn: parent
        Ribbon { id: title; look: "ribbon_gold"; anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: -84 } }
        Flickable {
            id: scroll
            width: parent.width; height: 270; y: 40; clip: true; contentWidth: Math.max(width, content.width)
            Row { id: content; x: Math.max(0, (scroll.width - width) / 2); y: 30; spacing: 24 }
        }
        PushButton { id: ok; text: Game.text("ui_ok"); width: 400; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    }
}
