/*
 * Plays the game by its window, as a person would. look() lists what shows, find() picks from it
 * what a touch would really reach, and reach() waits for that before a gesture begins. Gestures
 * enter through Qt's window system interface, and game time moves on only by the frames that are
 * run here, mostly through step(). Since the screen is looked at afresh for each search, scripts
 * work with names and texts, not with kept items. What cannot be done ends in a ScriptError.
 */
#include "finger.h"
#include "ui/controls/list.h"
#include "ui/controls/touch.h"
#include "ui/qml_game.h"
#include "ui/shell/scenes.h"
#include <QDir>
#include <QFileInfo>
#include <QInputMethodEvent>
#include <QMetaProperty>
#include <QPointingDevice>
#include <map>
#include <qpa/qwindowsysteminterface.h>

static QRectF place(QQuickItem* item) { return item->mapRectToScene(QRectF(0, 0, item->width(), item->height())); }

// Drops the invisible word joiner and turns line breaks into single spaces, so a script can write
// a text as one plain line.
static QString plain(QString text) { return text.remove(QChar(0x2060)).replace('\n', ' ').simplified(); }

// Parts bear the names that their view gives them.
static void collectNames(QQuickItem* item, QHash<QQuickItem*, QString>& names) {
    auto* meta = item->metaObject();
    // Starts behind the properties that every QQuickItem has.
    for (int i = QQuickItem::staticMetaObject.propertyCount(); i < meta->propertyCount(); i++) {
        auto property = meta->property(i);
        const QString name = property.name();
        if (!name.startsWith('_')) continue;
        // Climbs to the class that declares the property, so an inherited part is named after the
        // base class, not the derived one.
        auto* declared = meta;
        while (declared->propertyOffset() > i) declared = declared->superClass();
        const QString full = QString(declared->className()) + "." + name;
        if (auto* part = qobject_cast<QQuickItem*>(property.read(item).value<QObject*>())) {
            // The first name found stays, and parents are visited before their children. An entry
            // of a list, below, replaces an earlier name.
            if (!names.contains(part)) names[part] = full;
        } else if (QString(property.typeName()).startsWith("QQmlListProperty")) {
            QQmlListReference list(item, property.name());
            for (int n = 0; n < list.count(); n++)
                if (auto* one = qobject_cast<QQuickItem*>(list.at(n)))
                    names.insert(one, QString("%1[%2]").arg(full).arg(n));
        }
    }
    for (auto* child : item->childItems()) collectNames(child, names);
}

std::vector<Finger::Seen> Finger::look() {
    QHash<QQuickItem*, QString> names;
    collectNames(_game.window.contentItem(), names);
    std::vector<Seen> seen;
    const QRectF screen(0, 0, _game.window.width(), _game.window.height());
    std::function<void(QQuickItem*)> walk = [&](QQuickItem* item) {
        // Leaves out the whole branch: children of a hidden or nearly transparent item do not show
        // either.
        if (!item->isVisible() || item->opacity() < 0.05) return;
        Seen s{item, names.value(item, item->objectName()), plain(item->property("text").toString()), place(item),
               dynamic_cast<UIButton*>(item) != nullptr};
        if ((!s.name.isEmpty() || !s.text.isEmpty()) && screen.intersects(s.place) && !s.place.isEmpty())
            seen.push_back(s);
        for (auto* child : item->childItems()) walk(child);
    };
    // Parents come before children and earlier siblings before later ones; find() relies on this
    // order.
    walk(_game.window.contentItem());
    return seen;
}

// Finds the item that would take a touch at this point, by going down the tree from the top:
// children before their parent, higher z first, and among equal z the later child, which is drawn
// above.
QQuickItem* Finger::touchAt(QPointF point) {
    std::function<QQuickItem*(QQuickItem*)> hit = [&](QQuickItem* item) -> QQuickItem* {
        if (!item->isVisible() || !item->isEnabled()) return nullptr;
        // A clipping item hides what sticks out of it; without clipping, children may be touched
        // outside their parent's bounds.
        if (item->clip() && !item->contains(item->mapFromScene(point))) return nullptr;
        const auto children = item->childItems();
        std::multimap<double, QQuickItem*> byHeight; // equal ones keep their order
        for (auto* child : children) byHeight.emplace(child->z(), child);
        for (auto i = byHeight.rbegin(); i != byHeight.rend(); ++i)
            if (auto* found = hit(i->second)) return found;
        return item->acceptedMouseButtons() && item->contains(item->mapFromScene(point)) ? item : nullptr;
    };
    return hit(_game.window.contentItem());
}

