/*
 * Reads JSON into small records and pins what is accepted, what is refused and what is written.
 * Unknown members are skipped, missing ones keep their defaults, and a value of the wrong type or
 * range refuses the whole text.
 */
#include "base/json.h"
#include <gtest/gtest.h>

namespace {
RECORD(Inner, (int, id), (std::string, name))
RECORD(Outer, (int32_t, coins, 7), (std::optional<int>, staff_id), (List<Inner>, items),
       (List<std::optional<int>>, slots), (bool, open), (int64_t, big), (std::optional<Inner>, one),
       (List<int>, missing))
} // namespace

TEST(Json, ReadsWhatIsThere) {
    Outer o;
    ASSERT_TRUE(
        fromJson(R"({"unknown":{"a":[1,{"b":2}]},"items":[{"name":"\u5bff\ud83c\udf63\n","id":3},{}],"slots":[4,null],
        "staff_id":null,"open":true,"big":9007199254740993,"one":{"id":5}})",
                 o));
    // The text has no coins, so the default from the record stays.
    EXPECT_EQ(o.coins, 7);
    EXPECT_FALSE(o.staff_id);
    ASSERT_EQ(o.items.size(), 2u);
    EXPECT_EQ(o.items[0].name, "寿🍣\n");
    EXPECT_EQ(o.slots[0], 4);
    EXPECT_FALSE(o.slots[1]);
    EXPECT_TRUE(o.open);
    // This is 2^53 + 1, which a double can't hold; a detour through one would lose the last digit.
    EXPECT_EQ(o.big, 9007199254740993);
    EXPECT_EQ(o.one->id, 5);
    Outer again;
    ASSERT_TRUE(fromJson(toJson(o), again));
    EXPECT_EQ(o, again);
}

TEST(Json, LeavesOutNullsWhenAsked) {
    Outer o;
    const std::string json = toJson(o, Nulls::LeftOut);
    // Only the two unset optionals vanish; empty lists, false and 0 are still written.
    EXPECT_EQ(json, R"({"coins":7,"items":[],"slots":[],"open":false,"big":0,"missing":[]})");
}

TEST(Json, RefusesWhatIsNotJsonOfThisForm) {
    for (const char* text : {"", "{", "{\"items\":[{\"id\":1}", "<html>", "{\"coins\":\"many\"}", "{\"items\":{}}",
                             "{} {}", "[1]", "{\"coins\":1e300}", "{\"coins\":3000000000}", "{\"coins\":1"}) {
        Outer o;
        EXPECT_FALSE(fromJson(text, o)) << text;
    }
}
