/*
 * Runs coroutines on the frame loop. Owner::start() runs a task to its first wait, and frame()
 * resumes those parked in `waiting`. resume() sets `current` meanwhile, because a wait records
 * itself there, and calls finish() once the task is done or dead. all() and firstOf() keep their
 * tasks in an Owner of their own, so these end with them.
 */
#include "task.h"
#include "log.h"

namespace tasks {
void logFailure(std::exception_ptr failure) {
    try {
        std::rethrow_exception(failure);
    } catch (const std::exception& problem) { logError("a task failed: ", problem.what()); } catch (...) {
        logError("a task failed");
    }
}

void finish(Root& root) {
    // Emptied first, so that a second call, perhaps from a destructor run by destroy(), does
    // nothing.
    auto top = std::exchange(root.top, {});
    if (!top) return;
    root.dead = true;
    // Copied before destroy(), as the pointer leads into the coroutine's own frame.
    std::exception_ptr failure = top.done() ? *root.failure : nullptr;
    top.destroy();
    if (!failure) return;
    try {
        std::rethrow_exception(failure);
    } catch (const Cancelled&) {
    } catch (...) { onFailure(failure); }
}

void resume(RootPtr root, std::coroutine_handle<> at) {
    // Calls nest when a task wakes another, so the former one is put back.
    auto before = std::exchange(current, root);
    root->running = true;
    at.resume();
    root->running = false;
    current = std::move(before);
    if (root->dead || root->top.done()) finish(*root);
}

void frame(double passed) {
    seconds += passed;
    // The list is emptied first: waits that begin during this frame belong to the next.
    for (auto& root : std::exchange(waiting, {}))
        if (!root->dead) resume(root, root->at);
}
} // namespace tasks

void Owner::start(Task<> task) {
    auto root = std::make_shared<tasks::Root>();
    // Must precede the exchange, which empties the handle.
    root->failure = &task.handle.promise().failure;
    root->top = std::exchange(task.handle, {});
    std::erase_if(_tasks, [](auto& r) { return r->dead; });
    _tasks.push_back(root);
    tasks::resume(root, root->top);
}

void Owner::end() {
    _subscriptions.clear();
    for (auto& root : std::exchange(_tasks, {})) {
        if (root->running) root->dead = true; // it ends at its next wait
        else tasks::finish(*root);
    }
}

Task<> frames(int count, CancelToken cancel) {
    while (count-- > 0) co_await nextFrame(cancel);
}

Task<> delay(double seconds, CancelToken cancel) {
    const double end = tasks::seconds + seconds - 1e-6; // sixty frames of a sixtieth are a second
    while (tasks::seconds < end) co_await nextFrame(cancel);
}

Task<> until(std::function<bool()> test, CancelToken cancel) {
    while (!test()) co_await nextFrame(cancel);
}

Task<> all(std::vector<Task<>> list) {
    Owner here;
    std::vector<Call<>> calls;
    // All start here, before the first is awaited; the failure kept is the first in list order,
    // not in time.
    for (auto& task : list) calls.push_back(on(here, std::move(task)));
    std::exception_ptr failure;
    for (auto& call : calls) {
        try {
            co_await call;
        } catch (...) {
            if (!failure) failure = std::current_exception();
        }
    }
    if (failure) std::rethrow_exception(failure);
}

static Task<> race(Task<> task, int index, std::shared_ptr<Completion<int>> winner) {
    try {
        co_await task;
    } catch (...) {
        winner->fail(std::current_exception());
        co_return;
    }
    winner->set(index);
}

Task<int> firstOf(std::vector<Task<>> list) {
    Owner here;
    auto winner = std::make_shared<Completion<int>>();
    // If a task ends at once, the later ones never start.
    for (int i = 0; i < int(list.size()) && !winner->done(); ++i) here.start(race(std::move(list[i]), i, winner));
    co_return co_await winner->wait();
}
