/*
 * Fills the draw screen from one event and runs the draw animation. UpdateEvent chooses the paid
 * or the normal pair of buttons, sets the background and hands over to UpdateDisplayedStaffs,
 * which shows either a staff member or a picture. Pictures are looked up in AssetLoader without
 * waiting, so it has to be filled beforehand. PrepareGachaResult, ShowGachaResult and
 * DestroyAnimationInstances share _gachaAnimation and belong in that order.
 */
#include "gacha_view.h"
#include "data/text_manager.h"
#include "engine/sprite_manager.h"
#include "engine/templates.h"
#include "player/word.h"
#include "ui/controls/icons.h"
#include "ui/motion/effects.h"
#include "ui/shell/overlay.h"
#include "ui/text.h"

void GachaDrawButton::SetGachaData(int drawCost, GachaGuaranteeType guarantee, int bonusItemId, int bonusItemCount) {
    setText(_priceLabel, Word::CountCross(drawCost));
    // The part is optional, so a button without it skips the guarantee altogether. With None the
    // text is still set, but stays hidden.
    if (_guaranteeText) {
        const bool sure = guarantee == GachaGuaranteeType::GuaranteeSRare;
        _guaranteeText->setVisible(guarantee != GachaGuaranteeType::None);
        setText(_guaranteeText, TextManager::Get(sure ? "ui_gacha_guarantee_sr" : "ui_gacha_guarantee"));
    }
    _drawBonus->setVisible(bonusItemCount > 0);
    // Zero or less ends here: no icon is looked up, and icon and count keep what they had.
    if (bonusItemCount <= 0) return;
    setSprite(_spiritIcon, SpriteManager::Instance().GetItemIcon(bonusItemId));
    setText(_count, Word::CountCross(bonusItemCount));
}

void GachaDrawButton::SetIsFreeLabel(bool isFree) {
    _priceContainer->setVisible(!isFree);
    _freeContainer->setVisible(isFree);
}

void GachaDrawButton::SetRemainingCount(int count) {
    if (_remainingCount) _remainingCount->setProperty("value", count);
}

void GachaDrawButton::SetPositionCenter() {
    _centered = true;
    // The member is written directly and not through the Qt property, so the signal has to be sent
    // by hand for QML bindings to follow.
    emit centeredChanged();
}

void GachaPickUpCharacter::SetData(const GachaPickUpStaffInfo& info) {
    setText(_skillName, info.SkillName);
    setText(_skillDescription, info.SkillDescription);
    _gachaNamePlate->SetData(info.CountryType, info.Rarity, info.StaffName, info.JobType);
    mine.start(load(info));
}

// The info is taken by value because the coroutine can still be waiting after SetData and its
// reference are gone.
Task<> GachaPickUpCharacter::load(GachaPickUpStaffInfo info) {
    // Compared before loading, since afterwards Current() may already be the new asset. The same
    // person again is neither hidden nor faded in.
    const bool other = _standing->Current() != info.StaffAsset;
    if (other) _standing->setOpacity(0); // nobody stands there under another's name
    co_await _standing->LoadStaff(info.StaffAsset, info.StaffStandingAsset, "smile");
    // Another SetData may have come during the wait. If Current() has moved on to somebody else,
    // this older call leaves the fading alone.
    if (other && _standing->Current() == info.StaffAsset) co_await fade(_standing, 0, 1, 0.2);
}

void GachaView::Init() {
    // The cast gives all entries one type, without which the braced list wouldn't compile.
    for (auto* part : {_pickUpCreative, static_cast<QQuickItem*>(_pickUpCharacter), _gachaContainer})
        part->setVisible(false);
}

