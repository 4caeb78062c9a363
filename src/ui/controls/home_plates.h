/*
 * Declares the board and its two kinds of plates. HomeSalesMenu takes whole lists and passes
 * single entries on to its plates, which hold no copy of the data themselves.
 */
#pragma once
#include "icons.h"

// The board with the day's dishes and both teams. The home shows it, and the question before the restaurant opens.

class HomeMenuPlate : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _foodIcon)
    PART(QQuickItem, _foodName)
    PART(QQuickItem, _foodCount)
public:
    using LivingItem::LivingItem;
    void SetMenu(const std::string& foodAsset, const std::string& foodName, int count);
    // Only switches visibility; the old texts stay until the next SetMenu().
    void SetIsEmpty(bool empty);
};

class HomeTeamPlate : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(UIProgressBar, _staffHealth)
    PART(UIFaceIcon, _staffIcon)
public:
    using LivingItem::LivingItem;
    void SetStaff(const std::string& staffAsset, int staffRarity, double healthRate);
    // Call it before SetStaff(), as it also resets the health bar.
    void SetIsEmpty(bool empty);
};

class HomeSalesMenu : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PARTS(HomeMenuPlate, _plates)
    PARTS(HomeTeamPlate, _kitchens)
    PARTS(HomeTeamPlate, _floors)
public:
    using LivingItem::LivingItem;
    // Replaces the whole row, so a shorter list empties the plates left over.
    void UpdateMenu(const std::vector<UIViewData>& menuList);
    void UpdateTeam(const std::vector<UIViewData>& kitchenStaff, const std::vector<UIViewData>& floorStaff);
};
