#pragma once
#include "icons.h"

// Words that stand out today; their template knows in which colour.
inline void setMarked(QQuickItem* item, bool marked) { item->setProperty("marked", marked); }

void ShowAttribute(UIFoodAttribute* icon, const FoodAttribute& attribute); // pale while it does nothing

class FoodAttributeLine : public LivingItem { // when a dish is better than usual, and how
    Q_OBJECT
    QML_ELEMENT
    PART(UIFoodAttribute, _icon)
    PART(QQuickItem, _text)
public:
    using LivingItem::LivingItem;
    void SetAttribute(const FoodAttribute& attribute);
    void SetActive(FoodAttributeType type); // in the colour of what it does
};

// Everything about one dish.
class FoodInfo : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _foodIcon)
    PART(UITypeIcon, _foodCategory)
    PART(QQuickItem, _typeIcon)
    PART(QQuickItem, _foodName)
    PART(QQuickItem, _description)
    PART(QQuickItem, _categoryName)
    PART(QQuickItem, _typeName)
    PART(QQuickItem, _wanted)
    PART(QQuickItem, _soldCount)
    PART(QQuickItem, _price)
    PART(QQuickItem, _cost)
    PART(QQuickItem, _popularity)
    PART(QQuickItem, _cookTime)
    PART(FoodAttributeLine, _firstAttribute)
    PART(FoodAttributeLine, _secondAttribute)
public:
    using LivingItem::LivingItem;
    void SetFood(const FoodCellData& food);
    // What today's attributes change: the types of both, and what they lead to.
    void SetActiveAttribute(FoodAttributeType first, FoodAttributeType second, int cookTime, int popularity);

private:
    bool _secondOnFirstLine = false;
};

// A count on a slider, with what it costs.
class FoodOperationNode : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(UISlider, _slider)
    PART(QQuickItem, _countText)
    PART(QQuickItem, _maxText)
    OPTIONAL_PART(QQuickItem, _totalCost)
    OPTIONAL_PART(UIButton, _action)
public:
    using LivingItem::LivingItem;
    void SetData(int count, int minCount, int maxCount, int cost);
    void UpdateValue(int count);
    void SetInteractable(bool interactable) { _slider->SetInteractable(interactable); }
    int Value() const { return _slider->Value(); }
    Stream<int> OnValueChanged() const { return _slider->OnValueChanged(); }
    Stream<int> OnClickAction() const {
        return _action->OnClickAsObservableSingle().select([this](const Unit&) { return Value(); });
    }

protected:
    void created() override;

private:
    int _cost = 0;
};

// One dish in a tree of dishes that are made from each other.
class CraftTreeButton : public UIButton {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _food)
    PART(QQuickItem, _noFood)
    PART(QQuickItem, _activeBase)
    OPTIONAL_PART(QQuickItem, _countToUnlock) // how many of its forerunner have to be sold
    PART(QQuickItem, _number)
public:
    using UIButton::UIButton;
    void SetFood(const CookBookNumber& cookBookNumber, const std::string& foodAsset, bool isUnlocked,
                 int countToUnlock, bool displayNumber);
};
