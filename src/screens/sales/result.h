/*
 * Declares the dialogs shown after the sales day and the views that bind them to their QML parts.
 * The owner of a report dialog first passes in the figures, shelves and levels, then starts the
 * report, and listens to the streams for what happens next. The reports and the unlock dialog are
 * answered with a result; the level-up celebration is a plain page on the stack that is simply
 * hidden.
 */
#pragma once
#include "data/datatable.h"
#include "data/tables.h"
#include "menu_board.h"
#include "ui/motion/sequence.h"
#include "ui/restaurant/staff_standing.h"
#include "ui/shell/dialogs.h"

// How the day went, told line by line.

class ResultView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _ok)
    PART(TouchBlocker, _skip)
    PART(ResultScore, _gold)
    PART(ResultScore, _customer)
    PART(ResultScore, _return)
    PART(ResultScore, _sell)
    PART(ResultGauge, _reputation)
    PART(ResultActive, _buttons)
    PART(SalesMenuBoard, _salesMenuBoard)
    PART(StaffStandingImage, _host)
public:
    using BaseView::BaseView;
};

// Set everything before StartDailyReport: the levels are read when the sequence ends, to decide
// whether a celebration comes. OnCompleteResult then tells that the report has been told, while
// the dialog itself stays until its button is pressed.
class ResultDialog : public DialogOf<ResultView, AsyncDialogBase> {
public:
    void created() override;
    void SetGold(int gold, bool isNew) { View->_gold->SetScore(gold, isNew); }
    void SetCustomer(int customer, bool isNew) { View->_customer->SetScore(customer, isNew); }
    void SetReturn(int returnCustomer, bool isNew) { View->_return->SetScore(returnCustomer, isNew); }
    void SetSell(int sellCount, bool isNew) { View->_sell->SetScore(sellCount, isNew); }
    // reputation is the day's change and may be negative; current is the value after it.
    void SetReputation(int current, int reputation, const Datatable<ShopLevelsMaster>& shopLevelsMaster);
    // Without this call both levels stay 0, which counts as no rise and brings no celebration.
    void SetLevel(int before, int after);
    void SetShelves(const std::vector<SalesShelf>& shelves);
    void SetGuests(const std::vector<std::string>& assets); // the last of them say goodbye
    void StartDailyReport();
    // The back key is swallowed, so the report is left through its own button, which also gives
    // the board back.
    void OnBackKey() override {}

    Stream<bool> OnShowBoard() const { return _onShowBoard; } // false: the stage may show its own board again
    Stream<> OnCompleteResult() const { return _onCompleteResult; }

private:
    void complete();
    // The subjects stay private; outsiders get them as streams and can listen but not push.
    Subject<bool> _onShowBoard;
    Subject<> _onCompleteResult;
    SequenceManager _sequence;
    int _levelBefore = 0, _levelAfter = 0;
};

class MonthlyResultView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _ok)
    PART(TouchBlocker, _skip)
    PART(SalesMenuBoard, _salesMenuBoard)
    PART(ResultScoreCompare, _soldFood)
    PART(ResultScoreCompare, _customer)
    PART(ResultScoreCompare, _revenue)
    PART(ResultScoreCompare, _profit)
    PART(ResultActive, _buttons)
public:
    using BaseView::BaseView;
};

// Compares a month with the one before. Unlike the daily report it has no stream for completion:
// whoever opened it waits for the dialog's result.
class MonthlyResultDialog : public DialogOf<MonthlyResultView, AsyncDialogBase> {
public:
    void created() override;
    void SetSoldFood(int value, int last, bool isNew, bool isFirstMonth) {
        set(View->_soldFood, value, last, isNew, isFirstMonth);
    }
    void SetCustomer(int value, int last, bool isNew, bool isFirstMonth) {
        set(View->_customer, value, last, isNew, isFirstMonth);
    }
    void SetRevenue(int value, int last, bool isNew, bool isFirstMonth) {
        set(View->_revenue, value, last, isNew, isFirstMonth);
    }
    void SetProfit(int value, int last, bool isNew, bool isFirstMonth) {
        set(View->_profit, value, last, isNew, isFirstMonth);
    }
    void SetShelves(const std::vector<SalesShelf>& shelves);
    void StartReport();
    // Ignored for the same reason as in the daily report: the button has to push false before the
    // dialog is answered.
    void OnBackKey() override {}
    Stream<bool> OnShowBoard() const { return _onShowBoard; }

private:
    // Passes the difference and not last month's value: 120 after 150 is shown with -30. The
    // difference is worked out in the first month too, and isFirstMonth goes along so that the
    // line can tell the cases apart.
    static void set(ResultScoreCompare* line, int value, int last, bool isNew, bool isFirstMonth) {
        line->SetScore(value, value - last, isNew, isFirstMonth);
    }
    Subject<bool> _onShowBoard;
    SequenceManager _sequence;
};

class RestaurantLevelupView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(QQuickItem, _levelBefore)
    PART(QQuickItem, _levelAfter)
public:
    using BaseView::BaseView;
};

// Gives no result. Whoever pushes it learns of its end through the onPostHide callback, as
// ResultDialog does.
class RestaurantLevelupDialog : public DialogOf<RestaurantLevelupView, UIStackBase> {
public:
    void created() override;
    void SetLevelUp(int before, int after);
};

class SalesUnlockView : public BaseView { // a cover is lifted
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool reserve MEMBER _reserve NOTIFY changed)
    PART(UIButton, _ok)
    PART(QQuickItem, _foodImage)
    PART(QQuickItem, _title)
    PART(QQuickItem, _foodName)
    PART(QQuickItem, _description)
    PART(QQuickItem, _reserveCount)
    PART(QQuickItem, _reserveDescription)
    PART(QQuickItem, _recipeLayout)
    PART(QQuickItem, _reserveLayout)
public:
    using BaseView::BaseView;
    // Chooses between the recipe layout and the reserve layout, and keeps the choice for the QML.
    void SetReserve(bool reserve);

signals:
    void changed();

private:
    bool _reserve = false;
};

// One dialog tells of one dish. Call one of the four Set methods after opening it; each fills the
// title, the picture and the texts of its layout.
class SalesUnlockDialog : public DialogOf<SalesUnlockView, AsyncDialogBase> {
public:
    void created() override;
    void SetRecipe(int unlockedFoodId, RecipeTextType recipeTextType, const std::vector<int>& srcFoods);
    void SetCraft(int unlockedFoodId, int srcFoodId);
    void SetMorningReserve(int unlockedFoodId, int requiredCount);
    void SetAutoReserve(int unlockedFoodId, int requiredCount);
    // Nothing has to be handed back here, so the back key may do the same as the button.
    void OnBackKey() override { Hide(); }
    void Hide() { SetResult(UIDialogResult::Ok); }

private:
    void show(int foodId, const char* title, bool reserve);
    void setReserve(int foodId, int requiredCount, const char* title, const char* description);
};

// These keys name the dialogs when they are opened; the PREFAB lines in the source file tie each
// one to its QML, so a new dialog needs both.
PREFAB_KEYS(ResultDialog, MonthlyResultDialog, RestaurantLevelupDialog, SalesUnlockDialog)
