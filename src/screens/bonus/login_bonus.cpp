/*
 * Builds and shows the calendar of a login campaign. OpenLoginBonusDialog checks the ids, loads
 * the picture and voices, picks a layout by the number of days and waits for the dialog to finish.
 * The model turns the campaign's pool rows into day cells and draws one voice by chance. The view
 * needs its loaders before SetView, because the background and the voice are fetched from them.
 * The dialog then goes through two presses, one for today's stamp and one for the result.
 */
#include "login_bonus.h"
#include "data/asset_bundles.h"
#include "data/data_manager.h"
#include "data/tables/items.h"
#include "data/text_manager.h"
#include "engine/audio.h"
#include "engine/sprite_manager.h"
#include "open.h"
#include "player/holdings/item_views.h"
#include "ui/text.h"
#include <random>

void LoginBonusModel::CreateDataList(const Definition::LoginBonusReward& serverReward) {
    DataList.clear();
    auto* campaign = DataManager::GetLoginBonusesMaster(serverReward.login_bonus_id);
    auto* today = DataManager::GetLoginBonusPoolsMaster(serverReward.bonus_pool_id);
    // An unknown campaign or day leaves the list empty, as it was cleared before the lookups.
    if (!campaign || !today) return;
    for (auto& row : DataManager::Master.LoginBonusPools) {
        if (row.login_bonus_id != campaign->id) continue;
        // Taken before push_back, so the size is the index this row is about to get. With days 1,
        // 2 and 3 in order and today being 3, the index is 2.
        if (row.day == today->day) TodayIndex = int(DataList.size());
        DataList.push_back({itemView(row.item_id, row.item_count), row.day, campaign->header_color,
                            row.day < today->day, row.day == today->day});
    }
    BackgroundAsset = campaign->bg_name;
    // Leaves before the modulo below, which would divide by zero with no voices.
    if (campaign->voices.empty()) return;
    // Static, so the generator is seeded once and later calls carry on its sequence.
    static std::minstd_rand chance{std::random_device{}()};
    VoiceAsset = campaign->voices[chance() % campaign->voices.size()];
}

void LoginBonusCell::SetData(const LoginBonusCellData& data) {
    _icon->SetItem(data.ItemViewData);
    setText(_day, TextManager::ReplaceWithKey("ui_login_bonus_day", "day", std::to_string(data.Day)));
    _todayHighlight->setVisible(data.IsToday);
    setSprite(_todayHeaderImage, SpriteManager::Instance().GetLoginBonusHeader(data.HeaderColor));
    _todayHeader->setVisible(data.IsToday);
    _header->setVisible(!data.IsToday);
    // Covers earlier days only. Today's stamp is left to the animator, which plays it on the first
    // press.
    _get->setVisible(data.IsReceived);
}

void LoginBonusView::SetLoader(const AssetBundleLoader<Sprite>& sprites, const AssetBundleLoader<AudioClip>& voices) {
    _spriteLoader.Merge(sprites);
    _audioLoader.Merge(voices);
}

void LoginBonusView::SetView(const LoginBonusModel& model) {
    const Sprite background = _spriteLoader.GetAsset(AssetBundleName::LoginBonusAssetName(model.BackgroundAsset));
    // A picture that was not found leaves the background item as it is.
    if (!background.empty()) setSprite(_bg, background);
    mine.start(PlayVoice(model.VoiceAsset));
    // The layout has a fixed set of cells and the surplus is hidden: with ten cells and seven
    // days, indices 7 to 9 disappear.
    for (int i = 0; i < _cells.size(); i++) {
        const bool used = i < int(model.DataList.size());
        _cells[i]->setVisible(used);
        if (used) _cells[i]->SetData(model.DataList[size_t(i)]);
    }
}

// The name is taken by value because it is used after the delay, when a reference to the caller's
// string might no longer hold.
Task<> LoginBonusView::PlayVoice(std::string voiceAsset) {
    co_await delay(0.5);
    if (const AudioClip voice = _audioLoader.GetAsset(AssetBundleName::LoginBonusVoiceName(voiceAsset)))
        AudioManager::Instance().PlayVoice(voice);
}

void LoginBonusView::PlayIconAnimation(int index) {
    auto* stamp = _cells[index]->_get;
    // Item positions are relative to the parent, so the stamp's centre is mapped into the
    // animator's parent first. A stamp of 80 by 60 starts from the point 40, 30.
    _getIconAnimator->setPosition(
        _getIconAnimator->parentItem()->mapFromItem(stamp, QPointF(stamp->width(), stamp->height()) / 2));
    _getIconAnimator->play("Appear");
}

void LoginBonusDialog::created() {
    DialogOf::created();
    View->_button->OnClickAsObservableSingle().subscribe(mine, [this] { Click(); });
}

void LoginBonusDialog::SetData(const Definition::LoginBonusReward& serverReward,
                               const AssetBundleLoader<Sprite>& spriteLoader,
                               const AssetBundleLoader<AudioClip>& audioLoader) {
    View->SetLoader(spriteLoader, audioLoader);
    _model.CreateDataList(serverReward);
    View->SetView(_model);
}

// The flag separates the presses: the first plays the stamp, and a later one sets the result Ok.
// The back key takes the same path.
void LoginBonusDialog::Click() {
    if (_playedIconAnimation) return SetResult(UIDialogResult::Ok);
    View->PlayIconAnimation(_model.TodayIndex);
    _playedIconAnimation = true;
}

// The reward is held by reference and read again after the loading, so the caller must keep it
// alive until the task ends.
Task<> OpenLoginBonusDialog(const Definition::LoginBonusReward& reward) {
    auto* campaign = DataManager::GetLoginBonusesMaster(reward.login_bonus_id);
    if (!campaign || !DataManager::GetLoginBonusPoolsMaster(reward.bonus_pool_id)) co_return;
    const auto days =
        std::ranges::count(DataManager::Master.LoginBonusPools, campaign->id, &LoginBonusPoolsMaster::login_bonus_id);
    // The largest layout holds 20 days. So 7 days open the first prefab, 15 the second, and 21
    // open nothing.
    if (days > 20) co_return;
    AssetBundleLoader<Sprite> sprites;
    co_await sprites.LoadAssetAsync(AssetBundleName::LoginBonusAssetBundleName(campaign->bg_name),
                                    AssetBundleName::LoginBonusAssetName(campaign->bg_name));
    AssetBundleLoader<AudioClip> voices;
    if (!campaign->voices.empty()) {
        // The bundle is named by what precedes the first underscore: "a_b" gives "a", and a name
        // without one is used whole. The entire bundle is loaded because CreateDataList chooses
        // the voice only later.
        const std::string& voice = campaign->voices.front();
        co_await voices.LoadAllAssetAsync(
            AssetBundleName::LoginBonusVoiceBundleName(voice.substr(0, voice.find('_'))));
    }
    auto* dialog = GlobalCanvas::MainStack()->Push<LoginBonusDialog>(days <= 10 ? Prefab::LoginBonusDays10
                                                                                : Prefab::LoginBonusDays20);
    dialog->SetData(reward, sprites, voices);
    co_await dialog->WaitAsync();
}

PREFAB(LoginBonusDays10, "screens/bonus/LoginBonusDays10.qml", LoginBonusDialog)
PREFAB(LoginBonusDays20, "screens/bonus/LoginBonusDays20.qml", LoginBonusDialog)
#include "moc_login_bonus.cpp"
