#pragma once
#include "ui/living.h"
#include <QtQuick/private/qquicktextinput_p.h>

// One line that the player writes. What code sets is shown silently.
class UIInput : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickTextInput, _input)
public:
    using LivingItem::LivingItem;
    std::string Text() const { return _input->text().toStdString(); }
    void SetText(const std::string& text) { _input->setText(QString::fromStdString(text)); }
    Stream<std::string> OnEdit() const { return _onEdit; }       // each letter
    Stream<std::string> OnEndEdit() const { return _onEndEdit; } // Enter, or a tap elsewhere

protected:
    void created() override;

private:
    Subject<std::string> _onEdit, _onEndEdit;
};
