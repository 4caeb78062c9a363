/*
 * Shows long lists with few cells by reusing those that scroll out of sight. ReloadData asks the
 * source, one of the two containers, for count and sizes and turns them into offsets in _places.
 * From these, fill() works out which indices are visible and asks the source for the missing
 * cells. The source gets a spare or new one through take() and lets its Delegate fill it in.
 * Scrolling and resizing lead back to fill(), while changed data needs a reload. The cells and
 * touch buttons at the top report taps by dataIndex.
 */
#include "list.h"
#include "engine/device.h"
#include "engine/templates.h"
#include "ui/sounds.h"
#include <algorithm>
#include <cmath>
#include <ranges>

void SelectableCell::created() {
    SetSelect(false);
    // The index is read at the tap, not captured here, because a reused cell changes its
    // dataIndex.
    if (_touchArea)
        _touchArea->OnClickAsObservableSingle().subscribe(mine, [this] { _onSelectCell.push(dataIndex); });
}

void SelectableCell::SetSelect(bool select) {
    if (_selectFrame) _selectFrame->setVisible(select);
    if (_selectBase) _selectBase->setVisible(select);
}

// A selected cell also stops taking mouse buttons, so it cannot be tapped again. SetSelect changes
// the look alone.
void SelectableCell::SelectCell(bool select) {
    SetSelect(select);
    if (_touchArea) _touchArea->setAcceptedMouseButtons(select ? Qt::NoButton : Qt::LeftButton);
}

// The scale at construction counts as the normal one, to which CancelTouch returns.
LongTouchButton::LongTouchButton(QQuickItem* scaled, QQuickItem* parent)
    : TouchArea(parent), _scaled(scaled), _defaultScale(scaled->scale()) {}

void LongTouchButton::onPress(QPointF) {
    // Set before the check below, so a plain tap still works when long touch is off.
    _isBeginTouch = true;
    if (!EnableLongTouch) return;
    _scaled->setScale(_defaultScale * TouchScale);
    _touch.renew();
    mine.start(wait(_touch.token()));
}

Task<> LongTouchButton::wait(CancelToken cancel) {
    co_await delay(LongTouchTime, cancel);
    _onLongTouch.push();
    // Clears _isBeginTouch, so letting go after a long touch does not count as a tap too.
    CancelTouch();
}

// Measured in centimetres, so the finger may stray equally far on dense and coarse screens. Going
// further drops both the tap and the long touch.
void LongTouchButton::onMove(QPointF point) {
    const auto moved = wayTo(point);
    if (_isBeginTouch && Device::PixelToCentimeter(std::hypot(moved.x(), moved.y())) > TouchThresholdCentimeter)
        CancelTouch();
}

void LongTouchButton::onClick() {
    if (!_isBeginTouch) return;
    // EnableTouchEvent() governs the sound; the selection is reported either way.
    if (EnableTouchEvent()) playSound("tap");
    _onSelect.push();
    CancelTouch();
}

void LongTouchButton::CancelTouch() {
    _isBeginTouch = false;
    _touch.renew();
    _scaled->setScale(_defaultScale);
}

void LongTouchCell::created() {
    SelectableCell::created();
    // The button is a child of the cell and also scales it, so the whole cell reacts to the press.
    _longTouchButton = new LongTouchButton(this, this);
    _longTouchButton->setZ(-1); // buttons inside the cell come first
    _longTouchButton->setSize(size());
    connect(this, &QQuickItem::widthChanged, this, [this] { _longTouchButton->setWidth(width()); });
    connect(this, &QQuickItem::heightChanged, this, [this] { _longTouchButton->setHeight(height()); });
    _longTouchButton->TouchScale = _touchScale;
    _longTouchButton->LongTouchTime = _touchTime;
}

// Needs created() to have run, since the button is made there. The index is looked up when the
// event comes.
Stream<int> LongTouchCell::OnSelectCell() const {
    return _longTouchButton->OnSelectCell().select([this](const Unit&) { return dataIndex; });
}
Stream<int> LongTouchCell::OnLongTouch() const {
    return _longTouchButton->OnLongTouch().select([this](const Unit&) { return dataIndex; });
}

