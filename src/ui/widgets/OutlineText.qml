import QtQuick
import Tarvik
import ".."

// Text with a thick round edge, for buttons, titles and numbers on pictures.
// 'fit' shrinks it to its width; 'low' lets the face fade to a second colour.
InkText {
    size: Theme.label
    family: Theme.text
    weight: Font.ExtraBold
    color: "white"
    edge: Theme.ink
    thick: Math.max(3, size * .085)
    drop: thick * .55
    least: Theme.tiny
}