void GachaView::UpdateEvent(const GachaEventData& event) {
    _gachaContainer->setVisible(true);
    const bool paid = event.IsPaidGacha();
    _paidContainer->setVisible(paid);
    _normalContainer->setVisible(!paid);
    _pickupInfoButton->setVisible(event.PickupStaffId > 0);
    _bonusBase->setVisible(event.HasBonus());
    _noBonusBase->setVisible(!event.HasBonus());

    // Guarantee and bonus item belong to the event and are the same for both buttons; the rest
    // differs from button to button.
    const auto set = [&](GachaDrawButton* button, int cost, int bonus, bool free, bool shown, bool open) {
        button->SetGachaData(cost, event.GachaGuaranteeType, event.PickupStaffSpiritItemId, bonus);
        button->SetIsFreeLabel(free);
        button->setVisible(shown);
        button->_drawButton->setInteractable(open);
    };
    if (paid) {
        const auto& group = event.GroupCount;
        // The cost decides whether a paid button is shown, the remaining count whether it can be
        // pressed. With a PaidSingleCost of 50 and no singles left, the button is visible but
        // closed.
        const int singles = group.SingleRemainingCount(), tens = group.ConsecutiveRemainingCount();
        set(_paidSingleDraw, event.PaidSingleCost, event.SingleBonusCount, false, event.PaidSingleCost > 0,
            singles > 0);
        set(_paidConsecutiveDraw, event.PaidConsecutiveCost, event.ConsecutiveBonusCount, false,
            event.PaidConsecutiveCost > 0, tens > 0);
        _paidSingleDraw->SetRemainingCount(singles);
        _paidConsecutiveDraw->SetRemainingCount(tens);
    } else {
        set(_normalSingleDraw, event.SingleCost, event.SingleBonusCount, event.HasFreeSingle, !event.IsHideSingle,
            true);
        set(_normalConsecutiveDraw, event.ConsecutiveCost, event.ConsecutiveBonusCount, event.HasFreeConsecutive,
            !event.IsHideConsecutive, true);
        if (event.IsCenterSingle) _normalSingleDraw->SetPositionCenter();
        if (event.IsCenterConsecutive) _normalConsecutiveDraw->SetPositionCenter();
    }
    const auto place = AssetLoader.GetAsset(event.BackGroundAsset); // without one, the room itself shows
    _backGroundImage->setVisible(!place.empty());
    if (!place.empty()) setSprite(_backGroundImage, place);
    UpdateDisplayedStaffs(event);
}

void GachaView::UpdateDisplayedStaffs(const GachaEventData& event) {
    // An empty list gives a blank entry, because front() on an empty vector is undefined.
    const auto shown = event.DisplayedStaffs.empty() ? GachaDisplayedStaffData() : event.DisplayedStaffs.front();
    const bool somebody = !shown.GachaPickUpStaffInfo.IsEmpty();
    // A staff member comes before a picture: the face asset is looked up only when there is nobody
    // to show.
    const auto picture = somebody ? Sprite() : AssetLoader.GetAsset(shown.DisplayFaceAsset);
    _pickUpCharacter->setVisible(somebody);
    if (somebody) _pickUpCharacter->SetData(shown.GachaPickUpStaffInfo);
    _pickUpCreative->setVisible(!picture.empty());
    if (!picture.empty()) setSprite(_pickUpCreative, picture);
}

void GachaView::SetPearlCount(int count) { setText(_pearlCount, Word::FormatNumber(count)); }

Task<> GachaView::PrepareGachaResult(int type, int people) {
    const Overlay<FadeEffect> black("ui/templates/LoadingBlackout.qml");
    co_await black->PlayInEffectAsync(0.5);
    // Made at the first draw and kept until DestroyAnimationInstances. It can still be null
    // afterwards, hence the second check.
    if (!_gachaAnimation)
        _gachaAnimation = Templates::make<GachaAnimation>(_gachaAnimationPrefab, _gachaAnimationParent);
    if (_gachaAnimation) co_await _gachaAnimation->Prepare(type, people);
    co_await delay(0.3);
    co_await black->PlayOutEffectAsync(0.5);
}
// Without an animation the answer is false at once, so nothing counts as skipped.
Call<bool> GachaView::ShowGachaResult() { return _gachaAnimation ? _gachaAnimation->ShowAsync() : ready(false); }
// The member is cleared before closing, so the next PrepareGachaResult makes a new animation.
void GachaView::DestroyAnimationInstances() { close(std::exchange(_gachaAnimation, nullptr)); }

#include "moc_gacha_view.cpp"
