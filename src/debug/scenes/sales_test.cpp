/*
 * Lets a tester put foods on shelves and staff in their places by hand, spread over three tabs.
 * The arrays _foods, _cookStaffs and _sellerStaffs hold the choice, and 0 stands for an empty
 * place. A tap changes an array first and then redraws the page from it, so the widgets follow the
 * arrays. The lists to choose from come from the master tables, which LoadDataTable can bring up
 * to date through the login.
 */
#include "sales_test.h"
#include "base/find.h"
#include "base/log.h"
#include "base/outside.h"
#include "data/date_util.h"
#include "data/tables/foods.h"
#include "data/tables/restaurant.h"
#include "data/tables/staffs.h"
#include "data/text_manager.h"
#include "engine/sprite_manager.h"
#include "player/login.h"
#include "player/restaurant/game_tick.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/controls/icons.h"
#include "ui/text.h"
#include <charconv>

static void showFood(QQuickItem* icon, int foodId) {
    setSprite(icon, SpriteManager::Instance().GetFoodsIcon(std::to_string(foodId)));
}

void TestFoodCell::SetFoodId(int id) {
    showFood(_icon, id);
    setText(_id, str("ID:", id));
}

// An id without a row, such as 0, shows as EMPTY with the icon hidden. The texts are set in both
// cases, so nothing of an earlier staff member stays in the cell.
void TestStaffCell::SetStaff(int staffId) {
    auto* row = DataManager::GetStaffsMaster(staffId);
    _staffIcon->setVisible(row);
    setText(_id, row ? str("ID:", staffId) : "");
    setText(_info, row ? Word::StaffName(staffId) : "EMPTY");
    if (row) setSprite(_staffIcon, SpriteManager::Instance().GetStaffStand(row->asset_id));
}

// The Parameter tab passes true for hideButton and gets a shelf that can just be read. An empty
// shelf hides the controls as well, since there is nothing to remove or count.
void TestShelf::SetFood(int foodId, int count, bool hideButton) {
    auto* row = DataManager::GetFoodsMaster(foodId);
    for (QQuickItem* part : {static_cast<QQuickItem*>(_remove), static_cast<QQuickItem*>(_countInput)})
        part->setVisible(row && !hideButton);
    _foodIcon->setVisible(row);
    if (row) showFood(_foodIcon, foodId);
    setText(_foodText, row ? str("ID: ", foodId, "\n ", Word::FoodName(foodId), " ", row->price, "G") : "EMPTY");
    _countInput->SetText(row ? std::to_string(count) : "0");
}

// from_chars stops at the first character that doesn't fit, so the end is compared too: "20" gives
// 20, while "20a", an empty text and a number too large for int give nothing.
std::optional<int> TestShelf::Count() const {
    const std::string text = _countInput->Text();
    int count = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), count);
    return error == std::errc() && end == text.data() + text.size() ? std::optional(count) : std::nullopt;
}

void TestStaffSlot::SetStaff(int staffId, bool hideButton) {
    _close->setVisible(staffId != 0 && !hideButton);
    _staffCell->SetStaff(staffId);
}

void SalesTestSceneController::OnAwake(TransitionParameter& parameter) {
    parameter.IsSceneLoading = false;
    // Counts and cells come from this class, so it has to be in place before a tab reloads its
    // list.
    for (auto* list : {View->_cookScroller, View->_sellerScroller}) list->Delegate = this;
    View->_foodScroller->Delegate = this;
}

