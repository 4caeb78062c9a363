#pragma once
#include "app/game.h"
#include <functional>
#include <stdexcept>

struct ScriptError : std::runtime_error {
    using std::runtime_error::runtime_error;
};

// Plays a game the way a person would: it looks for words and parts that can be seen, and touches the screen.
class Finger {
public:
    explicit Finger(Game& game) : _game(game) {}
    void tap(const QString& what, double holdSeconds = 0);
    void touch(QPointF place, double seconds = 0.05); // in units of the interface
    void drag(const QString& what, QPointF by);
    void pinch(const QString& what, double factor);  // two fingers; above 1 they part
    void wheel(const QString& what, double notches); // above 0: away from the player
    void type(const QString& text);
    void back();
    void backNow(); // whatever is still moving
    void step(double seconds);
    void arrive();                                  // from the title to a restaurant that opens for the first time
    void wait(const QString& what, double seconds); // until it shows
    void waitGone(const QString& what, double seconds);
    bool shows(const QString& what);
    bool reaches(const QString& what) { return EnableTouchEvent() && find(what); } // it could be tapped now
    void picture(const QString& file);
    QString print(); // what can be seen, and what can be tapped

private:
    struct Seen {
        QQuickItem* item = nullptr;
        QString name; // HomeView._store
        QString text;
        QRectF place; // in the window
        bool tappable = false;
    };
    std::vector<Seen> look();
    QQuickItem* find(const QString& what, QString* problem = nullptr);
    QPointF reach(const QString& what);
    QQuickItem* touchAt(QPointF point); // what a finger would hit there
    void press(QPointF point, double seconds);
    void fingers(QEventPoint::State state, const std::vector<QPointF>& places); // one each, in the window
    void until(const QString& what, bool shown, double seconds);
    Game& _game;
};
