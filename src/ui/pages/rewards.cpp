/*
 * Presents rewards one after another and switches on the functions that some of them unlock.
 * ChallengeHelper starts a coroutine on the global canvas; it turns each entry into reward data
 * and waits for its dialog or story before it takes the next. Challenges and roadmaps have a walk
 * each, and the one for roadmaps handles fewer kinds. The dialog classes only fill their views,
 * while open() pushes them by key, relying on the registrations at the end.
 */
#include "rewards.h"
#include "data/text_manager.h"
#include "engine/sprite_manager.h"
#include "player/goals/challenge_helper.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/sounds.h"
#include "ui/text.h"

void ChallengeRewardDialog::created() {
    DialogOf::created();
    // The button takes the path of the back key, so both end the dialog alike and release whoever
    // awaits it.
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { OnBackKey(); });
}
void ChallengeRewardDialog::SetReward(const ServerRewardData& reward) {
    setText(View->_text, Word::RewardName(reward));
    View->_itemIcon->SetRewardItem(reward);
    // Written for every kind of reward, so the template gets a plain false for anything but
    // equipment. The inventory is asked at this moment and not again later.
    View->setProperty("gifted", reward.RewardType() == ChallengeRewardType::Equipment &&
                                    UserManager::Instance().EquipmentInventory.IsLastGifted);
}
// For an item without reward data; `gifted` is left as it stands.
void ChallengeRewardDialog::SetItem(const ItemViewData& item) {
    setText(View->_text, Word::ItemName(item.ItemMasterId));
    View->_itemIcon->SetItem(item);
}

void ChallengeRewardExploreDialog::created() {
    DialogOf::created();
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { OnBackKey(); });
}
void ChallengeRewardExploreDialog::SetExplorablePoint(const std::string& pointName, int explorationPointId) {
    setSprite(View->_picture, SpriteManager::Instance().GetExplorablePoint(explorationPointId));
    setText(View->_text, pointName);
}

void ChallengeRewardBazaarDialog::created() {
    DialogOf::created();
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { OnBackKey(); });
}
// The bazaar's name goes into both texts, and the asset name only picks the icon.
void ChallengeRewardBazaarDialog::SetFood(const std::string& bazaarName, const std::string& foodAsset) {
    setSprite(View->_picture, SpriteManager::Instance().GetFoodsIcon(foodAsset));
    setText(View->_text, TextManager::ReplaceWithKey("ui_reward_bazaar", "name", bazaarName));
    setText(View->_note, TextManager::ReplaceWithKey("ui_reward_bazaar_note", "name", bazaarName));
}

static QQuickItem* pictureOf(AsyncMessageDialog& dialog, int place) {
    // The cast is unchecked, so this may only be used on dialogs whose template has an
    // UnlockMessageView as its view. A place that the template does not have gives null.
    return static_cast<UnlockMessageView*>(dialog.View)->_pictures.value(place);
}
void UnlockAreaDialog::created() {
    AsyncMessageDialog::created();
    constexpr int ticket = 16001;
    // The second picture is set at once; the first has to be loaded from a bundle and follows when
    // loadMap() is done.
    setSprite(pictureOf(*this, 1), SpriteManager::Instance().GetItemIcon(ticket));
    mine.start(loadMap());
}
Task<> UnlockAreaDialog::loadMap() {
    const std::string first = "large_1";
    setSprite(pictureOf(*this, 0),
              co_await _pictures.LoadAssetAsync(AssetBundleName::AreaBackgroundName(first), first));
}
void UnlockFranchiseDialog::created() {
    AsyncMessageDialog::created();
    int place = 0;
    // The order of the ids is the order of the places: 32002 goes to place 0, 32003 to place 1 and
    // 32001 to place 2.
    for (int exterior : {32002, 32003, 32001})
        setSprite(pictureOf(*this, place++), SpriteManager::Instance().GetItemIcon(exterior));
}

void ItemRewardDialog::created() {
    DialogOf::created();
    // Hides directly, where the reward dialogs above go through OnBackKey.
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}
void ItemRewardDialog::SetData(const std::string& title, const ServerRewardData& reward) {
    setText(View->_title, title);
    setText(View->_itemName, Word::RewardName(reward));
    setText(View->_itemDescription, Word::RewardDescription(reward));
    View->_itemIcon->SetRewardItem(reward);
}

// The cast is unchecked: Dialog must be the class registered for the key below, or a base of it.
// The default serves templates that need no data from here, such as the area dialog, which fills
// itself in created().
template <class Dialog = AsyncMessageDialog> static Dialog* open(PrefabKey key) {
    playSound("gift");
    return static_cast<Dialog*>(GlobalCanvas::MainStack()->Push(key));
}

// Takes the reward by value, so the coroutine keeps its own copy while it is suspended.
static Task<> showReward(ServerRewardData reward) {
    auto* dialog = open<ChallengeRewardDialog>(Prefab::ChallengeRewardDialog);
    dialog->SetReward(reward);
    co_await dialog->WaitAsync();
}

