/*
 * Declares the shop screen: a cell for one product, the view with its tabs and the controller
 * between view and model. The controller is also the delegate of the scroller, answering how many
 * products there are and filling cells on request. Clicks travel the other way, as indexes that
 * the cells send out.
 */
#pragma once
#include "engine/bundles.h"
#include "shop_model.h"
#include "ui/controls/icons.h"
#include "ui/controls/labels.h"
#include "ui/controls/list.h"
#include "ui/shell/dialogs.h"

class ShopCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _purchaseButton)
    PART(UIButton, _infoButton)
    PART(QQuickItem, _purchasePriceLabel)
    PART(QQuickItem, _name)
    PART(QQuickItem, _itemCount)
    PART(QQuickItem, _extraText)
    PART(QQuickItem, _itemImage)
    PART(QQuickItem, _limitedInfo)
    PART(QQuickItem, _soldOut)
    PART(UIItemList, _items) // of a package: what is in it
    Q_PROPERTY(bool white MEMBER white NOTIFY changed)
public:
    using SelectableCell::SelectableCell;
    // Read by QML through the property; Set writes it and then emits changed.
    bool white = false;
    Stream<int> OnClickPurchase() const { return clicks(_purchaseButton); }
    Stream<int> OnClickInfo() const { return clicks(_infoButton); }
    void Set(const ShopCellData& data);

signals:
    void changed();

private:
    Stream<int> clicks(UIButton* button) const {
        // dataIndex is read at the moment of the click and not when subscribing, so a cell that
        // has been given another product reports the present one.
        return button->OnClickAsObservableSingle().select([this](const Unit&) { return dataIndex; });
    }
    Task<> LoadAsset(std::string assetName, CancelToken cancel);
    AssetBundleLoader<Sprite> _loader;
    // Tells a running LoadAsset that the cell has since been filled anew.
    CancelSource _loading;
};

class ShopView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIBack, _closeButton)
    PART(UIButton, _legalButton)
    PART(UIButton, _staminaRecoverButton)
    PART(ScrollerCellContainer, _scroller)
    PART(UIButtonGroup, _tabGroup)
    PART(QQuickItem, _emptyView)
    PART(QQuickItem, _staminaView)
    PART(QQuickItem, _diamondMessage)
    PART(QQuickItem, _staminaMessage)
    PART(CurrencyHeader, _currencyHeader)
public:
    using BaseView::BaseView;
    void Init() override;
    void SetShowItemList(ShopType shopType, const ShopStaminaViewData& stamina, int itemCount);
};

// The delegate interface is inherited privately, so only the controller itself can hand out this
// as a delegate, as SubscribeEvent does.
class ShopViewController : public ViewController<ShopModel, ShopView>, public IShopTabs, ICellContainerDelegate {
public:
    // Only stores the type in the model; nothing is selected or redrawn here.
    void SetInitialTab(ShopType type) override { Model->InitialTabType = type; }
    int NumberOfData(Scroller*) override { return int(Model->Products().size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

protected:
    void SubscribeEvent() override;

private:
    void SelectTab(ShopType type);
    void fillPurse();
};

PREFAB_KEYS(ShopViewController)
