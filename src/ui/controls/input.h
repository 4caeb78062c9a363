#pragma once
#include "ui/living.h"
#include "ui/text.h"

// One line that the player writes. What code sets is shown silently.
class UIInput : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _input)
public:
    using LivingItem::LivingItem;
    std::string Text() const { return textOf(_input); }
    void SetText(const std::string& text) { _input->setProperty("text", qt(text)); }
    Stream<std::string> OnEdit() const { return _onEdit; }       // each letter
    Stream<std::string> OnEndEdit() const { return _onEndEdit; } // Enter, or a tap elsewhere
    // for its template
    Q_INVOKABLE void edited();
    Q_INVOKABLE void endEdit() { _onEndEdit.push(Text()); }

private:
    Subject<std::string> _onEdit, _onEndEdit;
};
