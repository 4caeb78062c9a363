#pragma once
#include "engine/frames.h"
#include "ui/shell/canvas.h"
#include <benchmark/benchmark.h>
#include <chrono>

extern Frames* shown; // of the one game that all benchmarks play in

// What a frame costs before drawing begins: animations, tasks, starts, layout. The rest of the frame is the
// drawing's.
class OwnWork {
public:
    static constexpr double Most = 0.004; // seconds
    OwnWork()
        : _drawing(QObject::connect(GlobalCanvas::Instance()->window(), &QQuickWindow::beforeRendering,
                                    [this] { _end = Clock::now(); })) {}
    ~OwnWork() { QObject::disconnect(_drawing); }
    void step(benchmark::State& state) {
        const auto begun = Clock::now();
        shown->step();
        const double spent = std::chrono::duration<double>(_end - begun).count();
        state.SetIterationTime(spent);
        _all += spent;
        _count++;
    }
    void check(benchmark::State& state) const {
        if (_all / _count > Most)
            state.SkipWithError(
                qPrintable(QString("a frame's own work takes %1 ms").arg(_all / _count * 1000, 0, 'f', 1)));
    }

private:
    using Clock = std::chrono::steady_clock;
    Clock::time_point _end;
    QMetaObject::Connection _drawing;
    double _all = 0;
    int _count = 0;
};

inline void leaveScreen() {
    GlobalCanvas::MainStack()->Clear();
    shown->test(2);
}

// What it takes from the tap to the first frame of a screen, its templates read.
template <class Open> void measureOpening(benchmark::State& state, Open open) {
    open();
    leaveScreen();
    for (auto _ : state) {
        open();
        shown->step();
        state.PauseTiming();
        leaveScreen();
        state.ResumeTiming();
    }
}
