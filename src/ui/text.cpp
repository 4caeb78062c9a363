#include "text.h"
#include "player/word.h"
#include <QRegularExpression>
#include <QtQuick/private/qquicktext_p.h>

static QString styled(const std::string& text) {
    static const QRegularExpression begin("&lt;color=(#\\w+)&gt;");
    return qt(text)
        .toHtmlEscaped()
        .replace(begin, "<font color=\"\\1\">")
        .replace("&lt;/color&gt;", "</font>")
        .replace('\n', "<br>");
}

void setText(QQuickItem* item, const std::string& text) {
    if (!item) return;
    const bool coloured = text.find("<color=#") != std::string::npos;
    auto* label = qobject_cast<QQuickText*>(item);
    if (label && !coloured) label->setTextFormat(QQuickText::PlainText);
    item->setProperty("text", !coloured ? qt(text) : label ? styled(text) : qt(Word::DeleteRichTextFormat(text)));
    if (label && coloured) label->setTextFormat(QQuickText::StyledText); // last: what stood there was plain
}
