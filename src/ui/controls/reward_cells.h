/*
 * Declares two kinds of reward row, one for plain items and treasure, one for equipment with a
 * skill button. Whoever fills a row calls the setter for its contents and the one for its
 * background.
 */
#pragma once
#include "icons.h"
#include "list.h"
#include "player/holdings/item_views.h"

// Rows of what was received: reports of the night, presents, compost.

class ReportRewardItemCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _itemIcon)
    PART(QQuickItem, _itemName)
    PART(QQuickItem, _itemCount)
    PART(QQuickItem, _base)
public:
    using SelectableCell::SelectableCell;
    void SetItem(const ItemViewData& item);
    void SetItem(const ItemViewData& item, const std::string& itemName);
    void SetTreasure();
    // The setters above leave the base as it is, so a reused cell needs this call for each row
    // too, or it keeps the last row's background.
    void SetAlternatingColor(bool even) { _base->setVisible(even); }
};

class ReportRewardEquipmentCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _itemIcon)
    PART(QQuickItem, _itemName)
    OPTIONAL_PART(QQuickItem, _itemCount)
    PART(UIRarity, _rarity)
    PART(QQuickItem, _skillName)
    PART(UIButton, _skillButton)
    PART(QQuickItem, _emptySkill)
    PART(QQuickItem, _base)
public:
    using SelectableCell::SelectableCell;
    void SetEquipment(const ItemOrEquipmentViewData& equipment);
    void SetAlternatingColor(bool even) { _base->setVisible(even); }
    Stream<int> OnClickSkill() const;
};

std::string RewardCountText(const ItemViewData& item); // coins: 300G
