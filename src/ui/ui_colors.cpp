/*
 * Defines the colours listed in UI_COLORS and picks among them by number, ability type, food
 * category or equipment tier. The list is expanded twice, once into the definitions and once into
 * the cases of GetUIColor, so the two cannot drift apart.
 */
#include "ui_colors.h"

static QColor color(UIColor which, const char* code) {
    QColor color(code);
    if (which == UIColor::ListFontBackground) color.setAlphaF(0.1f); // the stripe behind every other row
    return color;
}

// These are built at program start, so a static object in another source file must not count on
// them while it is being built itself.
#define UI_COLOR(name, code) const QColor UIConstant::name = color(UIColor::name, code);
UI_COLORS(UI_COLOR)
#undef UI_COLOR

QColor UIConstant::GetUIColor(UIColor color) {
    // The list supplies a case for each enumerator; only a number cast from outside the enum gets
    // past the switch.
    switch (color) {
#define UI_COLOR(name, code)                                                                                         \
    case UIColor::name: return name;
        UI_COLORS(UI_COLOR)
#undef UI_COLOR
    }
    return Qt::white;
}

namespace {
// Fill and outline are chosen together, so the two getters for a type cannot disagree.
struct Pair {
    QColor fill, outline;
};

Pair colors(EnhanceType type) {
    switch (type) {
    case EnhanceType::Japanese: return {UIConstant::TypeIconJapanese, UIConstant::TypeIconJapaneseOutline};
    case EnhanceType::Western: return {UIConstant::TypeIconWestern, UIConstant::TypeIconWesternOutline};
    case EnhanceType::Oriental: return {UIConstant::TypeIconOriental, UIConstant::TypeIconOrientalOutline};
    case EnhanceType::Hospitality: return {UIConstant::TypeIconHospitality, UIConstant::TypeIconHospitalityOutline};
    case EnhanceType::Popularity: return {UIConstant::TypeIconPopularity, UIConstant::TypeIconPopularityOutline};
    case EnhanceType::Catering: return {UIConstant::TypeIconCatering, UIConstant::TypeIconCateringOutline};
    case EnhanceType::Mind: return {UIConstant::TypeIconHeart, UIConstant::TypeIconHeartOutline};
    case EnhanceType::Technique: return {UIConstant::TypeIconTechnique, UIConstant::TypeIconTechniqueOutline};
    case EnhanceType::Power: return {UIConstant::TypeIconPower, UIConstant::TypeIconPowerOutline};
    // A type without colours of its own gets white for both.
    default: return {Qt::white, Qt::white};
    }
}

// Borrows the colours of the ability of the same name, so a change there reaches the food as well.
Pair colors(FoodCategory category) {
    switch (category) {
    case FoodCategory::Japanese: return colors(EnhanceType::Japanese);
    case FoodCategory::Oriental: return colors(EnhanceType::Oriental);
    case FoodCategory::Western: return colors(EnhanceType::Western);
    default: return {Qt::white, Qt::white};
    }
}
} // namespace

QColor ColorHelper::GetEnhancementTypeColor(EnhanceType type) { return colors(type).fill; }
QColor ColorHelper::GetEnhancementTypeOutlineColor(EnhanceType type) { return colors(type).outline; }
QColor ColorHelper::GetFoodCategoryColor(FoodCategory category) { return colors(category).fill; }
QColor ColorHelper::GetFoodCategoryOutlineColor(FoodCategory category) { return colors(category).outline; }

QColor ColorHelper::GetEquipmentSkillTierColor(int tier) {
    switch (tier) {
    case 1: return UIConstant::FontEquipmentTier1;
    case 2: return UIConstant::FontEquipmentTier2;
    case 3: return UIConstant::FontEquipmentTier3;
    // Any other tier, such as 0 or 4, is written in the ordinary black.
    default: return UIConstant::FontBlack;
    }
}
