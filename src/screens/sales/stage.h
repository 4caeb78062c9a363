#pragma once
#include "day/sales_model.h"
#include "menu_board.h"
#include "navi.h"
#include "places.h"
#include "sales_audio.h"
#include "ui/controls/icons.h"
#include "ui/controls/labels.h"
#include "ui/restaurant/camera.h"
#include "ui/restaurant/restaurant_scene.h"

Sprite BoosterIcon(ItemType type); // of the first thing of its kind

// The display over the stage.
class SalesGameView : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(double dayGone MEMBER _dayGone NOTIFY changed) // how much of it, up to 1
    Q_PROPERTY(bool isLastOrder MEMBER _isLastOrder NOTIFY changed)
    Q_PROPERTY(int speed MEMBER _state NOTIFY changed) // as SalesGameState counts
    PART(QQuickItem, _clock)
    PART(UIAnimationText, _cash)
    PART(UIButton, _pause)
    PART(UIButton, _play)
    PART(UIButton, _speedUp)
    PART(SalesMenuBoard, _menuBoard)
    PART(UIButton, _boosterRecovery)
    PART(UIButton, _boosterSpeed)
    PART(RestaurantBackground, _background)
    PART(DecorationObjectList, _decorations)
    PART(StatusHeader, _statusHeader)
public:
    using LivingItem::LivingItem;
    Stream<> OnClickSpeedUp() const { return _speedUp->OnClickAsObservableSingle(); }
    Stream<> OnClickPause() const { return _pause->OnClickAsObservableSingle(); }
    Stream<> OnClickPlay() const { return _play->OnClickAsObservableSingle(); }
    Stream<> OnUseBoosterRecovery() const { return _boosterRecovery->OnClickAsObservableSingle(); }
    Stream<> OnUseBoosterSpeed() const { return _boosterSpeed->OnClickAsObservableSingle(); }
    Stream<int> OnSelectFood() const { return _menuBoard->OnSelectMenu(); }

    Task<> InitView(const std::vector<SalesShelf>& shelves, const SalesProperty& property);
    void UpdateUI(const SalesModel& model);
    void SetShelf(const std::vector<SalesShelf>& shelves) { _menuBoard->SetShelf(shelves); }
    void SetGold(int gold, bool countUpAnimation) { _cash->SetValue(gold, countUpAnimation); }
    void ShowLastOrder();
    void SelectFoodMenu(int foodId) { _menuBoard->SetSelectMenu(foodId); }
    void DeSelectFoodMenu() { _menuBoard->DeSelectMenu(); }
    void ShowMenuBoard(bool show) { _menuBoard->setVisible(show); }

signals:
    void changed();

private:
    double _dayGone = 0;
    bool _isLastOrder = false;
    int _state = 0, _openedAt = -1;
};

// The restaurant's floor. After each tick it shows what changed, and holds no state of the day.
class SalesGameController : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(double hour MEMBER _hour NOTIFY hourChanged)
    Q_PROPERTY(QRectF bounds MEMBER _bounds NOTIFY boundsChanged) // of the hall, that can be seen
    PART(CameraController, _camera)
    PART(SalesGameView, _gameView)
    PART(NaviController, _naviController)
    PARTS(StaffUnit, _kitchenUnits)
    PARTS(StaffUnit, _floorUnits) // each serves the counter of its number
    PARTS(SalesCounterView, _counters)
    PARTS(QQuickItem, _coins) // one for each counter: their t runs from 0 to 1
    PART(QQuickItem, _boostEffect)
    PARTS(QQuickItem, _pictures) // large ones that are read in the background, before anything is seen
    SETTING(QRectF, _hall, QRectF(-320, -180, 2560, 1480)) // all that is drawn
public:
    using LivingItem::LivingItem;
    SalesModel* Model = nullptr;
    SalesAudio Audio;

    Task<> Load(SalesModel& model);
    void UpdateGameStage(const SalesUpdateProperty& update, double seconds);
    void UpdatePaused(); // in place of it, while the day stands still
    void PlayBGM(SeasonType season);
    void SetInteractable(bool on) { _camera->Draggable = on; }
    void ShowBoostEffect(bool show) { _boostEffect->setVisible(show); }
    void CleanUp(); // the day is over
    StaffUnit* GetStaffUnit(StaffJobType job, int index) const {
        return (job == StaffJobType::Cook ? _kitchenUnits : _floorUnits)[index];
    }
    std::vector<StaffUnit*> ActiveStaffUnits() const;
    std::vector<Figure> GuestFigures() const; // who was served today; before that, all that may come
    Stream<int> OnSelectStaff() const { return _onSelectStaff; }

signals:
    void hourChanged();
    void boundsChanged();

protected:
    void created() override;
    void geometryChange(const QRectF& now, const QRectF& before) override;

private:
    void layOut();
    void updateHour();
    void setStill(bool still); // everybody holds the pose
    void touch(QPointF place);
    void addStaff(QList<StaffUnit*>& units, const Team& team);
    void updateStaff(const SalesStaffStatus& status);
    void updateOrder(const CustomerOrder& order);
    void updateCustomers();
    void sendOff(const std::vector<int>& customerIds, CustomerReturnType type);
    void playBoosterEffect(ItemType type);
    Task<> seeOff();
    void popCoins(int counter, int amount);

    AssetBundleLoader<Figure> _assetLoader;
    struct Coins { // what comes while one flies, flies after it
        int sum = 0;
        bool flying = false;
    };
    Task<> pop(QQuickItem* item, Coins& coins);
    std::array<Coins, 4> _coinsAt;
    std::array<const Customer*, 4> _served{};
    Subject<int> _onSelectStaff;
    QRectF _bounds;
    double _hour = 0;
    bool _still = false;
};
