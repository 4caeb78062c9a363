/*
 * Runs the screen where the restaurant is decorated and new parts are crafted. The room item is
 * borrowed from its parent, shown inside the camera's frame and put back when the controller goes.
 * Clicks go to the model, whose OnInit and OnUpdateData streams then build the tabs and show
 * either the edit list or the craft list. Both lists share one delegate and one cell class, told
 * apart by their scroller. The tabs have to be created before their state can be set.
 */
#include "decoration.h"
#include "data/text_manager.h"
#include "decoration_dialogs.h"
#include "engine/sprite_manager.h"
#include "engine/templates.h"
#include "player/goals/challenge_helper.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "screens/story/open.h"
#include "ui/controls/food_info.h"
#include "ui/pages/rewards.h"
#include "ui/shell/canvas.h"
#include "ui/text.h"

void DecorationPartCell::SetEdit(const DecorationData& part) {
    setSprite(_icon, SpriteManager::Instance().GetDecorationIcon(part.AssetId()));
    setText(_name, part.Name);
    _placedMark->setVisible(part.IsSetting);
    _badge->setVisible(false);
    SetSelect(part.IsSetting);
}
// SetEdit goes first because it hides the badge and selects by IsSetting; both are then
// overwritten, while the placed mark stays as it set it.
void DecorationPartCell::SetCraft(const DecorationData& part, bool selected) {
    SetEdit(part);
    _badge->setVisible(part.CanCraft);
    SetSelect(selected);
}

void DecorationMaterialCell::SetMaterial(int itemId, int count) {
    setSprite(_icon, SpriteManager::Instance().GetItemIcon(itemId));
    setText(_name, Word::ItemName(itemId));
    setText(_count, Word::FormatNumber(count));
}
void DecorationMaterialCell::SetMaterial(const DecorationMaterialData& material, int index) {
    // The craft board's and craft dialog's cells are not filled by a scroller, so their index is
    // set here; the board's select handler uses it to look up MaterialList.
    dataIndex = index;
    SetMaterial(material.ItemId, material.Count);
    setText(_cost, std::to_string(material.CostCount));
    setMarked(_count, !material.EnoughCost());
    // An optional backing, shown on rows 0, 2, 4 and so on to stripe the list.
    if (_base) _base->setVisible(index % 2 == 0);
}

void DecorationCraftBoard::SetData(const DecorationData& part, const std::vector<DecorationMaterialData>& materials) {
    const bool affordable = UserManager::Instance().Currency.Coin() >= part.Cost;
    setText(_name, part.Name);
    setText(_cost, Word::FormatNumber(part.Cost));
    setMarked(_cost, !affordable);
    // Needs the coins and every material; exactly enough coins will do, such as 500 for a cost of
    // 500. With no materials listed all_of is true and the coins alone decide.
    _craft->setInteractable(affordable && std::ranges::all_of(materials, &DecorationMaterialData::EnoughCost));
    // The board has a fixed set of cells: with 4 cells and 2 materials the last two are hidden.
    // Materials beyond the cells are not drawn, yet still count for the button above.
    for (int i = 0; i < _materials.size(); i++) {
        const bool shown = size_t(i) < materials.size();
        _materials[i]->setVisible(shown);
        if (shown) _materials[i]->SetMaterial(materials[size_t(i)], i);
    }
}

void DecorationView::AddTab(int category, const std::string& name) {
    auto* tab = Templates::make<UIButton>(_tabPrefab, _tabBar);
    if (!tab) return;
    _tabs[category] = tab;
    setText(tab, name);
    tab->setObjectName("Category" + QString::number(category));
    // The tab is marked before the click is passed on, so the bar does not wait for the model.
    tab->OnClickAsObservableSingle().subscribe(mine, [this, category] {
        SetTabActive(category);
        _onClickTab.push(category);
    });
}

void DecorationView::CreateCategoryTabs(const std::vector<std::pair<int, std::string>>& categories) {
    // The map is emptied before the old tabs are closed, so a second call replaces the tabs and
    // leaves no pointer to a closed one. Key 0 belongs to the tab for all, so a category must not
    // use it.
    for (auto& [category, tab] : std::exchange(_tabs, {})) close(tab);
    AddTab(0, TextManager::Get("ui_all"));
    for (auto& [category, name] : categories) AddTab(category, name);
}

// The active tab is the one that cannot be pressed; there is no other mark of it here.
void DecorationView::SetTabActive(int category) {
    for (auto& [of, tab] : _tabs) tab->setInteractable(of != category);
}
// A category missing from the map counts as false, so an empty map clears the badges of all tabs.
void DecorationView::SetTabBadges(const std::map<int, bool>& badges) {
    for (auto& [of, tab] : _tabs) {
        auto badge = badges.find(of);
        tab->setProperty("badge", badge != badges.end() && badge->second ? -1 : 0);
    }
}
// Needs CreateCategoryTabs to have made tab 0, as at() throws without it.
void DecorationView::SetAllTabVisible(bool visible) { _tabs.at(0)->setVisible(visible); }

