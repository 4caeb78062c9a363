/*
 * Pins how subjects deliver when listeners change things in the middle of a push, and how observed
 * values and stream operators pass values on. The listeners write to a log, so the order of
 * delivery is checked too.
 */
#include "base/stream.h"
#include <gtest/gtest.h>
#include <string>

TEST(Stream, AListenerMayPushSubscribeAndEndItselfWhileCalled) {
    Subject<int> subject;
    std::string log;
    Subscription self, late;
    self = subject.subscribe([&](int n) {
        log += "a" + std::to_string(n) + " ";
        if (n == 1) {
            late = subject.subscribe([&](int m) { log += "late" + std::to_string(m) + " "; });
            self.end();
            subject.push(2);
        }
        log += "alive ";
    });
    auto other = subject.subscribe([&](int n) { log += "b" + std::to_string(n) + " "; });
    subject.push(1);
    subject.push(3);
    // The inner push of 2 runs to its end before b gets the 1. It skips the ended listener but
    // reaches late, which in turn misses the 1 that was under way when it subscribed. "alive"
    // shows that the ended listener's captures last until it returns.
    EXPECT_EQ(log, "a1 b2 late2 alive b1 b3 late3 ");
}

TEST(Stream, AListenerMayDestroyTheSubject) {
    auto subject = std::make_unique<Subject<>>();
    int after = 0;
    auto first = subject->subscribe([&] { subject.reset(); });
    auto second = subject->subscribe([&] { ++after; });
    // The push must outlive its own subject: the second listener is still called.
    subject->push();
    EXPECT_EQ(after, 1);
}

TEST(Stream, AnObservedValueTellsWhatItIsAndOnlyRealChanges) {
    Observed<int> coins(5);
    std::string log;
    auto s = coins.subscribe([&](int n) { log += std::to_string(n) + " "; });
    coins = 5;
    coins = 7;
    // The first 5 comes from subscribing; assigning an equal value is silent.
    EXPECT_EQ(log, "5 7 ");
}

TEST(Stream, OperatorsAreTestedAtDelivery) {
    Subject<int> a, b;
    bool open = false;
    std::string log;
    auto s =
        merge<std::string>({a.stream().select([](int n) { return std::to_string(n); }),
                            b.stream().where([&](int) { return open; }).select([](int) { return std::string("b"); })})
            .subscribe([&](const std::string& text) { log += text; });
    a.push(1);
    // Dropped, since the condition is asked at each push and open is still false.
    b.push(1);
    open = true;
    b.push(1);
    s.end();
    a.push(2);
    EXPECT_EQ(log, "1b");
}
