pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

// Two of them chat. The newest bubble pops up below; older ones step back, grow dark and go.
C.StoryBubbleChat {
    id: root
    width: 960; height: 760
    anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 90 }
    _chatContainer: front
    _chatContainerBack: back
    _position1: first
    _position2: second
    _position3: third
    _chatCell: Component {
        C.StoryChatCell {
            id: cell
            width: root.width; height: 190
            _chatText: chatText
            _container: container
            Item {
                id: container
                width: Math.max(280, chatText.longest) + 100; height: chatText.implicitHeight + 76
                x: cell.mirrored ? cell.width - width : 0; anchors.verticalCenter: parent.verticalCenter
                transformOrigin: cell.mirrored ? Item.BottomRight : Item.BottomLeft
                Skin { name: "bubble" }
                Image { visible: !cell.shade; source: Theme.skin("tail"); mirror: cell.mirrored; y: parent.height - 30; x: cell.mirrored ? parent.width - 130 : 22 }
                Rectangle { anchors.fill: parent; radius: 44; color: Theme.edge.wood; opacity: .42 * cell.shade }
                Message { id: chatText; size: 48; width: 700; anchors.centerIn: parent }
            }
        }
    }
    Item { id: third; y: 20 }
    Item { id: second; y: 230 }
    Item { id: first; y: 470 }
    Item { id: back; anchors.fill: parent }
    Item { id: front; anchors.fill: parent }
}
