/*
 * Drives coroutine tasks by hand, frame by frame, and pins when they run, wait, fail and end. An
 * Owner keeps its tasks alive and ends them when it is destroyed; a Call lets one task wait for
 * another that may belong to a different Owner. Logs filled by the tasks, and by Marks destroyed
 * with them, show the order of events.
 */
#include "base/task.h"
#include <gtest/gtest.h>
#include <stdexcept>
#include <string>

namespace {
void frame(int count = 1) {
    while (count-- > 0) tasks::frame(1 / 60.);
}

struct Mark { // writes when it is destroyed
    std::string& log;
    const char* text;
    ~Mark() { log += text; }
};

// The log is held by reference and written even while the task is being destroyed, so it has to be
// declared before the Owner.
Task<> twoSteps(std::string& log) {
    Mark end{log, "end "};
    log += "first ";
    co_await nextFrame();
    log += "second ";
    co_await delay(1);
    log += "third ";
}
} // namespace

TEST(Task, RunsToItsFirstWaitAtOnceAndEndsWithItsOwner) {
    std::string log;
    {
        Owner mine;
        mine.start(twoSteps(log));
        EXPECT_EQ(log, "first ");
        // The first frame ends nextFrame; the rest add up to less than the second that delay
        // needs, so the Owner ends the task in mid-wait.
        frame(30);
        EXPECT_EQ(log, "first second ");
    }
    EXPECT_EQ(log, "first second end ");
    // Long enough for the delay to have run out, had the task survived.
    frame(90);
    EXPECT_EQ(log, "first second end ");
}

TEST(Task, SixtyFramesAreASecond) {
    std::string log;
    Owner mine;
    // The log comes in as a parameter and not as a capture: captures live in the lambda object,
    // which is gone after this statement, while parameters are kept with the coroutine.
    mine.start([](std::string& l) -> Task<> {
        co_await delay(1);
        l += "x";
    }(log));
    frame(59);
    EXPECT_EQ(log, "");
    frame();
    EXPECT_EQ(log, "x");
}

TEST(Task, FailuresOfDetachedTasksAreReportedAndCancellationIsNot) {
    int failures = 0;
    tasks::onFailure = [&](std::exception_ptr) { ++failures; };
    Owner mine;
    mine.start([]() -> Task<> {
        co_await nextFrame();
        throw std::runtime_error("lost");
    }());
    mine.start([]() -> Task<> {
        co_await nextFrame();
        throw Cancelled{};
    }());
    frame();
    EXPECT_EQ(failures, 1);
}

TEST(Task, ACancelledWaitThrowsAtTheNextFrameAndTheTaskGoesOn) {
    std::string log;
    CancelSource cancel;
    Owner mine;
    mine.start([](std::string& l, CancelToken token) -> Task<> {
        try {
            co_await delay(100, token);
        } catch (const Cancelled&) { l += "cancelled "; }
        co_await nextFrame();
        l += "on";
    }(log, cancel.token()));
    cancel.cancel();
    // cancel() itself does not resume the task.
    EXPECT_EQ(log, "");
    // The first frame throws Cancelled into the delay, the second ends nextFrame.
    frame(2);
    EXPECT_EQ(log, "cancelled on");
}

TEST(Task, TheEndOfWhatIsAwaitedWakesTheCaller) {
    std::string log;
    Owner caller;
    auto other = std::make_unique<Owner>();
    auto call = on(*other, []() -> Task<int> {
        co_await delay(100);
        co_return 1;
    }());
    caller.start([](std::string& l, Call<int> c) -> Task<> {
        try {
            co_await c;
        } catch (const Cancelled&) { l += "cancelled"; }
    }(log, call));
    // Ends the awaited task long before its 100 seconds are over. The caller must not hang: its
    // wait ends with Cancelled.
    other.reset();
    frame();
    EXPECT_EQ(log, "cancelled");
}

TEST(Task, TheCallersEndDropsOnlyTheWait) {
    bool done = false;
    Owner other;
    auto caller = std::make_unique<Owner>();
    auto call = on(other, [](bool& d) -> Task<> {
        co_await nextFrame();
        d = true;
    }(done));
    caller->start([](Call<> c) -> Task<> { co_await c; }(call));
    // The awaited task belongs to other, so it runs on and sets done.
    caller.reset();
    frame();
    EXPECT_TRUE(done);
}

TEST(Task, AllOfWaitsForEveryOneAndFirstOfEndsTheOthers) {
    std::string log;
    Owner mine;
    auto timed = [](std::string& l, double s, const char* name) -> Task<> {
        // Writes its dot when the task finishes and also when it is ended early, which makes the
        // loser of firstOf visible.
        Mark end{l, "."};
        co_await delay(s);
        l += name;
    };
    mine.start([](std::string& l, auto make) -> Task<> {
        std::vector<Task<>> three;
        three.push_back(make(l, 0.2, "a"));
        three.push_back(make(l, 0.1, "b"));
        co_await all(std::move(three));
        std::vector<Task<>> two;
        two.push_back(make(l, 10, "c"));
        two.push_back(make(l, 0.1, "d"));
        l += std::to_string(co_await firstOf(std::move(two)));
    }(log, timed));
    frame(60);
    // b and a finish after 0.1 and 0.2 seconds, then d wins and the second dot is c being ended.
    // The 1 is d's index.
    EXPECT_EQ(log, "b.a.d..1"); // the slower one ended before the caller went on
}

TEST(Task, TheFirstResultWins) {
    Completion<int> result;
    int seen = 0;
    Owner mine;
    // The waiting task is resumed inside set(), so seen is 2 without a frame.
    mine.start([](Call<int> c, int& s) -> Task<> { s = co_await c; }(result.wait(), seen));
    EXPECT_TRUE(result.set(2));
    EXPECT_FALSE(result.set(3));
    EXPECT_EQ(seen, 2);
}
