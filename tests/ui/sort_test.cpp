/*
 * Opens the sort view on a list with settings made up here, and checks what its toggles, filters
 * and search field hand back. The view works on a choice of its own: the list keeps its setting
 * until the OK button is tapped. Items are found by walking the tree of the window, so the tests
 * name them by their place in it.
 */
#include "data/data_manager.h"
#include "interface.h"
#include "ui/controls/sort_view.h"

namespace {
struct Sorting : Ui {
    SortableDataSource<int> list{SortGroupType::Food, [](auto& items, auto&) { return items; }, SortSaveType::None};

    void open(bool withText = false) {
        // The tables are replaced as a whole. The row of group 9 belongs to another kind of list
        // and must not get a toggle, which leaves two.
        DataManager::Master.SortSettings =
            Datatable<SortSettingsMaster>({{.id = 1, .group = 8, .type = int(SortType::Name)},
                                           {.id = 2, .group = 8, .type = int(SortType::Count)},
                                           {.id = 3, .group = 9, .type = int(SortType::Rarity)}});
        std::vector<FilterSettingsMaster> filters;
        for (int type = int(FilterType::Japanese); type <= int(FilterType::MainDish); type++) // seven in a group
            filters.push_back({.id = type, .group = 8, .category = 102, .type = type});
        filters.push_back({.id = 1, .group = 8, .category = 9, .type = int(FilterType::FoodCountry2), .is_last = 1});
        filters.push_back({.id = 2, .group = 8, .category = 9, .type = int(FilterType::EquipmentRarity3)});
        // Of category 201, which the view is told to leave out when it is opened below.
        filters.push_back({.id = 3, .group = 8, .category = 201, .type = int(FilterType::Cook)});
        DataManager::Master.FilterSettings = Datatable<FilterSettingsMaster>(filters);
        auto setting = list.SortSetting();
        setting.HasFilterText = withText;
        list.SetSortSetting(setting);
        OpenSortView(list, {201});
        finger.step(0.5);
    }
    template <class T> std::vector<T*> all() { return shown<T>(game.window.contentItem()); }
    // Goes depth first, the item before its children, and takes in hidden ones too. The places
    // that the tests use, such as the second toggle, rest on this order.
    template <class T> static std::vector<T*> shown(QQuickItem* item) {
        std::vector<T*> found;
        if (auto* one = qobject_cast<T*>(item)) found.push_back(one);
        for (auto* child : item->childItems())
            for (auto* one : shown<T>(child)) found.push_back(one);
        return found;
    }
    void touch(QQuickItem* item) {
        finger.touch(item->mapRectToScene({{}, item->size()}).center());
        finger.step(0.1);
    }
};
} // namespace

TEST_F(Sorting, OnlyOkHandsTheChoiceBack) {
    // The order matters: cancel and back come first, and each turn checks that the list still has
    // the old sorting although another is chosen in the open view. Only the last turn may change
    // it.
    for (const char* end : {"SortView._cancel", "back", "SortView._ok"}) {
        open();
        ASSERT_EQ(all<SortToggle>().size(), 2u); // of this kind of list
        touch(all<SortToggle>()[1]);
        touch(all<FilterCheck>()[0]);
        EXPECT_EQ(list.SortSetting().SortType, SortType::Date) << end;
        std::string(end) == "back" ? finger.back() : finger.tap(end);
        finger.step(0.5);
    }
    EXPECT_EQ(list.SortSetting().SortType, SortType::Count);
    EXPECT_EQ(list.SortSetting().FilterTypes, List<FilterType>{FilterType::Japanese});
    open();
    EXPECT_TRUE(all<FilterCheck>()[0]->Value() && all<SortToggle>()[1]->IsOn());
    // Takes back the filters but not the sorting, which stays at Count.
    finger.tap("SortView._resetFilter");
    finger.tap("SortView._ok");
    finger.step(0.5);
    EXPECT_EQ(list.SortSetting().SortType, SortType::Count);
    EXPECT_FALSE(list.SortSetting().IsFiltering());
}

TEST_F(Sorting, FiltersStandInLinesAndThoseWithoutWordsHaveAPicture) {
    open();
    std::string lines;
    double y = -1;
    for (auto* check : all<FilterCheck>()) {
        const double at = check->mapToScene({}).y();
        // A slash marks each check that is not at the height of the one before it.
        lines += (y < 0 || at == y ? "" : "/") + std::to_string(int(check->Type)) + " ";
        y = at;
    }
    // The seven of one category break after five. The last two share a category as well, but the
    // first of them has is_last set and the other starts a new line.
    EXPECT_EQ(lines, "104 105 106 107 108 /109 110 /135 /315 "); // the job is chosen by tabs
    auto* country = all<FilterCheck>()[7];
    EXPECT_TRUE(country->property("text").toString().isEmpty());
    EXPECT_TRUE(country->property("picture").toString().contains("country02"));
    EXPECT_EQ(all<FilterCheck>()[8]->property("rarity").toInt(), 3);
}

TEST_F(Sorting, ASearchCountsWhileItsCursorStillBlinks) {
    open(true);
    finger.tap("SortView._filterText");
    finger.type("cake");
    // Tapped straight from the field, with nothing to confirm the text first.
    finger.tap("SortView._ok");
    finger.step(0.5);
    EXPECT_EQ(list.SortSetting().FilterText, "cake");
    open(true);
    finger.tap("SortView._clearFilterText");
    finger.tap("SortView._ok");
    EXPECT_EQ(list.SortSetting().FilterText, "");
}

TEST_F(Sorting, ANewFilterWorksAtOnce) {
    // Starts with filtering switched off. A new sorting alone leaves it off, while a newly chosen
    // filter switches it on again, or the choice would have no effect.
    list.SetIsFiltering(false);
    for (const bool chosen : {false, true}) {
        open();
        touch(chosen ? static_cast<QQuickItem*>(all<FilterCheck>()[0]) : all<SortToggle>()[1]);
        finger.tap("SortView._ok");
        finger.step(0.5);
        EXPECT_EQ(list.SortSetting().IgnoreFiltering, !chosen);
    }
}
