/*
 * Lets a tester place any decoration from the master table in a room. The model turns the table
 * into _source and copies the chosen category into EditList, so a change goes to _source first and
 * UpdateDataLists then rebuilds the list. A tap on a cell runs through the model's Decorate, which
 * announces the change and makes the list reload, and then reaches the room's own object list. The
 * scene loads the icons, makes the screen, hands it the room and places the objects last.
 */
#include "decoration_test.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/decorations.h"
#include "engine/templates.h"
#include "player/holdings/item_views.h"
#include "player/restaurant/sales_day.h"
#include "player/word.h"
#include "ui/text.h"

void DecorationTestModel::Init() {
    // Each row counts as unlocked, and the rows marked as default start out as placed.
    for (auto& row : DataManager::Master.Decorations) {
        const int type = int(row.decoration_type);
        _source.push_back({.DecorationObjectData = {row.id, type, row.asset_id},
                           .ItemId = row.item_id,
                           .IsUnlocked = true,
                           .IsSetting = row.is_default > 0,
                           .Cost = row.required_coin,
                           .Name = Word::DecorationName(row.id),
                           .RequiredMaterialCounts = CreateMaterialCostDictionary(row)});
        if (row.is_default > 0) _settingDecorationData[type] = row.id;
    }
    // The list has to be filled before the signals go out, because the reload they cause reads
    // EditList for its count and cells.
    UpdateDataLists();
    _onInit.push();
    _onUpdateData.push();
}

// EditList holds copies. Clearing it ends every reference into it, so callers must look their part
// up again afterwards.
void DecorationTestModel::UpdateDataLists() {
    EditList.clear();
    for (auto& part : _source)
        if (CurrentDecorationType == 0 || part.DecorationType() == CurrentDecorationType) EditList.push_back(part);
}

void DecorationTestModel::ChangeDecorationType(int decorationType) {
    CurrentDecorationType = decorationType;
    UpdateDataLists();
    _onUpdateData.push();
}

std::vector<std::pair<int, std::string>> DecorationTestModel::CreateTabData() const {
    // The map keeps one entry for each type and sorts by its number: parts of types 3, 1 and 3
    // give the tabs 1 and 3.
    std::map<int, std::string> names;
    for (auto& part : _source) names[part.DecorationType()] = Word::DecorationTypeName(part.DecorationType());
    return {names.begin(), names.end()};
}

// The index counts within EditList, so it fits just the category that is chosen at the time.
bool DecorationTestModel::Decorate(int dataIndex) {
    const auto& chosen = EditList[size_t(dataIndex)];
    if (chosen.IsSetting) return false;
    // Copied out now, because chosen points into EditList, which UpdateDataLists clears below.
    const int id = chosen.Id(), type = chosen.DecorationType();
    _settingDecorationData[type] = id;
    // Keeps one placed part for each type: placing id 7 of type 2 takes the mark from the other
    // parts of type 2 and leaves type 3 alone.
    for (auto& part : _source)
        if (part.DecorationType() == type) part.IsSetting = part.Id() == id;
    UpdateDataLists();
    _onUpdateData.push();
    return true;
}

// Has to be called before SubscribeEvent and OnStart, which use _scene without a test.
void DecorationTestViewController::SetData(DecorationTestView& scene) {
    _scene = &scene;
    View->ShowRoom(scene._room);
}

// The season and weather buttons belong to the scene's view and not to the screen's, so they are
// switched separately.
void DecorationTestViewController::ShowUis(bool shown) {
    View->ShowUis(shown);
    _scene->_outside->setVisible(shown);
}

void DecorationTestViewController::ShowName(const DecorationData& part) {
    setText(View->_nameText, part.Name);
    setText(View->_nameNote, Word::ItemDescription(part.ItemId));
}

void DecorationTestViewController::SubscribeEvent() {
    View->_hideUi->OnClick().subscribe(mine, [this] { ShowUis(false); });
    View->_back->OnClickAsObservableSingle().subscribe(mine, [] { outside.toTitle(); });
    View->_editList->Delegate = this;
    View->_editList->cellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(mine, [this](int index) {
            if (!Model->Decorate(index)) return;
            // Looked up after Decorate, which has rebuilt the list. The index still fits, since
            // neither the category nor the order has changed.
            const auto& part = Model->EditList[size_t(index)];
            _scene->_decorationObjectList->Decorate(part.DecorationObjectData);
            ShowName(part);
        });
    };
    View->OnClickTab().subscribe(mine, [this](int type) {
        Model->ChangeDecorationType(type);
        View->SetTabActive(type);
    });
    auto* room = _scene->_restaurantBackground;
    for (auto [button, season] : {std::pair{_scene->_spring, SeasonType::Elindor},
                                  {_scene->_summer, SeasonType::Galdiris},
                                  {_scene->_autumn, SeasonType::KahoOchou},
                                  {_scene->_winter, SeasonType::Wintergrim}})
        button->OnClickAsObservableSingle().subscribe(mine, [room, season = season] { room->SetSeason(season); });
    _scene->_sunny->OnClickAsObservableSingle().subscribe(mine, [room] { room->SetWeather(WeatherType::Sunny); });
    _scene->_rainy->OnClickAsObservableSingle().subscribe(mine, [room] { room->SetWeather(WeatherType::Rainy); });
    Model->OnInit().subscribe(mine, [this] {
        View->CreateCategoryTabs(Model->CreateTabData());
        View->SetTabActive(Model->CurrentDecorationType);
    });
    Model->OnUpdateData().subscribe(mine, [this] { View->_editList->ReloadScroller(true); });
    // A touch on the room brings back what _hideUi took away; while the controls are shown it does
    // nothing here.
    View->_camera->OnClickAsObservable().subscribe(mine, [this](const CameraController::TouchData&) {
        if (!View->ShowingUi) ShowUis(true);
    });
}

void DecorationTestViewController::OnStart() {
    _scene->_restaurantBackground->SetSeason(SeasonType::Wintergrim);
    _scene->_restaurantBackground->SetWeather(WeatherType::Sunny);
    View->ChangeModeText(true);
    // The screen is the game's own decoration screen; its parts for crafting, coins and stock have
    // no use without a player's holdings.
    for (QQuickItem* ofPlayer :
         std::initializer_list<QQuickItem*>{View->_craftList, View->_craftBoard, View->_coin, View->_bonus,
                                            View->_inventory, View->_mode->parentItem()})
        ofPlayer->setVisible(false);
    // Takes the first placed part in list order. With none placed, the name stays as it was.
    if (const auto* placed = findBy(Model->EditList, &DecorationData::IsSetting, true)) ShowName(*placed);
    View->_camera->Init();
}

Task<> DecorationTestScene::start() {
    co_await SpriteManager::Instance().LoadIcon();
    auto* screen = Templates::make<DecorationView>(QString("screens/pantry/Decoration.qml"), View->_dialogCanvas);
    screen->add<DecorationTestViewController>()->SetData(*View);
    co_await View->_decorationObjectList->SetDecorations(CreateDecorationObjectDataList());
}

PREFAB(DecorationTestScene, "debug/scenes/DecorationTest.qml", DecorationTestScene)
#include "moc_decoration_test.cpp"
