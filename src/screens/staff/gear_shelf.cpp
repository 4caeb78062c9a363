/*
 * Sets each tab's type badge from its object name, skipping tabs without one.
 */
#include "gear_shelf.h"

void GearShelfView::created() {
    for (auto* tab : _tabs->Buttons())
        if (auto* badge = tab->findChild<UITypeIcon*>())
            badge->SetEnhanceType(GearOrder::TypeOf(GearOrder::TabToFilter(tab->objectName().toStdString())));
}

#include "moc_gear_shelf.cpp"