void Scroller::created() {
    connect(this, &Scroller::scrolled, this, &Scroller::fill);
    _view->installEventFilter(this);
}

// Spares are kept per prefab, so a reused cell has the right kind. It still carries its old
// contents, which the caller must replace. onNewCell runs for newly made cells alone. The result
// is null if the template makes none.
CellView* Scroller::take(QQmlComponent* prefab) {
    auto& spare = _spare[prefab];
    if (!spare.empty()) {
        auto* cell = spare.back();
        spare.pop_back();
        return cell;
    }
    auto* cell = Templates::make<CellView>(prefab, _view->property("contentItem").value<QQuickItem*>());
    if (!cell) return nullptr;
    ++_made;
    _kind[cell] = prefab;
    if (onNewCell) onNewCell(cell);
    return cell;
}

void Scroller::ReloadData(double normalizedPosition) {
    // Put away from last to first, because take() draws from the back: cells 3, 4, 5 are stored as
    // 5, 4, 3, and index 3 gets its old cell again.
    for (auto& [index, cell] : std::exchange(_shown, {}) | std::views::reverse) {
        cell->setVisible(false);
        _spare[_kind[cell]].push_back(cell);
    }
    const int count = source ? source->GetNumberOfCells(this) : 0;
    const bool wasEmpty = std::exchange(_empty, count == 0);
    // Holds the start of each cell plus one closing entry. Padding 10, spacing 5 and three cells
    // of 100 give 10, 115, 220, 325. The last spacing is not wanted, so _end is 325 - 5 + 10 =
    // 330.
    _places.assign(1, padding);
    for (int i = 0; i < count; i++) _places.push_back(_places.back() + source->GetCellViewSize(this, i) + spacing);
    _end = _places.back() - (count ? spacing : 0) + padding;
    emit endChanged();
    if (_empty != wasEmpty) emit emptyChanged(); // a window may be as high as its list
    SetScrollPosition(normalizedPosition * ScrollSize());
    // Called directly, so cells return even if the position did not change.
    fill();
}

double Scroller::ScrollSize() const {
    return std::max(0., _end + _view->property(horizontal ? "rightMargin" : "bottomMargin").toDouble() - length());
}

double Scroller::NormalizedScrollPosition() const {
    const double size = ScrollSize();
    // Content that fits has nothing to scroll, and 0 avoids dividing by it.
    return size > 0 ? std::clamp(ScrollPosition() / size, 0., 1.) : 0;
}

void Scroller::SetScrollPosition(double position) {
    // A running flick would otherwise carry the list away from the new position.
    QMetaObject::invokeMethod(_view, "cancelFlick");
    _view->setProperty(horizontal ? "contentX" : "contentY", std::clamp(position, 0., ScrollSize()));
}

// Moves as little as needed: back if the cell starts before the view, forward if it ends after it,
// not at all if it fits. The index must be that of an existing cell, as at() throws otherwise.
void Scroller::Reveal(int index) {
    const double top = _places.at(size_t(index)), end = _places.at(size_t(index) + 1) - spacing;
    SetScrollPosition(std::max(std::min(ScrollPosition(), top - padding), end + padding - length()));
}

// Null for an index that is scrolled out of sight.
CellView* Scroller::GetCellViewAtDataIndex(int index) const {
    auto at = _shown.find(index);
    return at == _shown.end() ? nullptr : at->second;
}

// Most wheels turn one way only, and a sideways list follows it, too.
bool Scroller::eventFilter(QObject* view, QEvent* event) {
    if (event->type() != QEvent::Wheel || !horizontal) return false;
    auto* wheel = static_cast<QWheelEvent*>(event);
    if (wheel->angleDelta().x() != 0 || wheel->angleDelta().y() == 0) return false; // turned, it comes by here again
    // Swaps the axes: a turn of (0, 120) becomes (120, 0).
    QWheelEvent sideways(wheel->position(), wheel->globalPosition(), wheel->pixelDelta().transposed(),
                         wheel->angleDelta().transposed(), wheel->buttons(), wheel->modifiers(), wheel->phase(),
                         wheel->inverted(), wheel->source(), wheel->pointingDevice());
    sideways.setTimestamp(wheel->timestamp());
    QCoreApplication::sendEvent(view, &sideways);
    wheel->setAccepted(sideways.isAccepted());
    return true;
}

