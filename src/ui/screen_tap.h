#pragma once
#include "living.h"

// A small burst where a finger comes down. It watches touches and takes none.
class ScreenTap : public LivingItem {
    Q_OBJECT
public:
    using LivingItem::LivingItem;
    ~ScreenTap() override { s_instance = nullptr; }
    static void SetEffectVisible(bool visible);

signals:
    void tapped(double x, double y);

protected:
    void created() override { s_instance = this; }
    void itemChange(ItemChange change, const ItemChangeData& data) override;
    bool eventFilter(QObject* window, QEvent* event) override;

private:
    static inline ScreenTap* s_instance = nullptr;
    bool _enableTapEffect = true;
};
