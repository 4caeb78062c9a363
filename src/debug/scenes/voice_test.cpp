/*
 * Lets a tester pick a person, play that person's voice clips by tab, and put together a home line
 * with timed faces. Input goes from the view to the model, which changes its data and then pushes
 * an event; the scene answers by reloading the lists, which read the model again. Clips come from
 * two loaders, one refilled for each person and one shared by all. A single audio source plays
 * both plain clips and home lines, so starting a plain clip stops a running line.
 */
#include "voice_test.h"
#include "base/log.h"
#include "data/asset_bundles.h"
#include "data/data_manager.h"
#include "data/tables/bonds.h"
#include "data/tables/staffs.h"
#include "engine/device.h"
#include "player/data_helper.h"
#include "player/word.h"
#include "ui/controls/labels.h"
#include "ui/text.h"
#include <charconv>

// Read in both directions: from name to type on a click, from type to name in UpdateView. The
// latter uses the row it finds without a check, so each type that can be current needs a row.
static const std::pair<const char*, VoiceTestTabType> tabs[] = {
    {"TitleCall", VoiceTestTabType::TitleCall}, {"LoginBonus", VoiceTestTabType::LoginBonus},
    {"Bazaar", VoiceTestTabType::Bazaar},       {"Home", VoiceTestTabType::Home},
    {"Join", VoiceTestTabType::Join},           {"Other", VoiceTestTabType::Other}};

void VoiceTestChoice::created() {
    _previous->OnClick().subscribe(mine, [this] { turn(-1); });
    _next->OnClick().subscribe(mine, [this] { turn(1); });
}
// Goes back to the first option without telling listeners, so whoever fills the choice must handle
// the new state itself.
void VoiceTestChoice::SetOptions(std::vector<std::string> options) {
    _options = std::move(options);
    SetValue(0);
}
// Pushes no event, so code can set a value without setting off its own handler. An index outside
// the options, even a negative one, shows an empty text.
void VoiceTestChoice::SetValue(int index) {
    _index = index;
    setText(_text, size_t(index) < _options.size() ? _options[size_t(index)] : "");
}
void VoiceTestChoice::turn(int by) {
    const int count = int(_options.size());
    if (count == 0) return;
    // Adding the count keeps the remainder from going negative: with 4 options, a step back from 0
    // gives (0 - 1 + 4) % 4 = 3.
    SetValue((_index + by + count) % count);
    _onChange.push(_index);
}

// The model

void VoiceTestModel::Init() {
    for (auto& row : DataManager::Master.Staffs) _staffs.push_back({row.id, Word::StaffName(row.id), row.asset_id});
    // Without staff there is no index 0 to choose.
    if (!_staffs.empty()) ChangeStaff(0);
    ChangeTab(VoiceTestTabType::Home);
}

std::vector<std::string> VoiceTestModel::StaffNames() const {
    std::vector<std::string> names;
    for (auto& staff : _staffs) names.push_back(staff.StaffName);
    return names;
}

void VoiceTestModel::ChangeStaff(int index) {
    const auto& staff = _staffs[size_t(index)];
    const std::string& id = staff.AssetId;
    auto* portrait = findBy(_selectableStaffData, &VoiceTestSelectableStaffData::AssetId, id);
    // Leaves before anything is changed or pushed, so the former person's data and display stay
    // together.
    if (!portrait) return logError("nobody said what the portrait of ", id, " can show");
    StaffBases = portrait->Bases;
    StaffFaces = portrait->Faces;
    using namespace AssetBundleName;
    // Home has no names here because its lines come from the table below. The names under Other
    // are looked up in the shared loader, those of the other tabs in the person's own.
    _voiceAssets = {{VoiceTestTabType::TitleCall, {TitleCallVoiceName(id)}},
                    {VoiceTestTabType::LoginBonus, {LoginBonusVoiceName(id + "_1"), LoginBonusVoiceName(id + "_2")}},
                    {VoiceTestTabType::Bazaar, {BazaarVoiceName(id)}},
                    {VoiceTestTabType::Home, {}},
                    {VoiceTestTabType::Join, {JoinVoiceName(id)}},
                    {VoiceTestTabType::Other,
                     {DeckVoiceName(id), PromoteVoiceName(id), SalesBeginVoiceName(id), SalesTiredVoiceName(id),
                      SalesReportVoiceName(id)}}};
    HomeVoiceDataList.clear();
    // Rows without a voice asset are left out, as there would be nothing to play.
    for (auto& row : DataManager::Master.LikeabilitySerifs)
        if (row.staff_id == staff.Id && !row.voice_asset.empty())
            HomeVoiceDataList.push_back(DataHelper::CreateHomeSerifData(row, "normal"));
    // Comes last because the listener reads the bases and voice lists set above.
    _onChangeStaff.push(staff);
}

