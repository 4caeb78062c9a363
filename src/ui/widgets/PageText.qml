import QtQuick
import ".."

// One of the game's own pages: simple HTML on paper, to scroll.
Flickable {
    id: root
    property string text
    readonly property bool read: atYEnd || contentHeight <= height // the reader has seen the end
    signal link(string url)
    clip: true
    contentHeight: body.height
    boundsBehavior: Flickable.StopAtBounds
    Text {
        id: body
        width: root.width - 40
        text: root.text
        textFormat: Text.RichText
        wrapMode: Text.Wrap
        color: Theme.ink
        linkColor: Theme.inkInfo
        font { family: Theme.text; weight: Font.Medium; pixelSize: Theme.body }
        onLinkActivated: (url) => root.link(url)
    }
    ScrollMark { parent: root; list: root; height: root.height; anchors.right: parent.right }
}