void DecorationView::ChangeModeText(bool isEditMode) {
    setProperty("craft", !isEditMode);
    const std::string edit = TextManager::Get("ui_decoration_mode_edit"),
                      craft = TextManager::Get("ui_decoration_mode_craft");
    // The button names the mode it leads to and the label the mode now on: while editing, the
    // button reads craft and the label edit.
    setText(_mode, isEditMode ? craft : edit);
    setText(_modeLabel, isEditMode ? edit : craft);
}

void DecorationView::ShowUis(bool isShow) {
    _uis->setVisible(isShow);
    ShowingUi = isShow;
}

void DecorationView::ShowRoom(QQuickItem* room) {
    room->setParentItem(_camera->_world);
    // The camera is set up again whenever its width changes. As it is also the connection's
    // context, the connection ends with it.
    QObject::connect(_camera, &QQuickItem::widthChanged, _camera, [camera = _camera] { camera->Init(); });
}

void DecorationViewController::SetData(QQuickItem* room, DecorationObjectList* decorations) {
    _room = room;
    // The parent must be noted before ShowRoom, which moves the room under the camera's world;
    // afterwards parentItem() would give the frame.
    _home = room->parentItem();
    _decorations = decorations;
    View->ShowRoom(room);
}

// Does nothing if the room or its old parent is already destroyed, or if the room has been given
// back.
void DecorationViewController::giveBack() {
    if (!_room || !_home) return;
    // Looked up while the room is still away, since afterwards the room would be among these
    // children itself. Placing it before the first one draws it beneath its siblings of equal z.
    auto* first = _home->childItems().value(0);
    _room->setParentItem(_home);
    if (first) _room->stackBefore(first);
    _room = nullptr;
}

void DecorationViewController::SubscribeEvent() {
    View->_editList->Delegate = View->_craftList->Delegate = this;
    View->_editList->cellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(mine, [this](int index) {
            // Copied before Decorate, so the next line does not depend on EditList staying
            // unchanged. The room itself changes only if the model accepts and the object list
            // still exists.
            const auto part = Model->EditList[size_t(index)];
            if (Model->Decorate(index) && _decorations) _decorations->Decorate(part->DecorationObjectData);
        });
    };
    View->_craftList->cellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(mine, [this](int index) {
            selectCraft(index);
            // Reloaded in place, because each cell compares its index with SelectedCraftIndex when
            // it is updated; without this the old highlight would stay.
            View->_craftList->ReloadScroller(true);
        });
    };
    View->OnClickTab().subscribe(mine, [this](int category) { Model->ChangeDecorationType(category); });
    View->_back->OnClickAsObservableSingle().subscribe(mine, [this] { Hide(); });
    View->_bonus->OnClickAsObservableSingle().subscribe(mine, [] {
        GlobalCanvas::MainStack()
            ->Push<DecorationBonusDialog>(Prefab::DecorationBonusDialog)
            ->SetData(DecorationModel::CreateBonusDialogDataList());
    });
    View->_inventory->OnClickAsObservableSingle().subscribe(mine, [] {
        GlobalCanvas::MainStack()
            ->Push<DecorationMaterialDialog>(Prefab::DecorationMaterialDialog)
            ->SetData(UserManager::Instance().ItemInventory.GetDecorationMaterials());
    });
    View->_mode->OnClickAsObservableSingle().subscribe(mine, [this] {
        // The mode flips first, as the lines below read the new mode and the category from the
        // model. The tab for all is offered only while crafting.
        Model->ToggleMode();
        View->ChangeModeText(Model->IsEditMode());
        View->SetAllTabVisible(!Model->IsEditMode());
        View->SetTabActive(Model->CurrentDecorationType);
    });
    for (auto* material : View->_craftBoard->_materials)
        material->OnSelectCell().subscribe(mine, [this](int index) {
            // Looked up at the click, so one subscription per cell serves whichever part is
            // selected at the time.
            const auto& needed = Model->MaterialList[size_t(index)];
            GlobalCanvas::MainStack()
                ->Push<ItemRewardDialog>(Prefab::ItemRewardDialog)
                ->SetData(TextManager::Get("ui_decoration_materials"),
                          ChallengeHelper::CreateServerRewardData(int(ChallengeRewardType::Item), needed.ItemId,
                                                                  needed.Count, 0, 0));
        });
    View->_craftBoard->_craft->OnClickAsObservableSingle().subscribe(mine, [this] { OpenCraftDialog(); });
    View->_hideUi->OnClickAsObservableSingle().subscribe(mine, [this] { View->ShowUis(false); });
    // With the controls hidden, a click on the picture brings them back; otherwise it is ignored
    // here.
    View->_camera->OnClickAsObservable().subscribe(mine, [this](const CameraController::TouchData&) {
        if (!View->ShowingUi) View->ShowUis(true);
    });
    UserManager::Instance().Currency.Coin().stream().subscribe(
        mine, [this](int coin) { setText(View->_coin, Word::FormatNumber(coin)); });
    Model->OnInit().subscribe(mine, [this](const InGameTutorialData& tutorial) {
        // The tabs come first: the two calls after it work on the tabs made here.
        View->CreateCategoryTabs(Model->TypeTabList);
        View->SetTabActive(Model->CurrentDecorationType);
        View->SetAllTabVisible(!Model->IsEditMode());
        if (!tutorial.IsEmpty()) mine.start(introduce(tutorial));
    });
    Model->OnUpdateData().subscribe(mine, [this](bool keepPosition) { showLists(keepPosition); });
}

