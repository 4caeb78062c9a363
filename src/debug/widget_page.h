#pragma once
#include "ui/controls/controls.h"
#include "ui/controls/list.h"
#include "ui/shell/prefabs.h"

class TipsLayer;
class UIHighlight;

class WidgetPageView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _previous)
    PART(UIButton, _next)
    PART(QQuickItem, _dots)
    PART(QQuickItem, _holder)
    PARTS(QQmlComponent, _pages)
public:
    using BaseView::BaseView;
};

// Shows every widget of the interface with something in it.
class WidgetPage : public Controller, public ICellContainerDelegate {
public:
    static constexpr int Rows = 1000;
    void created() override;
    void show(int page);
    int pages() const { return int(_view->_pages.size()); }
    int NumberOfData(Scroller*) override { return Rows; }
    void CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) override;

protected:
    void started() override;

private:
    void fill(QQuickItem* item);
    void sample(QQuickItem* item, int i); // the i-th of its kind
    WidgetPageView* _view = nullptr;
    QQuickItem* _shown = nullptr;
    UIHighlight* _light = nullptr;
    TipsLayer* _tips = nullptr;
    std::map<std::string, int> _seen; // how many of each kind the page has so far
    int _page = 0;
};

PREFAB_KEYS(WidgetPage)
