/*
 * Declares the screen that presents the outcome of a draw, and a separate message for the bonus
 * item. The model holds the raw results and offers the prepared staff list as a stream, the view
 * turns such a list into cards, and the controller is given results, bonus and loaded assets
 * through SetResult.
 */
#pragma once
#include "api/schema/definition.h"
#include "join_portrait.h"
#include "ui/motion/effects.h"
#include "ui/shell/app_notification.h"
#include "ui/shell/controllers.h"
#include "ui/staff/result_card.h"

GachaResultStaffData resultStaff(const StaffsMaster& staff, int spirit, bool isFirstJoined);

class GachaResultModel : public BaseModel {
public:
    List<Definition::GachaResult> GachaResults;
    ItemViewData BonusItem;
    std::vector<GachaResultStaffData> Staffs;
    // The subject itself stays private, so others can subscribe but only the model can send.
    Stream<std::vector<GachaResultStaffData>> OnInitStaff() const { return _onInitStaff; }
    void Init() override;

private:
    Subject<std::vector<GachaResultStaffData>> _onInitStaff;
};

class GachaResultView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(TouchBlocker, _tapToClose)
    PART(QQuickItem, _container)
    PART(QQmlComponent, _resultCard)
    PART(FadeEffect, _blackout)
    SETTING(QString, _showResultSe, "cards")
public:
    using BaseView::BaseView;
    void Init() override;
    Stream<> OnClickTapToClose() const { return _tapToClose->OnClick(); }
    // The list is moved into the coroutine, which therefore doesn't depend on the caller's vector
    // while it runs.
    void InitResult(std::vector<GachaResultStaffData> staffs) { _made = on(mine, makeCards(std::move(staffs))); }
    Call<> ShowContainer() { return on(mine, showContainer()); } // until the last card lies
    void ShowTapToClose() { _tapToClose->setVisible(true); }

private:
    Task<> makeCards(std::vector<GachaResultStaffData> staffs);
    Task<> showContainer();
    Call<> _made;
    std::vector<GachaResultCard*> _resultCards;
};

// Everybody who came with a draw: one after the other, then the stories of their coming, then all together.
class GachaResultViewController : public ViewController<GachaResultModel, GachaResultView> {
public:
    void SetResult(List<Definition::GachaResult> staffs, const ItemViewData& bonus,
                   std::shared_ptr<JoinAssets> assets, bool skipEffect);
    // Empty on purpose: the back key does nothing here.
    void OnBackKey() override {}

protected:
    void SubscribeEvent() override;
    void OnStart() override;

private:
    Task<> present();
    Task<> playStories(size_t from, bool keepBgm);
    // Shared with the caller, so the pictures and voices stay alive while either still holds them.
    std::shared_ptr<JoinAssets> _assets;
    bool _skipEffect = false;
    AppNotification::Prevent _noBanners;
};

class GachaBonusMessageView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(UIItemIcon, _itemIcon)
    PART(QQuickItem, _itemName)
public:
    using BaseView::BaseView;
};

class GachaBonusMessage : public UIStackBase {
public:
    // The cast gives null for another kind of view, which turns into false.
    bool accepts(BaseView* view) override { return dynamic_cast<GachaBonusMessageView*>(view); }
    void created() override;
    void SetItem(const ItemViewData& item);
};

PREFAB_KEYS(GachaResultViewController, GachaBonusMessage)
