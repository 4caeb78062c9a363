#pragma once
// Tasks: coroutines on the frame loop. A task runs at once up to its first wait, belongs to an Owner, and ends with
// it: destructors run, nothing is thrown, nothing writes to a dead screen.
//
//   Owner mine;                                   // a member of every view, model and controller
//   mine.start(blink());                          // nobody awaits it; a failure is logged
//   Task<> blink() { co_await delay(0.5); … }
//
// What others await runs on its own object's owner, so that the caller's end drops only the wait:
//   Call<bool> ShowAnimation() { return on(mine, show()); }
#include "stream.h"
#include <coroutine>
#include <exception>
#include <functional>
#include <memory>
#include <utility>
#include <vector>

struct Cancelled {}; // ends a flow quietly; never reported as a failure

namespace tasks {
struct Root { // one started task with everything it awaits in turn
    std::coroutine_handle<> top, at;
    std::exception_ptr* failure = nullptr;
    bool running = false, dead = false;
};
using RootPtr = std::shared_ptr<Root>;

inline RootPtr current;
inline std::vector<RootPtr> waiting; // resumed by the next frame
inline double seconds = 0;           // game time
void logFailure(std::exception_ptr failure);
inline std::function<void(std::exception_ptr)> onFailure = logFailure; // of a task that nobody awaits

void resume(RootPtr root, std::coroutine_handle<> at);
void finish(Root& root);
void frame(double passed); // resumes every task that waits for the next frame

template <class T> struct Result {
    T value{};
    void return_value(T v) { value = std::move(v); }
    T take() { return std::move(value); }
    T copy() const { return value; }
};
template <> struct Result<void> {
    void return_void() {}
    void take() {}
    void copy() const {}
};
} // namespace tasks

template <class T = void> struct [[nodiscard]] Task {
    struct promise_type : tasks::Result<T> {
        std::coroutine_handle<> back = std::noop_coroutine();
        std::exception_ptr failure;
        Task get_return_object() { return Task{std::coroutine_handle<promise_type>::from_promise(*this)}; }
        std::suspend_always initial_suspend() noexcept { return {}; }
        struct End {
            bool await_ready() noexcept { return false; }
            void await_resume() noexcept {}
            std::coroutine_handle<> await_suspend(std::coroutine_handle<promise_type> h) noexcept {
                return h.promise().back;
            }
        };
        End final_suspend() noexcept { return {}; }
        void unhandled_exception() { failure = std::current_exception(); }
    };
    std::coroutine_handle<promise_type> handle;

    explicit Task(std::coroutine_handle<promise_type> h) : handle(h) {}
    Task(Task&& o) noexcept : handle(std::exchange(o.handle, {})) {}
    ~Task() {
        if (handle) handle.destroy();
    }

    bool await_ready() { return false; }
    std::coroutine_handle<> await_suspend(std::coroutine_handle<> from) {
        handle.promise().back = from;
        return handle;
    }
    T await_resume() {
        if (handle.promise().failure) std::rethrow_exception(handle.promise().failure);
        return handle.promise().take();
    }
};

class Owner { // tasks and subscriptions end with it
public:
    Owner() = default;
    Owner(const Owner&) = delete;
    Owner& operator=(const Owner&) = delete;
    ~Owner() { end(); }
    void start(Task<> task);
    void keep(Subscription s) { _subscriptions.push_back(std::move(s)); }
    void end(); // may be started anew afterwards

private:
    std::vector<tasks::RootPtr> _tasks;
    std::vector<Subscription> _subscriptions;
};

class CancelSource { // handed to single waits: they throw Cancelled at the next frame, the task itself goes on
public:
    void cancel() { *_on = true; }
    bool cancelled() const { return *_on; }
    void renew() { // the running one ends, the next one begins
        cancel();
        _on = std::make_shared<bool>();
    }
    std::shared_ptr<bool> token() const { return _on; }

private:
    std::shared_ptr<bool> _on = std::make_shared<bool>();
};
using CancelToken = std::shared_ptr<bool>;

