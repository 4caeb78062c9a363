/*
 * Declares the screen where staff are joined or promoted, split into model, cell, view and
 * controller. The controller answers the scroller from the model's data source and fills its
 * cells. A cell turns a tap on either button into the row number it holds, and JoinStaff and
 * PromoteStaff take such a row number. The model also keeps the chosen job type, Cook until
 * another is set, and offers a stream for tab changes.
 */
#pragma once
#include "api/schema/staff.h"
#include "player/sortable_data_source.h"
#include "player/staff/staff_room.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"
#include "ui/controls/sort_buttons.h"
#include "ui/restaurant/staff_standing.h"
#include "ui/shell/controllers.h"

class StaffSpiritModel : public BaseModel {
public:
    StaffSpiritModel();
    SortableDataSource<StaffCell> DataSource; // everybody there is, joined or not
    // Hands out the stream only, so outsiders can listen while the private subject stays with the
    // model.
    Stream<StaffJobType> OnChangeTab() const { return _onChangeTab; }
    void Init() override;
    void SetStaffType(StaffJobType jobType);
    // A row number is good only while the list keeps its order. The private requests therefore
    // carry a staff id, which a new sorting does not alter.
    void JoinStaff(int dataIndex);
    void PromoteStaff(int dataIndex);

private:
    void UpdateStaffDataList();
    StaffCell find(int staffId) const;
    Task<> RequestJoin(int staffId);
    Task<> RequestPromote(int staffId);
    StaffJobType _staffJobType = StaffJobType::Cook;
    Subject<StaffJobType> _onChangeTab;
};

class StaffSpiritCell : public LongTouchCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _jobIcon)
    PART(QQuickItem, _countryBase)
    PART(QQuickItem, _countryIcon)
    PART(StaffStandingImage, _staffImage)
    PART(UIRarity, _rarity)
    PART(QQuickItem, _name)
    PART(QQuickItem, _spiritIcon)
    PART(QQuickItem, _spiritText)
    PART(UIProgressBar, _spiritBar)
    PART(UIButton, _joinButton)
    PART(UIButton, _promoteButton)
    PART(QQuickItem, _cover)
    PART(QQuickItem, _progressNode)
    PART(QQuickItem, _maxNode)
    Q_PROPERTY(QString job MEMBER job NOTIFY changed) // "cook", "seller", "explorer"
    Q_PROPERTY(bool enough MEMBER enough NOTIFY changed)
public:
    using LongTouchCell::LongTouchCell;
    QString job = "cook";
    // Assigning this from C++ notifies nobody: changed() has to be emitted before QML bindings
    // read the new value.
    bool enough = false;
    Stream<int> OnClickJoin() const { return clicks(_joinButton); }
    Stream<int> OnClickPromote() const { return clicks(_promoteButton); }
    void SetData(const StaffCellData& staff);

signals:
    void changed();

private:
    Stream<int> clicks(UIButton* button) const {
        // The row is read at the tap, not when the stream is built, so a cell reused for another
        // row reports the one it holds now.
        return button->OnClickAsObservableSingle().select([this](const Unit&) { return dataIndex; });
    }
};

class StaffSpiritView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIBack, _uiBack)
    PART(SortViewButton, _sortViewButton)
    PART(UIButtonGroup, _buttonGroup)
    PART(ScrollerCellContainer, _staffScroller)
public:
    using BaseView::BaseView;
};

// Who can join or rise: spirit is what twins and rewards leave of somebody.
class StaffSpiritViewController : public ViewController<StaffSpiritModel, StaffSpiritView>, ICellContainerDelegate {
public:
    int NumberOfData(Scroller*) override { return Model->DataSource.DataCount(); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

protected:
    void SubscribeEvent() override;
};

PREFAB_KEYS(StaffSpiritViewController)