void VoiceTestModel::ChangeTab(VoiceTestTabType tab) {
    CurrentTab = tab;
    _onChangeTab.push();
}

void VoiceTestModel::EditHomeVoiceAsset(const std::string& asset) {
    EditHomeSerif.VoiceAsset = asset;
    _onEditHomeVoice.push();
}
// FaceTimes and Faces run in parallel, one entry of each per row. They must grow and shrink
// together, because the edit list counts Faces and reads FaceTimes at the same index.
void VoiceTestModel::AddHomeVoiceFace() {
    EditHomeSerif.FaceTimes.push_back(0);
    EditHomeSerif.Faces.push_back("normal");
    _onEditHomeVoice.push();
}
void VoiceTestModel::RemoveHomeVoiceFace() {
    // Testing one list is enough, since both have the same length.
    if (EditHomeSerif.FaceTimes.empty()) return;
    EditHomeSerif.FaceTimes.pop_back();
    EditHomeSerif.Faces.pop_back();
    _onEditHomeVoice.push();
}
// Replaces the whole edited line. The event reloads only the face list, so the caller updates the
// asset name's input field itself.
void VoiceTestModel::CopyHomeVoiceDataToEdit(int row) {
    EditHomeSerif = HomeVoiceDataList[size_t(row)];
    _onEditHomeVoice.push();
}
// The face index refers to StaffFaces, the same list that fills the dropdown of each edit row.
void VoiceTestModel::ChangeHomeVoiceFace(int row, int faceIndex) {
    EditHomeSerif.Faces[size_t(row)] = StaffFaces[size_t(faceIndex)];
    _onEditHomeVoice.push();
}
void VoiceTestModel::ChangeHomeVoiceFaceTime(int row, const std::string& text) {
    int time = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), time);
    // The whole text has to be a number that fits an int: "250" is taken, while "250ms", " 250"
    // and an empty text are refused and the old time stays.
    if (error != std::errc() || end != text.data() + text.size()) return logError("no number: ", text);
    EditHomeSerif.FaceTimes[size_t(row)] = time;
    _onEditHomeVoice.push();
}

// The view

void VoiceTestView::HomeTabActive(bool isHome) {
    _voiceList->setVisible(!isHome);
    for (QQuickItem* part :
         {_homeVoiceMenu, static_cast<QQuickItem*>(_homeVoiceList), static_cast<QQuickItem*>(_homeVoiceEditList)})
        part->setVisible(isHome);
}

// The scene

void VoiceTestScene::OnAwake(TransitionParameter& parameter) {
    std::vector<VoiceTestSelectableStaffData> portraits; // everybody can show the same
    for (auto& row : DataManager::Master.Staffs)
        portraits.push_back(
            {row.asset_id, {"normal", "cheer"}, {"normal", "smile", "blush", "delicious", "surprise", "worry"}});
    // The model can switch only to people listed here, so this has to be set before one is chosen.
    Model->SetData(std::move(portraits));
    parameter.IsSceneLoading = false;
}