// The list is copied too: ApplyRewardAsync returns while the dialogs are still being shown, and
// the caller's list may be gone by then.
static Task<> apply(std::vector<Definition::ChallengeReward> rewards) {
    auto& player = UserManager::Instance();
    for (auto& given : rewards) {
        // An entry without an item id is passed on with 0.
        const auto reward = ChallengeHelper::CreateServerRewardData(given.reward_type, given.item_id.value_or(0),
                                                                    given.count, 0, 0, given.challenge_id);
        switch (reward.RewardType()) {
        case ChallengeRewardType::Pearl:
        case ChallengeRewardType::Item:
        case ChallengeRewardType::Staff:
        case ChallengeRewardType::Spirit:
        case ChallengeRewardType::Stamina:
        // These kinds need no more than an icon and a name, so they share one dialog.
        case ChallengeRewardType::Equipment: co_await showReward(reward); break;
        // No dialog of its own: the story is what the walk waits for.
        case ChallengeRewardType::UnlockStory: co_await player.CheckAndPlayScenario(reward.RewardId); break;
        case ChallengeRewardType::UnlockExplore: {
            auto* dialog = open<ChallengeRewardExploreDialog>(Prefab::ChallengeRewardExploreDialog);
            // The same id picks both the name and the picture of the point.
            dialog->SetExplorablePoint(Word::ExplorablePoint(reward.RewardId), reward.RewardId);
            co_await dialog->WaitAsync();
            break;
        }
        case ChallengeRewardType::UnlockExploreTeam:
            co_await open(Prefab::ChallengeRewardExploreTeamDialog)->WaitAsync();
            break;
        case ChallengeRewardType::UnlockBazaar: {
            auto* dialog = open<ChallengeRewardBazaarDialog>(Prefab::ChallengeRewardBazaarDialog);
            // Two different ids are at work: RewardId finds the name of the event, the item's id
            // the icon of the food.
            dialog->SetFood(Word::CalendarEventName(reward.RewardId), std::to_string(reward.ItemViewData.Id));
            co_await dialog->WaitAsync();
            break;
        }
        case ChallengeRewardType::UnlockAreaExplore:
            // The call sets both flags at once, so the franchise flag is handed back as it is; a
            // fixed false would lock it again. This comes before the dialog, so the unlock does
            // not wait for the player to close it.
            player.LargeArea.SetFunctionUnlocked(true, player.LargeArea.IsFranchiseFunctionUnlocked);
            co_await open(Prefab::ChallengeRewardUnlockAreaDialog)->WaitAsync();
            break;
        case ChallengeRewardType::UnlcokFranchise:
            // The mirror image of the area case: here the area flag is the one to preserve.
            player.LargeArea.SetFunctionUnlocked(player.LargeArea.IsAreaFunctionUnlocked, true);
            co_await open(Prefab::ChallengeRewardUnlockFranchiseDialog)->WaitAsync();
            break;
        // Nothing to show or wait for; the walk goes straight on.
        case ChallengeRewardType::BypassMovie: break;
        }
    }
}

// The walk for roadmap rewards, which carry no challenge id to pass on.
static Task<> apply(std::vector<Definition::RoadmapReward> rewards) {
    for (auto& given : rewards) {
        const auto reward =
            ChallengeHelper::CreateServerRewardData(given.reward_type, given.item_id.value_or(0), given.count, 0, 0);
        switch (reward.RewardType()) {
        case ChallengeRewardType::Pearl:
        case ChallengeRewardType::Item:
        case ChallengeRewardType::Staff:
        case ChallengeRewardType::Spirit:
        case ChallengeRewardType::Equipment: co_await showReward(reward); break;
        case ChallengeRewardType::UnlockStory:
            co_await UserManager::Instance().CheckAndPlayScenario(reward.RewardId);
            break;
        // Stamina and the unlocks other than stories end here and pass without a dialog. A kind
        // that roadmaps should present needs its own case above.
        default: break;
        }
    }
}

void ChallengeHelper::ApplyRewardAsync(const List<Definition::ChallengeReward>& rewards) {
    // Started on the canvas and not on a page, so the walk does not depend on the page that
    // called. The call returns without waiting for the dialogs, and an empty list starts nothing.
    if (!rewards.empty()) GlobalCanvas::Instance()->mine.start(apply(rewards));
}
void ChallengeHelper::ApplyRewardAsync(const List<Definition::RoadmapReward>& rewards) {
    if (!rewards.empty()) GlobalCanvas::Instance()->mine.start(apply(rewards));
}

// Ties each key to its template and class. Changing a class here means checking the type given to
// open() for the same key.
PREFAB(ChallengeRewardDialog, "ui/templates/ChallengeRewardDialog.qml", ChallengeRewardDialog)
PREFAB(ChallengeRewardExploreDialog, "ui/templates/ChallengeRewardExploreDialog.qml", ChallengeRewardExploreDialog)
PREFAB(ChallengeRewardBazaarDialog, "ui/templates/ChallengeRewardBazaarDialog.qml", ChallengeRewardBazaarDialog)
PREFAB(ChallengeRewardExploreTeamDialog, "ui/templates/ChallengeRewardExploreTeamDialog.qml", AsyncMessageDialog)
PREFAB(ChallengeRewardUnlockAreaDialog, "ui/templates/ChallengeRewardUnlockAreaDialog.qml", UnlockAreaDialog)
PREFAB(ChallengeRewardUnlockFranchiseDialog, "ui/templates/ChallengeRewardUnlockFranchiseDialog.qml",
       UnlockFranchiseDialog)
PREFAB(ItemRewardDialog, "ui/templates/ItemRewardDialog.qml", ItemRewardDialog)
#include "moc_rewards.cpp"