void Scroller::geometryChange(const QRectF& now, const QRectF& before) {
    LivingItem::geometryChange(now, before);
    if (now.size() != before.size()) fill();
}

void Scroller::fill() {
    // Making or placing a cell may lead back here, and _filling stops that. Fewer than two places
    // means no cells.
    if (_filling || !source || _places.size() < 2) return;
    _filling = true;
    const double from = ScrollPosition(), to = from + length();
    // With places 10, 115, 220, 325 and a view from 120 to 270, first is 1 and last is 3, so cells
    // 1 and 2 are shown.
    const int first = std::max(0, int(std::ranges::upper_bound(_places, from) - _places.begin()) - 1);
    int last = int(std::ranges::lower_bound(_places, to) - _places.begin());
    last = std::min(last, int(_places.size()) - 1);
    // Cells out of view are put away first, so the loop below can reuse them.
    std::erase_if(_shown, [&](auto& entry) {
        auto& [index, cell] = entry;
        if (index >= first && index < last) return false;
        cell->setVisible(false);
        _spare[_kind[cell]].push_back(cell);
        return true;
    });
    for (int i = first; i < last; i++) {
        // Visible cells are left alone, contents included.
        if (_shown.contains(i)) continue;
        auto* cell = source->GetCellView(this, i);
        if (!cell) continue;
        cell->setPosition(horizontal ? QPointF(_places[size_t(i)], 0) : QPointF(0, _places[size_t(i)]));
        cell->setVisible(true);
        _shown[i] = cell;
    }
    _filling = false;
}

void ScrollerCellContainer::created() {
    _scroller->source = this;
    _scroller->onNewCell = [this](CellView* cell) {
        if (cellInstantiated) cellInstantiated(qobject_cast<SelectableCell*>(cell));
    };
    // The list is passed as an argument, not captured: the lambda is gone once the coroutine
    // resumes, but its parameters live on.
    if (_reloadDataOnStart)
        mine.start([](ScrollerCellContainer* list) -> Task<> {
            co_await nextFrame(); // its delegate comes with the start of the screen
            list->ReloadScroller(false);
        }(this));
}

int ScrollerCellContainer::GetNumberOfCells(Scroller* scroller) {
    // The count is kept for ReloadScrollerKeepIndex.
    return _numberOfCell = Delegate ? Delegate->NumberOfData(scroller) : 0;
}

double ScrollerCellContainer::GetCellViewSize(Scroller*, int index) {
    return getCellViewSize ? getCellViewSize(index) : _cellSize;
}

CellView* ScrollerCellContainer::GetCellView(Scroller* scroller, int index) {
    auto* prefab = getCellPrefab ? getCellPrefab(index) : nullptr;
    auto* cell = scroller->take(prefab ? prefab : _cellPrefab);
    if (!cell) return nullptr;
    // Sets the size along the scroll direction alone.
    scroller->horizontal ? cell->setWidth(GetCellViewSize(scroller, index))
                         : cell->setHeight(GetCellViewSize(scroller, index));
    // Set before CellUpdated, so the delegate finds the right index in the cell.
    cell->dataIndex = index;
    if (Delegate) Delegate->CellUpdated(scroller, cell, index);
    return cell;
}

void ScrollerCellContainer::ReloadScroller(bool keepPosition) {
    _scroller->ReloadData(keepPosition ? _scroller->NormalizedScrollPosition() : 0);
}

void ScrollerCellContainer::ReloadScrollerKeepIndex(int offset) {
    // Must be read before GetNumberOfCells overwrites it. At position 0.5 of 10 cells, with offset
    // 2 and now 12 cells, the new position is 7 / 12.
    const int before = _numberOfCell;
    const double position = _scroller->NormalizedScrollPosition();
    const int now = GetNumberOfCells(_scroller);
    _scroller->ReloadData(now ? (position * before + offset) / now : 0);
}