struct NextFrame {
    CancelToken cancel;
    bool await_ready() const { return cancel && *cancel; }
    void await_suspend(std::coroutine_handle<> h) {
        tasks::current->at = h;
        tasks::waiting.push_back(tasks::current);
    }
    void await_resume() const {
        if (cancel && *cancel) throw Cancelled{};
    }
};
inline NextFrame nextFrame(CancelToken cancel = {}) { return {std::move(cancel)}; }
Task<> frames(int count, CancelToken cancel = {});
Task<> delay(double seconds, CancelToken cancel = {});             // game time
Task<> until(std::function<bool()> test, CancelToken cancel = {}); // tested at once, then once a frame

// A wait for something that runs elsewhere. Any number may wait; each gets its own copy of the result.
template <class T = void> struct Call {
    struct State : tasks::Result<T> {
        std::exception_ptr failure;
        bool done = false;
        std::vector<std::pair<tasks::RootPtr, std::coroutine_handle<>>> waiters;
        void wake() {
            done = true;
            for (auto& [root, at] : std::exchange(waiters, {}))
                if (!root->dead) tasks::resume(root, at);
        }
        void drop() { // its owner ended: the waiters go on, with Cancelled, at the next frame
            done = true;
            failure = std::make_exception_ptr(Cancelled{});
            for (auto& [root, at] : std::exchange(waiters, {}))
                if (!root->dead) tasks::waiting.push_back(root);
        }
    };
    std::shared_ptr<State> state = std::make_shared<State>();

    bool done() const { return state->done; }
    bool await_ready() const { return state->done; }
    void await_suspend(std::coroutine_handle<> h) {
        tasks::current->at = h;
        state->waiters.emplace_back(tasks::current, h);
    }
    T await_resume() const {
        if (state->failure) std::rethrow_exception(state->failure);
        return state->copy();
    }
};

template <class T> Task<> runCall(Task<T> task, std::shared_ptr<typename Call<T>::State> state) {
    struct End {
        std::shared_ptr<typename Call<T>::State> state;
        ~End() {
            if (!state->done) state->drop();
        }
    } end{state};
    try {
        if constexpr (std::is_void_v<T>) co_await task;
        else state->value = co_await task;
    } catch (...) { state->failure = std::current_exception(); }
    state->wake();
}
template <class T> Call<T> on(Owner& owner, Task<T> task) {
    Call<T> call;
    owner.start(runCall<T>(std::move(task), call.state));
    return call;
}

template <class T> Call<T> ready(T value) { // nothing to wait for
    Call<T> call;
    call.state->value = std::move(value);
    call.state->done = true;
    return call;
}

// The first result wins. Waiters go on within set().
template <class T> class Completion {
public:
    Completion() = default;
    Completion(const Completion&) = delete;
    Completion& operator=(const Completion&) = delete;
    ~Completion() {
        if (!_call.state->done) _call.state->drop();
    }
    bool set(T value) {
        if (_call.state->done) return false;
        auto state = _call.state; // a waiter may destroy this object
        state->value = std::move(value);
        state->wake();
        return true;
    }
    void fail(std::exception_ptr failure) { // what a waiter gets instead of a result
        if (_call.state->done) return;
        auto state = _call.state;
        state->failure = failure;
        state->wake();
    }
    bool done() const { return _call.done(); }
    Call<T> wait() const { return _call; }

private:
    Call<T> _call;
};

Task<> all(std::vector<Task<>> tasks);        // the first failure is passed on, after all have ended
Task<int> firstOf(std::vector<Task<>> tasks); // the index of the first to end; the others end with it

template <class T> Task<T> first(Stream<T> stream) { // the next event
    struct Wait {
        Owner mine;
        Completion<T> next;
    };
    auto wait = std::make_shared<Wait>();
    stream.subscribe(wait->mine, [w = wait.get()](const T& value) { w->next.set(value); });
    co_return co_await wait->next.wait();
}