QQuickItem* Finger::find(const QString& what, QString* problem) {
    QQuickItem* covered = nullptr;
    auto all = look();
    for (int pass = 0; pass < 3; pass++) { // by name, by whole text, by a piece of text; the upper one first
        // Runs backwards to try later items first; the test before the decrement lets the unsigned
        // index stop at 0.
        for (size_t i = all.size(); i-- > 0;) {
            auto& s = all[i];
            const bool match = pass == 0   ? s.name == what || s.name.endsWith("." + what)
                               : pass == 1 ? s.text == what
                                           : !s.text.isEmpty() && s.text.contains(what);
            if (!match) continue;
            auto* hit = touchAt(s.place.center());
            bool reachable = false;
            // The touch may land on the item itself or on something inside it.
            for (auto* up = hit; up; up = up->parentItem()) reachable |= up == s.item;
            auto* row =
                qobject_cast<LongTouchButton*>(hit) ? hit->parentItem() : nullptr; // it lies below all that shows
            // It may also land on an ancestor, as with a label on its button, or on a
            // LongTouchButton that shares a row with the item.
            for (auto* up = s.item; up; up = up->parentItem()) reachable |= up == hit || (row && up == row);
            if (reachable) return s.item;
            // Remembers that there was a match, but goes on: another item of the same name or text
            // may be free.
            covered = s.item;
        }
    }
    if (problem)
        *problem = covered ? "\"" + what + "\" is there, but something lies over it"
                           : "nothing on the screen is called \"" + what + "\"";
    return nullptr;
}

// Asks only whether something can be seen; unlike find(), it does not care whether something lies
// over it.
bool Finger::shows(const QString& what) {
    for (auto& s : look())
        if (s.name == what || s.name.endsWith("." + what) || s.text.contains(what)) return true;
    return false;
}

// Fingers and the wheel keep the time of the game: how far a list is thrown must not depend on the machine. Qt has no
// public way to say when a touch was.
static ulong now(const Game& game) { return ulong(game.frames.elapsed() + 1000); }

void Finger::fingers(QEventPoint::State state, const std::vector<QPointF>& places) {
    // Lives as long as the process, because Qt keeps the pointer once the device is registered.
    static QPointingDevice screen("screen", 1, QInputDevice::DeviceType::TouchScreen,
                                  QPointingDevice::PointerType::Finger, QInputDevice::Capability::Position, 2, 0);
    static const bool registered = (QWindowSystemInterface::registerInputDevice(&screen), true);
    Q_UNUSED(registered)
    QList<QWindowSystemInterface::TouchPoint> points;
    for (const QPointF place : places) {
        QWindowSystemInterface::TouchPoint point;
        // The index serves as the finger's id, so a gesture must pass its fingers in the same
        // order from press to release.
        point.id = int(points.size());
        point.state = state;
        point.pressure = 1;
        point.area = QRectF(_game.window.mapToGlobal(place) - QPointF(1, 1), QSizeF(2, 2));
        points << point;
    }
    // Delivered at once: the game has handled the touch when this returns.
    QWindowSystemInterface::handleTouchEvent<QWindowSystemInterface::SynchronousDelivery>(&_game.window, now(_game),
                                                                                          &screen, points);
}

// As a person does: waits while something is still moving into its place.
QPointF Finger::reach(const QString& what) {
    // This text stands when the item is found but touches are switched off; find() writes its own
    // reason when it fails.
    QString problem = "\"" + what + "\" is there, but no touch is taken now";
    // 40 tries of 0.1 seconds give the screen four seconds of game time to settle.
    for (int i = 0; i < 40; i++) {
        auto* item = find(what, &problem);
        if (item && EnableTouchEvent()) return place(item).center();
        step(0.1);
    }
    throw ScriptError(problem.toStdString());
}

void Finger::tap(const QString& what, double holdSeconds) { press(reach(what), std::max(holdSeconds, 0.05)); }

void Finger::touch(QPointF place, double seconds) { press(GlobalCanvas::Instance()->mapToScene(place), seconds); }

void Finger::press(QPointF point, double seconds) {
    fingers(QEventPoint::Pressed, {point});
    fingers(QEventPoint::Updated, {point + QPointF(1, 1)}); // no finger keeps still
    step(seconds);
    fingers(QEventPoint::Released, {point});
    step(0.05);
}

void Finger::drag(const QString& what, QPointF by) {
    const auto from = reach(what);
    // The way is given in the game's own units: with a scale of 0.5, a drag by 200 moves 100
    // pixels, 10 in each of ten frames.
    const double scale = QmlGame::Instance().scale();
    fingers(QEventPoint::Pressed, {from});
    for (int i = 1; i <= 10; i++) {
        fingers(QEventPoint::Updated, {from + by * scale * i / 10});
        _game.frames.test(1);
    }
    fingers(QEventPoint::Released, {from + by * scale});
    // Leaves the list half a second to roll on after the release.
    step(0.5);
}

