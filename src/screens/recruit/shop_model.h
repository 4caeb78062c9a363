/*
 * Holds the shop's state between the server's answers and the player's taps: a product list per
 * tab, the tab on show and a stream to announce it, after each push of which Products gives the
 * rows to draw.
 */
#pragma once
#include "player/views/shop_view_data.h"
#include "ui/shell/controllers.h"

struct CurrencyShopsMaster;

class ShopModel : public BaseModel {
public:
    ShopType InitialTabType = ShopType::Limited;
    ShopStaminaViewData StaminaViewData;
    Stream<ShopType> OnSelectTab() const { return _onSelectTab; }
    void Init() override;
    void SetTabType(ShopType type);
    std::vector<ShopCellData>& Products(); // of the tab on show; what sells out stays until the next visit
    void ShowPackageInfo(int dataIndex);
    void RecoverStamina();

private:
    Task<> InitData();
    Task<> RequestPurchaseNormalProduct(ShopType tab, int shopId);
    Task<> RequestRecoverStamina();
    // `_none` serves tabs without a list and has to stay empty.
    std::vector<ShopCellData> _shopItemCellDataList, _limitedPackageCellDataList, _none;
    ShopType _shopTabType = ShopType::Limited;
    Subject<ShopType> _onSelectTab;
};
