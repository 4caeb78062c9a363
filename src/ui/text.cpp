/*
 * Puts text into QML items, turning colour tags into markup for labels and dropping them
 * elsewhere, and keeps Japanese phrases whole where a label wraps.
 */
#include "text.h"
#include "base/utf.h"
#include "player/word.h"
#include <QRegularExpression>
#include <QTextOption>
#include <algorithm>

// Escaping comes first, so only colour tags and line breaks become markup; that is why the pattern
// looks for "&lt;" and not "<".
static QString styled(const std::string& text) {
    static const QRegularExpression begin("&lt;color=(#\\w+)&gt;");
    return qt(text)
        .toHtmlEscaped()
        .replace(begin, "<font color=\"\\1\">")
        .replace("&lt;/color&gt;", "</font>")
        .replace('\n', "<br>");
}

QString inPhrases(QString text) {
    constexpr QChar Joiner = u'\u2060'; // keeps its neighbours on one line, and shows nothing
    const auto ends = phraseEnds(text.toStdString());
    // Runs backwards, so an inserted joiner does not shift the positions still to be checked
    // against ends.
    for (auto at = text.size(); --at > 0;) {
        const QChar last = text[at - 1], next = text[at];
        if (std::max(last, next) >= u'ぁ' && (last.isLetterOrNumber() || last == u'」') && next.isLetterOrNumber() &&
            !std::ranges::binary_search(ends, int(at)))
            text.insert(at, Joiner);
    }
    return text;
}

void setText(QQuickItem* item, const std::string& text) {
    if (!item) return;
    const bool coloured = text.find("<color=#") != std::string::npos;
    const bool label = item->inherits("QQuickText");
    // Set before the text, so that the words are not read as markup.
    if (label && !coloured) item->setProperty("textFormat", "PlainText");
    const QString words = !coloured ? qt(text) : label ? styled(text) : qt(Word::DeleteRichTextFormat(text));
    const bool wraps = label && item->property("wrapMode").toInt() != QTextOption::NoWrap;
    item->setProperty("text", wraps ? inPhrases(words) : words);
    if (label && coloured) item->setProperty("textFormat", "StyledText"); // last: what stood there was plain
}
