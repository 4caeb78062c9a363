/*
 * Declares the view of the draw screen with its draw buttons and the staff member it features. The
 * view is given an event and spreads it over its parts; for the draw itself it also owns the way
 * to a separate animation, which is prepared, shown and destroyed through three calls. Nothing
 * here listens to clicks: the parts offer them to whoever drives the view.
 */
#pragma once
#include "gacha_animation.h"
#include "gacha_banner.h"
#include "name_plate.h"
#include "ui/restaurant/staff_standing.h"
#include "ui/shell/stack.h"

// One type serves the single and the consecutive button, normal and paid alike; what only some of
// them have is an optional part.
class GachaDrawButton : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _drawButton)
    PART(QQuickItem, _priceContainer)
    PART(QQuickItem, _freeContainer)
    PART(QQuickItem, _priceLabel)
    PART(QQuickItem, _drawBonus)
    PART(QQuickItem, _spiritIcon)
    PART(QQuickItem, _count)                   // of the bonus
    OPTIONAL_PART(QQuickItem, _guaranteeText)  // of ten: what the last of them is at least
    OPTIONAL_PART(QQuickItem, _remainingCount) // of draws that only paid pearls buy
    Q_PROPERTY(bool centered MEMBER _centered NOTIFY centeredChanged)
public:
    using LivingItem::LivingItem;
    Stream<> OnClick() const { return _drawButton->OnClickAsObservableSingle(); }
    void SetGachaData(int drawCost, GachaGuaranteeType guarantee, int bonusItemId, int bonusItemCount);
    void SetIsFreeLabel(bool isFree);
    // Does nothing on a button that has no counter.
    void SetRemainingCount(int count);
    void SetPositionCenter();

signals:
    void centeredChanged();

private:
    bool _centered = false;
};

class GachaPickUpCharacter : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(StaffStandingImage, _standing)
    PART(QQuickItem, _skillName)
    PART(QQuickItem, _skillDescription)
    PART(GachaNamePlate, _gachaNamePlate)
public:
    using LivingItem::LivingItem;
    void SetData(const GachaPickUpStaffInfo& info);

private:
    // Runs on after SetData has returned, so it keeps its own copy of the info.
    Task<> load(GachaPickUpStaffInfo info);
};

class GachaView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIBack, _uiBack)
    PART(QQuickItem, _gachaContainer) // all that belongs to one event
    PART(UIButton, _infoButton)
    PART(UIButton, _pickupInfoButton)
    PART(QQuickItem, _normalContainer)
    PART(QQuickItem, _paidContainer)
    PART(QQuickItem, _pickUpCreative)
    PART(GachaPickUpCharacter, _pickUpCharacter)
    PART(GachaDrawButton, _normalSingleDraw)
    PART(GachaDrawButton, _normalConsecutiveDraw)
    PART(GachaDrawButton, _paidSingleDraw)
    PART(GachaDrawButton, _paidConsecutiveDraw)
    PART(QQuickItem, _noBonusBase)
    PART(QQuickItem, _bonusBase)
    PART(UIButton, _pearlButton)
    PART(QQuickItem, _pearlCount)
    PART(QQuickItem, _backGroundImage)
    PART(ScrollerCellContainer, _scroller)
    PART(QQmlComponent, _gachaAnimationPrefab)
    PART(QQuickItem, _gachaAnimationParent)
    SETTING(QString, _gachaBgm, "music_draw")
    SETTING(QString, _gachaInBgm, "music_draw_show")
public:
    using BaseView::BaseView;
    // Public so that it can be filled from outside. UpdateEvent only looks pictures up in it and
    // loads none.
    AssetBundleLoader<Sprite> AssetLoader;
    void Init() override;
    void UpdateEvent(const GachaEventData& event);
    void SetPearlCount(int count);

    // Has to finish before ShowGachaResult, which plays the animation made here.
    Task<> PrepareGachaResult(int type, int people); // behind a black curtain
    Call<bool> ShowGachaResult();                    // true: everything is skipped
    void DestroyAnimationInstances();

private:
    void UpdateDisplayedStaffs(const GachaEventData& event);
    // Null before the first PrepareGachaResult and again after DestroyAnimationInstances.
    GachaAnimation* _gachaAnimation = nullptr;
};