void Finger::pinch(const QString& what, double factor) {
    const auto middle = reach(what);
    const auto both = [&](QEventPoint::State state, double times) {
        // The fingers start 150 units either side of the middle. With a factor of 2 they are at
        // 225 after five of ten steps and end at 300.
        const QPointF side(150. * QmlGame::Instance().scale() * times, 0);
        fingers(state, {middle - side, middle + side});
        _game.frames.test(1);
    };
    both(QEventPoint::Pressed, 1);
    for (int i = 1; i <= 10; i++) both(QEventPoint::Updated, 1 + (factor - 1) * i / 10);
    both(QEventPoint::Released, factor);
    step(0.5);
}

void Finger::wheel(const QString& what, double notches) {
    auto* w = &_game.window;
    const auto at = reach(what);
    // Qt counts 120 for one notch of a wheel; the empty point says that there is no distance in
    // pixels.
    QWindowSystemInterface::handleWheelEvent(w, now(_game), at, w->mapToGlobal(at), QPoint(),
                                             QPoint(0, int(notches * 120)));
    step(0.3);
}

void Finger::type(const QString& text) {
    auto* focus = _game.window.focusObject();
    // If the window itself has the focus, no field would take the text.
    if (!focus || focus == &_game.window) throw ScriptError("no field to type in: tap one first");
    // The text arrives whole, as from an input method, and not as single keys.
    QInputMethodEvent event;
    event.setCommitString(text);
    QCoreApplication::sendEvent(focus, &event);
    step(0.05);
}

void Finger::back() {
    // Waits up to four seconds, but unlike reach() goes on even if touches are still switched off.
    for (int i = 0; i < 40 && !EnableTouchEvent(); i++) step(0.1); // as a person does, see reach
    backNow();
}

void Finger::backNow() {
    for (auto kind : {QEvent::KeyPress, QEvent::KeyRelease})
        QWindowSystemInterface::handleKeyEvent<QWindowSystemInterface::SynchronousDelivery>(
            &_game.window, kind, Qt::Key_Escape, Qt::NoModifier);
    step(0.05);
}

// Rounds to frames at 60 a second and runs at least one: 0.05 seconds are 3 frames, 0.001 is still
// 1.
void Finger::step(double seconds) { _game.frames.test(std::max(1, int(seconds * 60 + 0.5))); }

// Goes from the title to a home screen free of popups, for scripts that begin there. The order
// matters: the terms are opened and closed again before they are accepted.
void Finger::arrive() {
    _game.open(Prefab::Title);
    step(1);
    tap("TitleView._touchBlocker");
    tap("TermsOfUseView._termsOfUse"); // nobody agrees before reading
    wait("WebPageView._page", 10);
    back();
    tap("TermsOfUseView._agree");
    tap("ConfirmDialogView._ok");
    wait("HomeView._store", 120);
    // The step is part of the loop's head, so time also passes on rounds that find no popup. After
    // 100 rounds, about ten seconds, the tap below reports a page that never came.
    for (int i = 0; i < 100 && !shows("WebPageView._closeButton"); i++, step(0.1)) { // a festival may be news
        if (!reaches("NewsPopupView._close")) continue;
        tap("NewsPopupView._skipUntilTomorrow");
        tap("NewsPopupView._close");
    }
    tap("WebPageView._closeButton");
    waitGone("WebPageView._closeButton", 10);
}

void Finger::until(const QString& what, bool shown, double seconds) {
    // Looks every 6 frames, a tenth of a second; 10 seconds make 100 looks. With 0 seconds it
    // throws without looking.
    for (int i = 0; i < seconds * 60; i += 6) {
        if (shows(what) == shown) return;
        _game.frames.test(6);
    }
    throw ScriptError((shown ? "waited in vain for \"" : "still there: \"") + what.toStdString() + "\"");
}
void Finger::wait(const QString& what, double seconds) { until(what, true, seconds); }
void Finger::waitGone(const QString& what, double seconds) { until(what, false, seconds); }

void Finger::picture(const QString& file) {
    QDir().mkpath(QFileInfo(file).path());
    // Runs one more frame, so that the picture has the latest changes.
    _game.frames.test(1);
    if (!_game.window.grabWindow().save(file)) throw ScriptError("cannot write the picture " + file.toStdString());
}

QString Finger::print() {
    QString out;
    for (auto& s : look()) {
        // Leaves out named parts that have no text and cannot be tapped. A line reads like: [tap]
        // HomeView._store "Store".
        if (s.text.isEmpty() && !s.tappable) continue;
        out += QString("%1 %2%3\n")
                   .arg(s.tappable ? "[tap]" : "     ", s.name.isEmpty() ? "" : s.name + " ",
                        s.text.isEmpty() ? "" : '"' + s.text + '"');
    }
    return out;
}
