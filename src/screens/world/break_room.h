/*
 * Declares the resting screen in three layers: single places and detail nodes, the view that holds
 * them, and the controller that joins the view to the model. A place keeps its own small state and
 * tells QML through changed(), while the row and the nodes are plain receivers of what the
 * controller hands down. Clicks travel up as streams of positions, so that no widget needs to know
 * the model.
 */
#pragma once
#include "break_room_model.h"
#include "player/staff/unlocked_slot.h"
#include "traveller.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"
#include "ui/pages/films.h"

// Tired animals sleep, bathe and snack here.

class RestPlace : public LongTouchCell { // somebody rests here, or it waits, or it is still packed
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool open MEMBER _open NOTIFY changed)
    Q_PROPERTY(bool taken MEMBER _taken NOTIFY changed)
    Q_PROPERTY(QString price MEMBER _price NOTIFY changed) // when it can be had next
    Q_PROPERTY(bool glad MEMBER _glad NOTIFY changed)      // just made well
    PART(Traveller, _guest)
    SETTING(QString, rest, "Sleep") // how one rests here
public:
    using LongTouchCell::LongTouchCell;
    bool IsOpen() const { return _open; }
    bool IsTaken() const { return _taken; }
    void SetEmpty();
    // Removes the guest without regard to a celebration, unlike SetEmpty.
    void SetLock(const DataSlot& slot);
    void SetStaff(const StaffCellData& staff);
    Task<> Celebrate();

signals:
    void changed();

private:
    // Open and taken go together in three ways: neither is locked, open alone is free, both is
    // occupied. Taken without open is not a state the setters produce. _glad is independent of
    // them and may outlast the guest's stay by a moment.
    bool _open = false, _taken = false, _glad = false;
    // Written by SetLock and not cleared on opening, so it means something only while the place is
    // locked.
    QString _price;
};

class RestPlaces : public LivingItem { // the row, like a team's
    Q_OBJECT
    QML_ELEMENT
    PARTS(RestPlace, _deckSlot)
public:
    using LivingItem::LivingItem;
    void SetSlotConditions(std::span<const DataSlot> conditions);
    void SetStaff(const std::vector<StaffCell>& staffs);
    // Runs in the place's own mine rather than the row's. The position isn't checked and must lie
    // within the row.
    void Celebrate(int place) { _deckSlot[place]->mine.start(_deckSlot[place]->Celebrate()); }
    void SetEnableLongTouch(bool enable);
    Stream<int> OnClickSlot() const;
    Stream<int> OnLongTouchSlot() const;

protected:
    void created() override;

private:
    // How many places are open, counted by SetSlotConditions. While it is 0, SetStaff leaves the
    // row untouched.
    int _open = 0;
};

class BreakroomStaffNode : public LivingItem { // how long somebody rests, and the two ways to end it
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool boosted MEMBER _boosted NOTIFY changed)
    PART(QQuickItem, _contents)
    PART(QQuickItem, _name)
    PART(UIProgressBar, _health)
    PART(QQuickItem, _remainingDays)
    PART(QQuickItem, _recoverText)
    PART(UIButton, _recoverByPearl)
    PART(UIButton, _suspend)
public:
    using LivingItem::LivingItem;
    // The position of the bed, given by BreakroomView::Init. Until then the nodes would all answer
    // 0.
    int Index = 0;
    void SetStatus(int remainingDays, int pearlCost, bool isBoost);
    void SetStaff(const StaffCellData& staff);
    // Hides the contents but keeps the old texts; SetStatus makes them visible again and SetStaff
    // renews the name and health.
    void SetEmpty() { _contents->setVisible(false); }
    Stream<int> OnClickRecover() const { return told(_recoverByPearl); }
    Stream<int> OnClickSuspend() const { return told(_suspend); }

signals:
    void changed();

private:
    // Index is read when the click comes, not when the stream is made, so numbering the nodes
    // after subscribing would still work.
    Stream<int> told(UIButton* button) const {
        return button->OnClickAsObservableSingle().select([this](const Unit&) { return Index; });
    }
    bool _boosted = false;
};

class BreakroomView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIBack, _uiBack)
    PART(RestPlaces, _staffCommonDeck)
    PARTS(BreakroomStaffNode, _staffNodes)
    PART(RewarededMovieButton, _movieButton)
    PART(UIButton, _autoPlacementButton)
    PART(UIButton, _bulkSuspendButton)
    PART(QQuickItem, _boostText)
    PART(QQuickItem, _diamondCount)
    PART(QQuickItem, _coinCount)
public:
    using BaseView::BaseView;
    void Init() override;
    void SetMovieStatus(const RewardedMovieViewData& data, bool anybodyRests, bool anybodyTired);
    void SetEnableOperationButton(const BreakroomModel::OperationStatus& status);
    // Needs an index within the nodes. An occupied bed gets its days and cost first, then its
    // guest.
    void SetStatus(int index, const BreakRoomStaffData& staffData);
    void SetDiamondCount(int count);
    void SetCoinCount(int count);
    Stream<int> OnClickStaffRecover() const;
    Stream<int> OnClickStaffSuspend() const;
};

class BreakroomViewController : public ViewController<BreakroomModel, BreakroomView> {
protected:
    void SubscribeEvent() override;

private:
    // Hands one list to both the row and the nodes, which keeps the pictures and the details in
    // step.
    void SetStaff(const std::vector<BreakRoomStaffData>& places);
    Task<> BoostByMovie();
};

PREFAB_KEYS(BreakRoomViewController)
