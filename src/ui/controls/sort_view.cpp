/*
 * Runs the dialog that chooses how a list is sorted and filtered. InitSortView copies the setting
 * into the model, picks the rows on offer and has the view build its toggles and checks from them.
 * Taps go from the view through the controller to the model, whose change stream brings the whole
 * setting back to SetStatus, so the marks follow the model. The search text stays outside this
 * circle until OK, when apply takes it over, sends the setting out and closes the dialog.
 */
#include "sort_view.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "engine/sprite_manager.h"
#include "engine/templates.h"
#include "player/data_helper.h"
#include "player/word.h"
#include "ui/qml_game.h"
#include "ui/text.h"

// Appends the rows of the group in table order and clears nothing, so a second call on the same
// model would offer both groups.
void SortModel::SetSortGroup(int groupId) {
    const auto take = [&](auto& rows, auto& to) {
        std::ranges::copy_if(rows, std::back_inserter(to), [&](auto& row) { return row.group == groupId; });
    };
    take(DataManager::Master.SortSettings, SortMasters);
    take(DataManager::Master.FilterSettings, FilterMasters);
}

void SortModel::ChangeSort(SortType type) {
    SortSetting.SortType = type;
    _onChangeSortSetting.push(SortSetting);
}
void SortModel::ChangeFilter(FilterType type, bool isOn) {
    if (isOn) addOnce(SortSetting.FilterTypes, type);
    else std::erase(SortSetting.FilterTypes, type);
    _onChangeSortSetting.push(SortSetting);
}
void SortModel::ChangeFilterText(const std::string& text) {
    SortSetting.FilterText = text;
    _onChangeSortSetting.push(SortSetting);
}
void SortModel::ResetFilter() {
    SortSetting.ClearFilter(false);
    // This pushes the setting, so the cleared filters and the empty text reach the listeners
    // together.
    ChangeFilterText("");
}

void SortToggle::Set(SortType type, const std::string& text) {
    Type = type;
    _text = qt(text);
    emit changed();
}
void SortToggle::SetOn(bool on) {
    _on = on;
    emit changed();
}

// Some filters are known by their picture. Where a filter has no words, a country or a rank stands for them.
static Sprite pictureOf(FilterType type) {
    const auto icon = [](const char* name) { return Sprite{QmlGame::Instance().picture(name).toString()}; };
    auto& sprites = SpriteManager::Instance();
    if (type == FilterType::Favorite) return icon("icon/pink-heart");
    if (type == FilterType::IncreasedPopularity) return icon("icon/fire");
    // The offset from the first filter is carried over to the other enum, so both have to list
    // these kinds in the same order: the filter two after Drink becomes the food type two after
    // Drink. The jobs below work the same way.
    if (type >= FilterType::Drink && type <= FilterType::Dessert)
        return sprites.GetFoodType(FoodType(int(type) - int(FilterType::Drink) + int(FoodType::Drink)));
    if (type >= FilterType::Cook && type <= FilterType::Explorer)
        return sprites.GetStaffTypeIcon(StaffJobType(int(type) - int(FilterType::Cook) + int(StaffJobType::Cook)));
    return sprites.CountryIcon(DataHelper::FilterTypeToCountry(type));
}

void FilterCheck::Set(FilterType type, int categoryId) {
    Type = type;
    CategoryId = categoryId;
    _rarity = DataHelper::FilterTypeToRarity(type);
    std::string text;
    Word::TryGetFilterText(int(type), text);
    _text = qt(text);
    _picture = pictureOf(type).source;
    emit changed();
}

FilterCheck* FilterContainer::CreateFilterCheck(FilterType type, int categoryId, bool isLast) {
    auto* check = Templates::make<FilterCheck>(_filterCheckPrefab, _container);
    if (!check) return nullptr;
    check->Set(type, categoryId);
    _checks.push_back({check, isLast});
    connect(check, &QQuickItem::widthChanged, this, &FilterContainer::layOut); // words find their width later
    layOut();
    return check;
}

void FilterContainer::layOut() {
    double x = 0, y = 0;
    int count = 0;
    for (auto& [check, isLast] : _checks) {
        // The line breaks before a check is placed, so a full last line leaves no empty one
        // behind. With checks 60 wide and 40 high, a gap of 8 and five to a line, the fifth stands
        // at x 272 and the sixth at x 0, y 48.
        if (count == ColumnSize) x = count = 0, y += check->height() + _gap;
        check->setPosition({x, y});
        _container->setHeight(y + check->height());
        x += check->width() + _gap;
        // A check that ends its line fills the count up at once, so the next one, if there is one,
        // starts a new line.
        count = isLast ? ColumnSize : count + 1;
    }
}