void ScrollerCellContainer::ReloadScrollerWithIndex(double index) {
    // Takes the first cell's size for each one, so it suits lists of equal cells. Size 100,
    // spacing 5 and index 3 give 315.
    _scroller->SetScrollPosition((GetCellViewSize(_scroller, 0) + _scroller->spacing) * index);
}

void ScrollerCellContainer::SetScrollable(bool scrollable) {
    // Governs overshoot at the ends; a list longer than its view can still be dragged.
    _scroller->_view->setProperty("boundsBehavior", scrollable ? "DragAndOvershootBounds" : "StopAtBounds");
}

void ScrollerGridCellContainer::created() {
    _rowPrefab = new QQmlComponent(&Templates::engine(), this); // a grid's rows draw nothing themselves
    _rowPrefab->setData("import Tarvik\nGridCell {}", {});
    _scroller->source = this;
}

int ScrollerGridCellContainer::GetNumberOfCells(Scroller* scroller) {
    return NumberOfCells(Delegate ? Delegate->NumberOfData(scroller) : 0);
}

double ScrollerGridCellContainer::GetCellViewSize(Scroller* scroller, int index) {
    if (_scroller->horizontal) return _gridCellSize.width();
    // With height 100 and margin 8, three rows measure 108, 108 and 100.
    const bool last = index + 1 == GetNumberOfCells(scroller); // nothing follows that needs a gap
    return _gridCellSize.height() + (last ? 0 : _cellMargin);
}

CellView* ScrollerGridCellContainer::GetCellView(Scroller* scroller, int index) {
    auto* row = static_cast<GridCell*>(scroller->take(_rowPrefab));
    if (!row) return nullptr;
    while (int(row->cells.size()) < _gridCount) { // a wider window may have room for more
        auto* cell = Templates::make<SelectableCell>(getCellPrefab ? getCellPrefab() : _cellPrefab, row);
        if (!cell) return nullptr;
        row->cells.push_back(cell);
        if (gridCellInstantiated) gridCellInstantiated(cell);
    }
    const int count = Delegate ? Delegate->NumberOfData(scroller) : 0;
    const QPointF step = scroller->horizontal ? QPointF(0, _gridCellSize.height() + _cellMargin)
                                              : QPointF(_gridCellSize.width() + _cellMargin, 0);
    // Two items in four columns with a step of 108 start at 108, leaving one free column on each
    // side.
    const QPointF first = _centered && count < _gridCount ? step * (_gridCount - count) / 2 : QPointF();
    for (int i = 0; i < int(row->cells.size()); i++) {
        auto* cell = row->cells[size_t(i)];
        cell->setSize(_gridCellSize);
        cell->setPosition(first + step * i);
        cell->dataIndex = index * _gridCount + i;
        // Hides places past the data and cells left over from a wider window. It is true only if
        // count is above 0, so Delegate exists below.
        const bool there = i < _gridCount && cell->dataIndex < count;
        cell->setVisible(there);
        if (there) Delegate->CellUpdated(scroller, cell, cell->dataIndex);
    }
    return row;
}

void ScrollerGridCellContainer::geometryChange(const QRectF& now, const QRectF& before) {
    LivingItem::geometryChange(now, before);
    // polish() gathers several size changes into one reload before the next frame. Before the
    // first reload there is nothing to lay out.
    if (_loaded && now.size() != before.size()) polish();
}
void ScrollerGridCellContainer::updatePolish() { ReloadScroller(true); }

void ScrollerGridCellContainer::ReloadScroller(bool keepPosition) {
    _loaded = true;
    _scroller->ReloadData(keepPosition ? _scroller->NormalizedScrollPosition() : 0);
}

// With four columns, index 9 is cell 1 of row 2. Null if that row is not shown.
SelectableCell* ScrollerGridCellContainer::CellAt(int dataIndex) const {
    auto* row = static_cast<GridCell*>(_scroller->GetCellViewAtDataIndex(dataIndex / _gridCount));
    return row ? row->cells[size_t(dataIndex % _gridCount)] : nullptr;
}

#include "moc_list.cpp"
