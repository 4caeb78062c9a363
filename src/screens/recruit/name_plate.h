#pragma once
#include "ui/controls/icons.h"

// Who somebody is: the country they come from, stars, name, job.
class GachaNamePlate : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _countryFrame)
    PART(UIRarity, _uiRarity)
    PART(QQuickItem, _staffName)
    PART(QQuickItem, _jobIcon)
    PART(QQuickItem, _jobName)
public:
    using LivingItem::LivingItem;
    void SetData(int countryType, int rarity, const std::string& staffName, StaffJobType jobType);
};