void VoiceTestScene::SubscribeEvent() {
    const auto click = [this](UIButton* button, auto what) {
        button->OnClickAsObservableSingle().subscribe(mine, std::move(what));
    };
    // Joins the entries with commas, finding the first by its address, so equal values do no harm:
    // 0, 500, 500 becomes "0,500,500". An empty list gives an empty text.
    const auto copy = [](const auto& list) {
        std::ostringstream text;
        for (auto& one : list) text << (&one == &list.front() ? "" : ",") << one;
        Platform::CopyToClipboard(text.str());
    };
    // Refers to the model's member itself. Copying a line assigns into that member, so the
    // handlers below see the current data at each click.
    auto& edited = Model->EditHomeSerif;
    View->_characterDropdown->OnChange().subscribe(mine, [this](int index) { Model->ChangeStaff(index); });
    View->_characterBaseDropdown->OnChange().subscribe(
        mine, [this](int index) { View->_character->UpdateBase(Model->StaffBases[size_t(index)]); });
    View->_tabs->OnClick().subscribe(mine, [this](const std::string& name) {
        for (auto& [tab, type] : tabs)
            if (name == tab) return Model->ChangeTab(type);
        logError("no tab is called ", name);
    });
    View->_homeVoiceAssetInputField->OnEndEdit().subscribe(
        mine, [this](const std::string& text) { Model->EditHomeVoiceAsset(text); });
    click(View->_addHomeEditCell, [this] { Model->AddHomeVoiceFace(); });
    click(View->_removeHomeEditCell, [this] { Model->RemoveHomeVoiceFace(); });
    click(View->_copyHomeMilliseconds, [copy, &edited] { copy(edited.FaceTimes); });
    click(View->_copyHomeFaces, [copy, &edited] { copy(edited.Faces); });
    click(View->_copyHomeVoiceAssetName, [&edited] { Platform::CopyToClipboard(edited.VoiceAsset); });
    click(View->_playHomeVoice, [this, &edited] { HomeVoicePlay(edited); });
    click(View->_pauseHomeVoice, [&source = _homeSerifController.Source()] {
        // One button does both: it resumes a clip that stands still part-way and otherwise pauses.
        // At time 0 nothing is started.
        if (!source.isPlaying() && source.time() > 0) source.play();
        else source.pause();
    });
    mine.start(showTime());
    _homeSerifController.OnChangeStanding().subscribe(
        mine, [this](const std::string& name) { View->_character->UpdateBase(name); });
    _homeSerifController.OnChangeFace().subscribe(
        mine, [this](const std::string& name) { View->_character->UpdateFace(name); });

    for (auto* list : {View->_voiceList, View->_homeVoiceList, View->_homeVoiceEditList}) list->Delegate = this;
    View->_voiceList->cellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(mine, [this](int row) { VoicePlay(row); });
    };
    View->_homeVoiceList->_scroller->onNewCell = [this, click](CellView* view) {
        auto* cell = static_cast<VoiceTestHomeVoiceCell*>(view);
        // The cell's index is read at the click, not when the handler is made, so it fits the row
        // the cell shows by then.
        click(cell->_play, [this, cell] { HomeVoicePlay(Model->HomeVoiceDataList[size_t(cell->dataIndex)]); });
        click(cell->_copyData, [this, cell] {
            Model->CopyHomeVoiceDataToEdit(cell->dataIndex);
            View->_homeVoiceAssetInputField->SetText(Model->EditHomeSerif.VoiceAsset);
        });
    };
    View->_homeVoiceEditList->_scroller->onNewCell = [this](CellView* view) {
        auto* cell = static_cast<VoiceTestHomeVoiceEditCell*>(view);
        cell->_msInputField->OnEndEdit().subscribe(
            mine, [this, cell](const std::string& text) { Model->ChangeHomeVoiceFaceTime(cell->dataIndex, text); });
        cell->_faceDropdown->OnChange().subscribe(
            mine, [this, cell](int face) { Model->ChangeHomeVoiceFace(cell->dataIndex, face); });
    };
    Model->OnChangeTab().subscribe(mine, [this] { UpdateView(); });
    Model->OnChangeStaff().subscribe(mine, [this](const auto& staff) { ChangeStaff(staff); });
    Model->OnEditHomeVoice().subscribe(mine, [this] { View->_homeVoiceEditList->ReloadScroller(true); });
}

void VoiceTestScene::OnStart() {
    mine.start(LoadCommonVoiceAsset());
    View->_characterDropdown->SetOptions(Model->StaffNames());
}

// Loads the bundles that do not depend on the person, one after the other. ChangeStaff leaves them
// alone.
Task<> VoiceTestScene::LoadCommonVoiceAsset() {
    for (auto& bundle : {AssetBundleName::DeckVoice, AssetBundleName::PromoteVoice, AssetBundleName::SalesVoice})
        co_await _commonVoiceLoader.LoadAllAssetAsync(bundle);
}

