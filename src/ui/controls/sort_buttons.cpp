#include "sort_buttons.h"
#include "player/word.h"
#include "ui/text.h"

void SortOrderViewButton::SetDescending(bool descending) {
    _descending = descending;
    emit descendingChanged();
}

void SortViewButton::SetSortText(const SortSetting& setting) {
    _order->SetDescending(setting.IsDescending);
    _filtered = setting.IsFiltering();
    _byName = setting.SortType == SortType::Name;
    emit changed();
    setText(_sortText, Word::SortText(int(setting.SortType)));
}

void SortViewButtonWithToggle::SetSortText(const SortSetting& setting) {
    SortViewButton::SetSortText(setting);
    _filterToggle->SetValue(!setting.IgnoreFiltering);
}

QML_TYPE(SortOrderViewButton)
QML_TYPE(SortViewButton)
QML_TYPE(SortViewButtonWithToggle)
#include "moc_sort_buttons.cpp"
