/*
 * Holds what the gear screens share: a view with tabs and two skill boxes, a model that filters
 * one sorted source, and serveShelf, which ties them together. A click goes to the model, which
 * rebuilds the filter and pushes a stream, and the stream's subscriber redraws the view. A derived
 * model supplies the gear through UpdateDataSource, which Init calls before it opens the first
 * tab.
 */
#pragma once
#include "player/holdings/gear_order.h"
#include "player/user_manager.h"
#include "ui/controls/sort_buttons.h"
#include "ui/shell/controllers.h"
#include "ui/staff/gear.h"

// All gear by what it improves: the screen for tuning and the one for selling.
class GearShelfView : public BaseView {
    Q_OBJECT
    PART(UIButtonGroup, _tabs)
    PART(ScrollerGridCellContainer, _scroller)
    PART(UIBack, _uiBack)
    PART(QQuickItem, _empty)
    PART(UICheckBox, _hasSkillToggle)
    PART(UICheckBox, _noSkillToggle)
    PART(EquipmentCount, _equipmentCount)
    PART(SortOrderViewButton, _orderButton)
public:
    using BaseView::BaseView;
    // List and notice trade places: after a call just one of them is set visible.
    void SetEmptyActive(bool active) {
        _empty->setVisible(active);
        _scroller->setVisible(!active);
    }

protected:
    void created() override;
};

template <class T> class GearShelfModel : public BaseModel {
public:
    SortableDataSource<T> DataSource;

    explicit GearShelfModel(SortSaveType saveType)
        : DataSource(SortGroupType::Equipment, GearOrder::OnShelf<T>, saveType) {}
    Stream<std::string> OnChangeTab() const { return _onChangeTab; }
    Stream<> OnUpdateData() const { return _onUpdateData; }
    void Init() override {
        // The saved setting must go in first, because ChangeTab builds its filter on the setting
        // the source already holds.
        UpdateDataSource(UserManager::Instance().User.Sort.GetSortSetting(DataSource.SaveType));
        ChangeTab("All");
    }
    virtual void UpdateDataSource(const SortSetting& setting) = 0;
    // The filter is applied before the pushes, so subscribers that read DataCount see the new
    // tab's gear.
    void ChangeTab(const std::string& tab) {
        _tab = tab;
        applyFilters();
        _onChangeTab.push(tab);
        _onUpdateData.push();
    }
    void ChangeSkillFilters(bool skill, bool noSkill) {
        _skillFilterOn = skill;
        _noSkillFilterOn = noSkill;
        applyFilters();
        _onUpdateData.push();
    }

protected:
    Subject<> _onUpdateData;

private:
    // Rebuilds the filter from the tab and both flags on a copy of the setting; without the
    // clearing, types from earlier tabs would pile up. With the skill box on and tab All, the
    // added types are EquipmentSkill and then TabToFilter of All.
    void applyFilters() {
        auto setting = DataSource.SortSetting();
        setting.ClearFilter(false);
        if (_skillFilterOn) setting.FilterTypes.push_back(FilterType::EquipmentSkill);
        if (_noSkillFilterOn) setting.FilterTypes.push_back(FilterType::NoEquipmentSkill);
        setting.FilterTypes.push_back(GearOrder::TabToFilter(_tab));
        DataSource.SetSortSetting(setting);
    }
    std::string _tab = "All";
    bool _skillFilterOn = false, _noSkillFilterOn = false;
    Subject<std::string> _onChangeTab;
};

// What both screens do alike.
template <class Model> void serveShelf(Owner& mine, GearShelfView* view, Model* model, std::function<void()> back) {
    view->_uiBack->OnClickBack().subscribe(mine, std::move(back));
    view->_tabs->OnClick().subscribe(mine, [=](const std::string& tab) { model->ChangeTab(tab); });
    // Either box sends both values, since the model replaces both flags at once.
    for (auto* box : {view->_hasSkillToggle, view->_noSkillToggle})
        box->OnValueChange().subscribe(
            mine, [=] { model->ChangeSkillFilters(view->_hasSkillToggle->Value(), view->_noSkillToggle->Value()); });
    view->_orderButton->OnChangeOrder().subscribe(mine, [=] { model->DataSource.ChangeSortOrder(); });
    model->DataSource.OnChangeSort().subscribe(mine, [=](const SortSetting& setting) {
        view->_orderButton->SetDescending(setting.IsDescending);
        view->_scroller->ReloadScroller(true);
    });
    model->OnChangeTab().subscribe(mine, [=](const std::string& tab) { view->_tabs->SetActiveButton(tab); });
    // The counter comes from the inventory, while the empty notice follows the filtered source, so
    // it can appear although gear is owned.
    model->OnUpdateData().subscribe(mine, [=] {
        auto& inventory = UserManager::Instance().EquipmentInventory;
        view->_equipmentCount->SetEquipmentCount(inventory.EquipmentCount(), inventory.MaxEquipmentCount);
        view->SetEmptyActive(model->DataSource.DataCount() == 0);
        view->_scroller->ReloadScroller(true);
    });
}