void SalesTestSceneController::SubscribeEvent() {
    for (int i = 0; i < View->_shelves.size(); ++i) {
        auto* shelf = View->_shelves[i];
        shelf->Index = i;
        shelf->OnRemove().subscribe(mine, [this](int index) {
            // Clearing the id is enough to free the shelf. The old count may stay, because
            // SelectFoodCell writes both when the shelf is used again.
            _foods[size_t(index)].FoodId = 0;
            UpdateFoodUI();
        });
        shelf->_countInput->OnEndEdit().subscribe(mine, [this, i](const std::string&) { FoodShelfValueChanged(i); });
    }
    // Serves cooks and sellers alike. The inner lambda keeps a reference to the array after this
    // call has ended, which holds because the arrays passed in belong to the controller.
    const auto places = [this](const QList<TestStaffSlot*>& list, Staffs& staffs) {
        for (int i = 0; i < list.size(); ++i) {
            list[i]->Index = i;
            list[i]->OnClickRemove().subscribe(mine, [this, &staffs](int index) {
                staffs[size_t(index)] = 0;
                UpdateStaffUI();
            });
        }
    };
    places(View->_cookSlots, _cookStaffs);
    places(View->_sellerSlots, _sellerStaffs);
    View->_foodScroller->gridCellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(mine, [this](int index) { SelectFoodCell(index); });
    };
    // The rows are captured by reference, because UpdateStaffUI refills them later: a tap must
    // look its index up in the present list and not in a copy from the start.
    const auto choose = [this](ScrollerCellContainer* list, Staffs& staffs, const auto& rows) {
        list->cellInstantiated = [this, &staffs, &rows](SelectableCell* cell) {
            cell->OnSelectCell().subscribe(
                mine, [this, &staffs, &rows](int index) { SelectStaffCell(staffs, rows[size_t(index)]->id); });
        };
    };
    choose(View->_cookScroller, _cookStaffs, _cookStaffsMasters);
    choose(View->_sellerScroller, _sellerStaffs, _sellerStaffsMasters);
    View->_buttonGroup->OnClick().subscribe(mine, [this](const std::string& name) { SelectTab(name); });
    View->_loadDatatable->OnClick().subscribe(mine, [this] { mine.start(LoadDataTable()); });
}

void SalesTestSceneController::OnStart() { SelectTab("Parameter"); }

void SalesTestSceneController::SelectTab(const std::string& tabName) {
    View->_buttonGroup->SetActiveButton(tabName);
    // A page belongs to a tab when its objectName is the tab's name, so the names in the QML and
    // the strings here must agree. Just the chosen page is redrawn; the others catch up when they
    // are opened.
    for (auto* page : View->_container->childItems()) page->setVisible(page->objectName().toStdString() == tabName);
    if (tabName == "Parameter") UpdateParameterUI();
    if (tabName == "Food") UpdateFoodUI();
    if (tabName == "Staff") UpdateStaffUI();
}

void SalesTestSceneController::UpdateParameterUI() {
    const auto& tuning = DataManager::GeneralClient();
    setText(View->_gameInfo,
            str("ゲームスピード:", tuning.sales_game_speed, " ", GameTick::TickToSec(60, tuning.sales_game_speed),
                "gs/s\n営業時間:", tuning.sales_start_hour, ":00 ~ ", tuning.sales_end_hour, ":00 (L.O.)\n"));
    for (size_t i = 0; i < _foods.size(); ++i)
        View->_parameterFoods[qsizetype(i)]->SetFood(_foods[i].FoodId, _foods[i].FoodCount, true);
    // One loop fills both groups, so cooks and sellers need the same number of places.
    for (size_t i = 0; i < _cookStaffs.size(); ++i) {
        View->_parameterCooks[qsizetype(i)]->SetStaff(_cookStaffs[i], true);
        View->_parameterSellers[qsizetype(i)]->SetStaff(_sellerStaffs[i], true);
    }
    setText(View->_lastUpdatedDatatable,
            UserManager::Instance().IsValidUser()
                ? "update:\n" + DateUtil::FormatDateTime(DataManager::UpdatedAt, "yyyy/M/d H:mm")
                : "ユーザーなし");
}

void SalesTestSceneController::UpdateFoodUI() {
    for (size_t i = 0; i < _foods.size(); ++i)
        View->_shelves[qsizetype(i)]->SetFood(_foods[i].FoodId, _foods[i].FoodCount, false);
    View->_foodScroller->ReloadScroller(true);
}

