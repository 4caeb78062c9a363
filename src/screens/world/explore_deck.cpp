/*
 * Draws the team screen of one place and turns its buttons into calls on the model. The handlers
 * change only the model; the drawing follows from the model's deck stream, which ends in SetStaff
 * and redraws place, rewards, weather and slots from a single view data value. Sending a team or
 * calling it back goes to the server in a task, after a check that the place is still open. Hide
 * reports whether anything changed, then closes the screen.
 */
#include "explore_deck.h"
#include "data/text_manager.h"
#include "engine/templates.h"
#include "explore.h"
#include "explore_send_off.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/shell/dialogs.h"
#include "ui/text.h"

void ExploreDeckView::Init() { setSprite(_background, SpriteManager::Instance().GetRoadmapBg("noon")); }

void ExploreDeckView::SetExplorePoint(const ExploreDeckViewData& view) {
    const auto& place = *view.ExplorablePointData;
    const bool editable = place.EnableEdit();
    _explorablePoint->SetExploreData(place);
    _departed->setVisible(place.IsDeparted());
    setText(_departed, TextManager::ReplaceWithKey("ui_explore_departed", "time", Word::Days(place.RemainingDays)));
    // A departed team shows only the departed label, even if the place also counts as preparing.
    _preparing->setVisible(place.IsPreparing() && !place.IsDeparted());
    _buildButton->setVisible(editable);
    _cancelButton->setVisible(!editable);
    // The two words match the two branches of RequestCancelExplore: a departed team is called
    // back, a waiting one is called off.
    setText(_cancelButton, TextManager::Get(place.IsDeparted() ? "ui_explore_call_back" : "ui_explore_call_off"));
    _buildButton->setInteractable(place.IsEnoughStatus(view.MindSum, view.TechniqueSum, view.PowerSum));
    // The cast gives the braces one element type; with UIButton and UICheckBox pointers mixed, the
    // list could not be deduced.
    for (auto* button : {_resetBuild, _buildMaximum, _buildLeast, static_cast<UIButton*>(_check)})
        button->setInteractable(editable);
    _mind->Set(AbilityType::Mind, place.RequiredMind, view.MindSum, view.IsMindSkillBoosted);
    _technique->Set(AbilityType::Technique, place.RequiredTechnique, view.TechniqueSum, view.IsTechniqueSkillBoosted);
    _power->Set(AbilityType::Power, place.RequiredPhysical, view.PowerSum, view.IsPowerSkillBoosted);
    // Empty slots are in Staffs too, as empty cells, so the size of the list does not tell whether
    // somebody is chosen.
    _filled = std::ranges::any_of(view.Staffs, [](auto& staff) { return !staff.StaffCellData->IsEmpty(); });
    emit changed();
}

void ExploreDeckView::SetRewards(const ExploreRewardData& rewards) { ExploreReward::Show(_rewards, rewards); }

void ExploreDeckViewController::SubscribeEvent() {
    const auto click = [this](UIButton* button, std::function<void()> act) {
        button->OnClickAsObservableSingle().subscribe(mine, std::move(act));
    };
    click(View->_cancelButton, [this] {
        // True means the place has closed and the message is already up, so no request may follow.
        if (!CheckExpiredAndHide()) mine.start(Model->RequestCancelExplore());
    });
    click(View->_buildButton, [this] {
        if (!CheckExpiredAndHide()) mine.start(BuildExploreDeck());
    });
    using Condition = AutomaticDeckBuilder::Condition;
    click(View->_buildLeast, [this] { Model->AutomaticBuildDeck(Condition::Least); });
    click(View->_buildMaximum, [this] { Model->AutomaticBuildDeck(Condition::Maximum); });
    click(View->_resetBuild, [this] { Model->ResetDeck(); });
    View->_check->OnValueChange().subscribe(mine, [this](bool on) { Model->SetRestartOnFinish(on); });
    View->_uiBack->OnClickBack().subscribe(mine, [this] { CheckHide(); });
    View->_commonDeck->OnClickSlot().subscribe(mine, [this](int slot) { Model->SelectSlot(slot); });
    Model->OnUpdateDeck().subscribe(mine, [this](const ExploreDeckViewData& view) { SetStaff(view); });
    Model->OnUpdateSlot().subscribe(mine, [this] {
        View->_commonDeck->SetSlotConditions(UserManager::Instance().UnlockedSlot.ExploreDeckSlot());
    });
    Model->OnSetStaff().subscribe(
        mine, [](const StaffCell& staff) { AudioManager::Instance().PlayDeckVoice(staff->StaffAsset); });
}

void ExploreDeckViewController::SetStaff(const ExploreDeckViewData& view) {
    View->SetExplorePoint(view);
    View->SetRewards(view.RewardData);
    View->_check->SetValue(view.RestartOnFinished);
    View->_uiWeather->Set(UserManager::Instance().GetWeatherViewData());
    View->_commonDeck->SetCover(!view.ExplorablePointData->EnableEdit());
    View->_commonDeck->SetExploreStaff(view.Staffs);
}

// Returns true if the place has closed, and callers must then stop. The screen stays until the
// message is dismissed; only then does Hide run.
bool ExploreDeckViewController::CheckExpiredAndHide() {
    if (Model->IsOpen()) return false;
    auto* message = CreateMessage();
    message->SetMessage(TextManager::Get("ui_event_challenge_expired_exploration"));
    // Hide pushes this flag, and the list of places reloads when it is true, so the closed place
    // is brought up to date there.
    Model->IsDeckChanged = true;
    message->OnDialogClosed = [this](UIDialogResult) { Hide(); };
    return true;
}

void ExploreDeckViewController::Hide() {
    _onChangeExploreStatus.push(Model->IsDeckChanged);
    HideBase();
}

// The team jumps into the picture of its way, then the screen closes.
Task<> ExploreDeckViewController::BuildExploreDeck() {
    // False means that nothing differed from the standing team or that the request failed; the
    // screen then stays open with the draft as it was.
    if (!co_await Model->RequestDeckBuild()) co_return;
    // RequestDeckBuild has already written the server's team into the cell, so the picture shows
    // those who really go.
    co_await ShowSendOff(Model->ExploreCellData);
    Hide();
}

void ExploreDeckViewController::CheckHide() {
    // Without a draft, because nobody is chosen or the team is already sent, there is nothing to
    // lose and no question to ask.
    if (!Model->IsBuildEditing()) return Hide();
    if (CheckExpiredAndHide()) return;
    auto* question = CreateConfirm();
    if (Model->IsEnoughStatus()) {
        question->SetMessage(TextManager::Get("ui_explore_back_confirm_1"), TextManager::Get("ui_explore_back_save"),
                             TextManager::Get("ui_explore_back_no_save"));
        // Here both answers leave the screen: Ok sends the team first, anything else drops the
        // draft.
        question->OnDialogClosed = [this](UIDialogResult result) {
            if (result == UIDialogResult::Ok) mine.start(BuildExploreDeck());
            else Hide(); // another team may have been called back before
        };
    } else {
        question->SetMessage(TextManager::Get("ui_explore_back_confirm_2"));
        // A team that is too weak cannot be sent, so Ok drops it and any other answer returns to
        // the draft.
        question->OnDialogClosed = [this](UIDialogResult result) {
            if (result == UIDialogResult::Ok) Hide();
        };
    }
}

PREFAB(ExploreDeckViewController, "screens/world/ExploreDeck.qml", ExploreDeckViewController)
#include "moc_explore_deck.cpp"
