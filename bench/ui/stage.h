#pragma once
#include "engine/frames.h"
#include "ui/shell/canvas.h"
#include <benchmark/benchmark.h>
#include <chrono>
#include <fstream>
#include <string>

extern Frames* shown; // of the one game that all benchmarks play in

// Puts the content's bundles whose names begin so on this device, and tells which these are.
std::vector<std::string> download(const std::string& prefix);

// What a frame costs before drawing begins: animations, tasks, starts, layout. The rest of the frame is the
// drawing's.
class OwnWork {
public:
    static constexpr double Most = 0.004; // seconds
    OwnWork()
        : _drawing(QObject::connect(GlobalCanvas::Instance()->window(), &QQuickWindow::beforeRendering,
                                    [this] { _end = now(); })) {}
    ~OwnWork() { QObject::disconnect(_drawing); }
    double step() { // seconds
        const double begun = now();
        shown->step();
        _all += _end - begun;
        _count++;
        return _end - begun;
    }
    void step(benchmark::State& state) { state.SetIterationTime(step()); }
    void check(benchmark::State& state) const {
        if (_all / _count > Most)
            state.SkipWithError(
                qPrintable(QString("a frame's own work takes %1 ms").arg(_all / _count * 1000, 0, 'f', 1)));
    }

private:
    static double now() { // stands still while other programs have this thread's processor
        double ran = 0, waited = 0;
        std::ifstream("/proc/thread-self/schedstat") >> ran >> waited; // nanoseconds
        return std::chrono::duration<double>(std::chrono::steady_clock::now().time_since_epoch()).count() -
               waited / 1e9;
    }
    QMetaObject::Connection _drawing;
    double _end = 0, _all = 0;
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
