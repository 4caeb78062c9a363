/*
 * Shows a sort setting on the button above a list: its direction, whether it filters, and what it
 * sorts by, in words and as a short key.
 */
#include "sort_buttons.h"
#include "player/word.h"
#include "ui/text.h"

void SortOrderViewButton::SetDescending(bool descending) {
    _descending = descending;
    emit descendingChanged();
}

static const char* orderOf(SortType type) {
    switch (type) {
    case SortType::Name: return "name";
    case SortType::FoodCategory:
    case SortType::FoodType:
    case SortType::EnhanceType: return "kind";
    default: return "";
    }
}

void SortViewButton::SetSortText(const SortSetting& setting) {
    _order->SetDescending(setting.IsDescending);
    _filtered = setting.IsFiltering();
    _by = orderOf(setting.SortType);
    // Both properties share this signal, so it follows both assignments.
    emit changed();
    setText(_sortText, Word::SortText(int(setting.SortType)));
}

void SortViewButtonWithToggle::SetSortText(const SortSetting& setting) {
    SortViewButton::SetSortText(setting);
    // The switch shows the opposite of the stored flag: ignoring filters turns it off.
    _filterToggle->SetValue(!setting.IgnoreFiltering);
}

#include "moc_sort_buttons.cpp"
