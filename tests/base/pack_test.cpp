/*
 * Pins the binary form of packed records and what unpack accepts. A record begins with its number
 * of members and one size for each, then come the values; the sizes let a reader step over gaps
 * and members it does not know. Records with plainLayout have no sizes and so can't vary this way.
 */
#include "base/pack.h"
#include "data/tables/areas.h"
#include <gtest/gtest.h>

namespace {
std::string bytes(std::initializer_list<int> list) {
    std::string s;
    for (int b : list) s += char(b);
    return s;
}
RECORD(Setting, (int32_t, sort, 1), (bool, descending, true), (List<int32_t>, filters), (int32_t, tab))
RECORD(Profile, (std::string, language), (std::string, token), (int32_t, point), (bool, reviewed))
RECORD(Wide, (std::string, text), (Gap, _1), (int32_t, n, 5))
using Times = Dictionary<int32_t, int64_t>;
RECORD(Hidden, (Times, until))
struct Stamp {
    static constexpr bool plainLayout = true;
    RECORD_MEMBERS(Stamp, (int32_t, updated_at))
};
} // namespace

TEST(Pack, WritesTheBytesOfTheFiles) {
    EXPECT_EQ(pack(Setting{}), bytes({4, 4, 1, 4, 4, 1, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0}));
    // The language takes 10 bytes: the inverted byte count ~2, the length 2, then the two letters.
    // An empty text is just a zero of four bytes.
    EXPECT_EQ(pack(Profile{.language = "ja"}),
              bytes({4, 10, 4, 4, 1, 0xFD, 0xFF, 0xFF, 0xFF, 2, 0, 0, 0, 'j', 'a', 0, 0, 0, 0, 0, 0, 0, 0, 0}));
    // 120 letters and 8 bytes before them make 128, written as 0x84 and two bytes, 128 and 0. The
    // next 0 is the size of the gap.
    EXPECT_EQ(pack(Wide{.text = std::string(120, 'x')}).substr(0, 6), bytes({3, 0x84, 128, 0, 0, 4}));
    // Two bytes of header, four for the count, then 16 per entry, as the 4-byte key is padded to
    // align the 8-byte value.
    EXPECT_EQ(pack(Hidden{{{{1, 2}, {3, 4}}}}).size(), 2u + 4 + 32);
    EXPECT_EQ(pack(Stamp{7}), bytes({1, 7, 0, 0, 0}));
    EXPECT_EQ(pack(AreasMaster{}).substr(0, 15), bytes({14, 4, 4, 4, 0, 4, 4, 4, 4, 4, 4, 4, 4, 4, 4}));
}

TEST(Pack, ReadsOlderAndNewerFiles) {
    Wide wide;
    ASSERT_TRUE(unpack(bytes({1, 4, 0, 0, 0, 0}), wide)); // an older one: what is missing reads as zero
    // Zero, and not the 5 that the record declares as its default.
    EXPECT_EQ(wide.n, 0);
    ASSERT_TRUE(unpack(bytes({4, 4, 2, 4, 1, 0, 0, 0, 0, 9, 9, 6, 0, 0, 0, 1}), wide)); // a filled gap, a member more
    EXPECT_EQ(wide.n, 6);
    Hidden hidden{{{{1, 2}, {-3, 1ll << 40}}}}, again;
    ASSERT_TRUE(unpack(pack(hidden), again));
    EXPECT_EQ(hidden, again);
}

TEST(Pack, RefusesDamage) {
    const std::string good = pack(Setting{.filters = {1, 2, 3}});
    for (size_t cut = 0; cut < good.size(); ++cut) {
        Setting s;
        EXPECT_FALSE(unpack(good.substr(0, cut), s)) << cut;
    }
    Setting s;
    EXPECT_FALSE(unpack(good + "x", s));
    EXPECT_FALSE(unpack("\xff", s));
    EXPECT_FALSE(unpack(bytes({3, 4, 1, 4, 1, 0, 0, 0, 1, 0xFF, 0xFF, 0xFF, 0x7F}), s)); // a count beyond the file
    Hidden hidden;
    std::string twice = pack(Hidden{{{{1, 2}, {3, 4}}}});
    // Skips header, count and first entry to reach the second key; turning 3 into 1 makes a
    // duplicate, which is refused.
    twice[2 + 4 + 16] = 1;
    EXPECT_FALSE(unpack(twice, hidden));
    Stamp stamp;
    // Two members where one is known: without sizes the extra one can't be stepped over.
    EXPECT_FALSE(unpack(bytes({2, 1, 0, 0, 0, 1, 0, 0, 0}), stamp));
}
