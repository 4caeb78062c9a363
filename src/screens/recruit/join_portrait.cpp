/*
 * Loads what the portraits need and plays the entrance of one staff member. SetStaff fills the
 * view and has to come before ShowAnimation, which reads the rarity and the voice from it. The
 * show runs under a cancel token, and CancelOrNext sends each tap either to that token or to
 * _touch, depending on _inAnimation. Skipping sets _skipAll, which becomes the result.
 */
#include "join_portrait.h"
#include "data/asset_bundles.h"
#include "data/tables/staffs.h"
#include "engine/audio.h"
#include "engine/sprite_manager.h"
#include "ui/qml_game.h"
#include "ui/sounds.h"
#include "ui/text.h"

static constexpr int Rare = 3; // from here on they say a line before they are seen

namespace {
struct Look { // the large pictures of one portrait
    Sprite base, face, country;
    Look(const AssetBundleLoader<Sprite>& pictures, const std::string& staffAsset, int countryType)
        : base(pictures.GetAsset("sc_" + staffAsset + "_base_normal")),
          face(pictures.GetAsset("sc_" + staffAsset + "_smile")),
          country(pictures.GetAsset("country_" + std::to_string(countryType))) {
        // Not everybody has a smile: for asset "12", an empty "sc_12_smile" is replaced by
        // "sc_12_normal".
        if (face.empty()) face = pictures.GetAsset("sc_" + staffAsset + "_normal");
    }
};
} // namespace

Task<> JoinAssets::load(const std::vector<const StaffsMaster*>& staffs) {
    std::vector<Call<>> loading;
    for (auto* staff : staffs) {
        loading.push_back(pictures.LoadAllAssetAsync(AssetBundleName::ScenarioCharacter(staff->asset_id)));
        loading.push_back(
            pictures.LoadAllAssetAsync(AssetBundleName::BackgroundName("country_" + std::to_string(staff->country))));
        // A staff member of rarity 2 gets no voice loaded, one of rarity 3 does; show uses the
        // same limit before it starts speak.
        if (staff->initial_rarity >= Rare)
            loading.push_back(voices.LoadAllAssetAsync(AssetBundleName::JoinVoiceBundleName(staff->asset_id)));
    }
    // Every load has been started by now, so waiting for them in turn doesn't make them run in
    // turn.
    for (auto& one : loading) co_await one;
    // front() needs at least one entry; with an empty list nothing is read ahead.
    if (!staffs.empty()) co_await ready(staffs.front()->asset_id, staffs.front()->country);
}

Call<> JoinAssets::ready(const std::string& staffAsset, int country) {
    const Look look(pictures, staffAsset, country);
    QStringList all{look.base.source, look.face.source, look.country.source};
    for (auto* room : {"recruit/room", "recruit/leaf"}) all << QmlGame::Instance().picture(room).toString();
    return _ahead.Read(all);
}

void StaffJoinPortrait::created() {
    _view = static_cast<StaffJoinPortraitView*>(Root);
    _view->_touchLayer->OnClick().subscribe(mine, [this] { CancelOrNext(); });
    _view->_skipButton->OnClickAsObservableSingle().subscribe(mine, [this] {
        // Set before CancelOrNext, because that call may wake showAnimation, which reads it.
        _skipAll = true;
        CancelOrNext();
    });
}

void StaffJoinPortrait::SetStaff(const AssetBundleLoader<Sprite>& pictures,
                                 const AssetBundleLoader<AudioClip>& voices, const GachaResultStaffData& staff) {
    const Look look(pictures, staff.StaffAssetId, staff.CountryType);
    _view->_standing->SetBaseAndFace(look.base, look.face);
    _view->_gachaNamePlate->SetData(staff.CountryType, staff.Rarity, staff.StaffName, staff.JobType);
    _voice = voices.GetAsset(AssetBundleName::JoinVoiceName(staff.StaffAssetId));
    _view->_spiritIcon->SetItem(staff.Spirit);
    _view->_spiritIcon->setVisible(staff.Spirit.ItemCount > 0);
    _view->_newMark->setVisible(staff.IsFirstJoined);
    setText(_view->_joinSerif, staff.JoinSerif);
    setSprite(_view->_countryIcon, SpriteManager::Instance().CountryIcon(staff.CountryType));
    setSprite(_view->_country, look.country);
    _view->rarity = staff.Rarity;
    // rarity is written directly, so QML learns of it only through this signal.
    emit _view->rarityChanged();
}

void StaffJoinPortrait::CancelOrNext() {
    if (_inAnimation) _cancellationTokenSource.cancel();
    else _touch.set({});
}

void StaffJoinPortrait::showStaff() {
    // Plays the sound once at most: show may have come this far before a tap cut it, and
    // showAnimation then calls this again.
    if (!std::exchange(_staffShown, true))
        playSound(_view->rarity >= Rare ? _view->_showStaffHighRaritySe : _view->_showStaffSe);
}

Task<bool> StaffJoinPortrait::showAnimation() {
    _inAnimation = true;
    bool cut = false;
    try {
        co_await show(_cancellationTokenSource.token());
    } catch (const Cancelled&) { cut = true; }
    // With everything skipped there is no point in putting up the final picture or waiting for a
    // tap.
    if (cut && _skipAll) co_return true;
    if (cut) {
        // A cut show may have stopped in any clip, so the last one is started and taken straight
        // to its end.
        _view->_animator->play("JoinShow");
        _view->_animator->finish();
        showStaff();
    }
    // For one more frame a tap still goes to the cancel source, so the one that ended the show
    // doesn't also dismiss the portrait.
    co_await nextFrame();
    _inAnimation = false;
    co_await _touch.wait();
    co_return _skipAll;
}

Task<> StaffJoinPortrait::show(CancelToken cancel) {
    auto* clips = _view->_animator;
    const bool rare = _view->rarity >= Rare;
    clips->play("Country");
    playSound(_view->_countryIconSe);
    co_await delay(1.3, cancel);
    if (rare) {
        clips->play("Curtain");
        // Takes no token: a tap during this wait takes effect only at the next one that has it,
        // after Line has begun.
        co_await delay(1); // the dark is always whole before anything else happens
        clips->play("Line");
        playSound(_view->_highRaritySe);
        // Runs beside the show and shares its token, so a tap within the first 0.4 seconds keeps
        // the voice silent.
        mine.start(speak(cancel));
        co_await delay(3, cancel);
    }
    clips->play("JoinShow");
    if (rare) co_await delay(0.4, cancel);
    // Reached after 1.3 seconds for ordinary staff, and after 1.3 + 1 + 3 + 0.4 = 5.7 for rare
    // ones.
    showStaff();
    // An upper limit, so the show ends even if the animator doesn't get back to Default: begun at
    // 100, the wait gives up just after 105.
    const double latest = tasks::seconds + 5;
    co_await until([=] { return clips->current() == "Default" || tasks::seconds > latest; }, cancel);
}

Task<> StaffJoinPortrait::speak(CancelToken cancel) {
    co_await delay(0.4, cancel);
    AudioManager::Instance().PlayVoice(_voice);
}

PREFAB(StaffJoinPortrait, "screens/recruit/StaffJoinPortrait.qml", StaffJoinPortrait)
#include "moc_join_portrait.cpp"
