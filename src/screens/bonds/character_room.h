/*
 * Declares the model, view and controller of the room screen. The model keeps one staff member and
 * the lists derived from them, the view names the QML parts, and the controller carries input one
 * way and state the other. StaffData has to be set before the model's Init, which already reads it
 * to build the lists.
 */
#pragma once
#include "choices.h"
#include "gifts.h"
#include "rewards.h"
#include "voices.h"

class CharacterRoomModel : public BaseModel {
public:
    // RewardList, VoiceList and ScrollerIndex are derived from this cell. After replacing it,
    // UpdateData must run, or they still describe the former one.
    StaffCell StaffData;
    std::vector<LikeabilityRewardCellData> RewardList;
    std::vector<VoiceDialogCellData> VoiceList;
    // Stays on the last reward when every level is reached, and is 0 for an empty list.
    int ScrollerIndex = 0; // of the next reward
    Stream<> OnUpdateData() const { return _onUpdate; }

    void Init() override { UpdateData(); }
    void SetStaff(int staffId);
    void UpdateData();
    bool IsHomeSet() const;
    bool HasVoiceNoPlayed() const;
    bool HasLikeScenarioNoRead() const;
    // Points into RewardList, so the pointer must not be kept across UpdateData, which replaces
    // that list.
    const LikeabilityRewardCellData* Bonus() const; // the totals that were reached, or none

    Task<bool> RequestUseLikeabilityItems(std::vector<StaffLikeabilityItemDialogCellData> items);
    void PlayedVoice(const VoiceDialogCellData& data);
    std::pair<std::vector<CharacterRoomStaffCellData>, int> CreateStaffSelectData() const; // and whose room it is
    std::vector<CharacterRoomStaffCellData> CreateCostumeDataList() const;
    void SetAssistantStaff(int costumeItemId);

private:
    // Reached through SetAssistantStaff, which first drops a costume that is already worn.
    Task<> RequestAssistantStaffId(int costumeItemId);
    Subject<> _onUpdate;
};

class CharacterRoomView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIBack, _back)
    PART(UIButton, _staffSelect)
    PART(UIButton, _homeSetting)
    PART(UIButton, _voice)
    PART(UIButton, _story)
    PART(UIButton, _likeItem)
    PART(QQuickItem, _homeMark)
    PART(QQuickItem, _staffSelectBadge)
    PART(QQuickItem, _voiceBadge)
    PART(QQuickItem, _storyBadge)
    PART(Lively, _staffStanding)
    PART(QQuickItem, _likeLevel)
    PART(QQuickItem, _likeValue)
    PART(UIProgressBar, _likeBar)
    PART(QQuickItem, _plant)
    PART(ScrollerCellContainer, _scrollerCellContainer)
    PART(Scroller, _rewards)
    PART(QQuickItem, _leftArrow)
    PART(QQuickItem, _rightArrow)
    PART(QQuickItem, _emptyBonus)
    PART(QQuickItem, _bonus)
    PARTS(QQuickItem, _bonuses) // health, then the three abilities; each has a name
    PART(QQuickItem, _thanks)   // what was given flies over, and the joy to the plant
public:
    using BaseView::BaseView;
};

// At home with one of the staff.
class CharacterRoomViewController : public ViewController<CharacterRoomModel, CharacterRoomView>,
                                    ICellContainerDelegate {
public:
    // Only stores the cell; the lists are not rebuilt here but in the model's UpdateData.
    void SetStaff(StaffCell staff) { Model->StaffData = std::move(staff); }
    void OnBackKey() override;
    int NumberOfData(Scroller*) override { return int(Model->RewardList.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

protected:
    void SubscribeEvent() override;

private:
    void update();
    void updateArrows();
    Task<> showNextReward();
    // Its body stands in the .cpp, which is enough because it is private and used only there.
    template <class T> T* push(PrefabKey key, std::function<void()> onClosed = {});
    // Takes the items by value, so they live through the waits of the coroutine.
    Task<> give(std::vector<StaffLikeabilityItemDialogCellData> items);
    void selectStaff();
    void selectCostume();
    void openVoices();
    void openStories();
    void openGifts();
};

PREFAB_KEYS(CharacterRoomViewController)
