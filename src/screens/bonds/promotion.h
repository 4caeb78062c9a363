/*
 * Declares the dialogs for joining and promotion, each as a view that names the parts of its page
 * and a dialog that fills them. A dialog has to be given its data through SetStaff or SetData
 * after it is pushed, since its constructor takes none. What has to outlast that call, such as an
 * asset name or a staff id, is kept in the dialog.
 */
#pragma once
#include "api/schema/definition.h"
#include "ui/restaurant/place_picture.h"
#include "ui/shell/app_notification.h"
#include "ui/shell/dialogs.h"
#include "ui/staff/lively.h"
#include "ui/staff/profile_node.h"

// Only names the parts; StaffJoinDialog::SetStaff puts the data in.
class StaffJoinView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(Lively, _staffStanding)
    PART(StaffProfileNode, _profileNode)
    PART(QQuickItem, _joinSerif)
    PART(PlacePicture, _country)
public:
    using BaseView::BaseView;
};

class StaffJoinDialog : public DialogOf<StaffJoinView, UIStackBase> { // somebody hangs up the coat and stays
public:
    void created() override;
    void SetStaff(const StaffCellData& staff);

private:
    // Held as a member, so it lasts exactly as long as the dialog does.
    AppNotification::Prevent _noBanners;
};

class StaffPromoteView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(QQuickItem, _staffName)
    PART(QQuickItem, _jobType)
    PART(QQuickItem, _jobName)
    PART(Lively, _staffImage)
    PART(StaffEnhancedStatus, _hpStatus)
    PART(StaffEnhancedStatus, _statusA)
    PART(StaffEnhancedStatus, _statusB)
    PART(StaffEnhancedStatus, _statusC)
    PART(UIRarity, _rarity)
    PART(UIAnimator, _promoteEffect) // a star finds its place, and the room lights up
public:
    using BaseView::BaseView;
};

// The feast for a new star. Nobody leaves before the star is in its place.
class StaffPromoteDialog : public DialogOf<StaffPromoteView, UIStackBase> {
public:
    void created() override;
    void SetStaff(const StaffCellData& staff); // with the new rank
    // Does nothing while the celebration runs, then closes like the button.
    void OnBackKey() override;

protected:
    // SetStaff has to come before this: the celebration reads the asset name and the hidden star
    // that it leaves behind.
    void started() override { mine.start(celebrate()); }

private:
    Task<> celebrate();
    AppNotification::Prevent _noBanners;
    // True from the start, so the back key is already refused before celebrate() has begun. It is
    // cleared once and not set again.
    bool _isPlayingEffect = true;
    // Kept from SetStaff for the voice and the cheering pose, which come later.
    std::string _asset;
};

class StaffPromoteCostumeView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(UIButton, _toCharacterRoom)
    PART(QQuickItem, _costumeGetText)
    PART(QQuickItem, _countryBase)
    PART(QQuickItem, _staffImage)
    PART(QQuickItem, _staffName)
    PART(Lively, _staffStanding)
public:
    using BaseView::BaseView;
};

// Tells of a new outfit. One button just closes, the other closes and goes on to the character's
// room.
class StaffPromoteCostumeDialog : public DialogOf<StaffPromoteCostumeView, UIStackBase> {
public:
    void created() override;
    void SetData(const StaffCellData& staff, const std::string& costumeName, const std::string& costumeAsset);

private:
    // Set by SetData and read when the button to the room is clicked; 0 until then.
    int _staffId = 0;
};

class StaffPromoteEquipmentView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _ok)
    PART(UIItemIcon, _equipmentIcon)
    PART(QQuickItem, _description)
public:
    using BaseView::BaseView;
};

class StaffPromoteEquipmentDialog : public DialogOf<StaffPromoteEquipmentView, UIStackBase> {
public:
    void created() override;
    // The rank and the gifted flag are handed to the page as properties, which decides there how
    // to word them.
    void SetData(const ItemViewData& item, int promotedRarity, bool gifted);
};

// One dialog for each thing that the new rank has brought, the last on top.
void OpenPromoteRewardDialog(const StaffCellData& staff, const List<Definition::ReceivedOrGiftedReward>& rewards);

PREFAB_KEYS(StaffJoinDialog, StaffPromoteDialog, StaffPromoteCostumeDialog, StaffPromoteEquipmentDialog)
