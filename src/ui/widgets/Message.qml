import QtQuick
import ".."

// A few sentences in the middle of a window, broken where a reader breathes: after each sentence, if that takes no more
// lines, else into lines of about one length.
Item {
    id: root
    property string text
    property int size: Theme.label
    property alias color: words.color
    implicitHeight: words.implicitHeight
    onTextChanged: lay()
    onWidthChanged: lay()
    Label { id: words; size: root.size; width: parent.width; height: parent.height; wrapMode: Text.Wrap; lineHeight: 1.2; horizontalAlignment: Text.AlignHCenter; elide: Text.ElideNone }
    function lay() {
        inset(0)
        words.text = text
        const lines = words.lineCount
        if (lines < 2) return
        const sentences = text.replace(/([.!?]) +/g, "$1\n").replace(/([。！？]+)　?(?=[^。！？」』）\n])/g, "$1\n")
        words.text = sentences
        if (sentences !== text && words.lineCount <= lines) return
        if (lines === 2 && breakAtMark()) return
        words.text = text
        let fits = 0, tight = width / 3
        while (tight - fits > 4) {
            const middle = (fits + tight) / 2
            inset(middle)
            if (words.lineCount > lines) tight = middle
            else fits = middle
        }
        inset(fits)
    }
    function breakAtMark() {                       // Japanese would break in the middle of a word
        let at = -1
        for (let i = 0; i < text.length - 1; i++)
            if ("、。！？".includes(text[i]) && Math.abs(i - text.length / 2) < Math.abs(at - text.length / 2)) at = i
        words.text = text.slice(0, at + 1) + "\n" + text.slice(at + 1)
        return at > 0 && words.lineCount === 2
    }
    function inset(margin) { words.leftPadding = words.rightPadding = margin }
}
