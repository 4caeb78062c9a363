/*
 * Keeps the colours of the interface in one list, UI_COLORS, and makes everything else from it.
 * Whoever uses the list defines a macro of two arguments, name and code, expands the list with it
 * and undefines it again, so that the next use can give it another meaning. From one entry come an
 * enumerator, a code string, a QColor and a case in GetUIColor. A new colour therefore needs one
 * new line here, with a backslash at its end unless it is the last.
 */
#pragma once
#include "data/enums.h"
#include <QColor>

// The colours of the interface. Each has its code too, for coloured words inside a text:
// Word::TextColor(UIConstant::WhiteCode, …)
// clang-format off
#define UI_COLORS(X)                         \
    X(White, "#F8F6E9")                      \
    X(FontBlack, "#353426")                  \
    X(FontRed, "#DE2F2C")                    \
    X(FontRedBorder, "#EC4E4B")              \
    X(FontRedShop, "#D64C55")                \
    X(FontBlue, "#3A668E")                   \
    X(FontOrange, "#F5C041")                 \
    X(FontLightOrange, "#FECD6B")            \
    X(FontLightOrange2, "#E7B185")           \
    X(FontCream, "#F0CA91")                  \
    X(FontLightGreen, "#B6DB7B")             \
    X(FontGreen, "#B3DA7B")                  \
    X(FontDarkGreen, "#729B10")              \
    X(FontGray, "#a6a59b")                   \
    X(FontPink, "#EF8ECE")                   \
    X(ParameterBlue, "#2D67BD")              \
    X(BorderBlack, "#28271b")                \
    X(BorderGreen, "#213A2F")                \
    X(ScrollerBase, "#BFAE93")               \
    X(Orange, "#eea541")                     \
    X(DarkBlue, "#71b4b0")                   \
    X(Brown, "#968A70")                      \
    X(DarkBrown, "#5B5040")                  \
    X(Gray, "#C2AD8E")                       \
    X(Green, "#8CCA41")                      \
    X(DarkGreen, "#679227")                  \
    X(Red, "#A4081C")                        \
    X(Yellow, "#faec9f")                     \
    X(LightYellow, "#F4D88E")                \
    X(Sunday, "#EC4E4C")                     \
    X(Saturday, "#6596E9")                   \
    X(Weekday, "#7A704A")                    \
    X(SalesClose, "#908DCF")                 \
    X(GachaGreen, "#479000")                 \
    X(GachaRed, "#901400")                   \
    X(GachaViolet, "#4b0090")                \
    X(FaceIconBase, "#FEF3E4")               \
    X(InactiveColor, "#909090")              \
    X(FontEquipmentTier1, "#7B3F37")         \
    X(FontEquipmentTier2, "#427B7D")         \
    X(FontEquipmentTier3, "#72610D")         \
    X(TypeIconJapanese, "#87D0CE")           \
    X(TypeIconWestern, "#E0D058")            \
    X(TypeIconOriental, "#E087A8")           \
    X(TypeIconHospitality, "#AC85D0")        \
    X(TypeIconPopularity, "#E08E58")         \
    X(TypeIconCatering, "#5BA66F")           \
    X(TypeIconHeart, "#D56666")              \
    X(TypeIconTechnique, "#AED061")          \
    X(TypeIconPower, "#6273D8")              \
    X(TypeIconEvent, "#6E5AA5")              \
    X(TypeIconJapaneseOutline, "#344F75")    \
    X(TypeIconWesternOutline, "#554400")     \
    X(TypeIconOrientalOutline, "#9A3971")    \
    X(TypeIconHospitalityOutline, "#553375") \
    X(TypeIconPopularityOutline, "#783500")  \
    X(TypeIconCateringOutline, "#005D16")    \
    X(TypeIconHeartOutline, "#8D2A2A")       \
    X(TypeIconTechniqueOutline, "#425701")   \
    X(TypeIconPowerOutline, "#2B337F")       \
    X(TypeIconEventOutline, "#503692")       \
    X(ListFontBackground, "#726B1B")         \
    X(Wintergrim, "#DCF0F3")                 \
    X(Dullahan, "#FAF0CD")                   \
    X(Galdiris, "#D3E6F6")                   \
    X(Elindor, "#E7F9E6")                    \
    X(KahoOchou, "#F9E3DE")                  \
    X(MisakaiNoKuni, "#EBE5F4")
// clang-format on

#define UI_COLOR(name, code) name,
// Numbers follow the order of the list: White is 0, FontBlack is 1. An entry put in the middle
// moves all those after it, which matters wherever a colour is kept as a plain number.
enum class UIColor { UI_COLORS(UI_COLOR) };
#undef UI_COLOR

// White here is #F8F6E9, not the pure white that GetUIColor and the ColorHelper functions fall
// back on.
struct UIConstant {
// White becomes WhiteCode with the text "#F8F6E9". For ListFontBackground the two forms differ:
// its code is opaque, while the QColor has an alpha of 0.1.
#define UI_COLOR(name, code) static constexpr const char* name##Code = code;
    UI_COLORS(UI_COLOR)
#undef UI_COLOR
#define UI_COLOR(name, code) static const QColor name;
    UI_COLORS(UI_COLOR)
#undef UI_COLOR
    static QColor GetUIColor(UIColor color); // pure white for a number that is none
};

namespace ColorHelper {
// White for a type that has no colours, and so is its outline.
QColor GetEnhancementTypeColor(EnhanceType type);
QColor GetEnhancementTypeOutlineColor(EnhanceType type);
// Only Japanese, Western and Oriental have colours; other categories give white.
QColor GetFoodCategoryColor(FoodCategory category);
QColor GetFoodCategoryOutlineColor(FoodCategory category);
// Tiers run from 1 to 3, and any other number gives FontBlack.
QColor GetEquipmentSkillTierColor(int tier);
} // namespace ColorHelper
