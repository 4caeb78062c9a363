#pragma once
#include "equipment_enhance_data.h"
#include "ui/controls/touch.h"
#include "ui/motion/animator.h"
#include "ui/restaurant/staff_standing.h"
#include <QVariantList>

// Between the server's answer and its message: things fly in, Mocha polishes, and it worked, or not. A touch ends it.
class EquipmentEnhanceShow : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QVariantList used MEMBER _used NOTIFY changed) // pictures
    Q_PROPERTY(QString picture MEMBER _picture NOTIFY changed)
    Q_PROPERTY(int rarity MEMBER _rarity NOTIFY changed)
    Q_PROPERTY(int value MEMBER _value NOTIFY changed) // the plus value now
    Q_PROPERTY(bool worked MEMBER _worked NOTIFY changed)
    Q_PROPERTY(int stage MEMBER _stage NOTIFY stageChanged) // 1: being polished, 2: done
    PART(StaffStandingImage, _polisher)
    PART(UIAnimator, _animator)
    PART(UIButton, _skip)
public:
    using LivingItem::LivingItem;
    void SetData(const EquipmentCellData& gear, const std::vector<EquipmentMaterialCellData>& used, bool worked);
    Task<> Play();

signals:
    void changed();
    void stageChanged();

protected:
    void created() override;

private:
    QVariantList _used;
    QString _picture;
    int _rarity = 1, _value = 0, _stage = 0;
    bool _worked = false;
};

Task<> ShowEnhancing(EquipmentCellData gear, std::vector<EquipmentMaterialCellData> used, bool worked);