void DecorationViewController::OnStart() {
    View->ChangeModeText(Model->IsEditMode());
    View->_camera->Init();
}

// Takes its argument by value because Type is read after the first wait, when a reference to the
// stream's value might no longer hold.
Task<> DecorationViewController::introduce(InGameTutorialData tutorial) {
    co_await PlayTutorialStoryAsync(tutorial.StoryAsset); // it does not come again
    co_await UserManager::Instance().Restaurant.RequestTutorialFinish(tutorial.Type);
    View->_help->ShowHelp();
}

void DecorationViewController::showLists(bool keepPosition) {
    const bool edit = Model->IsEditMode();
    View->_editList->setVisible(edit);
    View->_craftList->setVisible(!edit);
    View->_nameBoard->setVisible(edit);
    View->_craftBoard->setVisible(!edit && !Model->CraftList.empty());
    if (edit) {
        setText(View->_nameText, Model->DecoratedName());
        setText(View->_nameNote, Model->Decorated ? Word::ItemDescription(Model->Decorated->ItemId) : "");
        View->_editList->ReloadScroller(keepPosition);
        // Badges tell what can be crafted, so edit mode clears them.
        View->SetTabBadges({});
        return;
    }
    // Selecting again refills the board from the current lists, and it comes before the reload so
    // that the cells see the selected index.
    selectCraft(Model->SelectedCraftIndex);
    View->_craftList->ReloadScroller(keepPosition);
    View->SetTabBadges(Model->TabCanCrafts);
}

void DecorationViewController::selectCraft(int index) {
    Model->SelectCraft(index);
    // With an empty list the board keeps its old content, which does not show, as showLists hides
    // it. Otherwise the index must lie within CraftList.
    if (!Model->CraftList.empty()) View->_craftBoard->SetData(*Model->CraftList[size_t(index)], Model->MaterialList);
}

int DecorationViewController::NumberOfData(Scroller* scroller) {
    return int((isEdit(scroller) ? Model->EditList : Model->CraftList).size());
}

void DecorationViewController::CellUpdated(Scroller* scroller, CellView* view, int dataIndex) {
    auto* cell = static_cast<DecorationPartCell*>(view);
    if (isEdit(scroller)) cell->SetEdit(*Model->EditList[size_t(dataIndex)]);
    else cell->SetCraft(*Model->CraftList[size_t(dataIndex)], dataIndex == Model->SelectedCraftIndex);
}

void DecorationViewController::OpenCraftDialog() {
    auto* question = GlobalCanvas::MainStack()->Push<DecorationCraftDialog>(Prefab::DecorationCraftDialog);
    // Needs a part in CraftList; the button that leads here sits on the board, which is hidden
    // while the list is empty.
    question->SetData(*Model->CraftList[size_t(Model->SelectedCraftIndex)], Model->MaterialList);
    question->OnDialogClosed = [this](UIDialogResult result) {
        if (result == UIDialogResult::Ok) mine.start(RequestCraft());
    };
}

Task<> DecorationViewController::RequestCraft() {
    // The confirmation opens only if the model returns a part; an empty result ends the request
    // without a dialog.
    if (const auto part = co_await Model->RequestCraft(Model->SelectedCraftIndex))
        GlobalCanvas::MainStack()
            ->Push<DecorationCraftConfirmDialog>(Prefab::DecorationCraftConfirmDialog)
            ->SetData(*part);
}

void DecorationViewController::Hide() {
    Model->RequestUpdateDecorations();
    HideBase();
}

PREFAB(DecorationViewController, "screens/pantry/Decoration.qml", DecorationViewController)
#include "moc_decoration.cpp"