// The id is taken by value because the coroutine outlives the caller's argument. The former
// person's clips are released before the new ones are requested.
Task<> VoiceTestScene::LoadStaffVoiceAsset(std::string assetId) {
    using namespace AssetBundleName;
    _staffVoiceLoader.Release();
    std::vector<Task<>> all;
    for (auto& bundle : {TitleCallVoiceBundleName(assetId), LoginBonusVoiceBundleName(assetId),
                         BazaarVoiceBundleName(assetId), JoinVoiceBundleName(assetId), SerifVoiceBundleName(assetId)})
        all.push_back([](auto call) -> Task<> { co_await call; }(_staffVoiceLoader.LoadAllAssetAsync(bundle)));
    // The qualifier is needed, as the local vector hides the function of the same name.
    co_await ::all(std::move(all));
}

void VoiceTestScene::ChangeStaff(const VoiceTestModel::StaffDropdownData& staff) {
    // Not waited for, so the lists appear while clips may still be loading.
    mine.start(LoadStaffVoiceAsset(staff.AssetId));
    View->_character->LoadStaff(staff.AssetId);
    View->_characterBaseDropdown->SetOptions(Model->StaffBases);
    UpdateView();
}

void VoiceTestScene::UpdateView() {
    View->_tabs->SetActiveButton(
        findBy(tabs, &std::pair<const char*, VoiceTestTabType>::second, Model->CurrentTab)->first);
    View->HomeTabActive(Model->CurrentTab == VoiceTestTabType::Home);
    for (auto* list : {View->_voiceList, View->_homeVoiceList, View->_homeVoiceEditList}) list->ReloadScroller(true);
}

Task<> VoiceTestScene::showTime() {
    // Runs until mine ends it. The wait stands in the loop's step, so a frame passes even while
    // there is no clip. A time of 1.5 is shown as 1500 ms.
    for (auto& source = _homeSerifController.Source();; co_await nextFrame())
        if (source.clip()) setText(View->_homeVoiceTime, str(source.time() * 1000, "ms"));
}

void VoiceTestScene::VoicePlay(int row) {
    auto& loader = Model->CurrentTab == VoiceTestTabType::Other ? _commonVoiceLoader : _staffVoiceLoader;
    const auto clip = loader.GetAsset(Model->VoiceAssets()[size_t(row)]);
    // The clip may not be loaded yet or may not exist; whatever is playing then goes on.
    if (!clip) return;
    _homeSerifController.Stop();
    _homeSerifController.Source().setClip(clip);
    _homeSerifController.Source().play();
}

void VoiceTestScene::HomeVoicePlay(const HomeSerifData& line) {
    // The asset is looked up among the current person's clips only, which also holds for a name
    // typed into the edit field.
    _homeSerifController.PlaySerif(line, _staffVoiceLoader.GetAsset(line.VoiceAsset));
}

int VoiceTestScene::NumberOfData(Scroller* scroller) {
    return scroller == View->_voiceList->_scroller       ? int(Model->VoiceAssets().size())
           : scroller == View->_homeVoiceList->_scroller ? int(Model->HomeVoiceDataList.size())
                                                         : int(Model->EditHomeSerif.Faces.size());
}

void VoiceTestScene::CellUpdated(Scroller* scroller, CellView* view, int dataIndex) {
    const auto row = size_t(dataIndex);
    if (scroller == View->_voiceList->_scroller)
        return static_cast<TextCell*>(view)->SetText(Model->VoiceAssets()[row]);
    if (scroller == View->_homeVoiceList->_scroller)
        return setText(static_cast<VoiceTestHomeVoiceCell*>(view)->_name, Model->HomeVoiceDataList[row].VoiceAsset);
    auto& cell = *static_cast<VoiceTestHomeVoiceEditCell*>(view);
    const auto& faces = Model->StaffFaces;
    const auto face = std::ranges::find(faces, Model->EditHomeSerif.Faces[row]);
    setText(cell._number, std::to_string(dataIndex + 1));
    cell._msInputField->SetText(std::to_string(Model->EditHomeSerif.FaceTimes[row]));
    cell._faceDropdown->SetOptions(faces);
    // Set after the options, because filling a VoiceTestChoice selects its first entry. A face
    // that is not among them shows as the first option, while the model keeps its own value.
    cell._faceDropdown->SetValue(face == faces.end() ? 0 : int(face - faces.begin()));
}

PREFAB(VoiceTest, "debug/scenes/VoiceTest.qml", VoiceTestScene)
#include "moc_voice_test.cpp"
