#pragma once
#include "ui/controls/icons.h"
#include "ui/controls/list.h"

// Gear, wherever the player compares, gives, tunes or sells it.

// What a piece does: the ability small, the number large, and what it would change.
class EffectText : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool compared MEMBER _compared NOTIFY changed)
    Q_PROPERTY(int change MEMBER _change NOTIFY changed)
    PART(UITypeIcon, _badge)
    PART(QQuickItem, _name)
    PART(QQuickItem, _value)
    PART(UITypeIcon, _otherBadge) // of the ability that would be lost
public:
    using LivingItem::LivingItem;
    void SetData(const EquipmentCellData& gear);
    void Compare(const EquipmentCellData& gear, const EquipmentCellData& worn);

signals:
    void changed();

private:
    bool _compared = false;
    int _change = 0;
};

// The drawn part of every row of gear.
class GearCard : public UIButton {
    Q_OBJECT
    QML_ELEMENT
    PART(UIEquipmentIcon, _uiEquipmentIcon)
    PART(QQuickItem, _nameText)
    PART(EffectText, _effectText)
    PART(QQuickItem, _skillNameText)
    PART(QQuickItem, _plusValue)
    PART(UIButton, _skillButton)
public:
    using UIButton::UIButton;
    void SetData(const EquipmentCellData& gear);
};

class EquipmentListCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(GearCard, _button)
    OPTIONAL_PART(QQuickItem, _percentageText) // as material: the chance it adds,
    OPTIONAL_PART(QQuickItem, _heart)          // and whether somebody would miss it
public:
    using SelectableCell::SelectableCell;
    void SetData(const EquipmentCellData& gear, bool buttonInteractable);
    void Compare(const EquipmentCellData& gear, const EquipmentCellData& worn) {
        _button->_effectText->Compare(gear, worn);
    }
    Stream<int> OnClick() const { return row(_button); }
    Stream<int> OnClickSkill() const { return row(_button->_skillButton); }

protected:
    Stream<int> row(const UIButton* button) const {
        return button->OnClickAsObservableSingle().select([this](const Unit&) { return dataIndex; });
    }
};

// How many pieces the player has, of how many. Red when the chest is full; nothing keeps them from having more.
class EquipmentCount : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool full MEMBER _full NOTIFY fullChanged)
    PART(QQuickItem, _equipmentCount)
public:
    using LivingItem::LivingItem;
    void SetEquipmentCount(int count, int maxCount);

signals:
    void fullChanged();

private:
    bool _full = false;
};
