#pragma once
#include "touch.h"
#include <map>

// One place of a list. It is reused for other rows while the list scrolls, so whoever fills it sets all that shows.
class CellView : public LivingItem {
    Q_OBJECT
public:
    using LivingItem::LivingItem;
    int dataIndex = -1;
};

// A cell that tells its row when it is tapped.
class SelectableCell : public CellView {
    Q_OBJECT
    QML_ELEMENT
    OPTIONAL_PART(UIButton, _touchArea)
    OPTIONAL_PART(QQuickItem, _selectFrame)
    OPTIONAL_PART(QQuickItem, _selectBase)
public:
    using CellView::CellView;
    virtual Stream<int> OnSelectCell() const { return _onSelectCell; }
    void SetSelect(bool select);  // frame and background
    void SelectCell(bool select); // a selected cell takes no more taps

protected:
    void created() override;

private:
    Subject<int> _onSelectCell;
};

// Tells a tap from a long press. A finger that wanders off is neither.
class LongTouchButton : public TouchArea {
    Q_OBJECT
public:
    static constexpr double TouchThresholdCentimeter = 0.1;
    explicit LongTouchButton(QQuickItem* scaled, QQuickItem* parent = nullptr);
    bool EnableLongTouch = false;
    double TouchScale = 1, LongTouchTime = 0.5;
    Stream<> OnSelectCell() const { return SingleTouch(Stream<>(_onSelect)); }
    Stream<> OnLongTouch() const { return SingleTouch(Stream<>(_onLongTouch)); }
    void CancelTouch();

protected:
    void onPress(QPointF point) override;
    void onMove(QPointF point) override;
    void onExit() override { CancelTouch(); }
    void onClick() override;

private:
    Task<> wait(CancelToken cancel);
    QQuickItem* _scaled;
    double _defaultScale = 1;
    bool _isBeginTouch = false;
    CancelSource _touch;
    Subject<> _onSelect, _onLongTouch;
};

class LongTouchCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    SETTING(double, _touchScale, 1.1)
    SETTING(double, _touchTime, 0.5)
public:
    using SelectableCell::SelectableCell;
    Stream<int> OnSelectCell() const override;
    Stream<int> OnLongTouch() const;
    void EnableLongTouch(bool enable) { _longTouchButton->EnableLongTouch = enable; }

protected:
    void created() override;

private:
    LongTouchButton* _longTouchButton = nullptr;
};

// The scrolling area: makes only as many cells as show, and gives them to new rows. Its template has the Flickable.
class Scroller : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _view)
    Q_PROPERTY(double end READ end NOTIFY endChanged)        // of the last row
    Q_PROPERTY(bool empty MEMBER _empty NOTIFY emptyChanged) // it was filled, with nothing
    SETTING(double, spacing, 0)
    SETTING(double, padding, 0) // before the first and after the last cell
    SETTING(bool, horizontal, false)
public:
    struct Source {
        virtual ~Source() = default;
        virtual int GetNumberOfCells(Scroller*) = 0;
        virtual double GetCellViewSize(Scroller*, int index) = 0;
        virtual CellView* GetCellView(Scroller*, int index) = 0; // filled
    };
    using LivingItem::LivingItem;
    Source* source = nullptr;
    std::function<void(CellView*)> onNewCell;

    CellView* take(QQmlComponent* prefab); // a spare cell of that kind, or a new one
    void ReloadData(double normalizedPosition = 0);
    double NormalizedScrollPosition() const;
    double ScrollPosition() const { return _view->property(horizontal ? "contentX" : "contentY").toDouble(); }
    void SetScrollPosition(double position);           // at once, within the list
    void Reveal(int index);                            // no further than it takes to see that row
    double ScrollSize() const;                         // how far it can scroll
    CellView* GetCellViewAtDataIndex(int index) const; // none while it does not show
    int cellsMade() const { return _made; }
    double end() const { return _end; }

signals:
    void emptyChanged();
    void endChanged();
    void scrolled();

protected:
    void created() override;
    void geometryChange(const QRectF& now, const QRectF& before) override;
    bool eventFilter(QObject* view, QEvent* event) override;

private:
    double length() const { return horizontal ? width() : height(); }
    void fill();
    bool _empty = false;
    double _end = 0;
    std::vector<double> _places; // of each row, and the end
    std::map<int, CellView*> _shown;
    std::map<QQmlComponent*, std::vector<CellView*>> _spare;
    std::map<CellView*, QQmlComponent*> _kind;
    int _made = 0;
    bool _filling = false;
};

struct ICellContainerDelegate {
    virtual ~ICellContainerDelegate() = default;
    virtual int NumberOfData(Scroller* scroller) = 0;
    virtual void CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) = 0;
};

// A list with one cell a row.
class ScrollerCellContainer : public LivingItem, public Scroller::Source {
    Q_OBJECT
    QML_ELEMENT
    PART(Scroller, _scroller)
    PART(QQmlComponent, _cellPrefab)
    SETTING(double, _cellSize, 100)
    SETTING(bool, _reloadDataOnStart, false)
public:
    using LivingItem::LivingItem;
    ICellContainerDelegate* Delegate = nullptr;
    std::function<void(SelectableCell*)> cellInstantiated; // once for each cell; subscribe here
    std::function<QQmlComponent*(int dataIndex)> getCellPrefab;
    std::function<double(int dataIndex)> getCellViewSize;

    void ReloadScroller(bool keepPosition);
    void ReloadScrollerKeepIndex(int offset); // the first row that shows stays
    void ReloadScrollerWithPosition(double position) { _scroller->SetScrollPosition(position); }
    void ReloadScrollerWithIndex(double index);
    void SetScrollable(bool scrollable);

    int GetNumberOfCells(Scroller* scroller) override;
    double GetCellViewSize(Scroller* scroller, int index) override;
    CellView* GetCellView(Scroller* scroller, int index) override;

protected:
    void created() override;

private:
    int _numberOfCell = 0;
};

class GridCell : public CellView { // a row of a grid
    Q_OBJECT
    QML_ELEMENT
public:
    using CellView::CellView;
    std::vector<SelectableCell*> cells;
};

// A grid: rows that hold a fixed number of cells.
class ScrollerGridCellContainer : public LivingItem, public Scroller::Source {
    Q_OBJECT
    QML_ELEMENT
    PART(Scroller, _scroller)
    PART(QQmlComponent, _cellPrefab)
    SETTING(QSizeF, _gridCellSize, QSizeF(100, 100))
    SETTING(int, _gridCount, 1)
    SETTING(double, _cellMargin, 0)
    SETTING(bool, _centered, false) // cells that do not fill one row stand in its middle
public:
    using LivingItem::LivingItem;
    ICellContainerDelegate* Delegate = nullptr;
    std::function<void(SelectableCell*)> gridCellInstantiated;
    std::function<QQmlComponent*()> getCellPrefab;

    void ReloadScroller(bool keepPosition);
    int NumberOfCells(int max) const { return max <= 0 ? 0 : (max - 1) / _gridCount + 1; }
    SelectableCell* CellAt(int dataIndex) const;

    int GetNumberOfCells(Scroller* scroller) override;
    double GetCellViewSize(Scroller* scroller, int index) override;
    CellView* GetCellView(Scroller* scroller, int index) override;

protected:
    void created() override;
    void geometryChange(const QRectF& now, const QRectF& before) override;
    void updatePolish() override; // by then its cells know their new size and number, too

private:
    QQmlComponent* _rowPrefab = nullptr;
    bool _loaded = false;
};
