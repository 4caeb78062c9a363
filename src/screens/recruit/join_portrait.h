#pragma once
#include "engine/bundles.h"
#include "name_plate.h"
#include "player/views/item_view_data.h"
#include "ui/motion/animator.h"
#include "ui/pictures.h"
#include "ui/restaurant/staff_standing.h"
#include "ui/shell/stack.h"

class StaffJoinPortraitView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIAnimator, _animator) // Country, Curtain, Line, JoinShow: each ends what the ones before it began
    PART(StaffStandingImage, _standing)
    PART(GachaNamePlate, _gachaNamePlate)
    PART(UIItemIcon, _spiritIcon)
    PART(QQuickItem, _newMark)
    PART(UIButton, _skipButton)
    PART(TouchBlocker, _touchLayer)
    PART(QQuickItem, _countryIcon)
    PART(QQuickItem, _country) // seen through the open door
    PART(QQuickItem, _joinSerif)
    Q_PROPERTY(int rarity MEMBER rarity NOTIFY rarityChanged)
    SETTING(QString, _countryIconSe, "country")
    SETTING(QString, _showStaffSe, "staff")
    SETTING(QString, _showStaffHighRaritySe, "staff_rare")
    SETTING(QString, _highRaritySe, "rare_line")
public:
    using BaseView::BaseView;
    int rarity = 1;

signals:
    void rarityChanged();
};

// Somebody comes in. A tap during the show takes it to its end, another one goes on.
class StaffJoinPortrait : public UIStackBase {
public:
    bool accepts(BaseView* view) override { return dynamic_cast<StaffJoinPortraitView*>(view); }
    void created() override;
    // The loaders hold the pictures of the staff member, and the voice of a rare one.
    void SetStaff(const AssetBundleLoader<Sprite>& pictures, const AssetBundleLoader<AudioClip>& voices,
                  const GachaResultStaffData& staff);
    void HideSkip() { _view->_skipButton->setVisible(false); }
    Call<bool> ShowAnimation() { return on(mine, showAnimation()); } // true: skip all the others
    void OnBackKey() override {}

private:
    Task<bool> showAnimation();
    Task<> show(CancelToken cancel);
    Task<> speak(CancelToken cancel);
    void showStaff();
    void CancelOrNext();
    StaffJoinPortraitView* _view = nullptr;
    AudioClip _voice;
    CancelSource _cancellationTokenSource;
    Completion<Unit> _touch;
    bool _skipAll = false, _inAnimation = false, _staffShown = false;
};

// What a portrait needs, for as many staff members as there are results.
struct JoinAssets {
    AssetBundleLoader<Sprite> pictures;
    AssetBundleLoader<AudioClip> voices;
    Task<> load(const std::vector<const StaffsMaster*>& staffs); // all at once; the first may be shown then
    Call<> ready(const std::string& staffAsset, int country);    // read in the background, in place of the one before

private:
    PicturesAhead _ahead;
};

PREFAB_KEYS(StaffJoinPortrait)
