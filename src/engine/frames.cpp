#include "frames.h"
#include "base/pending.h"
#include "base/task.h"
#include <QCoreApplication>
#include <algorithm>

static std::vector<Startable*> toStart; // a destroyed one leaves a null behind

Startable::Startable() { toStart.push_back(this); }
Startable::~Startable() { std::replace(toStart.begin(), toStart.end(), this, static_cast<Startable*>(nullptr)); }

void startAll() {
    for (size_t i = 0; i < toStart.size(); i++) { // a start may create further ones
        if (auto* s = toStart[i]; s && s->ready()) {
            toStart[i] = nullptr;
            s->started();
        }
    }
    std::erase(toStart, nullptr);
}

Frames::Frames() {
    install();
    _heart.setStartValue(0);
    _heart.setEndValue(1);
    _heart.setLoopCount(-1);
    _heart.start();
}

void Frames::attach(QQuickWindow* window) {
    _window = window;
    window->installEventFilter(this);
    // The net for what layout brings to life between the starts of a step and its drawing.
    connect(window, &QQuickWindow::afterAnimating, this, startAll, Qt::DirectConnection);
}

bool Frames::eventFilter(QObject*, QEvent* event) { return event->type() == QEvent::UpdateRequest && !_drawing; }

void Frames::step(double seconds) {
    _seconds += seconds;
    ++_count;
    advance();
    if (onFrame) onFrame(seconds);
    tasks::frame(seconds);
    startAll();
    if (!_window) return;
    // Layout and moving fingers wait for a drawing, be it an empty one.
    auto* scene = _window->contentItem();
    scene->setOpacity(_count % drawn == 0 ? 1 : 0);
    _drawing = true;
    _window->update();
    QEvent draw(QEvent::UpdateRequest);
    QCoreApplication::sendEvent(_window, &draw);
    _drawing = false;
    scene->setOpacity(1); // for whoever looks between two steps
}

void Frames::next() {
    // As on a phone: nobody sells on while the game is put away. Beside other windows it goes on.
    if (_window && _window->windowState() == Qt::WindowMinimized) return _timer.start(100);
    const auto now = [this] { return _real.nsecsElapsed() / 1e6; };
    _due = std::max(_due + 1000 / 60., now());
    const double begun = now();
    const double passed = std::min((begun - _last) / 1000, Longest);
    _last = begun;
    step(passed);
    _timer.start(std::max(0, int(_due - now())));
}

void Frames::run() {
    _real.start();
    _timer.setSingleShot(true);
    _timer.setTimerType(Qt::PreciseTimer);
    _timer.callOnTimeout(this, &Frames::next);
    _timer.start(0);
}

void Frames::waitForTheWorld() {
    QCoreApplication::processEvents();
    while (Pending::count > 0) QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
}

void Frames::test(int count) {
    while (count-- > 0) {
        waitForTheWorld();
        step();
    }
}
