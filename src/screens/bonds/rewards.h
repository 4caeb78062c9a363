/*
 * Declares the views, cells and dialogs for the rewards of a bond, and two helpers for outfit and
 * plant that other screens can use too. Icons and cells are filled through SetData, one reward at
 * a time. The level-up dialog is also the delegate of its own list: it keeps the staff and the
 * rewards, and the list asks it for their number and for the content of each cell.
 */
#pragma once
#include "player/staff/likeability_helper.h"
#include "player/staff/staff_room.h"
#include "player/views/reward_view_data.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"
#include "ui/shell/app_notification.h"
#include "ui/shell/dialogs.h"
#include "ui/staff/lively.h"

// What the levels of a bond bring.

// The host wears the chosen outfit everywhere at home: its asset and standing.
std::pair<std::string, std::string> outfitOf(const StaffCellData& staff);
// Sets the "level" property of the plant, from 1 to 7 for levels between 1 and `levels`.
void setPlant(QQuickItem* plant, int level, int levels); // one picture for each seventh of the way

// Holds two icons and shows one of them: the first for items, the second for kinds of reward that
// have no count.
class LikeabilityRewardIcon : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(UIItemIcon, _rewardIcon)
    PART(UIItemIcon, _rewardNoCountIcon)
public:
    using LivingItem::LivingItem;
    // For the item type the reward must carry its item data, which is dereferenced without a
    // further check.
    void SetData(const LikeabilityRewardCellData& data);
};

class CharacterRoomLikeabilityRewardCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _level)
    PART(LikeabilityRewardIcon, _rewardIcon)
    Q_PROPERTY(bool reached MEMBER reached NOTIFY changed)
    Q_PROPERTY(bool next MEMBER next NOTIFY changed) // the one to reach now
    Q_PROPERTY(bool last MEMBER last NOTIFY changed)
public:
    using SelectableCell::SelectableCell;
    // Written by SetData, which emits changed() once for all three. Code that sets them directly
    // has to emit it as well, or the page keeps the old state.
    bool reached = false, next = false, last = false;
    // Whether the cell is next or last is the caller's to say; only `reached` is worked out from
    // the levels.
    void SetData(const LikeabilityRewardCellData& data, int currentLikeabilityLevel, bool isNext, bool isLast);

signals:
    void changed();
};

class CharacterRoomLikeabilityRewardView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(Lively, _staffStanding)
    PART(QQuickItem, _item)
    PART(QQuickItem, _itemName)
    PART(QQuickItem, _itemDescription)
    PART(QQuickItem, _itemIcon)
    PART(QQuickItem, _itemCount)
    PART(QQuickItem, _voiceIcon)
    PART(QQuickItem, _storyIcon)
    PART(QQuickItem, _bonus)
    PART(QQuickItem, _staffName)
    PARTS(QQuickItem, _bonuses) // health, then the three abilities; each has a name and a gain
public:
    using BaseView::BaseView;
};

// One level's reward; of several the first kind shows.
class CharacterRoomLikeabilityRewardDialog : public DialogOf<CharacterRoomLikeabilityRewardView, UIStackBase> {
public:
    void created() override;
    // Fills the texts and shows the part for the reward's type. The figure wears what outfitOf
    // returns, so the host appears in the chosen outfit.
    void SetData(const StaffCellData& staff, const LikeabilityRewardCellData& reward);
};

// One line in the list of gained rewards: a picture, a name and, for items, a count.
class StaffLikeabilityLevelUpDialogCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _icon)
    PART(QQuickItem, _name)
    PART(QQuickItem, _count)
public:
    using SelectableCell::SelectableCell;
    void SetData(const StaffCellData& staff, const LikeabilityRewardCellData& data);
};

class StaffLikeabilityLevelUpView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(Lively, _staffStanding)
    PART(QQuickItem, _levelBefore)
    PART(QQuickItem, _levelAfter)
    PART(QQuickItem, _staffName)
    PART(QQuickItem, _plant)
    PART(ScrollerCellContainer, _rewardList)
    PART(UIButton, _receiveButton)
    PART(UIAnimator, _animator)
public:
    using BaseView::BaseView;
};

// A bond has grown.
class StaffLikeabilityLevelUpDialog : public DialogOf<StaffLikeabilityLevelUpView, AsyncDialogBase>,
                                      ICellContainerDelegate {
public:
    void created() override;
    // Also starts the animation, so everything it shows has to be known by this call.
    void SetData(const StaffCellData& staff, int beforeLevel, int afterLevel);
    // Going back gives the same result as the button, so whoever waits for the dialog gets Ok
    // either way.
    void OnBackKey() override { SetResult(UIDialogResult::Ok); }
    // Counts the rewards that SetData picked out, which keeps the indices given to CellUpdated
    // within the vector.
    int NumberOfData(Scroller*) override { return int(_rewards.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

private:
    Task<> show(int afterLevel, int levels);
    AppNotification::Prevent _noBanners;
    // A copy, because cells are filled whenever the list asks, long after SetData has returned.
    StaffCellData _staff;
    std::vector<LikeabilityRewardCellData> _rewards;
};

PREFAB_KEYS(CharacterRoomLikeabilityRewardDialog, StaffLikeabilityLevelUpDialog)
