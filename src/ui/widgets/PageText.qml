import QtQuick
import Tarvik
import ".."

// One of the game's own pages: simple HTML on paper, to scroll.
Flickable {
    id: root
    property string title                          // of the window: the page need not repeat it
    property string text
    signal link(string url)
    clip: true
    contentHeight: body.height
    boundsBehavior: Flickable.StopAtBounds
    Text {
        id: body
        width: root.width - 40
        text: "<style>a { color: " + Theme.inkInfo + " } pre { white-space: pre-wrap }</style>" + root.text.replace("<h1>" + root.title + "</h1>", "").replace(/(^|>)[^<]+/g, words => Game.inPhrases(words))
        textFormat: Text.RichText
        wrapMode: Text.Wrap
        color: Theme.ink
        font { family: Theme.text; weight: Font.Medium; pixelSize: Theme.body }
        onLinkActivated: (url) => root.link(url)
    }
    ScrollMark { parent: root; list: root; height: root.height; anchors.right: parent.right }
}
