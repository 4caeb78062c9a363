/*
 * Declares the row of dish buttons and the single button, which hand their state to QML through
 * properties sharing one changed() signal each.
 */
#pragma once
#include "player/pantry/sales_shelf.h"
#include "ui/controls/touch.h"

class SalesMenuUI : public UIButton { // one dish
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int stock MEMBER _stock NOTIFY changed)
    Q_PROPERTY(int sold MEMBER _sold NOTIFY changed)
    Q_PROPERTY(double stockFill READ stockFill NOTIFY changed)
    Q_PROPERTY(double soldFill READ soldFill NOTIFY changed)
    Q_PROPERTY(bool selected MEMBER _selected NOTIFY changed)
    PART(QQuickItem, _name)
    PART(QQuickItem, _food)
public:
    using UIButton::UIButton;
    int FoodId = 0;
    // Divides the sold count, so it must not be 0: 5 sold fill 5 / 20 = 0.25, and from 20 on the
    // gauge stays at 1. Setting it signals nothing; the gauge follows with the next changed().
    double Max = 20; // sold, that fill the gauge
    void SetStockData(int foodId);
    void SetCounts(int stock, int sold);
    void SetSelect(bool selected);

signals:
    void changed();

private:
    double stockFill() const { return std::min(1., _stock / 50.); }
    double soldFill() const { return std::min(1., _sold / Max); }
    int _stock = 0, _sold = 0;
    bool _selected = false;
};

// The day's dishes along the lower edge, on the stage and in the results.
class SalesMenuBoard : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool soldOut MEMBER _soldOut NOTIFY changed) // nothing is left of any dish
    PART(QQuickItem, _container)
    PART(QQmlComponent, _menu)
public:
    using LivingItem::LivingItem;
    // Appends to the list, so a second call would add each button again.
    void InitView(const std::vector<SalesShelf>& shelves); // once
    void SetShelf(const std::vector<SalesShelf>& shelves);
    void SetSelectMenu(int foodId);
    // Works because no dish has the id 0.
    void DeSelectMenu() { SetSelectMenu(0); }
    // The index follows the shelves as given to InitView and is not checked.
    SalesMenuUI* GetMenuUI(int index) const { return _list[size_t(index)]; }
    Stream<int> OnSelectMenu() const { return _onSelectMenu; }

signals:
    void changed();

private:
    bool _soldOut = false;
    std::vector<SalesMenuUI*> _list;
    Subject<int> _onSelectMenu;
};
