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

void UIInput::created() {
    QObject::connect(_input, &QQuickTextInput::textEdited, this, [this] {
        if (const auto text = whole(_input->text()); text != _input->text()) _input->setText(text);
        _onEdit.push(Text());
    });
    QObject::connect(_input, &QQuickTextInput::editingFinished, this, [this] { _onEndEdit.push(Text()); });
}

#include "moc_input.cpp"
