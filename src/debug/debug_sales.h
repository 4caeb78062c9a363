/*
 * Declares a cell that shows one staff member and the panel that fills such cells from the two
 * teams of a sales day. The panel borrows the model and keeps only the log lines for itself;
 * everything else is read afresh at each refresh.
 */
#pragma once
#include "day/sales_model.h"
#include "screens/sales/sales.h"
#include "ui/controls/list.h"

// Only displays ready-made texts; the panel composes them and decides which cells stay empty.
class DebugStaffCell : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, staffIcon)
    PART(QQuickItem, staffNameText)
    PART(QQuickItem, skillText)
    PART(QQuickItem, equipmentSkillText)
    PART(QQuickItem, statusText)
public:
    using LivingItem::LivingItem;
    void SetData(const std::string& staffAsset, const std::string& staffName, const std::string& skill,
                 const std::string& equipmentSkill, const std::string& status);
    void SetEmpty();
};

// Stops the day, takes it step by step, and tells why guests come. Closing it does not let the day go on.
class DebugSales : public LivingItem, public ICellContainerDelegate {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _showMenu)
    PART(UIButton, _showLog)
    PART(QQuickItem, _menuContainer)
    PART(QQuickItem, _logContainer)
    PART(ScrollerCellContainer, _scrollerCellContainer)
    PART(QQuickItem, _infoCustomer)
    PART(QQuickItem, _infoBonusSkill)
    PART(UIButton, _apocalypse)
    PARTS(DebugStaffCell, _cookStaffCells)
    PARTS(DebugStaffCell, _sellerStaffCells)
    PART(UIButton, _playStep)
public:
    using LivingItem::LivingItem;
    void ShowMenu(bool show);
    // Ends with the day paused, so repeated calls advance it one frame at a time.
    void PlayStep();
    int NumberOfData(Scroller*) override { return int(_logList.size()); }
    void CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) override; // the newest first

protected:
    void created() override;

private:
    // Also pauses the day.
    void UpdateDebugInfo();
    void SetStaff(std::vector<TeamStaff>& staffs, const QList<DebugStaffCell*>& cells);
    std::string skillText(int skillId, int staffId, const AvailableSkillList& skills) const;
    SalesSceneController* _salesSceneController = nullptr; // its scene goes after this
    // Borrowed from the controller; null if the scene has no sales controller.
    SalesModel* _salesModel = nullptr;
    // Oldest first, and not trimmed while the panel lives.
    std::vector<std::string> _logList;
};
