/*
 * Offers the player's gifts for one staff member and previews the level they would lead to. The
 * caller sets the staff member and OnUseItem; the model then lists the gifts and holds the chosen
 * counts. Cells report wanted counts through a stream, the dialog passes them to the model, and
 * the model's update stream triggers the redraw. The preview values are all derived from the item
 * counts and the staff member's present state, so they are not to be set on their own.
 */
#pragma once
#include "player/staff/likeability_helper.h"
#include "player/staff/staff_room.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"
#include "ui/restaurant/staff_standing.h"
#include "ui/shell/controllers.h"

struct StaffLikeabilityItemDialogCellData { // one kind of gift
    int ItemId = 0;
    int LikeValue = 0; // of one
    int Count = 0;
    int UseCount = 0; // chosen
    int TotalGetLikeValue() const { return UseCount * LikeValue; }
};

class StaffLikeabilityItemDialogModel : public BaseModel {
public:
    // Must be set before Init, which looks up the level rows by its CharacterId.
    StaffCell Staff;
    std::vector<StaffLikeabilityItemDialogCellData> ItemList; // the dearest first
    int SelectedItemsTotalValue = 0;
    int AfterLevel = 0; // with what is chosen
    float LevelUpProgress = 0;
    // 0 once the choice reaches the last level.
    int LevelUpRemainingValue = 0;
    int MaxLevel = 0, MaxLevelRequireValue = 0;
    Stream<> OnUpdateData() const { return _onUpdateData; }

    void Init() override;
    void AutoSelectItem(); // as much as the last level takes
    void ClearSelectedItems();
    // Limits useCount to the stock and turns negative counts into 0. dataIndex is not checked and
    // must be a valid position in ItemList.
    void SetItemUseCount(int dataIndex, int useCount);

private:
    void CreateItemList();
    void CalcData();
    LikeabilityHelper::Rows _likeabilityMasters;
    Subject<> _onUpdateData;
};

class StaffLikeabilityItemDialogCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(UIItemIcon, _itemIcon)
    PART(QQuickItem, _itemName)
    PART(QQuickItem, _itemValue)
    PART(UIButton, _plus)
    PART(UIButton, _minus)
    PART(QQuickItem, _remainCount)
    PART(QQuickItem, _useCountInput)
public:
    using SelectableCell::SelectableCell;
    // Carries the count the player asks for, before any limit is applied.
    Stream<int> OnChangeUseCount() const { return _onChangeUseCount; }
    void SetData(const StaffLikeabilityItemDialogCellData& data, bool levelIsMax);
    Q_INVOKABLE void endEdit(const QString& text); // what is no number leaves the count as it was

protected:
    void created() override;

private:
    // The count last shown by SetData; the plus and minus buttons step from it.
    int _useCount = 0;
    Subject<int> _onChangeUseCount;
};

class StaffLikeabilityItemDialogView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(ScrollerCellContainer, _scroller)
    PART(QQuickItem, _emptyMark)
    PART(QQuickItem, _currentLevel)
    PART(QQuickItem, _afterLevel)
    PART(QQuickItem, _gain)
    PART(UIProgressBar, _levelUpProgress)
    PART(QQuickItem, _remainValue)
    PART(UIButton, _clearButton)
    PART(UIButton, _autoSelectButton)
    PART(UIButton, _useButton)
    PART(StaffStandingImage, _staffStanding)
    PART(QQuickItem, _plant)
public:
    using BaseView::BaseView;
};

// Which gifts, and how many. It sends nothing: whoever opened it does.
class StaffLikeabilityItemDialog
    : public ViewController<StaffLikeabilityItemDialogModel, StaffLikeabilityItemDialogView>,
      ICellContainerDelegate {
public:
    // Called with the full list just before the dialog hides. It may be left unset, and then
    // confirming simply closes.
    std::function<void(std::vector<StaffLikeabilityItemDialogCellData>)> OnUseItem;
    void SetData(StaffCell staff) { Model->Staff = std::move(staff); }
    int NumberOfData(Scroller*) override { return int(Model->ItemList.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

protected:
    void SubscribeEvent() override;
    void OnStart() override;

private:
    void update();
};

PREFAB_KEYS(StaffLikeabilityItemDialog)