void SortView::InitSorts(const std::vector<SortSettingsMaster>& rows) {
    if (!_sortGroup) return; // a dialog that only filters
    for (auto& row : rows) {
        auto* toggle = Templates::make<SortToggle>(_sortTogglePrefab, _sortGroup);
        if (!toggle) return;
        toggle->Set(SortType(row.type), Word::SortText(row.type));
        toggle->OnChange().subscribe(mine, [this](SortType type) { _onChangeSort.push(type); });
        _sortToggles.push_back(toggle);
    }
}

void SortView::InitFilters(bool hasFilterText, const std::vector<FilterSettingsMaster>& rows,
                           const std::vector<int>& disableCategories) {
    if (_filterText) _filterText->setVisible(hasFilterText);
    // Categories come in the order in which the rows first name them. The rows are then walked
    // once for each category, so those of one category need not stand together.
    std::vector<int> categories;
    for (auto& row : rows)
        if (!::contains(disableCategories, row.category)) addOnce(categories, row.category);
    for (int category : categories) {
        auto* container = Templates::make<FilterContainer>(_filterContainerPrefab, _filterRect);
        if (!container) return;
        setText(container->_title, Word::FilterCategoryText(category));
        for (auto& row : rows) {
            if (row.category != category) continue;
            auto* check = container->CreateFilterCheck(FilterType(row.type), category, row.is_last > 0);
            if (!check) return;
            check->OnChange().subscribe(mine, [this](auto& change) { _onChangeFilter.push(change); });
            _filterChecks.push_back(check);
        }
    }
}

void SortView::SetStatus(const SortSetting& setting) {
    for (auto* toggle : _sortToggles) toggle->SetOn(toggle->Type == setting.SortType);
    for (auto* check : _filterChecks) check->SetValue(::contains(setting.FilterTypes, check->Type));
}

void SortView::SetFilterText(const std::string& text) { setText(_filterText, text); }
std::string SortView::FilterText() const { return _filterText ? textOf(_filterText) : ""; }

void SortViewController::InitSortView(int sortGroup, const SortSetting& setting,
                                      const std::vector<int>& disableCategories) {
    Model->SortSetting = _before = setting;
    Model->SetSortGroup(sortGroup);
    // Only Cook and the two filters after it give a job from 0 to 2. With other tabs all the sort
    // rows stay.
    if (const int job = int(setting.TabFilter) - int(FilterType::Cook); job >= 0 && job < 3)
        std::erase_if(Model->SortMasters, [&](auto& row) { // abilities that nobody in the list has
            const int ability = row.type - int(SortType::Japanese);
            // The nine abilities go three to a job: for job 1, offsets 3 to 5 stay, as 4 / 3 is 1,
            // while 0 to 2 and 6 to 8 go. The sort in use is kept in any case, so that a toggle
            // can show it.
            return ability >= 0 && ability < 9 && ability / 3 != job && row.type != int(setting.SortType);
        });
    // The toggles and checks have to exist before SetStatus can mark them, and the sort rows are
    // thinned out before the view reads them.
    View->InitSorts(Model->SortMasters);
    View->InitFilters(setting.HasFilterText, Model->FilterMasters, disableCategories);
    View->SetStatus(setting);
    View->SetFilterText(setting.FilterText);
}

void SortViewController::SubscribeEvent() {
    Model->OnChangeSortSetting().subscribe(mine, [this](const SortSetting& setting) { View->SetStatus(setting); });
    View->OnClickCancel().subscribe(mine, [this] { OnBackKey(); });
    View->OnClickOk().subscribe(mine, [this] { apply(); });
    View->OnClickResetFilter().subscribe(mine, [this] {
        Model->ResetFilter();
        // SetStatus does not touch the search field, so it is emptied here. Otherwise apply would
        // read the old text back into the model.
        View->SetFilterText("");
    });
    View->OnChangeSort().subscribe(mine, [this](SortType type) { Model->ChangeSort(type); });
    View->OnChangeFilter().subscribe(mine, [this](auto& change) { Model->ChangeFilter(change.type, change.isOn); });
    // This empties the field alone; the model learns of it when OK is tapped.
    if (View->_clearFilterText)
        View->_clearFilterText->OnClickAsObservableSingle().subscribe(mine, [this] { View->SetFilterText(""); });
}

void SortViewController::apply() {
    if (Model->SortSetting.HasFilterText) Model->ChangeFilterText(View->FilterText()); // also while its cursor blinks
    auto& chosen = Model->SortSetting;
    // Compared with the setting the dialog opened with, so a change of sort alone leaves
    // IgnoreFiltering as it was. As chosen refers to the model's setting, the flag goes out with
    // the push below.
    if (chosen.FilterTypes != _before.FilterTypes || chosen.FilterText != _before.FilterText)
        chosen.IgnoreFiltering = false; // whoever chooses a filter wants to see what it does
    _onApplyChange.push(chosen);
    HideBase();
}

// The model's copy is simply not sent, so the list keeps its setting.
void SortViewController::OnBackKey() {
    _onCancelChange.push();
    HideBase();
}

PREFAB(SortViewController, "ui/templates/SortView.qml", SortViewController)
#include "moc_sort_view.cpp"
