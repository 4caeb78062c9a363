/*
 * Fills the views that describe a dish: its attribute lines, its full info, a count with its cost,
 * and its button in the craft tree. SetFood() writes the plain state and clears earlier marks;
 * SetActiveAttribute() then lays today's changes over it, so it has to come second. In the count
 * node the slider owns the number, and UpdateValue() derives the texts and the action button from
 * it.
 */
#include "food_info.h"
#include "engine/sprite_manager.h"
#include "player/word.h"
#include "ui/text.h"

void ShowAttribute(UIFoodAttribute* icon, const FoodAttribute& attribute) {
    icon->setVisible(attribute.Id > 0);
    icon->SetData(attribute.ConditionsType, attribute.ShownCondition);
    icon->setOpacity(attribute.Modifier != 0 ? 1 : .35);
}

void FoodAttributeLine::SetAttribute(const FoodAttribute& attribute) {
    setVisible(attribute.Id > 0);
    ShowAttribute(_icon, attribute);
    // ShowAttribute() has just made an attribute without a modifier pale; in a line with text the
    // icon stays at full strength, so this must come after it.
    _icon->setOpacity(1);
    setText(_text, attribute.Name);
    SetActive(FoodAttributeType::None);
}
void FoodAttributeLine::SetActive(FoodAttributeType type) {
    // Both flags are written each time, so any other type, None included, takes away both colours.
    setMarked(_text, type == FoodAttributeType::FoodPopularity);
    _text->setProperty("quick", type == FoodAttributeType::CookEfficiency);
}

void FoodInfo::SetFood(const FoodCellData& food) {
    auto& sprites = SpriteManager::Instance();
    setSprite(_foodIcon, sprites.GetFoodsIcon(food.Asset));
    _foodCategory->SetFoodCategory(food.Category);
    setSprite(_typeIcon, sprites.GetFoodType(food.Type));
    setText(_foodName, food.FoodName);
    setText(_description, food.FoodDescription);
    setText(_categoryName, Word::FoodCategoryName(food.Category));
    setText(_typeName, Word::FoodTypeName(food.Type));
    _wanted->setProperty("count", WantedToday(food));
    setText(_soldCount, Word::FormatNumber(food.SoldCount));
    setText(_price, std::to_string(food.Price) + "G");
    setText(_cost, std::to_string(food.Cost) + "G");
    setText(_popularity, Word::PopularityText(food.ModifiedPopularity()));
    setMarked(_popularity, food.IsPopularityModified());
    setText(_cookTime, std::to_string(food.CookTime));
    // Clears the mark that SetActiveAttribute() may have left for the dish shown before.
    setMarked(_cookTime, false);
    // A dish with only a second attribute shows it on the first line, leaving no gap above. The
    // flag is kept because SetActiveAttribute() has to swap its types the same way.
    _secondOnFirstLine = food.First.Id == 0;
    _firstAttribute->SetAttribute(_secondOnFirstLine ? food.Second : food.First);
    _secondAttribute->SetAttribute(_secondOnFirstLine ? FoodAttribute() : food.Second);
}

void FoodInfo::SetActiveAttribute(FoodAttributeType first, FoodAttributeType second, int cookTime, int popularity) {
    const auto either = [=](FoodAttributeType type) { return first == type || second == type; };
    // Only the values an active attribute touches are replaced; the others keep what SetFood()
    // wrote, including a popularity mark.
    if (either(FoodAttributeType::CookEfficiency)) {
        setText(_cookTime, std::to_string(cookTime));
        setMarked(_cookTime, true);
    }
    if (either(FoodAttributeType::FoodPopularity)) {
        setText(_popularity, Word::PopularityText(popularity));
        setMarked(_popularity, true);
    }
    _firstAttribute->SetActive(_secondOnFirstLine ? second : first);
    _secondAttribute->SetActive(second);
}

void FoodOperationNode::created() {
    OnValueChanged().subscribe(mine, [this](int count) { UpdateValue(count); });
}

void FoodOperationNode::SetData(int count, int minCount, int maxCount, int cost) {
    _cost = cost;
    setText(_maxText, "/" + Word::FormatNumber(maxCount));
    // The range goes first, or the count would be clamped to the range of the previous dish.
    _slider->SetRange(minCount, maxCount);
    _slider->SetValue(count);
    // SetValue() does not push to the stream, so the texts are refreshed by hand, with the clamped
    // value: a count of 50 with a maximum of 30 shows 30.
    UpdateValue(Value()); // the range may not reach that far
}

void FoodOperationNode::UpdateValue(int count) {
    setText(_countText, Word::FormatNumber(count));
    // Widened before multiplying, since 100000 pieces at 50000 make 5000000000, more than 32 bits
    // hold.
    setText(_totalCost, Word::FormatNumber(int64_t(count) * _cost) + "G");
    if (_action) _action->setInteractable(count > 0);
}

void CraftTreeButton::SetFood(const CookBookNumber& cookBookNumber, const std::string& foodAsset, bool isUnlocked,
                              int countToUnlock, bool displayNumber) {
    // An empty asset name stands for a dish not known yet: it shows the placeholder, hides its
    // number and cannot be pressed.
    const bool known = !foodAsset.empty();
    _food->setVisible(known);
    _noFood->setVisible(!known);
    if (known) setSprite(_food, SpriteManager::Instance().GetFoodsIcon(foodAsset));
    _activeBase->setVisible(isUnlocked);
    setInteractable(known && isUnlocked);
    if (_countToUnlock) {
        // The count appears only in the state between, when the dish is known but still locked.
        _countToUnlock->setVisible(known && !isUnlocked);
        setText(_countToUnlock, std::to_string(countToUnlock));
    }
    _number->setVisible(known && displayNumber);
    setText(_number, (cookBookNumber.IsEventCategory() ? Word::FoodEventCategoryLetter()
                                                       : Word::FoodCategoryLetter(cookBookNumber.FoodCategory)) +
                         " " + cookBookNumber.DisplayNumber());
}

#include "moc_food_info.cpp"
