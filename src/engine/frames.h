#pragma once
// The one clock of the game. A drawn frame is one step: animations and timers, tasks, starts, layout, drawing.
// The window passes the measured time; tests step by hand and need no sleep.
#include <QAnimationDriver>
#include <QElapsedTimer>
#include <QQuickWindow>
#include <QTimer>
#include <QVariantAnimation>

// Something that comes to life in two moments: created, when its maker may still hand it data, and started, before
// the first frame that shows it.
class Startable {
public:
    Startable();
    virtual ~Startable();
    Startable(const Startable&) = delete;
    Startable& operator=(const Startable&) = delete;

protected:
    virtual bool ready() = 0; // complete, in a window, visible
    virtual void started() = 0;

private:
    friend void startAll();
};
void startAll();

class Frames : public QAnimationDriver {
public:
    static constexpr double Longest = 0.1; // seconds that one frame may count for

    Frames(); // before the window
    void attach(QQuickWindow* window);
    void step(double seconds = 1 / 60.);
    void run(); // real time, at most 60 steps a second
    void halt() { _timer.stop(); }
    void test(int count); // steps of a sixtieth; waits for the real world before each
    static void waitForTheWorld();
    qint64 elapsed() const override { return qint64(_seconds * 1000); }
    qint64 count() const { return _count; }
    std::function<void(double)> onFrame; // before the tasks of each step
    int drawn = 1;                       // every how manieth step is; the others only lay out

protected:
    bool eventFilter(QObject*, QEvent* event) override;

private:
    void next();
    QQuickWindow* _window = nullptr;
    QVariantAnimation _heart; // keeps the driver in charge: without a running animation timers fall back to real time
    QTimer _timer;
    QElapsedTimer _real;
    double _seconds = 0, _due = 0, _last = 0;
    qint64 _count = 0;
    bool _drawing = false;
};
