/*
 * Fills the cards of places to explore and links the list, its tabs and its buttons to the model.
 * The scroller asks the controller for the count and for the contents of a card, and
 * ExploreCell::SetData spreads one place's data over the card's parts. Choices go to the model
 * first; the view changes when the model's streams answer. A film is the exception on the way in,
 * as it has to be watched before the model is told to skip.
 */
#include "explore.h"
#include "base/utf.h"
#include "data/text_manager.h"
#include "engine/sprite_manager.h"
#include "player/staff/abilities.h"
#include "player/word.h"
#include "ui/text.h"

// Matches widgets and rewards by position. With four widgets and two rewards the last two are
// hidden; rewards beyond the widgets are not shown.
void ExploreReward::Show(const QList<ExploreReward*>& widgets, const ExploreRewardData& rewards) {
    for (size_t i = 0; i < size_t(widgets.size()); ++i) {
        auto* widget = widgets[qsizetype(i)];
        widget->setVisible(i < rewards.Rewards.size());
        if (i >= rewards.Rewards.size()) continue;
        const auto& reward = rewards.Rewards[i];
        rewards.IsDiscovered(reward.ItemMasterId) ? widget->SetItem(reward) : widget->SetVeil(reward);
    }
}

void ExploreReward::show(const ItemViewData& item, bool known) {
    const auto name = Word::ItemName(item.ItemMasterId);
    // An undiscovered item keeps the length of its name: five letters become five question marks.
    // The length is taken in UTF-16 units, as counting bytes would give too many for accented
    // letters. An unknown item without a name gets three.
    setText(_nameText, known ? name : name.empty() ? "???" : std::string(size_t(utf16Length(name)), '?'));
    _foodImage->setVisible(known);
    _grayFoodImage->setVisible(!known);
    setSprite(known ? _foodImage : _grayFoodImage, iconOf(item));
}

// Sets the values first and signals once, so QML doesn't see a new need beside an old have.
void AbilityNeed::Set(AbilityType ability, int need, int have, bool raised) {
    _badge->SetEnhanceType(enhancing(ability));
    _need = need;
    _have = have;
    _raised = raised;
    emit changed();
}

void ExplorablePoint::SetExploreData(const ExploreCellData& place) {
    setText(_locationName, place.ExploreName);
    setSprite(_backgroundImage, SpriteManager::Instance().GetExplorablePoint(place.ExploreId));
    setText(_requiredDays, Word::Days(place.RequiredDays));
    setText(_requiredHp, std::to_string(place.RequiredHp));
    _away = place.IsDeparted();
    _taken = !place.EnableEdit();
    const auto& team = place.ExploreStaffDataList;
    // Walks the places for travellers, not the team, so that spare ones are cleared with an empty
    // asset. The same happens to the whole team when its faces are not to be seen.
    for (size_t i = 0; i < size_t(_team.size()); ++i)
        _team[qsizetype(i)]->Show(place.IsFaceIconVisible && i < team.size() ? team[i]->StaffAsset : "",
                                  _away ? "MoveFront" : "WelCome");
    emit changed();
}

// Writes each part afresh, including what is hidden, because a card may have shown another place
// before.
void ExploreCell::SetData(const ExploreCellData& place) {
    _explorablePoint->SetExploreData(place);
    _movie->SetViewData({.Available = place.EnableSkipByMovie(),
                         .AllowBypass = place.AllowBypassMovie,
                         .HideButton = !place.EnableSkipByMovie()});
    ExploreReward::Show(_rewards, place.RewardData);
    _requiredMind->Set(AbilityType::Mind, place.RequiredMind);
    _requiredTechnique->Set(AbilityType::Technique, place.RequiredTechnique);
    _requiredPower->Set(AbilityType::Power, place.RequiredPhysical);
    // A place without a time limit has an empty text here, and the label is hidden.
    _limitedTime->setVisible(!place.PointRemainingDays.empty());
    setText(_limitedTime, TextManager::ReplaceWithKey("ui_time_left", "time", place.PointRemainingDays));
    _departed->setVisible(place.IsDeparted());
    _parameter->setVisible(!place.IsDeparted());
    _preparing->setVisible(!place.IsDeparted() && place.IsPreparing());
    setText(_remainingDays, TextManager::ReplaceWithKey("ui_time_left", "time", Word::Days(place.RemainingDays)));
    // The extra day puts a team that has just left a little along the way: with 4 days required
    // and 4 remaining it is 1 - 4/5 = 0.2, with 1 remaining 0.8, and with none 1. It also avoids
    // dividing by zero when no days are required. The cast keeps the division from being done in
    // whole numbers.
    _way = 1 - double(place.RemainingDays) / (place.RequiredDays + 1);
    emit changed();
}

void ExploreView::Init() {
    _emptyObject->setVisible(false);
    SetTab("Normal");
}
void ExploreView::SetStatus(int departed, int maxTeam) {
    setText(_teamText, std::to_string(departed) + "/" + std::to_string(maxTeam));
}

void ExploreView::SetTab(const std::string& tab) {
    _uiButtonGroup->SetActiveButton(tab);
    // Noon belongs to "Normal"; another tab name, whatever it is, gets the evening.
    setSprite(_background, SpriteManager::Instance().GetRoadmapBg(tab == "Normal" ? "noon" : "evening"));
}

void ExploreViewController::SubscribeEvent() {
    View->_uiBack->OnClickBack().subscribe(mine, [this] { HideBase(); });
    View->_scroller->Delegate = this;
    // Subscribes when a card is made, not when it is filled. Doing this in CellUpdated would add a
    // subscription at each refill, and one tap would then act several times.
    View->_scroller->cellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(mine, [this](int index) { Model->SelectCell(index); });
        static_cast<ExploreCell*>(cell)->OnClickMovie().subscribe(
            mine, [this](int index) { mine.start(SkipExploreByMovie(index)); });
    };
    // The tab is not switched here. The model answers through OnChangeTab, which keeps the button
    // and background in line with the list.
    View->_uiButtonGroup->OnClick().subscribe(mine, [this](const std::string& tab) { Model->ChangeTab(tab); });
    View->_orderButton->OnClickAsObservableSingle().subscribe(mine, [this] { Model->ChangeOrder(); });
    View->_teamInfo->OnClickAsObservableSingle().subscribe(mine, [this] { Model->OpenUnlockChallengeDialog(); });
    Model->OnChangeTab().subscribe(mine, [this](const std::string& tab) { View->SetTab(tab); });
    Model->DataSource.OnChangeSort().subscribe(
        mine, [this](const SortSetting& setting) { View->SetOrder(setting.IsDescending); });
    Model->OnUpdateExploreStatus().subscribe(mine, [this] { ReloadData(); });
}

void ExploreViewController::ReloadData() {
    View->SetStatus(Model->DepartedTeamCount, Model->MaxTeamCount);
    View->_scroller->ReloadScroller(true);
    View->_emptyObject->setVisible(Model->DataSource.DataCount() == 0);
}

Task<> ExploreViewController::SkipExploreByMovie(int dataIndex) {
    const auto place = Model->DataSource[dataIndex];
    // Asked before the film starts, so that nobody watches one for a place that can't be skipped.
    if (!place->EnableSkipByMovie()) co_return;
    if (co_await RewardedAdManager::Instance().ShowRewardedAdAsync(place->AllowBypassMovie))
        Model->SkipExploreByMovie(dataIndex);
}

PREFAB(ExploreViewController, "screens/world/Explore.qml", ExploreViewController)
#include "moc_explore.cpp"