void SalesTestSceneController::UpdateStaffUI() {
    _cookStaffsMasters.clear(); // the tables may have been fetched meanwhile
    _sellerStaffsMasters.clear();
    for (auto& row : DataManager::Master.Staffs) {
        // Staff with another job appear in neither list. The entries point into the master table,
        // so they hold just as long as its rows stay where they are.
        if (StaffJobType(row.job_type) == StaffJobType::Cook) _cookStaffsMasters.push_back(&row);
        if (StaffJobType(row.job_type) == StaffJobType::Seller) _sellerStaffsMasters.push_back(&row);
    }
    for (size_t i = 0; i < _cookStaffs.size(); ++i) {
        View->_cookSlots[qsizetype(i)]->SetStaff(_cookStaffs[i], false);
        View->_sellerSlots[qsizetype(i)]->SetStaff(_sellerStaffs[i], false);
    }
    View->_cookScroller->ReloadScroller(true);
    View->_sellerScroller->ReloadScroller(true);
}

void SalesTestSceneController::SelectFoodCell(int index) {
    const auto& row = DataManager::Master.Foods[size_t(index)];
    // A food can stand on one shelf at a time, so a tap on one that is already placed changes
    // nothing.
    if (findBy(_foods, &TestFood::FoodId, row.id)) return;
    setText(View->_foodInfo, str("ID:", row.id, "\n ", row.price));
    showFood(View->_foodIcon, row.id);
    // Takes the first free shelf with a count of 20: shelves 5, 0, 0 become 5, 8, 0 after a tap on
    // food 8. With no shelf free, the details are shown and nothing is placed.
    if (auto* free = findBy(_foods, &TestFood::FoodId, 0)) {
        *free = {row.id, 20};
        UpdateFoodUI();
    }
}

void SalesTestSceneController::FoodShelfValueChanged(int index) {
    // A text that isn't a number leaves the stored count alone, and the redraw below writes that
    // count back into the field: "abc" typed over 20 turns into 20 again.
    if (const auto count = View->_shelves[index]->Count()) _foods[size_t(index)].FoodCount = *count;
    else logWarning("no number: ", View->_shelves[index]->_countInput->Text());
    UpdateFoodUI();
}

// The array is taken by reference, so the choice lands in the controller's own places. Someone who
// is placed already is ignored, and so is a tap when no place is free.
void SalesTestSceneController::SelectStaffCell(Staffs& places, int staffId) {
    if (contains(places, staffId)) return;
    if (auto free = std::ranges::find(places, 0); free != places.end()) {
        *free = staffId;
        UpdateStaffUI();
    }
}

int SalesTestSceneController::NumberOfData(Scroller* scroller) {
    // The delegate is handed the inner Scroller and not its container, so the inner ones are
    // compared. An unknown scroller gets no rows.
    return int(scroller == View->_foodScroller->_scroller     ? DataManager::Master.Foods.size()
               : scroller == View->_cookScroller->_scroller   ? _cookStaffsMasters.size()
               : scroller == View->_sellerScroller->_scroller ? _sellerStaffsMasters.size()
                                                              : 0);
}

// Must choose the same source for each scroller as NumberOfData does, or an index could run past
// the end. What is neither food nor cook is taken as seller.
void SalesTestSceneController::CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) {
    const auto i = size_t(dataIndex);
    if (scroller == View->_foodScroller->_scroller)
        static_cast<TestFoodCell*>(cell)->SetFoodId(DataManager::Master.Foods[i].id);
    else
        static_cast<TestStaffCell*>(cell)->SetStaff(
            (scroller == View->_cookScroller->_scroller ? _cookStaffsMasters : _sellerStaffsMasters)[i]->id);
}

Task<> SalesTestSceneController::LoadDataTable() {
    const auto status = co_await LoginRoutine([]() -> Task<> { co_return; });
    const auto tell = [](const char* text) { // what the login leaves to its caller
        outside.systemMessage(TextManager::Get(text), [] { outside.toTitle(); });
    };
    // The status has one value, so at most one of these applies. Both messages lead back to the
    // title when they are closed.
    if (status == LoginStatus::Maintenance) tell("def_maintenance");
    if (status == LoginStatus::ShouldUpdateApplication) tell("def_require_update_app");
    if (status == LoginStatus::AccountGone) outside.toTitle(); // which asks what to do
    // Runs whatever the status was, so the time of the last update is shown afresh. The staff
    // lists are built again when their tab is opened.
    UpdateParameterUI();
}

PREFAB(SalesTest, "debug/scenes/SalesTest.qml", SalesTestSceneController)
#include "moc_sales_test.cpp"
