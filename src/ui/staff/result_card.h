#pragma once
#include "player/views/item_view_data.h"
#include "ui/controls/icons.h"
#include "ui/motion/animator.h"

// Somebody who came with a draw. Its clip "Show" makes it appear.
class GachaResultCard : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(UIAnimator, _animator)
    PART(QQuickItem, _staffImage)
    PART(QQuickItem, _staffName)
    PART(UIRarity, _rarity)
    PART(QQuickItem, _jobTypeIcon)
    PART(QQuickItem, _newMark)
    PART(QQuickItem, _bonus) // what a twin of somebody known brings
    PART(QQuickItem, _itemIcon)
    PART(QQuickItem, _count)
public:
    using LivingItem::LivingItem;
    void SetResult(const GachaResultStaffData& staff);
};
