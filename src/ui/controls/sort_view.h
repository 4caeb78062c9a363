/*
 * Declares the sort dialog in three layers: a model with the working copy of the setting, a view
 * with toggles and filter checks, and a controller that joins them. The controls report what was
 * tapped together with their own type, and the view gathers these reports into one stream for
 * sorts and one for filters. The setting leaves the dialog through OnApplyChange only, as a whole
 * and after OK, so a cancelled dialog changes nothing in the list.
 */
#pragma once
#include "data/tables/general.h"
#include "ui/controls/controls.h"
#include "ui/shell/controllers.h"
#include "ui/shell/dialogs.h"

// What a list is sorted by and what it shows. The rows of sort_settings and filter_settings say what a list offers.
class SortModel : public BaseModel {
public:
    // Rows on offer, filled by SetSortGroup. The controller may take some out again before the
    // view is built.
    std::vector<SortSettingsMaster> SortMasters;
    std::vector<FilterSettingsMaster> FilterMasters;
    ::SortSetting SortSetting; // a copy: the list changes when this is applied

    void SetSortGroup(int groupId);
    void ChangeSort(SortType type);
    void ChangeFilter(FilterType type, bool isOn);
    void ChangeFilterText(const std::string& text);
    void ResetFilter();
    Stream<::SortSetting> OnChangeSortSetting() const { return _onChangeSortSetting; }

private:
    // Carries the full setting after each change, so a listener can redraw from it without knowing
    // what changed.
    Subject<::SortSetting> _onChangeSortSetting;
};

class SortToggle : public UIButton { // one of them is on
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString text MEMBER _text NOTIFY changed)
    Q_PROPERTY(bool on READ IsOn NOTIFY changed)
public:
    using UIButton::UIButton;
    SortType Type = SortType::Date;
    void Set(SortType type, const std::string& text);
    bool IsOn() const { return _on; }
    void SetOn(bool on);
    // A tap reports the type and leaves IsOn alone. The toggle turns on when SortView::SetStatus
    // is called with the changed setting, which also turns the previous one off.
    Stream<SortType> OnChange() const {
        return OnClickAsObservableSingle().select([this](const Unit&) { return Type; });
    }

signals:
    void changed();

private:
    QString _text;
    bool _on = false;
};

class FilterCheck : public UICheckBox {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString text MEMBER _text NOTIFY changed)
    Q_PROPERTY(QString picture MEMBER _picture NOTIFY changed) // goes with the text, or stands for it
    Q_PROPERTY(int rarity MEMBER _rarity NOTIFY changed)       // of gear; 0: not by rank
public:
    using UICheckBox::UICheckBox;
    // The value of a check does not tell which filter it belongs to, so the type travels with it
    // once the streams are merged.
    struct Change {
        FilterType type;
        bool isOn;
    };
    FilterType Type = FilterType::None;
    int CategoryId = 0;
    // Sets everything the template shows before changed is emitted, since text, picture and rarity
    // share that signal.
    void Set(FilterType type, int categoryId);
    Stream<Change> OnChange() const {
        return OnValueChange().select([this](bool on) { return Change{Type, on}; });
    }

signals:
    void changed();

private:
    QString _text, _picture;
    int _rarity = 0;
};

// The filters of one category, in lines.
class FilterContainer : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _title)
    PART(QQuickItem, _container)
    PART(QQmlComponent, _filterCheckPrefab)
    SETTING(double, _gap, 8)
public:
    using LivingItem::LivingItem;
    int ColumnSize = 5;                                                           // most in a line
    // Gives null when the check cannot be made; InitFilters then stops building. The check is
    // placed at once and again whenever its width changes.
    FilterCheck* CreateFilterCheck(FilterType type, int categoryId, bool isLast); // isLast: of its line

private:
    void layOut();
    // In order of creation, which is also the order in which layOut places them.
    std::vector<std::pair<FilterCheck*, bool>> _checks; // and whether it ends its line
};

class SortView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    OPTIONAL_PART(QQuickItem, _sortGroup)
    OPTIONAL_PART(QQmlComponent, _sortTogglePrefab)
    PART(QQuickItem, _filterRect)
    PART(QQmlComponent, _filterContainerPrefab)
    OPTIONAL_PART(QQuickItem, _filterText) // the search field
    OPTIONAL_PART(UIButton, _clearFilterText)
    PART(UIButton, _ok)
    PART(UIButton, _cancel)
    PART(UIButton, _resetFilter)
public:
    using BaseView::BaseView;
    // Adds toggles without removing earlier ones, so it is called once for a view. The same holds
    // for InitFilters.
    void InitSorts(const std::vector<SortSettingsMaster>& rows);
    void InitFilters(bool hasFilterText, const std::vector<FilterSettingsMaster>& rows,
                     const std::vector<int>& disableCategories);
    void SetStatus(const SortSetting& setting);
    void SetFilterText(const std::string& text);
    // Empty when the dialog has no search field.
    std::string FilterText() const;
    void SetOkButtonInteractable(bool interactable) { _ok->setInteractable(interactable); }
    Stream<> OnClickOk() const { return _ok->OnClickAsObservableSingle(); }
    Stream<> OnClickCancel() const { return _cancel->OnClickAsObservableSingle(); }
    Stream<> OnClickResetFilter() const { return _resetFilter->OnClickAsObservableSingle(); }
    Stream<SortType> OnChangeSort() const { return _onChangeSort; }
    Stream<FilterCheck::Change> OnChangeFilter() const { return _onChangeFilter; }

private:
    std::vector<SortToggle*> _sortToggles;
    std::vector<FilterCheck*> _filterChecks;
    // All toggles push into this one subject, so the controller subscribes once, however many rows
    // there are.
    Subject<SortType> _onChangeSort;
    Subject<FilterCheck::Change> _onChangeFilter;
};

class SortViewController : public ViewController<SortModel, SortView>, public ISortView {
public:
    void InitSortView(int sortGroup, const SortSetting& setting, const std::vector<int>& disableCategories) override;
    Stream<SortSetting> OnApplyChange() const override { return _onApplyChange; }
    Stream<> OnCancelChange() const { return _onCancelChange; }
    void OnBackKey() override;

protected:
    void SubscribeEvent() override;
    void apply();

private:
    // Kept unchanged while the dialog is open; apply compares the filters with it.
    SortSetting _before; // as the list is sorted now
    Subject<SortSetting> _onApplyChange;
    Subject<> _onCancelChange;
};

PREFAB_KEYS(SortViewController)
