/*
 * Replays a busy day and counts the memory requests of each tick. The replaced global operators
 * raise one counter for the whole test program, and the test compares it from tick to tick.
 */
#include "support/replay.h"
#include <cstdlib>
#include <gtest/gtest.h>
#include <new>

static long allocations = 0;

void* operator new(size_t size) {
    ++allocations;
    // malloc may return null for a size of 0, where operator new must not, so at least one byte is
    // asked for.
    if (void* p = std::malloc(size ? size : 1)) return p;
    throw std::bad_alloc();
}
void* operator new(size_t size, const std::nothrow_t&) noexcept { return ::operator new(size); }
void operator delete(void* p) noexcept { std::free(p); }
void operator delete(void* p, size_t) noexcept { std::free(p); }

// Ticks run sixty times a second and more: one in which nobody comes, goes or orders asks for no memory.
TEST(Day, AQuietTickNeedsNoMemory) {
    const auto replay = replay::read(replay::folder() + "busy.json");
    ASSERT_TRUE(replay);
    long before = 0;
    int quiet = 0, hungry = 0, draws = 0;
    replay::play(*replay, [&](const SalesModel& day, const SalesUpdateProperty& changes) {
        const bool drew = std::exchange(draws, day.RestaurantEngine.DrawCount()) != draws;
        if (!drew && !changes.IsNeedUpdateCustomer()) {
            ++quiet;
            hungry += allocations != before;
        }
        // Taken after every tick, quiet or not, so that the next comparison covers one tick only.
        before = allocations;
    });
    // Without enough quiet ticks the 0 below would prove nothing.
    EXPECT_GT(quiet, 3000);
    EXPECT_EQ(hungry, 0);
}
