/*
 * Lists the chances of a draw in one scroller and shows the legal pages in a second tab.
 * SetGachaRate flattens the answer into _dataList, a row of headings, rarity tables and staffs;
 * the kind of each entry then decides its prefab, its height and how CellUpdated fills it.
 * ClickTab switches between the two halves and reloads the list or opens a page. Pages load
 * asynchronously, and _page keeps a late one from replacing a newer one.
 */
#include "gacha_info.h"
#include "api/app_environment.h"
#include "data/data_manager.h"
#include "data/tables/staffs.h"
#include "data/text_manager.h"
#include "engine/sprite_manager.h"
#include "player/word.h"
#include "ui/pages/web_view.h"
#include "ui/text.h"

void GachaRarityProbability::SetGachaRate(const List<Definition::GachaRarity>& rarities) {
    // All are hidden first, so a rarity missing from this list does not stay visible from an
    // earlier call.
    for (auto* one : _rarities) one->setVisible(false);
    for (auto& [rarity, rate] : rarities) {
        // Rarities count from 1 and the items from 0: rarity 2 with the rate 18 puts 18% into
        // _rarities[1]. Values beyond the items are left out.
        if (rarity < 1 || rarity > _rarities.size()) continue;
        setText(_rarities[rarity - 1], rate + "%");
        _rarities[rarity - 1]->setVisible(true);
    }
}

void GachaProbabilityCell::SetItem(const GachaCellData& staff) {
    auto& sprites = SpriteManager::Instance();
    if (auto* row = DataManager::GetStaffsMaster(staff.Staffid))
        setSprite(_face, sprites.GetStaffIcon(row->asset_id));
    _rarity->SetRarity(staff.Rarity);
    setSprite(_jobType, sprites.GetStaffTypeIcon(staff.JobType));
    setText(_staffName, Word::StaffNameSingleLine(staff.Staffid));
    setText(_jobName, staff.JobTypeString);
    setText(_probability, staff.Probability);
    _pickUp->setVisible(staff.IsPickUp);
    // Shown for odd indexes, which shades every second row of the whole list, headings included in
    // the count.
    _base->setVisible(dataIndex % 2);
}

void GachaInfoDialog::created() {
    DialogOf::created();
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    View->_tabGroup->OnClick().subscribe(mine, [this](const std::string& tab) { ClickTab(tab); });
    View->_legalTabGroup->OnClick().subscribe(mine, [this](const std::string& tab) { ClickLegalTab(tab); });
    auto* list = View->_scroller;
    list->Delegate = this;
    list->getCellPrefab = [this](int index) {
        // The order has to match the alternatives of GachaInfoDataCell: 0 is a heading, 1 a rarity
        // table, 2 a staff. The sizes below follow the same order, and CellUpdated casts the cell
        // on the strength of it.
        QQmlComponent* prefabs[] = {View->_infoTextCell, View->_gachaRarityProbabilityCellPrefab,
                                    View->_staffProbabilityCellPrefab};
        return prefabs[_dataList[size_t(index)].index()];
    };
    list->getCellViewSize = [this](int index) {
        const double sizes[] = {View->_infoTextCellSize, View->_gachaRarityProbabilityCellSize,
                                View->_staffProbabilityCellSize};
        return sizes[_dataList[size_t(index)].index()];
    };
}

// Appends to _dataList, so it belongs right after its heading. Staffs without a master row are
// dropped.
void GachaInfoDialog::addStaffs(const List<Definition::GachaStaff>& rates) {
    std::vector<GachaCellData> cells;
    for (auto& rate : rates)
        if (auto* staff = DataManager::GetStaffsMaster(rate.id.value_or(0))) {
            const auto job = StaffJobType(staff->job_type);
            cells.push_back({staff->id, Word::StaffName(staff->id), job, Word::StaffJobName(job), rate.rarity,
                             rate.rate + "%", rate.pickup});
        }
    // Sorted apart from _dataList, so each block is ordered on its own; staffs that compare equal
    // keep the order of the answer.
    std::ranges::stable_sort(cells, std::less{});
    _dataList.insert(_dataList.end(), cells.begin(), cells.end());
}

void GachaInfoDialog::SetGachaRate(const Response::GachaRate& rate, bool isOnlySingle) {
    const auto heading = [&](const char* key) { _dataList.emplace_back(TextManager::Get(key)); };
    // Starting afresh makes a second call replace the rows. With three known staffs and only
    // single draws there are six: a heading, the rarity table, a heading and three staffs.
    _dataList.clear();
    heading("ui_gacha_rarity_probability_single");
    _dataList.emplace_back(rate.rarity_rates);
    // The rates of the last draw matter only where several are drawn at once; without them the
    // heading is left out too.
    if (!isOnlySingle && !rate.last_rarity_rates.empty()) {
        heading("ui_gacha_rarity_probability_last");
        _dataList.emplace_back(rate.last_rarity_rates);
    }
    heading("ui_gacha_probability_single");
    addStaffs(rate.staff_rates);
    if (isOnlySingle || rate.last_staff_rates.empty()) return;
    heading("ui_gacha_probability_last");
    addStaffs(rate.last_staff_rates);
}

void GachaInfoDialog::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    auto& data = _dataList[size_t(dataIndex)];
    // The variant tells what the row holds, and getCellPrefab chose the cell by the same entry, so
    // each cast fits its cell.
    if (auto* text = std::get_if<std::string>(&data)) setText(static_cast<GachaInfoTextCell*>(cell)->_text, *text);
    else if (auto* staff = std::get_if<GachaCellData>(&data))
        static_cast<GachaProbabilityCell*>(cell)->SetItem(*staff);
    else static_cast<GachaRarityProbability*>(cell)->SetGachaRate(std::get<1>(data));
}

void GachaInfoDialog::ClickTab(const std::string& tab) {
    // Any name but Probability counts as legal.
    const bool legal = tab != "Probability";
    View->_tabGroup->SetActiveButton(legal ? "Legal" : "Probability");
    View->_legalContainer->setVisible(legal);
    View->_probabilityContainer->setVisible(!legal);
    // The legal half always opens on its first page, even if another was being read before. The
    // list is reloaded once its container is visible.
    if (legal) ClickLegalTab("Shikin");
    else View->_scroller->ReloadScroller(true);
}

void GachaInfoDialog::ClickLegalTab(const std::string& tab) {
    View->_legalTabGroup->SetActiveButton(tab);
    mine.start(showPage(tab == "Tokutei" ? AppEnvironment::TokuteiShoTorihiki() : AppEnvironment::ShikinKessai()));
}

Task<> GachaInfoDialog::showPage(std::string url) {
    // Clicking twice quickly gives the calls the numbers 1 and 2; if the first page arrives last,
    // 1 no longer equals _page and its text is dropped.
    const int page = ++_page;
    // Emptied at once, so the old page does not stand under the newly chosen tab while loading.
    setText(View->_webView, "");
    const auto text = co_await loadPage(std::move(url));
    if (page == _page) setText(View->_webView, text);
}

PREFAB(GachaInfoDialog, "screens/recruit/GachaInfo.qml", GachaInfoDialog)
#include "moc_gacha_info.cpp"
