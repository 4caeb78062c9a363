/*
 * Runs the room of one staff member, joining its buttons, its dialogs and the model behind them. A
 * choice made in a dialog goes to the model, which rebuilds its lists and signals OnUpdateData;
 * update() then copies the new state to the view. The standing figure is shared by several paths:
 * push() hides it while a dialog is open, and give() hides it during the level-up show. The longer
 * sequences are coroutines, so the model may change while they wait.
 */
#include "character_room.h"
#include "base/outside.h"
#include "data/text_manager.h"
#include "open.h"
#include "player/data_helper.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "screens/story/open.h"
#include "ui/shell/canvas.h"
#include "ui/sounds.h"
#include "ui/text.h"

// Dialogs bring their own figure: two of them would crowd the room.
template <class T> T* CharacterRoomViewController::push(PrefabKey key, std::function<void()> onClosed) {
    View->_staffStanding->setVisible(false);
    // The figure comes back first and the caller's callback runs after it. That callback is
    // optional and must be tested, since calling an empty std::function throws. The dialog is
    // returned without data; the callers fill it through SetData.
    return GlobalCanvas::MainStack()->Push<T>(key, {.onPostHide = [this, onClosed = std::move(onClosed)] {
                                                  View->_staffStanding->setVisible(true);
                                                  if (onClosed) onClosed();
                                              }});
}

void CharacterRoomViewController::SubscribeEvent() {
    View->_back->OnClickBack().subscribe(mine, [this] { OnBackKey(); });
    View->_staffSelect->OnClickAsObservableSingle().subscribe(mine, [this] { selectStaff(); });
    View->_homeSetting->OnClickAsObservableSingle().subscribe(mine, [this] { selectCostume(); });
    View->_voice->OnClickAsObservableSingle().subscribe(mine, [this] { openVoices(); });
    View->_story->OnClickAsObservableSingle().subscribe(mine, [this] { openStories(); });
    View->_likeItem->OnClickAsObservableSingle().subscribe(mine, [this] { openGifts(); });
    UserManager::Instance().Badge.NewStaffInfo().subscribe(
        mine, [this](bool fresh) { View->_staffSelectBadge->setVisible(fresh); });
    View->_scrollerCellContainer->Delegate = this;
    // The click is subscribed when a cell is made, and the index arrives with the click, so
    // RewardList is read at that moment and not captured here.
    View->_scrollerCellContainer->cellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(mine, [this](int index) {
            push<CharacterRoomLikeabilityRewardDialog>(Prefab::CharacterRoomLikeabilityRewardDialog)
                ->SetData(*Model->StaffData, Model->RewardList[size_t(index)]);
        });
    };
    QObject::connect(View->_rewards, &Scroller::scrolled, View, [this] { updateArrows(); });
    Model->OnUpdateData().subscribe(mine, [this] { update(); });
}

void CharacterRoomViewController::OnBackKey() {
    UserManager::Instance().User.Save(); // with the lines that were heard
    HideBase();
}

void CharacterRoomViewController::update() {
    auto& staff = *Model->StaffData;
    View->_back->setProperty("name", qt(Word::CharacterName(staff.CharacterId)));
    setText(View->_likeLevel, std::to_string(staff.LikeLevel));
    setText(View->_likeValue, staff.LikeValueText());
    // At the top level the bar is simply full and nothing is divided. Below it, 30 of 120 points
    // give 0.25; the cast keeps the fraction.
    View->_likeBar->SetProgress(staff.LikeLevelMax() ? 1 : double(staff.LikeValue) / staff.LikeRequiredValue);
    setPlant(View->_plant, staff.LikeLevel, int(LikeabilityHelper::RowsOf(staff.CharacterId).size()));
    const auto [outfit, standing] = outfitOf(staff);
    View->_staffStanding->LoadStaff(outfit, standing);
    View->_homeMark->setVisible(Model->IsHomeSet());
    View->_voiceBadge->setVisible(Model->HasVoiceNoPlayed());
    View->_storyBadge->setVisible(Model->HasLikeScenarioNoRead());

    auto* bonus = Model->Bonus();
    // Stands in when no bonus was reached, so the lines below need no null test.
    const LikeabilityRewardCellData none;
    const auto& in = bonus ? *bonus : none;
    // The order must match that of the view's _bonuses, because the loop pairs them by index.
    const std::pair<std::string, int> bonuses[] = {{TextManager::Get("ui_hp"), in.LikeMaxHp},
                                                   {staff.AbilityNameA, in.LikeAbilityA},
                                                   {staff.AbilityNameB, in.LikeAbilityB},
                                                   {staff.AbilityNameC, in.LikeAbilityC}};
    bool any = false;
    for (int i = 0; i < View->_bonuses.size(); i++) {
        auto& [name, value] = bonuses[i];
        // Rows without a gain are hidden. With +50 health and one ability at +10, two rows show;
        // with nothing above zero, _emptyBonus takes the place of _bonus.
        any |= value > 0;
        View->_bonuses[i]->setVisible(value > 0);
        View->_bonuses[i]->setProperty("name", qt(name));
        setText(View->_bonuses[i], "+" + std::to_string(value));
    }
    View->_bonus->setVisible(any);
    View->_emptyBonus->setVisible(!any);

    View->_scrollerCellContainer->ReloadScroller(true);
    mine.start(showNextReward());
}

Task<> CharacterRoomViewController::showNextReward() {
    co_await frames(3); // until the road is laid out
    // The index is read after the wait, so if the model changed in those frames the road still
    // goes to the current reward.
    View->_scrollerCellContainer->ReloadScrollerWithIndex(Model->ScrollerIndex);
    updateArrows();
}

