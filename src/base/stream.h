#pragma once
// Streams carry events between models, views and controllers. Delivery is synchronous, and a listener may push,
// subscribe or unsubscribe while it is being called. A subscription ends with the Owner it was given to.
//
//   Subject<int> tapped;
//   tapped.subscribe(mine, [this](int index) { open(index); });
//   tapped.push(3);
#include <functional>
#include <memory>
#include <type_traits>
#include <utility>
#include <vector>

struct Unit { // the value of an event that says nothing but "now"
    bool operator==(const Unit&) const = default;
};

class Subscription { // ends on destruction
public:
    Subscription() = default;
    explicit Subscription(std::function<void()> end) : _end(std::move(end)) {}
    Subscription(Subscription&& o) noexcept : _end(std::exchange(o._end, nullptr)) {}
    Subscription& operator=(Subscription&& o) noexcept {
        if (this != &o) {
            end();
            _end = std::exchange(o._end, nullptr);
        }
        return *this;
    }
    ~Subscription() { end(); }
    void end() {
        if (auto f = std::exchange(_end, nullptr)) f();
    }

private:
    std::function<void()> _end;
};

template <class T = Unit> class Stream {
public:
    using Listener = std::function<void(const T&)>;

    Stream() = default;
    explicit Stream(std::function<Subscription(Listener)> attach) : _attach(std::move(attach)) {}

    // The listener takes the value, or nothing at all.
    template <class F> [[nodiscard]] Subscription subscribe(F f) const {
        if (!_attach) return {};
        if constexpr (std::is_invocable_v<F, const T&>) return _attach(std::move(f));
        else return _attach([f = std::move(f)](const T&) mutable { f(); });
    }
    template <class Keeper, class F> void subscribe(Keeper& keeper, F f) const {
        keeper.keep(subscribe(std::move(f)));
    }

    template <class F> auto select(F f) const {
        using R = std::decay_t<std::invoke_result_t<F, const T&>>;
        return Stream<R>([attach = _attach, f = std::move(f)](typename Stream<R>::Listener to) {
            return attach ? attach([f, to = std::move(to)](const T& value) { to(f(value)); }) : Subscription{};
        });
    }
    template <class F> Stream where(F test) const {
        return Stream([attach = _attach, test = std::move(test)](Listener to) {
            const auto tested = [test, to = std::move(to)](const T& value) {
                if (test(value)) to(value);
            };
            return attach ? attach(tested) : Subscription{};
        });
    }

private:
    std::function<Subscription(Listener)> _attach;
};

template <class T> Stream<T> merge(std::vector<Stream<T>> sources) {
    return Stream<T>([sources = std::move(sources)](typename Stream<T>::Listener to) {
        auto all = std::make_shared<std::vector<Subscription>>();
        for (auto& source : sources) all->push_back(source.subscribe(to));
        return Subscription([all] { all->clear(); });
    });
}

template <class T = Unit> class Subject {
public:
    Subject() = default;
    Subject(const Subject&) = delete;
    Subject& operator=(const Subject&) = delete;

    // Who subscribes meanwhile hears the next event; who has ended is never called again.
    void push(const T& value = {}) {
        auto state = _state; // a listener may destroy this subject
        ++state->depth;
        struct Leave {
            State& s;
            ~Leave() {
                if (--s.depth == 0) s.sweep();
            }
        } leave{*state};
        for (size_t i = 0, n = state->entries.size(); i < n; ++i)
            if (auto entry = state->entries[i]; !entry->ended) entry->call(value);
    }
    operator Stream<T>() const { return stream(); }
    Stream<T> stream() const {
        return Stream<T>([state = _state](typename Stream<T>::Listener to) { return attach(state, std::move(to)); });
    }
    template <class... A> auto subscribe(A&&... a) const { return stream().subscribe(std::forward<A>(a)...); }

private:
    struct Entry {
        typename Stream<T>::Listener call;
        bool ended = false;
    };
    struct State {
        std::vector<std::shared_ptr<Entry>> entries;
        int depth = 0; // pushes under way: the list must keep its places
        void sweep() {
            std::vector<std::shared_ptr<Entry>> gone; // their captures may end further subscriptions
            std::erase_if(entries, [&](auto& e) { return e->ended && (gone.push_back(e), true); });
        }
    };
    std::shared_ptr<State> _state = std::make_shared<State>();

    static Subscription attach(const std::shared_ptr<State>& state, typename Stream<T>::Listener to) {
        auto entry = std::make_shared<Entry>(Entry{std::move(to)});
        state->entries.push_back(entry);
        return Subscription([entry = std::weak_ptr(entry), state = std::weak_ptr(state)] {
            if (auto e = entry.lock()) e->ended = true;
            if (auto s = state.lock(); s && s->depth == 0) s->sweep();
        });
    }
};

// A value that tells its listeners what it is now, and then every change. Setting an equal value tells nothing.
template <class T> class Observed {
public:
    Observed(T value = {}) : _value(std::move(value)) {}
    const T& get() const { return _value; }
    operator const T&() const { return _value; }
    Observed& operator=(T value) {
        if (_value == value) return *this;
        _value = std::move(value);
        _changed.push(T(_value));
        return *this;
    }
    Stream<T> changes() const { return _changed.stream(); } // without the present value
    Stream<T> stream() const {
        return Stream<T>([this, changes = changes()](typename Stream<T>::Listener to) {
            auto s = changes.subscribe(to);
            to(T(_value));
            return s;
        });
    }
    template <class... A> auto subscribe(A&&... a) const { return stream().subscribe(std::forward<A>(a)...); }

private:
    T _value;
    Subject<T> _changed;
};
