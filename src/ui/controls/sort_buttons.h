/*
 * Offers the buttons that show and change how a list is sorted, and serveSorting, which wires them
 * to a data source. A tap on the order button goes to the source, not to the button's own state.
 * The source's change stream then updates the button and reloads the list, so both show the same
 * setting.
 */
#pragma once
#include "player/sortable_data_source.h"
#include "ui/controls/controls.h"
#include "ui/shell/dialogs.h"

// Above every list that can be sorted.

class SortOrderViewButton : public UIButton { // which way round
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool descending MEMBER _descending NOTIFY descendingChanged)
public:
    using UIButton::UIButton;
    Stream<> OnChangeOrder() const { return OnClickAsObservableSingle(); }
    void SetDescending(bool descending);

signals:
    void descendingChanged();

private:
    bool _descending = true;
};

class SortViewButton : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool filtered MEMBER _filtered NOTIFY changed)
    Q_PROPERTY(QString by MEMBER _by NOTIFY changed)
    PART(UIButton, _open)
    PART(SortOrderViewButton, _order)
    PART(QQuickItem, _sortText)
public:
    using LivingItem::LivingItem;
    Stream<> OnClickOpenSort() const { return _open->OnClickAsObservableSingle(); }
    Stream<> OnChangeOrder() const { return _order->OnChangeOrder(); }
    // Virtual, so that serveSorting also updates the filter switch when it is handed the derived
    // button as a plain SortViewButton.
    virtual void SetSortText(const SortSetting& setting);

signals:
    void changed();

private:
    bool _filtered = false;
    QString _by;
};

class SortViewButtonWithToggle : public SortViewButton { // with a switch for the filters
    Q_OBJECT
    QML_ELEMENT
    PART(UIToggle, _filterToggle)
    PART(UIAnimator, _filterDisabledAnimator)
public:
    using SortViewButton::SortViewButton;
    // serveSorting does not subscribe to this stream; a list with the switch has to do that
    // itself.
    Stream<bool> OnChangeActiveFilter() const { return _filterToggle->OnValueChange(); }
    void SetSortText(const SortSetting& setting) override;
    void ShowFilterDisabledEffect() { _filterDisabledAnimator->play("Show"); } // the list switched them off itself
};

constexpr int JobFilterCategory = 201; // not offered where tabs choose the job

// Ties a list and its button together: both follow the setting, and the button changes it.
template <class T, class Scroller> void serveSorting(Owner& mine, SortableDataSource<T>& source,
                                                     SortViewButton* button, Scroller* list,
                                                     std::vector<int> disableCategories = {0}) {
    // The source is held by reference, and the button and list below by pointer, so they have to
    // live as long as the subscriptions in mine.
    button->OnChangeOrder().subscribe(mine, [&source] { source.ChangeSortOrder(); });
    // The categories are copied, as the parameter is gone by the time of a tap.
    button->OnClickOpenSort().subscribe(mine,
                                        [&source, disableCategories] { OpenSortView(source, disableCategories); });
    source.OnChangeSort().subscribe(mine, [=](const SortSetting& setting) {
        button->SetSortText(setting);
        list->ReloadScroller(true);
    });
}