// Half a cell is the tolerance at both ends. With _cellSize 200 and a ScrollSize of 1000, the left
// arrow shows above 100 and the right one below 900. When there is nothing to scroll, both stay
// hidden.
void CharacterRoomViewController::updateArrows() {
    const double at = View->_rewards->ScrollPosition(), end = View->_rewards->ScrollSize(),
                 cell = View->_scrollerCellContainer->_cellSize / 2;
    View->_leftArrow->setVisible(at > cell);
    View->_rightArrow->setVisible(at < end - cell);
}

void CharacterRoomViewController::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    auto& rewards = Model->RewardList;
    const int level = Model->StaffData->LikeLevel;
    // Matching the index is not enough to mark the next reward: once the last level is reached,
    // ScrollerIndex stays on the last cell, and the level test keeps that one from being marked.
    // The final argument tells the cell that it ends the road.
    static_cast<CharacterRoomLikeabilityRewardCell*>(cell)->SetData(
        rewards[size_t(dataIndex)], level,
        dataIndex == Model->ScrollerIndex && rewards[size_t(dataIndex)].LikeabilityLevel > level,
        dataIndex + 1 == int(rewards.size()));
}

// The dialog opens on the staff member whose room it is. SetStaff then refreshes the room through
// the model's signal.
void CharacterRoomViewController::selectStaff() {
    auto [list, index] = Model->CreateStaffSelectData();
    push<CharacterRoomSelectStaffDialog>(Prefab::CharacterRoomSelectStaffDialog)
        ->SetData(std::move(list), index, [this](auto& chosen) { Model->SetStaff(chosen.StaffId); });
}

void CharacterRoomViewController::selectCostume() {
    push<CharacterRoomHomeSetDialog>(Prefab::CharacterRoomHomeSetDialog)
        ->SetData(Model->CreateCostumeDataList(),
                  [this](auto& chosen) { Model->SetAssistantStaff(chosen.CostumeItemId); });
}

void CharacterRoomViewController::openVoices() {
    // PlayedVoice marks the line in the player's save but leaves VoiceList as it was, so the lists
    // and badges are rebuilt when the dialog closes.
    push<VoiceDialog>(Prefab::VoiceDialog, [this] {
        Model->UpdateData();
    })->SetData(*Model->StaffData, Model->VoiceList, [this](auto& voice) { Model->PlayedVoice(voice); });
}

void CharacterRoomViewController::openGifts() {
    auto* dialog = push<StaffLikeabilityItemDialog>(Prefab::StaffLikeabilityItemDialog);
    dialog->SetData(Model->StaffData);
    dialog->OnUseItem = [this](std::vector<StaffLikeabilityItemDialogCellData> items) {
        if (!items.empty()) mine.start(give(std::move(items)));
    };
}

Task<> CharacterRoomViewController::give(std::vector<StaffLikeabilityItemDialogCellData> items) {
    // Taken before the request, because success replaces StaffData and the old level would be
    // gone.
    const int before = Model->StaffData->LikeLevel;
    // On success the model has already loaded the staff anew and signalled the update; on failure
    // no thanks are shown.
    if (!co_await Model->RequestUseLikeabilityItems(items)) co_return;
    // Both guards sit in one value, so that a single reset() or the end of the coroutine lifts
    // them together.
    struct Stay {
        BlockerScope touches;
        IgnoreBackKeyScope back;
    };
    std::optional<Stay> stay; // nobody leaves before a new level was told
    if (Model->StaffData->LikeLevel > before) stay.emplace();
    // One icon for each piece given, five at most: counts of 3 and 4 give three of the first item
    // and two of the second.
    QStringList given;
    for (auto& item : items)
        for (int i = 0; i < item.UseCount && given.size() < 5; i++)
            given << SpriteManager::Instance().GetItemIcon(item.ItemId).source;
    View->_thanks->setProperty("given", given);
    QMetaObject::invokeMethod(View->_thanks, "start");
    co_await delay(0.6);
    View->_staffStanding->Cheer();
    // A copy, because the model may replace StaffData during the waits that follow.
    const StaffCellData staff = *Model->StaffData;
    if (staff.LikeLevel <= before) co_return;
    co_await delay(0.9);
    // Lifted before the level-up is awaited, so these guards do not hold input while it runs.
    stay.reset();
    View->_staffStanding->setVisible(false);
    co_await showLikeLevelUp(staff, before, staff.LikeLevel);
    View->_staffStanding->setVisible(true);
}

// A story already read is only played again. An unread one goes through UserManager and is then
// marked in the list entry itself, so choosing it again takes the short way. The entry is held by
// reference and has to outlive the coroutine.
static Task<> play(StoryMenuScenarioData& story) {
    if (story.IsRead) co_return co_await outside.playStory(story.AssetId, false);
    co_await UserManager::Instance().PlayAndRequestScenario(story.ScenarioId);
    story.IsNew = false;
    story.IsRead = true;
}

void CharacterRoomViewController::openStories() {
    auto& staff = *Model->StaffData;
    // The list is built anew at each opening and shared, so the entries that play() changes
    // outlive this function. The last callback rebuilds the model's lists, which brings the read
    // marks to the story badge.
    OpenStoryList(staff.StaffName,
                  std::make_shared<StoryList::element_type>(DataHelper::GetStaffScenarioDataList(
                      staff.StaffId, staff.CharacterId, staff.LikeLevel, UserManager::Instance().Scenario, true)),
                  play, [this] { Model->UpdateData(); });
}

PREFAB(CharacterRoomViewController, "screens/bonds/CharacterRoom.qml", CharacterRoomViewController)
#include "moc_character_room.cpp"
