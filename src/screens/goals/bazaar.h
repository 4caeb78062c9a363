/*
 * Holds the list of dishes for sale, draws it as rows in a scroller and passes purchases on to
 * coroutines that carry them out. BazaarViewController stands between the parts: it stores the
 * day's data in the model before the start, and it answers the scroller from the model's DataList.
 * A row is known by its index in that list throughout, in clicks, count changes and purchases. So
 * the index is good only as long as the list keeps its order.
 */
#pragma once
#include "api/schema/definition.h"
#include "player/views/shop_view_data.h"
#include "ui/controls/food_info.h"
#include "ui/controls/list.h"
#include "ui/restaurant/staff_standing.h"
#include "ui/shell/controllers.h"

// The market of a day: a few dishes, and not many of each.

class BazaarModel : public BaseModel {
public:
    ::BazaarViewData ViewData; // set before the screen starts
    std::vector<BazaarCellData> DataList;
    // The subjects stay private and go out as streams, so others can listen but not push.
    Stream<> OnUpdateList() const { return _onUpdateList; }
    Stream<> OnInit() const { return _onInit; }
    Stream<int> OnPurchased() const { return _onPurchased; } // the row

    void Init() override;
    void UpdateList(); // by what the player owns: the shop may have brought coins and dishes
    void UpdatePurchaseCount(int dataIndex, int count);
    // Returns at once while the request runs on as a coroutine; the caller gets no result back
    // from here.
    void Purchase(int dataIndex) { mine.start(RequestPurchase(dataIndex)); }

private:
    Task<> RequestGetStatus(int calendarEventId);
    Task<> RequestPurchase(int dataIndex);
    void UpdateBazaarItemStatus(const Definition::BazaarStatus& status);
    Subject<> _onUpdateList, _onInit;
    Subject<int> _onPurchased;
};

class BazaarCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _foodIcon)
    PART(QQuickItem, _foodTypeIcon)
    PART(UITypeIcon, _categoryIcon)
    PART(QQuickItem, _foodName)
    PART(QQuickItem, _foodPrice)
    PART(QQuickItem, _stockCount)
    PART(QQuickItem, _restaurantFoodCount)
    PART(FoodOperationNode, _operationNode)
    Q_PROPERTY(bool soldOut MEMBER _soldOut NOTIFY changed)
    Q_PROPERTY(int place READ place NOTIFY changed)
public:
    using SelectableCell::SelectableCell;
    void SetData(const BazaarCellData& data);
    Stream<int> OnClickPurchase() const;
    Stream<std::pair<int, int>> OnChangeCount() const; // the row and its count
    // QML reads this through the place property, so changed() must be emitted after dataIndex
    // moves or bindings keep the old row.
    int place() const { return dataIndex; }

signals:
    void changed();
    void bought();

private:
    // A write from C++ does not tell QML; changed() has to follow it.
    bool _soldOut = false;
};

class BazaarView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(ScrollerCellContainer, _scroller)
    PART(UIBack, _uiBack)
    PART(QQuickItem, _bazaarIcon)
    PART(QQuickItem, _street)
    PART(QQuickItem, _greeting)
    PART(QQuickItem, _empty)
    PART(StaffStandingImage, _host)
    Q_PROPERTY(QString garland MEMBER _garland NOTIFY garlandChanged)
public:
    using BaseView::BaseView;
    using BaseView::Init;
    // This overload would hide the Init of the base class; the using line above keeps both
    // callable.
    void Init(const ::BazaarViewData& viewData);
    // The name is taken by value, so the coroutine owns it across its waits.
    Task<> PlayBazaarVoice(std::string staffAsset);

signals:
    void garlandChanged();

private:
    Task<> loadStreet(std::string place);
    AssetBundleLoader<Sprite> _pictures;
    QString _garland = "flags";
};

// The delegate is a private base: outside code can't turn a controller into an
// ICellContainerDelegate, the class itself can.
class BazaarViewController : public ViewController<BazaarModel, BazaarView>, ICellContainerDelegate {
public:
    void SetBazaarViewData(const ::BazaarViewData& data) { Model->ViewData = data; }
    void OnUncovered() override { Model->UpdateList(); }
    int NumberOfData(Scroller*) override { return int(Model->DataList.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override {
        // The cast is unchecked, so the scroller must be filled with BazaarCell rows, and
        // dataIndex must lie below NumberOfData.
        static_cast<BazaarCell*>(cell)->SetData(Model->DataList[size_t(dataIndex)]);
    }

protected:
    void SubscribeEvent() override;
    void OnStart() override;
};

PREFAB_KEYS(BazaarViewController)
