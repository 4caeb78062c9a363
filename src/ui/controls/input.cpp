#include "input.h"

// The field cuts what is too long, also through the middle of a letter that takes two units.
static QString whole(QString text) {
    for (qsizetype i = text.size(); i-- > 0;) {
        const bool pair = text[i].isLowSurrogate() && i > 0 && text[i - 1].isHighSurrogate();
        if (pair) --i;
        else if (text[i].isSurrogate()) text.remove(i, 1);
    }
    return text;
}

void UIInput::edited() {
    const QString written = _input->property("text").toString(), kept = whole(written);
    if (kept != written) _input->setProperty("text", kept);
    _onEdit.push(Text());
}

#include "moc_input.cpp"
