/*
 * Declares the dialog with the chances of a draw, the view it works on and the three kinds of cell
 * in its list. The dialog is its own scroller delegate: it reports the length of _dataList and
 * fills a cell on request. SetGachaRate only prepares the rows; they reach the scroller when
 * ClickTab shows the probability tab, as started does.
 */
#pragma once
#include "api/schema/home.h"
#include "player/views/shop_view_data.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"
#include "ui/shell/dialogs.h"
#include <variant>

// Has no setter of its own; the dialog writes a heading straight into _text.
class GachaInfoTextCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _text)
public:
    using SelectableCell::SelectableCell;
};

class GachaRarityProbability : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PARTS(QQuickItem, _rarities) // of one, two and three stars; each has a text
public:
    using SelectableCell::SelectableCell;
    // Expects rarities from 1 up to the number of _rarities and skips others.
    void SetGachaRate(const List<Definition::GachaRarity>& rarities);
};

class GachaProbabilityCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _face)
    PART(UIRarity, _rarity)
    PART(QQuickItem, _jobType)
    PART(QQuickItem, _staffName)
    PART(QQuickItem, _jobName)
    PART(QQuickItem, _probability)
    PART(QQuickItem, _pickUp)
    PART(QQuickItem, _base) // every other row
public:
    using SelectableCell::SelectableCell;
    // Reads the cell's dataIndex for the shading, so that has to be set before the call.
    void SetItem(const GachaCellData& staff);
};

class GachaInfoView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(UIButtonGroup, _tabGroup)
    PART(UIButtonGroup, _legalTabGroup)
    PART(QQuickItem, _probabilityContainer)
    PART(QQuickItem, _legalContainer)
    PART(ScrollerCellContainer, _scroller)
    PART(QQuickItem, _webView)
    PART(QQmlComponent, _infoTextCell)
    PART(QQmlComponent, _gachaRarityProbabilityCellPrefab)
    PART(QQmlComponent, _staffProbabilityCellPrefab)
    SETTING(double, _infoTextCellSize, 84)
    SETTING(double, _gachaRarityProbabilityCellSize, 120)
    SETTING(double, _staffProbabilityCellSize, 92)
public:
    using BaseView::BaseView;
};

// The chances of a draw, and the pages that the law asks for.
class GachaInfoDialog : public DialogOf<GachaInfoView, UIStackBase>, ICellContainerDelegate {
public:
    void created() override;
    void SetGachaRate(const Response::GachaRate& rate, bool isOnlySingle);
    int NumberOfData(Scroller*) override { return int(_dataList.size()); }
    // The index has to be below NumberOfData, since _dataList is read without a check.
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

protected:
    void started() override { ClickTab("Probability"); }

private:
    using GachaInfoDataCell = std::variant<std::string, List<Definition::GachaRarity>, GachaCellData>;
    void addStaffs(const List<Definition::GachaStaff>& rates);
    void ClickTab(const std::string& tab);
    void ClickLegalTab(const std::string& tab);
    // Takes the address by value, as it must last while the coroutine waits.
    Task<> showPage(std::string url);
    // One entry for each row, in the order shown. The position of a type in the variant picks
    // prefab and size, so a new kind of row needs its place in both arrays of created and in
    // CellUpdated.
    std::vector<GachaInfoDataCell> _dataList;
    int _page = 0; // the newest that was asked for
};

PREFAB_KEYS(GachaInfoDialog)
