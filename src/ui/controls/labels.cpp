/*
 * Passes words and colours to text items, and fills an item list with icons made from a template.
 */
#include "labels.h"
#include "engine/templates.h"
#include "ui/text.h"
#include "ui/ui_colors.h"

void UITextHighlight::SetText(const std::string& text) { setText(_text, text); }

void UITextHighlight::SetHighlight(const QColor& colour) { draw(colour, UIConstant::FontBlack, true); }
// The setting can turn off the outline of plain text; highlighted text keeps it.
void UITextHighlight::NoHighlight() { draw(UIConstant::FontBlack, UIConstant::White, !_disableOutlineNoHighlight); }

void UITextHighlight::draw(const QColor& colour, const QColor& edge, bool outlined) {
    _text->setProperty("color", colour);
    _text->setProperty("edge", edge);
    _text->setProperty("outlined", outlined);
}

void UIIconLabel::SetText(const std::string& text) { setText(_label, text); }
void TextCell::SetText(const std::string& text) { setText(_text, text); }

void UIItemList::AddItem(const ItemViewData& item) {
    // If the template yields no icon, the item is skipped.
    if (auto* icon = Templates::make<UIItemIcon>(_iconPrefab, _container)) icon->SetItem(item);
}
void UIItemList::AddItemList(const std::vector<ItemViewData>& items) {
    for (auto& item : items) AddItem(item);
}
void UIItemList::Clear() {
    // Closes whatever the container holds, not just icons from AddItem. childItems() returns a
    // list of its own, so closing cannot upset the loop.
    for (auto* icon : _container->childItems()) close(icon);
}

#include "moc_labels.cpp"
