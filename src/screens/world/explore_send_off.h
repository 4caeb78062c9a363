#pragma once
#include "traveller.h"
#include "ui/controls/touch.h"
#include "ui/motion/animator.h"

struct ExploreCellData;

// After "Set off": the team jumps into the picture of its way. A touch ends it.
class ExploreSendOff : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int count MEMBER _count NOTIFY changed)
    Q_PROPERTY(bool there MEMBER _there NOTIFY arrived) // all are in the picture
    PART(QQuickItem, _picture)
    PARTS(Traveller, _team)
    PART(UIAnimator, _animator)
    PART(UIButton, _skip)
public:
    using LivingItem::LivingItem;
    Task<> Play(std::shared_ptr<ExploreCellData> place);

signals:
    void changed();
    void arrived();

protected:
    void created() override;

private:
    int _count = 0;
    bool _there = false;
};

Task<> ShowSendOff(std::shared_ptr<ExploreCellData> place);
