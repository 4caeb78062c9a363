/*
 * Declares text displays, selectable cells with words or a picture, and a list of item icons.
 * Setters write straight into template parts, and the cells inherit selection and taps from
 * SelectableCell.
 */
#pragma once
#include "icons.h"
#include "list.h"
#include <QColor>

// Words that stand out, or go with a picture.

class UITextHighlight : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _text)
    SETTING(bool, _disableOutlineNoHighlight, false)
public:
    using LivingItem::LivingItem;
    void SetText(const std::string& text);
    void SetHighlight(const QColor& colour);
    void NoHighlight();
    // Lets a caller pass a condition; the colour is ignored when it is false.
    void Highlight(bool on, const QColor& colour) { on ? SetHighlight(colour) : NoHighlight(); }

protected:
    // Gives the text its plain look before a caller chooses one.
    void created() override { NoHighlight(); }

private:
    void draw(const QColor& colour, const QColor& edge, bool outlined);
};

class UIIconLabel : public LivingItem { // both together stand in the middle
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _icon)
    PART(QQuickItem, _label)
public:
    using LivingItem::LivingItem;
    void SetText(const std::string& text);
};

class TextCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _text)
public:
    using SelectableCell::SelectableCell;
    void SetText(const std::string& text);
};

class ImageCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _image)
public:
    using SelectableCell::SelectableCell;
    // Selection is separate and stays as it was.
    void SetImage(const Sprite& sprite) { setSprite(_image, sprite); }
};

// Things side by side. The template lays them out, in rows or to scroll.
class UIItemList : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _container)
    PART(QQmlComponent, _iconPrefab)
public:
    using LivingItem::LivingItem;
    // Appends without clearing, so refilling a list starts with Clear().
    void AddItem(const ItemViewData& item);
    // Keeps the order of the vector and adds to what is there.
    void AddItemList(const std::vector<ItemViewData>& items);
    void Clear();
};
